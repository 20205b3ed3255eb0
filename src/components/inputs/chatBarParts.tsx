/*
 * Draws the parts of a chat bar that change with its state: the button at its end, the row of
 * tools and the cover shown during sending. None of them keeps state; the owner passes flags in
 * and gets presses back through the handlers.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import Smile from 'lucide-react-native/icons/smile';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OwlGlyph } from '@/assets/comment/OwlGlyph';
import { colors, commonStyles } from '../styles';
import { IconButton } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

/**
 * The two flags only colour their icons. The owner decides what a press on an open panel's icon
 * does, since the handlers are told nothing.
 */
type ToolRowProps = {
  isEmotionsVisible: boolean;
  isOwlVisible: boolean;
  onAddImage: () => unknown;
  onEmotions: () => unknown;
  onOwl: () => unknown;
};

type BarEndProps = {
  /** Otherwise the emoji icon shows. */
  isSendBtn: boolean;
  /**
   * Only dims the label. A press still reaches `onSend`, which must deal with an empty comment
   * itself.
   */
  hasContent: boolean;
  onSend: () => unknown;
  onEmotions: () => unknown;
};

const GLYPH = { size: 23, strokeWidth: 1.6, color: '#5f6571' };
const ACTIVE = '#ff4600';

export function BarEndButton({ isSendBtn, hasContent, onSend, onEmotions }: BarEndProps) {
  // Checked first, so `hasContent` has no effect while the emoji icon shows.
  if (!isSendBtn)
    return <IconButton {...GLYPH} icon={Smile} label="打开表情" style={styles.end} onPress={onEmotions} />;
  return (
    <Touchable style={styles.end} onPress={onSend}>
      <Text style={[styles.send, !hasContent && styles.sendIdle]}>发送</Text>
    </Touchable>
  );
}

export function ToolRow({ isEmotionsVisible, isOwlVisible, onAddImage, onEmotions, onOwl }: ToolRowProps) {
  // Passed after the `GLYPH` spread, so this colour replaces the grey one for an open panel.
  const tint = (isOpen: boolean) => (isOpen ? ACTIVE : GLYPH.color);
  return (
    <View style={[commonStyles.row, styles.tools]}>
      <Touchable style={[commonStyles.row, styles.addImage]} onPress={onAddImage}>
        <ImageIcon {...GLYPH} />
        <Text style={styles.addImageText}>添加图片</Text>
      </Touchable>
      <IconButton {...GLYPH} icon={Smile} label="表情" color={tint(isEmotionsVisible)} onPress={onEmotions} />
      <IconButton {...GLYPH} icon={OwlGlyph} label="贴纸" color={tint(isOwlVisible)} onPress={onOwl} />
    </View>
  );
}

/** Covers the bar and takes its touches while a comment is on its way. */
export function SendingMark() {
  // Fills its parent, so the owner has to draw it after the siblings that it should cover.
  return (
    <View aria-busy style={[StyleSheet.absoluteFill, commonStyles.center, styles.mark]}>
      <ActivityIndicator size="large" color={colors.white} />
      <Text style={styles.markText}>上传数据中。。。</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  end: { padding: 15 },
  send: { fontSize: 16, fontWeight: '500', color: ACTIVE },
  sendIdle: { color: 'rgba(252, 152, 91, 0.6)' },
  tools: { height: 44, gap: 26, paddingHorizontal: 15 },
  addImage: { gap: 6 },
  addImageText: { fontSize: 13, color: GLYPH.color },
  mark: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  markText: { marginTop: 6, color: colors.white },
});
