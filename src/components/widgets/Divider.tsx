import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '../styles';

interface Props {
  /** Stands between the children of a row. */
  vertical?: boolean;
  color?: string;
  thickness?: number;
  /** Kept free at both ends. */
  inset?: number;
  style?: StyleProp<ViewStyle>;
}

export function Divider({
  vertical,
  color = colors.line,
  thickness = StyleSheet.hairlineWidth,
  inset,
  style,
}: Props) {
  const shape = vertical
    ? { width: thickness, marginVertical: inset }
    : { height: thickness, marginHorizontal: inset };
  return <View style={[styles.line, shape, { backgroundColor: color }, style]} />;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch' },
});
