/*
 * Draws one bust for both genders from a shared body, with the colours, hair outline and two
 * tattoo motifs taken from a lookup by `gender`. SVG paints in document order, so the tinted arch
 * and its sparkles come first, then the body, and the tattoos last so that they lie on the arms.
 * `Inked` hands its outline and white fill down to the shapes inside it, and a shape's own props
 * override them.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Flash } from './Flash';
import { Inked, Sparkles } from './parts';

const { accent, blue, cream, pink, slate, white, yellow } = colors;

/**
 * `as const` keeps each motif name a literal and each pair a tuple, so `tattoos[0]` and
 * `tattoos[1]` are known names, not plain strings. The keys double as the accepted values of
 * `gender`.
 */
const LOOKS = {
  male: {
    ground: blue,
    top: slate,
    tattoos: ['wave', 'swallow'],
    hair: 'M43 86C34 62 42 48 56 46c6-12 28-12 34-2 14 4 14 24 7 42-2-8-4-14-8-18-12 6-26 6-38 0-4 4-6 10-8 18z',
  },
  female: {
    ground: pink,
    top: accent,
    tattoos: ['rose', 'butterfly'],
    hair: 'M42 90C36 58 52 46 70 46s34 12 28 44c-6-6-14-14-18-24-8 12-24 20-38 24z',
  },
} as const;

/** A tattooed figure in an arch, half as tall again as it is wide. */
export function GenderPicture({ gender, size = 140, style }: PictureProps & { gender: keyof typeof LOOKS }) {
  const { ground, top, tattoos, hair } = LOOKS[gender];
  // Adds the bun and back hair before the body, so that the neck and face cover them, and the
  // earrings after the hair, so that they stay in front. The earrings sit at 41 and 99, both 29
  // from the middle line at 70.
  const isFemale = gender === 'female';
  return (
    <Artwork width={size} height={size * 1.5} viewBox="0 0 140 210" style={style}>
      <Path d="M0 70a70 70 0 0 1 140 0v140H0z" fill={ground} fillOpacity={0.2} />
      <Sparkles
        color={ground}
        at={[
          [22, 62, 7],
          [116, 48, 9],
          [124, 104, 5],
        ]}
      />
      <Inked>
        {isFemale && <Circle cx={70} cy={36} r={14} fill={slate} />}
        {isFemale && <Path d="M40 80c-4 16-6 30 0 42h60c6-12 4-26 0-42z" fill={slate} />}
        <Path
          d="M10 209v-44c0-22 16-30 36-33 10-2 13-6 13-22h22c0 16 3 20 13 22 20 3 36 11 36 33v44z"
          fill={cream}
        />
        <Path d="M42 209c2-24 6-46 4-77l9-3c2 28 28 28 30 0l9 3c-2 31 2 53 4 77z" fill={top} />
        <Path d="M44 84a6 6 0 1 0 1 12M96 84a6 6 0 1 1-1 12" fill={cream} />
        <Path d="M44 76c0-30 52-30 52 0v14c0 34-52 34-52 0z" fill={cream} />
        <Path d={hair} fill={slate} />
        <Path d="M59 87v3M81 87v3" strokeWidth={4} />
        <Path d="M64 101q6 6 12 0" fill="none" />
        {isFemale && <Circle cx={41} cy={103} r={5} fill={yellow} />}
        {isFemale && <Circle cx={99} cy={103} r={5} fill={yellow} />}
      </Inked>
      <Path d="M51 98h3M86 98h3" stroke={pink} strokeOpacity={0.5} strokeWidth={5} />
      <Sparkles color={white} at={[[70, 178, 11]]} />
      <Flash motif={tattoos[0]} transform="translate(13 152) scale(0.3)" />
      <Flash motif={tattoos[1]} transform="translate(98 156) scale(0.3)" />
    </Artwork>
  );
}
