import { useRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { isPickedFor } from '@/app/host/lastPick';
import { pickPictures } from '@/app/host/pickedPaths';
import { useNav } from '@/app/navigation/ScreenNav';
import { asLocalPicture, pictureUri, type LocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { isIOS } from '@/platform/os';
import { useBusEvent } from '../hooks';
import { commonStyles } from '../styles';
import { NetImage } from '../widgets/NetImage';
import { Touchable } from '../widgets/Touchable';
import { AddTile } from './pictureGridParts';

interface Props {
  image?: PictureEntry;
  /** What a screen reader says. */
  label: string;
  /** Not called for a cancelled pick. */
  addImage: (picture: LocalPicture) => unknown;
  style?: StyleProp<ViewStyle>;
}

const RADIUS = 6;

/** A cell for one photo, which its owner keeps. A tap picks another. */
export function IdPhotoPicker({ image, label, addImage, style }: Props) {
  const nav = useNav();
  const isPicking = useRef(false);

  function deliver(picked?: PictureEntry) {
    isPicking.current = false;
    if (picked) addImage(asLocalPicture(picked));
  }

  // On iOS the photo may come through the bus, which every cell of the form hears.
  useBusEvent(
    'imagePicker',
    (pictures) => isPicking.current && isPickedFor(nav, isPicking) && deliver(pictures?.[0]),
  );

  async function pick() {
    isPicking.current = isIOS;
    const [path] = await pickPictures(1, false, isPicking);
    deliver(path);
  }

  return (
    <Touchable accessibilityLabel={label} activeOpacity={0.8} style={[styles.cell, style]} onPress={pick}>
      {image ? (
        <NetImage source={pictureUri(image)} cut={false} style={commonStyles.fill} />
      ) : (
        <AddTile glyph="plus" radius={RADIUS} inset={false} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: { width: 106, height: 106, borderRadius: RADIUS, overflow: 'hidden' },
});
