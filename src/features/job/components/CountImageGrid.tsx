import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { showImageViewer } from '@/app/host/ImagePreview';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Grid, NetImage, Text, Touchable } from '@/components/uiKit';

interface Props {
  images: string[];
  column: number;
  imgDivider: number;
  /** Of the grid's four outer corners. */
  imgRadius: number;
  /** How many pictures are not shown. */
  count?: number;
  /** Further width to leave out. */
  spaceWide?: number;
  /** Its `marginLeft`, taken for both sides, decides the cell size. */
  style?: StyleProp<ViewStyle>;
  /** In place of opening the picture viewer. */
  onImagePress?: (index: number) => unknown;
}

/** Square pictures, the last one covered by the number of those left out. */
export function CountImageGrid(props: Props) {
  const { images, column, imgDivider, imgRadius, count = 0, spaceWide = 0, style, onImagePress } = props;
  const margin = Number(StyleSheet.flatten(style)?.marginLeft) || 0;
  const side = (windowWidth - 2 * margin - (column - 1) * imgDivider - spaceWide) / column;

  function cellStyle(index: number): ViewStyle {
    const { isTop, isBottom, isLeft, isRight } = Grid.gridHelper(images.length, column, index);
    return {
      marginTop: isTop ? 0 : imgDivider,
      marginRight: isRight ? 0 : imgDivider,
      borderTopLeftRadius: isTop && isLeft ? imgRadius : 0,
      borderTopRightRadius: isTop && isRight ? imgRadius : 0,
      borderBottomLeftRadius: isBottom && isLeft ? imgRadius : 0,
      borderBottomRightRadius: isBottom && isRight ? imgRadius : 0,
    };
  }

  return (
    <View style={style}>
      <Grid style={styles.grid}>
        {images.map((image, index) => (
          <Touchable
            key={index}
            accessibilityLabel={`第${index + 1}张图片`}
            style={[styles.cell, cellStyle(index)]}
            onPress={() =>
              onImagePress ? onImagePress(index) : showImageViewer({ imageUrls: images, index })
            }
          >
            <NetImage source={image} style={{ width: side, height: side }} />
            {count > 0 && index === images.length - 1 && (
              <View style={[StyleSheet.absoluteFill, commonStyles.center, styles.cover]}>
                <Text style={{ fontSize: column === 3 ? 34 : 30, color: colors.white }}>{`+${count}`}</Text>
              </View>
            )}
          </Touchable>
        ))}
      </Grid>
    </View>
  );
}

const styles = StyleSheet.create({
  // Slack for rounding, or the last cell of a row could wrap.
  grid: { marginRight: -1 },
  cell: { overflow: 'hidden', backgroundColor: colors.line },
  cover: { backgroundColor: 'rgba(0,0,0,0.8)' },
});
