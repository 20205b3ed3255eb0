import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { pictureHeight } from '@/app/pictureSize';
import { windowWidth } from '@/components/metrics';
import { colors } from '@/components/styles';
import { openPictures, type PictureOrigin } from '@/features/feed/actions/open';
import { PictureTile } from '@/features/feed/components/PictureTile';

interface Props extends PictureOrigin {
  images: string[];
}

const GAP = 5;

/** One picture keeps its shape, four make a square, and any other number goes three to a row. */
function layoutOf([first, ...others]: string[]) {
  if (others.length === 0) {
    const width = windowWidth / 3;
    return { columns: 1, width, height: pictureHeight(first, width) };
  }
  const isFour = others.length === 3;
  const side = (windowWidth - (isFour ? 40 : 20)) / 3 - GAP;
  return { columns: isFour ? 2 : 3, width: side, height: side };
}

export const SecondHandImageGrid = memo(function SecondHandImageGrid({ images, ...origin }: Props) {
  const { columns, ...size } = layoutOf(images);
  return (
    <View style={[styles.grid, { width: columns * (size.width + GAP) }]}>
      {images.map((url, index) => (
        <PictureTile
          key={`${index} ${url}`}
          {...size}
          url={url}
          index={index}
          style={styles.tile}
          onPress={() => openPictures(images, index, origin)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, marginTop: GAP, marginLeft: 15 },
  tile: { borderRadius: 4, backgroundColor: colors.line },
});
