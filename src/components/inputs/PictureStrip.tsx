/*
 * Draws a strip just wide enough for its pictures, up to the window's width. It keeps no state:
 * the owner passes the list and has to drop the entry whose index `onDelete` reports.
 */
import { StyleSheet, View } from 'react-native';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { RemovablePicture } from '../forms/RemovablePicture';
import { windowWidth } from '../metrics';
import { colors } from '../styles';
import { Strip } from '../widgets/Strip';

type Props = {
  pictures: readonly PictureEntry[];
  /** Whitens the free space beside the strip. */
  opaque: boolean;
  onDelete: (index: number) => void;
};

const SIDE = 69;
const GAP = 15;

/** The pictures attached to a comment, above the bar's right end. */
export function PictureStrip({ pictures, opaque, onDelete }: Props) {
  // With no pictures even the whitened backdrop is left out, so the bar gets no empty band above
  // it.
  if (pictures.length === 0) return null;
  // One gap leads and one follows each picture, to match the padding and gaps in
  // `styles.pictures`: two pictures take 15 + (69 + 15) * 2 = 183.
  const width = Math.min(GAP + (SIDE + GAP) * pictures.length, windowWidth);
  return (
    <View style={opaque && styles.opaque}>
      <Strip
        keyboardShouldPersistTaps="always"
        style={[styles.strip, { width }]}
        contentContainerStyle={styles.pictures}
      >
        {pictures.map((picture, index) => (
          <RemovablePicture
            key={index}
            uri={pictureUri(picture)}
            size={SIDE}
            radius={4}
            badgeSize={16}
            onDelete={() => onDelete(index)}
          />
        ))}
      </Strip>
    </View>
  );
}

const styles = StyleSheet.create({
  opaque: { backgroundColor: colors.white },
  strip: { alignSelf: 'flex-end', borderTopLeftRadius: 8, backgroundColor: colors.white },
  pictures: { gap: GAP, paddingHorizontal: GAP, paddingTop: 12, paddingBottom: 4 },
});
