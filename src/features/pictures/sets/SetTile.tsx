/*
 * Draws one cell of a set's two-column grid, or what replaces the grid when the set has no
 * pictures. A cell is the add button, a notice for a deleted picture, or a picture that opens its
 * detail. The exported sizes let the list lay out cells without measuring them.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { PictureSetPic } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { EmptyState, NetImage, PillButton, Text, Touchable } from '@/components/uiKit';
import { NoticeTile } from '../components/NoticeTile';

export const ADD_TILE = 'add';

/**
 * Comparing with `ADD_TILE` narrows the union, so the code after that check can read picture
 * fields such as `deleted` and `_id`.
 */
export type Tile = PictureSetPic | typeof ADD_TILE;

const HEIGHT = 245;
const GAP = 10;

/**
 * At a window width of 375 a tile is (375 - 27) / 2 = 174 wide, which leaves 27 for the margins
 * and the space between columns.
 */
export const TILE_WIDTH = (windowWidth - 27) / 2;
/**
 * A tile of 245 and the margin of 10 above it fill a slot of 255. The three forms of `SetTile`
 * carry that margin through `spaced`; a form without it would no longer match this height.
 */
export const TILE_SLOT_HEIGHT = HEIGHT + GAP;

type Props = { tile: Tile; onAdd: () => unknown };

export function SetTile({ tile, onAdd }: Props) {
  if (tile === ADD_TILE) {
    return (
      <Touchable style={[commonStyles.center, styles.tile, styles.spaced]} onPress={onAdd}>
        <Plus size={36} color={colors.muted} strokeWidth={1.4} />
        <Text style={styles.addText}>添加图案</Text>
      </Touchable>
    );
  }
  // This check comes before the picture branch, so a deleted picture has no press handler leading
  // to its detail.
  if (tile.deleted) return <NoticeTile kind="deletedPicture" style={[styles.tile, styles.spaced]} />;
  return (
    <Touchable
      accessibilityLabel="查看图片"
      activeOpacity={0.8}
      style={styles.spaced}
      onPress={() => navigation.push('ImageDetail', { _id: tile._id })}
    >
      <NetImage source={tile.image_url} style={styles.tile} />
    </Touchable>
  );
}

type EmptySetProps = { isOwner: boolean; isPrivate: boolean; onAdd: () => unknown };

/** Stands in for the tiles of a set without pictures. */
export function EmptySet({ isOwner, isPrivate, onAdd }: EmptySetProps) {
  // Privacy is checked first, so a visitor sees the lock and not an invitation to an empty set.
  // The owner of a private set passes on to the empty state and its add button.
  if (isPrivate && !isOwner) return <NoticeTile kind="privateSet" style={[styles.tile, styles.lock]} />;
  return (
    <EmptyState kind="pictures" top={56}>
      {isOwner && (
        <PillButton text="添加图片" height={46} color={colors.ink} style={styles.addFirst} onPress={onAdd} />
      )}
    </EmptyState>
  );
}

const styles = StyleSheet.create({
  tile: { width: TILE_WIDTH, height: HEIGHT, borderRadius: 5, backgroundColor: colors.ground },
  spaced: { marginTop: GAP },
  addText: { marginTop: 8, fontSize: 13, color: colors.muted },
  lock: { marginTop: GAP, marginLeft: 3.5 },
  addFirst: { alignSelf: 'stretch', marginTop: 28, marginHorizontal: 24 },
});
