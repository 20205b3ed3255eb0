/*
 * Lays out pictures as a grid of equal squares and supplies the veil that can cover the last one.
 * The two are joined by the caller, who passes `MoreVeil` as `overLast`; the grid does not work
 * out how many pictures were left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { inGroupsOf } from '@/app/lists';
import { colors, commonStyles } from '@/components/styles';
import { NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  /**
   * A missing address still takes up a tile, so indexes keep matching the caller's list.
   */
  urls: (string | undefined)[];
  side: number;
  gap?: number;
  /** Drawn over the last tile. */
  overLast?: ReactNode;
  style?: StyleProp<ViewStyle>;
  onPress?: (index: number) => unknown;
}

const COLUMNS = 3;

/** Square pictures, three to a row. Nothing without any. */
export function PictureTiles({ urls, side, gap = 3, overLast, style, onPress }: Props) {
  if (urls.length === 0) return null;
  // Without a handler the tiles are plain views, so they neither react to touch nor carry a
  // button's label.
  const Tile = onPress ? Touchable : View;
  const tiles = urls.map((url, index) => (
    <Tile
      key={index}
      style={styles.tile}
      {...(onPress && { accessibilityLabel: `查看第${index + 1}张图片`, onPress: () => onPress(index) })}
    >
      <NetImage source={url} style={{ width: side, height: side }} />
      {index === urls.length - 1 && overLast}
    </Tile>
  ));
  // Seven pictures make rows of 3, 3 and 1. With a side of 100 and a gap of 3, a full row is 3 ×
  // 100 + 2 × 3 = 306 wide.
  return (
    <View style={[{ gap }, style]}>
      {inGroupsOf(COLUMNS, tiles).map((row, index) => (
        <View key={index} style={[commonStyles.row, { gap }]}>
          {row}
        </View>
      ))}
    </View>
  );
}

/** Darkens a tile to say how many more there are. */
export function MoreVeil({ count, action }: { count: string; action?: string }) {
  // Fills its nearest parent, so it must sit inside a tile, whose hidden overflow also rounds its
  // corners.
  return (
    <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
      <Text style={styles.count}>{count}</Text>
      {!!action && <Text style={styles.action}>{action}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 4, overflow: 'hidden', backgroundColor: colors.ground },
  veil: { gap: 4, backgroundColor: '#0009' },
  count: { fontSize: 16, fontWeight: '600', color: colors.white },
  action: { fontSize: 12, color: colors.white },
});
