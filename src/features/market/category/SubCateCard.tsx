/*
 * Draws a titled card and the tiles that go into its grid. The caller builds the tiles and passes
 * them as children, so each shop sets its own number of columns, picture size and press action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Grid, NetImage, Text, Touchable } from '@/components/uiKit';
import type { MarketCategory } from '../types';

/** The sub-categories of the chosen category, under a title. */
export function SubCateCard({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Grid style={styles.grid}>{children}</Grid>
    </View>
  );
}

interface TileProps {
  data: MarketCategory;
  columns: number;
  /** The picture's. */
  side: number;
  onPress: () => unknown;
}

/**
 * The width is cut down to a tenth of a percent. Three columns give 33.3% each, 99.9% together, so
 * rounding cannot push the last tile of a row over the full width.
 */
export function SubCateTile({ data, columns, side, onPress }: TileProps) {
  return (
    <Touchable style={[styles.tile, { width: `${Math.trunc(1000 / columns) / 10}%` }]} onPress={onPress}>
      <NetImage source={data.pic} style={[styles.picture, { width: side, height: side }]} />
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 18, paddingHorizontal: 6, borderRadius: 6, backgroundColor: colors.white },
  title: { fontSize: 14, lineHeight: 48, fontWeight: '600', color: colors.ink, textAlign: 'center' },
  grid: { rowGap: 16 },
  tile: { alignItems: 'center', gap: 7 },
  picture: { borderRadius: 12, backgroundColor: colors.ground },
  name: { fontSize: 12 },
});
