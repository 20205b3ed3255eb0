import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, View } from 'react-native';
import { pictureUri, type PictureEntry } from '@/app/upload/pictures';
import { CoverBadge } from '../forms/pictureGridParts';
import { RemovablePicture } from '../forms/RemovablePicture';
import { windowWidth } from '../metrics';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

export interface AddTileProps {
  /** Under its camera. */
  caption: string;
  /** It follows the pictures instead of leading them. */
  isLast?: boolean;
  onPress: () => unknown;
}

interface Props {
  images: PictureEntry[];
  addTile?: AddTileProps;
  onDelete: (index: number) => unknown;
}

const GAP = 6;
const RADIUS = 4;
const SIDE = (Math.trunc(windowWidth) - 2 * pageMargin2 - 3 * GAP) / 4;

/** The pictures of a review, four to a row. */
export function CommentPictures({ images, addTile, onDelete }: Props) {
  const tile = addTile && (
    <Touchable
      accessibilityLabel="添加图片"
      style={[commonStyles.center, styles.add]}
      onPress={addTile.onPress}
    >
      <Camera size={24} color={colors.muted} strokeWidth={1.5} />
      <Text style={styles.caption}>{addTile.caption}</Text>
    </Touchable>
  );
  return (
    <View style={styles.grid}>
      {!addTile?.isLast && tile}
      {images.map((entry, index) => (
        <RemovablePicture
          key={index}
          uri={pictureUri(entry)}
          size={SIDE}
          radius={RADIUS}
          onDelete={() => onDelete(index)}
        >
          {index === 0 && <CoverBadge />}
        </RemovablePicture>
      ))}
      {addTile?.isLast && tile}
    </View>
  );
}

const styles = StyleSheet.create({
  // Cells are rounded to whole pixels; without slack the last one of a row could wrap.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GAP,
    margin: pageMargin2,
    marginRight: pageMargin2 - 2,
  },
  add: {
    width: SIDE,
    height: SIDE,
    gap: 4,
    borderRadius: RADIUS,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.faint,
  },
  caption: { fontSize: 11, color: colors.muted },
});
