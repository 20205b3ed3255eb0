/*
 * Drawn pieces of the two-column voting page: a row for the column of groups, and the card above
 * the entries. Both depend on their props alone; the caller works out the selection and the lines
 * of text.
 */
import { StyleSheet, View } from 'react-native';
import { gold } from '@/assets/workVote/contestColors';
import { Flourish } from '@/assets/workVote/marks';
import { Stage } from '@/assets/workVote/Stage';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface RowProps {
  title?: string;
  isCurrent: boolean;
  onPress: () => unknown;
}

export const GROUPS_WIDTH = 123;

/**
 * The 20 is the padding of 10 on both sides of the entries column in `columnStyles`, so the two
 * must change together. A window of 390 leaves 390 - 123 - 20 = 247.
 */
const CARD = { width: windowWidth - GROUPS_WIDTH - 20, height: 108 };

/**
 * The current row takes the same ground color as the area behind the entries, so the two look
 * joined.
 */
export function GroupRow({ title, isCurrent, onPress }: RowProps) {
  return (
    <Touchable
      aria-selected={isCurrent}
      activeOpacity={0.85}
      style={[commonStyles.center, styles.row, isCurrent && styles.currentRow]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[styles.rowTitle, isCurrent && styles.currentTitle]}>
        {title}
      </Text>
      <Flourish width={56} />
    </Touchable>
  );
}

/**
 * Each line is its own key, so the lines must differ from one another. `Stage` comes first to lie
 * behind the text.
 */
export function GroupHeaderCard({ title, lines }: { title?: string; lines: string[] }) {
  return (
    <View style={[commonStyles.center, styles.card]}>
      <Stage {...CARD} style={styles.stage} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 60,
    gap: 5,
    paddingHorizontal: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.slate,
  },
  currentRow: { backgroundColor: colors.ground },
  rowTitle: { fontSize: 14, color: colors.white },
  currentTitle: { fontWeight: '700', color: colors.ink },
  card: { ...CARD, gap: 3, paddingHorizontal: 10, borderRadius: 8, overflow: 'hidden' },
  stage: { position: 'absolute', top: 0, left: 0 },
  title: { marginBottom: 2, fontSize: 18, fontWeight: '700', color: gold.main },
  line: { fontSize: 11, color: gold.light, textAlign: 'center' },
});
