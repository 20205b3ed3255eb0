/*
 * Draws a grey box with a send button beside it. The comment bar puts its input in the box and
 * passes onSend; the foot of the comment sheet passes a text and an icon and leaves onSend out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  /** What the grey box holds. */
  children: ReactNode;
  /** Without it "发送" is only drawn. */
  onSend?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

export const COMMENT_PLACEHOLDER = '点击此处说两句…';
export const INPUT_HEIGHT = 42;
export const EMOJI_GLYPH = { size: 23, strokeWidth: 1.6, color: colors.secondary };

/** The look of the comment bar, which the foot of the sheet imitates. */
export function CommentStrip({ children, onSend, style }: Props) {
  // The foot of the sheet lies inside a Touchable of its own. A plain View lets a press on the
  // button reach that one, where a second Touchable would take it.
  const Send = onSend ? Touchable : View;
  return (
    <View style={[styles.strip, style]}>
      <View style={[commonStyles.row, styles.box]}>{children}</View>
      <Send {...(onSend && { onPress: onSend })} style={[commonStyles.center, styles.send]}>
        <Text style={styles.sendText}>发送</Text>
      </Send>
    </View>
  );
}

/**
 * The button keeps to the bottom as the box grows. At the least height its margin centres it: (42
 * - 34) / 2 = 4.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: pageMargin2,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  box: {
    flex: 1,
    minHeight: INPUT_HEIGHT,
    gap: 8,
    paddingLeft: 4,
    paddingRight: 10,
    borderRadius: 8,
    backgroundColor: pageBgColor,
  },
  send: { width: 75, height: 34, marginBottom: 4, borderRadius: 17, backgroundColor: colors.ink },
  sendText: { fontSize: 14, color: colors.white },
});
