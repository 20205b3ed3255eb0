/*
 * Lays out all pictures of a post in rows of three equal squares, and a press opens the browser at
 * that picture. The props not used for layout are gathered in `origin` and passed on to
 * `openPictures`. Being memoised, the grid redraws only when a prop changes identity.
 */
import { memo } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { gridHelper } from '@/components/format';
import { windowWidth } from '@/components/metrics';
import { pageMargin } from '@/components/styles';
import { Grid } from '@/components/uiKit';
import { openPictures, type PictureOrigin } from '../actions/open';
import { PictureTile } from './PictureTile';

interface Props extends PictureOrigin {
  images: readonly string[];
  /** Kept free on either side. */
  margin?: number;
  imgRadius?: number;
  style?: StyleProp<ViewStyle>;
}

const COLUMNS = 3;
const GAP = 5;

/** Every picture of a post as a square, three to a row. */
export const GridPics = memo(function GridPics({
  images,
  margin = pageMargin,
  imgRadius,
  style,
  ...origin
}: Props) {
  // A window of 375 with margins of 15 leaves 375 - 30 - 10 = 335, so a side is about 111.67.
  // Rounding down comes before the division, so the three sides together never exceed the free
  // width.
  const side = Math.floor(windowWidth - 2 * margin - 2 * GAP) / COLUMNS;
  return (
    <Grid style={style}>
      {images.map((url, index) => {
        // The first tile of a row takes the page margin on its left and the others the gap. The
        // top row has no gap above it.
        const { isLeft, isTop } = gridHelper(images.length, COLUMNS, index);
        return (
          <PictureTile
            key={`${index} ${url}`}
            url={url}
            index={index}
            width={side}
            height={side}
            style={[
              styles.tile,
              { borderRadius: imgRadius, marginLeft: isLeft ? margin : GAP, marginTop: isTop ? 0 : GAP },
            ]}
            onPress={() => openPictures(images, index, origin)}
          />
        );
      })}
    </Grid>
  );
});

const styles = StyleSheet.create({
  tile: { backgroundColor: '#f0f0f0' },
});
