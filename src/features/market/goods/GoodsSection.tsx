/*
 * Lays out a block of goods under a centred heading. `GoodsSection` joins `RuledTitle` and a grid,
 * and both the heading and the grid row style are exported for use on their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Grid, Text } from '@/components/uiKit';

/** A title between two short lines. */
export function RuledTitle({ title }: { title?: string }) {
  // Only the title shrinks, so a long one is cut to one line and the rules keep their width of 24.
  return (
    <View style={[commonStyles.row, styles.heading]}>
      <View style={styles.rule} />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.rule} />
    </View>
  );
}

/** Goods cards, two to a row, under a title. */
export function GoodsSection({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View>
      <RuledTitle title={title} />
      <Grid style={[gridStyles.row, styles.grid]}>{children}</Grid>
    </View>
  );
}

/**
 * The cards bring their own widths; what two of them leave free becomes the gap between them.
 */
export const gridStyles = StyleSheet.create({
  row: { justifyContent: 'space-between', marginBottom: 10, paddingHorizontal: pageMargin2 },
});

const styles = StyleSheet.create({
  heading: { height: 52, justifyContent: 'center', gap: 10, paddingHorizontal: pageMargin2 },
  rule: { width: 24, height: 1, backgroundColor: colors.faint },
  title: { flexShrink: 1, fontSize: 16, fontWeight: '700', color: colors.ink },
  grid: { rowGap: 10 },
});
