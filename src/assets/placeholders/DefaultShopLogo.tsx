/*
 * Draws a shop front on a pale square, for shops without a logo.
 */
import { Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { ShopFront } from './ShopFront';

/** Square; round its corners through `style`. */
export function DefaultShopLogo({ size = 78, style }: PictureProps) {
  // The clipping lets a corner radius in `style` cut the square ground. The shop is 56 high and
  // starts at 20, so it stands on the line at 76.
  return (
    <Artwork width={size} viewBox="0 0 100 100" label="默认店铺头像" style={[{ overflow: 'hidden' }, style]}>
      <Rect width={100} height={100} fill={colors.accentPale} />
      <ShopFront transform="translate(20 20)" />
      <Path d="M20 76h60" stroke={colors.slate} strokeWidth={2.5} />
    </Artwork>
  );
}
