import { StyleSheet } from 'react-native';
import type { GalleryItem } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { pageMargin2 } from '@/components/styles';
import { Grid } from '@/components/uiKit';
import { AUTHOR_BAR_HEIGHT, GalleryCard } from '@/features/pictures/components/GalleryCard';
import { openPicture } from '@/features/pictures/components/galleryCells';

interface Props {
  works: GalleryItem[];
}

const PICTURE_HEIGHT = 241;
const GAP = 8;

export const TILE_WIDTH = (windowWidth - 2 * pageMargin2 - GAP) / 2;
export const WORK_ROW_HEIGHT = PICTURE_HEIGHT + AUTHOR_BAR_HEIGHT + GAP;

/** Works in two columns. */
export function WorkTiles({ works }: Props) {
  return (
    <Grid style={tileStyles.grid}>
      {works.map((work, index) => (
        <GalleryCard
          key={index}
          item={work}
          width={TILE_WIDTH}
          pictureHeight={PICTURE_HEIGHT}
          // Only the text counts here: a numeric 0 marks nothing.
          isOriginal={work.genre === '0'}
          onPress={() => openPicture(work)}
        />
      ))}
    </Grid>
  );
}

export const tileStyles = StyleSheet.create({
  grid: { gap: GAP, paddingLeft: pageMargin2, paddingBottom: GAP },
});
