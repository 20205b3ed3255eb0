/*
 * Lays two short texts in one row, both in the same color, and draws the bar only when neither is
 * empty, so a lone fact has no stray divider. Either text may shrink and is kept to one line.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

type Props = { first: string; second: string; color?: string };

/** Two small facts with a bar between them. */
export function FactPair({ first, second, color = colors.muted }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Text numberOfLines={1} style={[styles.fact, { color }]}>
        {first}
      </Text>
      {first && second ? <View style={[styles.bar, { backgroundColor: color }]} /> : null}
      <Text numberOfLines={1} style={[styles.fact, { color }]}>
        {second}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 7 },
  fact: { flexShrink: 1, fontSize: 11 },
  bar: { width: 1, height: 9, opacity: 0.4 },
});
