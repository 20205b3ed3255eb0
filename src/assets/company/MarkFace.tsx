/*
 * Draws a round face whose ground, line colour and mouth are looked up by mood, while the outline
 * and the eyes stay the same.
 */
import { Circle, Path } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';

/**
 * A mouth must open with an absolute `M`, because it is appended straight to the eye strokes. As y
 * grows downwards, `q3.5 2.5` smiles and `q3.5-3.5` frowns.
 */
const MOODS = {
  none: { ground: colors.line, ink: colors.faint, mouth: 'M8.5 14.5q3.5 2.5 7 0' },
  bad: { ground: colors.red, ink: colors.white, mouth: 'M8.5 16.5q3.5-3.5 7 0' },
  fair: { ground: colors.pink, ink: colors.white, mouth: 'M8.5 15.3h7' },
  great: { ground: colors.yellow, ink: colors.slate, mouth: 'M7.5 13.8q4.5 5.5 9 0' },
};

export type Mood = keyof typeof MOODS;

/** The face that stands for a review's mark. */
export function MarkFace({ mood, size = 26, style }: PictureProps & { mood: Mood }) {
  const { ground, ink, mouth } = MOODS[mood];
  return (
    <Artwork width={size} viewBox="0 0 24 24" style={style}>
      <Circle cx={12} cy={12} r={11.5} fill={ground} />
      <Path d={`M8.5 8.5v1.5M15.5 8.5v1.5${mouth}`} fill="none" stroke={ink} strokeWidth={1.8} />
    </Artwork>
  );
}
