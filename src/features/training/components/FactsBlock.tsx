/*
 * Draws a tinted block in which each inner array of facts becomes one row, with a thin divider
 * between neighbours. Wording and grouping are up to the caller; the block holds no state. The
 * divider is exported as well, so that other lines of small text can carry the same mark.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Ripples } from '@/assets/training/ornaments';
import { scaled } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';

/** Red when `stressed`. */
export interface Fact {
  text: string;
  stressed?: boolean;
}

/** Rows of one-line facts on a tinted ground. */
export function FactsBlock({ rows }: { rows: Fact[][] }) {
  return (
    <View style={styles.block}>
      <Ripples size={110} color={colors.faint} style={styles.ornament} />
      {rows.map((facts, row) => (
        <View key={row} style={[commonStyles.row, styles.row]}>
          {facts.map(({ text, stressed }, place) => (
            <Fragment key={place}>
              {place > 0 && <ThinDivider />}
              <Text numberOfLines={1} style={[styles.fact, stressed && styles.stressed]}>
                {text}
              </Text>
            </Fragment>
          ))}
        </View>
      ))}
    </View>
  );
}

/** Stands between two texts of a line. */
export const ThinDivider = () => <Divider vertical color={colors.faint} style={styles.divider} />;

/**
 * The ornament hangs 40 above the block and 36 beyond its right side, so `overflow: 'hidden'` is
 * what trims it to the rounded corners. The size of a fact is a whole number of at most 12: a
 * scaled 11.4 gives 11, a scaled 13.2 gives 12.
 */
const styles = StyleSheet.create({
  block: { gap: 9, padding: 11, overflow: 'hidden', borderRadius: 8, backgroundColor: colors.ground },
  ornament: { position: 'absolute', top: -40, right: -36 },
  row: { gap: 7 },
  fact: { flexShrink: 1, fontSize: Math.min(12, Math.floor(scaled(12))), lineHeight: 17 },
  stressed: { color: colors.red },
  divider: { height: 10, alignSelf: 'center' },
});
