/*
 * Sets the waving owl on a solid disc with a fainter halo, and spreads six stickers and some
 * yellow sparkles around it. The dotted ring is painted first, so the stickers cover it where they
 * sit.
 */
import { Circle } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Owl, Sparkles, Sticker } from './parts';

/** The owl greets from within a ring of designs. For a dark ground. */
export function SplashArt({ size = 375, style }: PictureProps) {
  // A sticker is centred on its own origin, so its translate is its centre and turning or scaling
  // leaves it in place. The centres lie about 136 from (188, 190), the ring's radius; the heart's
  // is √(42² + 130²) ≈ 137. The owl's box, 110 by 132 once scaled, is centred on that same point.
  return (
    <Artwork width={size} viewBox="0 0 375 375" style={style}>
      <Circle
        cx={188}
        cy={190}
        r={136}
        fill="none"
        stroke={colors.accentSoft}
        strokeOpacity={0.4}
        strokeWidth={2}
        strokeDasharray="1 9"
      />
      <Circle cx={188} cy={190} r={98} fill={colors.accent} fillOpacity={0.2} />
      <Circle cx={188} cy={190} r={82} fill={colors.accent} />
      <Owl waving transform="translate(133 124) scale(1.1)" />
      <Sticker motif="swallow" transform="translate(98 84) rotate(-10) scale(0.72)" />
      <Sticker motif="moon" transform="translate(226 54) rotate(8) scale(0.54)" />
      <Sticker motif="rose" transform="translate(314 146) rotate(12) scale(0.76)" />
      <Sticker motif="wave" transform="translate(280 292) rotate(-6) scale(0.62)" />
      <Sticker motif="heart" transform="translate(146 320) rotate(-12) scale(0.68)" />
      <Sticker motif="butterfly" transform="translate(54 222) rotate(-16) scale(0.56)" />
      <Sparkles
        color={colors.yellow}
        at={[
          [300, 62, 11],
          [30, 146, 8],
          [342, 238, 8],
          [218, 350, 7],
          [66, 300, 10],
          [164, 28, 6],
        ]}
      />
    </Artwork>
  );
}
