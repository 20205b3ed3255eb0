import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MAX_PICTURES, pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { gridHelper } from '../format';
import { Grid } from '../layout/Grid';
import { windowWidth } from '../metrics';
import { Touchable } from '../widgets/Touchable';
import { AddTile, CoverBadge } from './pictureGridParts';
import { RemovablePicture } from './RemovablePicture';

export interface PictureGridLook {
  /** Its left margin, taken for both sides, decides the cell size. */
  style?: StyleProp<ViewStyle>;
  /** In place of the size that fills the width. */
  cellSize?: number;
  column?: number;
  imgDivider?: number;
  imgRadius?: number;
  /** Marks the first picture as the cover. */
  showCover?: boolean;
  /** An empty grid shows the plus too, in place of the picture icon. */
  showAdd?: boolean;
  /** The add cell shows while fewer pictures are held. */
  addWhileFewerThan?: number;
  /** Fills the add cell in place of the kit's tile. */
  addTile?: ReactNode;
  onPicturePress?: (index: number, images: readonly PictureEntry[]) => unknown;
}

interface Props extends PictureGridLook {
  images: readonly PictureEntry[];
  onAdd: () => unknown;
  onDelete: (index: number) => unknown;
  /** Sets the add tile off from the pictures before it. */
  indentsAdd?: boolean;
}

/** Square cells with delete badges, then an add cell. Its owner holds the list; `ImagePickerGrid` holds its own. */
export function PictureGrid({
  images,
  style,
  cellSize,
  column = 3,
  imgDivider = 2,
  imgRadius = 3,
  showCover,
  showAdd,
  addWhileFewerThan = MAX_PICTURES,
  addTile,
  onAdd,
  onDelete,
  indentsAdd = false,
  onPicturePress,
}: Props) {
  const { marginLeft, marginHorizontal } = StyleSheet.flatten(style) ?? {};
  const sideMargin = Number(marginLeft ?? marginHorizontal) || 0;
  const size = cellSize ?? (windowWidth - 2 * sideMargin - (column - 1) * imgDivider) / column;
  const hasPictures = images.length > 0;

  function marginsAt(index: number) {
    const { isRight, isBottom } = gridHelper(images.length + 1, column, index);
    return { marginRight: isRight ? 0 : imgDivider, marginBottom: isBottom ? 0 : imgDivider };
  }

  return (
    <View style={style}>
      <Grid style={styles.grid}>
        {images.map((entry, index) => (
          <RemovablePicture
            key={index}
            uri={pictureUri(entry)}
            size={size}
            radius={imgRadius}
            style={marginsAt(index)}
            onDelete={() => onDelete(index)}
            onPress={onPicturePress && (() => onPicturePress(index, images))}
          >
            {showCover && index === 0 ? <CoverBadge /> : null}
          </RemovablePicture>
        ))}
        {images.length < addWhileFewerThan && (
          <Touchable accessibilityLabel="添加图片" style={{ width: size, height: size }} onPress={onAdd}>
            {addTile ?? (
              <AddTile
                glyph={showAdd || hasPictures ? 'plus' : 'picture'}
                radius={imgRadius}
                inset={indentsAdd && hasPictures}
              />
            )}
          </Touchable>
        )}
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cells are rounded to whole pixels; without slack the last one of a row could wrap.
  grid: { marginRight: -1 },
});
