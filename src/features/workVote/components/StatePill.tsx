/*
 * Draws a rounded label in the caller's colours, with no press handler.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  text: string;
  /** The fill. */
  color: string;
  ink?: string;
  /**
   * Applied last, so it can override the fill and the size.
   */
  style?: StyleProp<ViewStyle>;
}

/** Looks like a small button, but only tells a state. */
export function StatePill({ text, color, ink = colors.white, style }: Props) {
  return (
    <View style={[commonStyles.center, styles.pill, { backgroundColor: color }, style]}>
      <Text style={[styles.text, { color: ink }]}>{text}</Text>
    </View>
  );
}

/**
 * The radius is half the height, 14 of 28, which makes the ends round.
 */
const styles = StyleSheet.create({
  pill: { height: 28, paddingHorizontal: 14, borderRadius: 14 },
  text: { fontSize: 13, fontWeight: '600' },
});
