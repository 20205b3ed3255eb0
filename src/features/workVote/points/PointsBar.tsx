/*
 * Draws one dark row with the label on the left and the gold figure, with its smaller unit, on the
 * right. The label takes the spare width, so the figure keeps to the right edge.
 */
import Sparkles from 'lucide-react-native/icons/sparkles';
import { StyleSheet, View } from 'react-native';
import { gold } from '@/assets/workVote/contestColors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  label: string;
  points?: number;
  /** With a unit the icon leads the bar; without one, the figure. */
  unit?: string;
}

export function PointsBar({ label, points, unit }: Props) {
  // The two tests of `unit` below are opposites, so the icon is drawn exactly once. An empty
  // `unit` counts as no unit.
  const icon = <Sparkles size={19} color={gold.main} fill={gold.main} />;
  return (
    <View style={[commonStyles.row, styles.bar]}>
      {!!unit && icon}
      <Text style={styles.label}>{label}</Text>
      {!unit && icon}
      <Text style={styles.points}>
        {points}
        <Text style={styles.unit}>{unit}</Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 60,
    gap: 8,
    margin: pageMargin2,
    paddingHorizontal: 18,
    borderRadius: 10,
    backgroundColor: colors.ink,
  },
  label: { flex: 1, fontSize: 15, color: colors.white },
  points: { fontSize: 24, fontWeight: '700', color: gold.main },
  unit: { fontSize: 13, color: gold.main },
});
