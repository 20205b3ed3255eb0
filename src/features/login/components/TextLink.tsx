/*
 * Renders a centred, pressable line of small text with room for something after it, such as an
 * arrow.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  text: string;
  color?: string;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /** Follows the text. */
  children?: ReactNode;
}

/** A small side road under a form. */
export function TextLink({ text, color = colors.secondary, onPress, style, children }: Props) {
  // `color` reaches the text alone, so children must bring their own. The caller's style comes
  // last and can replace the centring or the top margin.
  return (
    <Touchable style={[commonStyles.row, styles.link, style]} onPress={onPress}>
      <Text style={[styles.text, { color }]}>{text}</Text>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 36, marginTop: 8 },
  text: { fontSize: 13 },
});
