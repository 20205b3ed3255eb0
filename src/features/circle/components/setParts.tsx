/*
 * Opens a picture set's page and draws a set's cover as a small stack.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { PictureSet } from '@/app/records/pictureSet';
import { SetCover } from '@/features/pictures/components/SetCover';

const OFFSET = 4;

/**
 * An undefined set opens nothing, so a press handler can pass one without a check.
 */
export const openPictureSet = (set: PictureSet | undefined) =>
  set && navigation.push('PicturesDetail', { _id: set._id });

/** A set's cover with a darker square showing behind it, like a stack of prints. */
export function StackedCover({ cover, size }: { cover?: string; size: number }) {
  // For a size of 100 the square behind is 92 high and starts 4 down and 4 right. It ends 4 above
  // the cover's bottom and shows only as a strip 4 wide on the right.
  return (
    <View style={styles.stack}>
      <View style={[styles.behind, { width: size, height: size - 2 * OFFSET }]} />
      <SetCover cover={cover} size={size} radius={4} />
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { paddingRight: OFFSET },
  behind: {
    position: 'absolute',
    top: OFFSET,
    left: OFFSET,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.14)',
  },
});
