/*
 * Provides two dialogs with a single way out: one states the reason for a refusal, the other the
 * disclaimer for special-price offers. Both share a frame style and a closing button, and the
 * caller owns their visibility.
 */
import { StyleSheet, View } from 'react-native';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { TitleStrip } from '@/components/dialogs/TitleStrip';
import { colors, commonStyles } from '@/components/styles';
import { Divider, PillButton, Text } from '@/components/uiKit';

/**
 * `onCancel` serves the button and the back key alike. It has to make the caller set `visible` to
 * false, since the dialogs keep no state and cannot close themselves.
 */
interface Props {
  visible: boolean;
  onCancel: () => unknown;
}

/** Says why the user may not publish. */
export function SalesNoticeDialog({ visible, title, onCancel }: Props & { title?: string }) {
  // `title` is the reason in the body, while the heading in the strip is fixed. It may be
  // undefined, as it is while the publishing screen has no notice to show.
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <TitleStrip title="温馨提示" inset={18} />
      <View style={[commonStyles.row, styles.reason]}>
        <Text style={styles.bullet}>{'⦁  '}</Text>
        <Text style={styles.reasonText}>{title}</Text>
      </View>
      <KnowButton onPress={onCancel} />
    </DialogFrame>
  );
}

export function SalesDisclaimerDialog({ visible, onCancel }: Props) {
  return (
    <DialogFrame visible={visible} style={styles.box} onBackKey={onCancel}>
      <Text style={styles.title}>免责声明</Text>
      <Text style={styles.text}>
        特价纹身由商家自主发布，相关服务和责任由商家承担，建议查看商家往期作品后再下单，如有问题请咨询商家客服
      </Text>
      <KnowButton onPress={onCancel} />
    </DialogFrame>
  );
}

/**
 * Brings its own divider, so that both dialogs end alike.
 */
function KnowButton({ onPress }: { onPress: () => unknown }) {
  return (
    <View>
      <Divider />
      <PillButton text="知道了" height={40} color={colors.ink} style={styles.button} onPress={onPress} />
    </View>
  );
}

/**
 * The bullet is a 6 by 6 box with a radius of 3, hence a circle; its text has the same red as the
 * ground, so a glyph that does get drawn is not seen.
 */
const styles = StyleSheet.create({
  box: { width: 300, overflow: 'hidden' },
  reason: { gap: 8, marginVertical: 28, marginHorizontal: 18 },
  reasonText: { flex: 1, fontSize: 15 },
  // Not every font has this bullet, so its box is painted as the dot.
  bullet: {
    width: 6,
    height: 6,
    overflow: 'hidden',
    borderRadius: 3,
    color: colors.red,
    backgroundColor: colors.red,
  },
  title: { marginTop: 24, fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  text: { margin: 20, marginTop: 14, fontSize: 14, lineHeight: 23, color: colors.secondary },
  button: { marginVertical: 14, marginHorizontal: 18 },
});
