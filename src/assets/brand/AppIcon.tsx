/*
 * Draws the owl face on a rounded accent square. The face's box is 64 wide, so an offset of 16
 * centres it in 96.
 */
import { Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { OwlFace } from './OwlFace';

export function AppIcon({ size = 68, style }: PictureProps) {
  return (
    <Artwork width={size} viewBox="0 0 96 96" label="Quorlin 图标" style={style}>
      <Rect width={96} height={96} rx={22} fill={colors.accent} />
      <OwlFace feathers={colors.night} eyes={colors.white} beak={colors.cream} transform="translate(16 16)" />
    </Artwork>
  );
}
