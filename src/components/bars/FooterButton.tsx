/*
 * Draws a rounded button whose look depends on `ground`: with one it is a filled pill with heavier
 * text, without one just text and icon.
 */
import { StyleSheet } from 'react-native';
import { colors, commonStyles } from '../styles';
import type { Icon } from '../widgets/IconButton';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

interface Props {
  text: string;
  icon?: Icon;
  color?: string;
  /** Fills the icon. */
  fill?: string;
  ground?: string;
  /** Its share of the bar's width. */
  flex?: number;
  onPress?: () => unknown;
}

/** One of the buttons that share a `FooterBar`. */
export function FooterButton({
  text,
  icon: Glyph,
  color = colors.ink,
  fill,
  ground,
  flex = 1,
  onPress,
}: Props) {
  // The widths follow `flex`: beside a button of 1, one of 2 gets twice its width. Without `fill`
  // the icon is told "none" and stays an outline.
  return (
    <Touchable style={[commonStyles.row, styles.button, { flex, backgroundColor: ground }]} onPress={onPress}>
      {Glyph && <Glyph size={18} color={color} fill={fill ?? 'none'} />}
      <Text style={[styles.text, !!ground && styles.bold, { color }]}>{text}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { height: 42, justifyContent: 'center', gap: 6, borderRadius: 21 },
  text: { fontSize: 15 },
  bold: { fontWeight: '600' },
});
