/*
 * Lays a post's pictures out at the places that `layOutPictures` computes, in absolutely
 * positioned tiles. Pressing a tile opens the picture browser with the whole list, except that the
 * last tile, when pictures are left out, shows their number and calls `toDetail` instead.
 */
import { Component } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { openPictures, type PictureOrigin } from '../actions/open';
import { layOutPictures, type GridLengths } from './pictureLayouts';
import { PictureTile } from './PictureTile';

interface Props extends PictureOrigin {
  images: readonly string[];
  extraStyle?: GridLengths;
  /** Called by the tile that counts the pictures left out. */
  toDetail?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Up to four pictures as a mosaic. A class, so that it skips redraws and still calls the latest `toDetail`. */
export class FeedImagesGrid extends Component<Props> {
  /**
   * Only a new `images` array brings a redraw, so a change of `style` or `extraStyle` alone does
   * not show. React still updates `this.props`, which is why the press handlers must read it at
   * the press.
   */
  override shouldComponentUpdate({ images }: Props) {
    return images !== this.props.images;
  }

  override render() {
    const { images, extraStyle, style } = this.props;
    const tiles = layOutPictures(images, extraStyle);
    // Absolute tiles give their parent no height, so the frame takes the lowest bottom edge. The
    // leading 0 matters for an empty list, where `Math.max()` would give -Infinity.
    const frame = {
      marginLeft: extraStyle?.imageMarginLeft || pageMargin2,
      height: Math.max(0, ...tiles.map(({ top, height }) => top + height)),
    };
    return (
      <View style={[frame, style]}>
        {tiles.map(({ left, top, ...size }, index) => {
          // Six pictures on four tiles give 6 - 4 = 2, so the last tile shows "+2". On the other
          // tiles it is 0 and the press browses.
          const leftOut = index === tiles.length - 1 ? images.length - tiles.length : 0;
          return (
            <PictureTile
              key={index}
              url={images[index] ?? ''}
              index={index}
              {...size}
              style={[styles.tile, { left, top }]}
              onPress={() => (leftOut ? this.props.toDetail?.() : this.browse(index))}
            >
              {leftOut ? (
                <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.veil]}>
                  <Text style={styles.leftOut}>{`+${leftOut}`}</Text>
                </View>
              ) : null}
            </PictureTile>
          );
        })}
      </View>
    );
  }

  private browse(index: number) {
    const { images, _id, adTypeFrom = 0, from = 0 } = this.props;
    openPictures(images, index, { _id, adTypeFrom, from });
  }
}

const styles = StyleSheet.create({
  tile: { position: 'absolute', borderRadius: 4, backgroundColor: '#ccc' },
  veil: { backgroundColor: 'rgba(0,0,0,0.7)' },
  leftOut: { fontSize: 24, fontWeight: '500', color: colors.white },
});
