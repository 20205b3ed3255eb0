import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { GalleryItem } from '@/app/records/pictureSet';
import { windowWidth } from '@/components/metrics';
import { openGalleryPost } from '@/features/feed/actions/open';
import { AUTHOR_BAR_HEIGHT, GalleryCard } from './GalleryCard';

const GRID_PICTURE_HEIGHT = 241;
const ROW_GAP = 15;

export const GRID_ITEM_WIDTH = (windowWidth - 34) / 2;
export const GRID_ITEM_HEIGHT = GRID_PICTURE_HEIGHT + AUTHOR_BAR_HEIGHT;
export const GRID_SLOT_HEIGHT = GRID_ITEM_HEIGHT + ROW_GAP;

export function openPicture({ _id, pictureSetPicId }: GalleryItem) {
  if (pictureSetPicId) navigation.push('ImageDetail', { _id: pictureSetPicId });
  else openGalleryPost(_id);
}

/** A cell of the gallery home. */
export const GalleryGridItem = memo(function GalleryGridItem({ item }: { item: GalleryItem }) {
  const { _id, genre, feed_video_url } = item;
  return (
    <GalleryCard
      item={item}
      width={GRID_ITEM_WIDTH}
      pictureHeight={GRID_PICTURE_HEIGHT}
      // In these lists only the text counts: a numeric 0 marks nothing.
      isOriginal={typeof genre === 'string' && genre !== '' && Number(genre) === 0}
      isVideo={!!feed_video_url}
      onPress={() => (feed_video_url ? navigation.push('PlayVideoDetail', { _id }) : openPicture(item))}
    />
  );
});

/** A cell of the search results, with the margins of a list in two columns. */
export function GalleryWorkResultItem({ data }: { data: GalleryItem }) {
  return (
    <GalleryCard
      item={data}
      width={(windowWidth - 35) / 2}
      pictureHeight={231}
      isOriginal={Number(data.genre ?? NaN) === 0}
      style={styles.result}
      onPress={() => openPicture(data)}
    />
  );
}

const styles = StyleSheet.create({
  result: { marginLeft: 35 / 3, marginBottom: 12 },
});
