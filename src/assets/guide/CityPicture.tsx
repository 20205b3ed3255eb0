/*
 * Draws one town with two foregrounds. Sky, houses, tree and the left owl are shared;
 * `forTattooist` puts a shop front in the middle, and otherwise a second owl and a heart take its
 * place. The pin shifts to suit.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { ShopFront } from '../placeholders/ShopFront';
import { Flash } from './Flash';
import { Inked, Owl, Pin, Sparkles } from './parts';

const { accentPale, accentSoft, cream, green } = colors;

/** A town: the tattooist's shop in it, or two fans who meet there. */
export function CityPicture({ forTattooist, size = 320, style }: PictureProps & { forTattooist: boolean }) {
  // The height factor repeats the viewBox ratio, 192 / 320 = 0.6. The second owl's negative x
  // scale mirrors it and makes it extend left from 228: its x of 50 lands at 228 - 32 = 196. The
  // heart's box runs from 131 to 169, so its middle is 150, where the pin stands.
  return (
    <Artwork width={size} height={size * 0.6} viewBox="0 0 320 192" style={style}>
      <Circle cx={252} cy={44} r={26} fill={cream} />
      <Path
        d="M8 186v-70h26V82h36v30h22V56l20-16 20 16v70h56V92h30V66h34v46h26V92h32v94z"
        fill={accentPale}
      />
      <Sparkles
        at={[
          [52, 42, 8],
          [74, 22, 4],
          [296, 66, 6],
        ]}
      />
      <Inked>
        <Path d="M24 186v-76h44v76zM254 186v-62l21-16 21 16v62z" />
        <Path
          d="M38 126h.1M54 126h.1M38 144h.1M54 144h.1M38 162h.1M54 162h.1M275 136h.1M275 156h.1"
          stroke={accentSoft}
          strokeWidth={8}
        />
        <Circle cx={242} cy={158} r={14} fill={green} />
        <Path d="M242 162v24M4 186h312" />
        {forTattooist && <ShopFront transform="translate(130 96) scale(1.62)" />}
      </Inked>
      <Owl waving transform="translate(72 110) scale(0.64)" />
      {!forTattooist && <Owl waving transform="translate(228 110) scale(-0.64 0.64)" />}
      {!forTattooist && <Flash motif="heart" transform="translate(131 98) scale(0.38)" />}
      <Pin transform={`translate(${forTattooist ? 178 : 150} 88) scale(1.25)`} />
    </Artwork>
  );
}
