/*
 * Draws one translucent cloud; `size` is its width, and the height follows the box's 30 / 50, so
 * 44 gives 26.4.
 */
import { Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

export function Cloud({ size = 44, style }: PictureProps) {
  return (
    <Artwork width={size} height={size * 0.6} viewBox="0 0 50 30" style={style}>
      <Path
        d="M10 29a9 9 0 0 1 1-18 13 13 0 0 1 25-1 10 10 0 0 1 5 19z"
        fill={colors.accentSoft}
        fillOpacity={0.6}
      />
    </Artwork>
  );
}
