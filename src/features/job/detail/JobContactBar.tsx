/*
 * Draws a row of three contact buttons for WeChat, phone and private chat. It keeps no state and
 * checks nothing: a tap goes straight to the parent's callback, so a login or permission check
 * belongs there.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, Text, Touchable } from '@/components/uiKit';

interface Props {
  onWeixin: () => unknown;
  onPhone: () => unknown;
  onChat: () => unknown;
}

export function JobContactBar({ onWeixin, onPhone, onChat }: Props) {
  // Built on each render because the entries carry the current callbacks. `text` doubles as the
  // React key and must stay unique.
  const buttons = [
    { text: '微信', Glyph: MessageCircle, backgroundColor: colors.ink, onPress: onWeixin },
    { text: '电话', Glyph: Phone, backgroundColor: colors.slate, onPress: onPhone },
    { text: '私聊', Glyph: MessagesSquare, backgroundColor: colors.accent, onPress: onChat },
  ];
  return (
    <View style={styles.bar}>
      {buttons.map(({ text, Glyph, backgroundColor, onPress }) => (
        <Touchable
          key={text}
          style={[commonStyles.row, styles.button, { backgroundColor }]}
          onPress={onPress}
        >
          <Glyph size={17} color={colors.white} />
          <Text style={styles.text}>{text}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The bottom padding sits on the bar, not on the buttons, so the strip below them stays white.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingBottom: NavBar.IphoneXTH, backgroundColor: colors.white },
  button: { flex: 1, height: 46, justifyContent: 'center', gap: 6 },
  text: { fontSize: 15, fontWeight: '500', color: colors.white },
});
