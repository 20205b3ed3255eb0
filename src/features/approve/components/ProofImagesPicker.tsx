/*
 * Shows the photos of an application in a grid and reports each change as a whole new list to the
 * parent, which owns it. Picked photos arrive in two ways, as the answer to `pickPictures` or as
 * an `imagePicker` event, and both end in `append`.
 */
import { useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { withoutIndex } from '@/app/lists';
import { useNav } from '@/app/navigation/ScreenNav';
import { asLocalPicture, MAX_PICTURES, type PictureEntry } from '@/app/upload/pictures';
import { PictureGrid } from '@/components/forms/PictureGrid';
import { useBusEvent } from '@/components/hooks';
import { pageMargin2 } from '@/components/styles';

interface Props {
  images: PictureEntry[];
  maxImageLength?: number;
  style?: StyleProp<ViewStyle>;
  /** Gets the whole new list. */
  onImagesChange: (images: PictureEntry[]) => unknown;
}

/** The photos that back an application. It never takes more than its maximum. */
export function ProofImagesPicker({ images, maxImageLength = MAX_PICTURES, style, onImagesChange }: Props) {
  const nav = useNav();
  // A pick ends long after it began, and the list may have changed meanwhile.
  const latest = useRef(images);

  function change(next: PictureEntry[]) {
    // Set before the parent redraws, so a second pick that ends in between adds to this list and
    // does not replace it.
    latest.current = next;
    onImagesChange(next);
  }

  function append(picked: PictureEntry[] = []) {
    // Counted when the pick ends: with a maximum of 9 and 8 photos present, three picked ones
    // leave room for the first only. An empty pick, or a full list, reports no change.
    const room = Math.max(0, maxImageLength - latest.current.length);
    const taken = picked.filter(Boolean).slice(0, room).map(asLocalPicture);
    if (taken.length > 0) change([...latest.current, ...taken]);
  }

  // The same ref goes to `pickPictures` below. It stays one object through all redraws, unlike the
  // list inside it.
  useBusEvent('imagePicker', (picked) => isPickedFor(nav, latest) && append(picked));

  return (
    <PictureGrid
      images={images}
      column={3}
      imgDivider={8}
      imgRadius={4}
      addWhileFewerThan={maxImageLength}
      style={[styles.grid, style]}
      onAdd={async () => append(await pickPictures(maxImageLength - images.length, false, latest))}
      onDelete={(index) => change(withoutIndex(images, index))}
    />
  );
}

const styles = StyleSheet.create({
  grid: { marginHorizontal: pageMargin2 },
});
