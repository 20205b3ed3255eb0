/*
 * Draws a wide strip with the owl and its machine before an accent disc, flanked by two stickers.
 */
import { Circle } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Machine, Owl, Sparkles, Sticker } from './parts';

/** The owl at work among its designs. For a dark ground. */
export function TradeBanner({ size = 375, style }: PictureProps) {
  // The height factor matches 150 / 375. The disc reaches down to 112 + 82 = 194 and the owl's
  // feet to 166, both past the box's foot at 150, so the owl seems to rise from the lower edge.
  return (
    <Artwork width={size} height={size * 0.4} viewBox="0 0 375 150" style={style}>
      <Circle cx={188} cy={112} r={100} fill={colors.accent} fillOpacity={0.2} />
      <Circle cx={188} cy={112} r={82} fill={colors.accent} />
      <Owl waving transform="translate(124 48)" />
      <Machine transform="translate(214 54) rotate(-10) scale(0.9)" />
      <Sticker motif="wave" transform="translate(58 100) rotate(-10) scale(0.54)" />
      <Sticker motif="rose" transform="translate(322 62) rotate(10) scale(0.6)" />
      <Sparkles
        color={colors.yellow}
        at={[
          [100, 34, 8],
          [340, 122, 7],
          [268, 16, 5],
        ]}
      />
    </Artwork>
  );
}
