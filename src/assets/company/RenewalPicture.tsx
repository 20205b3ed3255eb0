/*
 * Draws a shop front and then a clock over its lower right, so that the clock's filled face covers
 * the shop behind it.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { ShopFront } from '../placeholders/ShopFront';

/** A shop with a clock at its door. */
export function RenewalPicture({ size = 44, style }: PictureProps) {
  // With half its outline the clock reaches 54 + 13 + 1.25 = 68.25, still inside the box of 70.
  return (
    <Artwork width={size} viewBox="0 0 70 70" style={style}>
      <ShopFront transform="translate(1 2)" />
      <Circle cx={54} cy={54} r={13} fill={colors.cream} stroke={colors.slate} strokeWidth={2.5} />
      <Path d="M54 47v8l5 3" fill="none" stroke={colors.slate} strokeWidth={2.5} />
    </Artwork>
  );
}
