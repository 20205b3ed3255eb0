/*
 * Draws the owl on a pale disc inside a dotted ring, with a party hat, a tick badge and scattered
 * sparkles. The hat and badge follow the owl so that they cover it, and the two tattoo motifs come
 * after them. `Sparkles` takes one colour for its whole set, so the three colours need three
 * calls.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Flash } from './Flash';
import { Inked, Owl, Sparkles } from './parts';

const { accent, accentPale, accentSoft, blue, green, pink, white, yellow } = colors;

/** The owl celebrates a finished questionnaire. */
export function ReadyPicture({ size = 300, style }: PictureProps) {
  // The swallow's negative x scale mirrors it and makes it grow leftwards from its origin: a point
  // at 100 lands on 78 - 62 = 16. Its x offset therefore marks the right side, unlike the rose's.
  return (
    <Artwork width={size} viewBox="0 0 300 300" style={style}>
      <Circle cx={150} cy={156} r={122} fill={accentPale} />
      <Circle
        cx={150}
        cy={156}
        r={138}
        fill="none"
        stroke={accentSoft}
        strokeWidth={2.5}
        strokeDasharray="1 10"
      />
      <Owl waving transform="translate(68 82) scale(1.45)" />
      <Inked>
        <Path d="m118 100 22-52 23 52c-14 6-31 6-45 0z" fill={accent} />
        <Path d="m126 82 30 4M133 66l15 2" stroke={white} />
        <Circle cx={140} cy={46} r={7} fill={yellow} />
        <Circle cx={222} cy={124} r={27} fill={green} />
        <Path d="m210 124 9 9 16-18" fill="none" stroke={white} strokeWidth={6} />
      </Inked>
      <Flash motif="swallow" transform="translate(78 44) scale(-0.62 0.62)" />
      <Flash motif="rose" transform="translate(204 200) rotate(8) scale(0.62)" />
      <Sparkles
        at={[
          [200, 54, 12],
          [38, 190, 9],
        ]}
      />
      <Sparkles
        color={blue}
        at={[
          [250, 76, 7],
          [58, 236, 6],
        ]}
      />
      <Sparkles
        color={pink}
        at={[
          [102, 34, 7],
          [264, 176, 7],
        ]}
      />
    </Artwork>
  );
}
