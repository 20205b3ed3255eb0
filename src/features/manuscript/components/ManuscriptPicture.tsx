import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import type { Manuscript } from '@/app/records/manuscript';
import { colors } from '@/components/styles';
import { NetImage } from '@/components/uiKit';
import { manuscriptItemImageUrl } from '../images';

type Props = {
  manuscript: Pick<Manuscript, 'image_urls'>;
  width: number;
  height: number;
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
};

const PIXELS_PER_POINT = 2;

/** A manuscript's cover, loaded as a small copy for its box. */
export function ManuscriptPicture({ manuscript, width, height, resizeMode, style }: Props) {
  return (
    <NetImage
      source={manuscriptItemImageUrl(manuscript.image_urls?.[0], width, height, PIXELS_PER_POINT)}
      cut={false}
      resizeMode={resizeMode}
      style={[styles.picture, { width, height }, style]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: colors.ground },
});
