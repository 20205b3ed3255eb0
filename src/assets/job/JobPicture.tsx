/*
 * Draws a round badge with one of three job subjects on a pale disc. The subject's function
 * returns bare shapes, and `Inked` around the call supplies their outline and white fill.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Inked, Sparkles } from '../guide/parts';

const { accent, accentPale, accentSoft, yellow } = colors;

/**
 * Order matters within a subject: the loudhailer's horn and back piece cover the top of its
 * handle, and the briefcase's lock covers the middle of the seam. The keys become `JobSubject`.
 */
const SUBJECTS = {
  /** A shop's loudhailer. */
  recruiting: () => (
    <>
      <Path d="m27 49 4 14h8l-3-14z" fill={yellow} />
      <Path d="m30 34 24-13v41L30 49z" fill={accent} />
      <Rect x={16} y={33} width={15} height={17} rx={4} />
      <Path d="M61 41h7M60 32l6-4M60 50l6 4" />
    </>
  ),
  /** A curriculum vitae. */
  seeking: () => (
    <>
      <Rect x={21} y={15} width={38} height={50} rx={5} />
      <Path d="M30 44a10 9 0 0 1 20 0z" fill={accent} />
      <Circle cx={40} cy={29} r={6} fill={accentSoft} />
      <Path d="M30 51h20M30 57h12" />
    </>
  ),
  /** A briefcase. */
  service: () => (
    <>
      <Path d="M32 28v-7h16v7" fill="none" />
      <Rect x={16} y={28} width={48} height={33} rx={6} fill={accent} />
      <Path d="M16 42h48" />
      <Rect x={35} y={37} width={10} height={11} rx={3} fill={yellow} />
    </>
  ),
};

export type JobSubject = keyof typeof SUBJECTS;

export function JobPicture({ subject, size = 80, style }: PictureProps & { subject: JobSubject }) {
  // Both sparkles are centred about 38 from the middle, so they straddle the disc's edge at 39.
  return (
    <Artwork width={size} viewBox="0 0 80 80" style={style}>
      <Circle cx={40} cy={40} r={39} fill={accentPale} />
      <Inked>{SUBJECTS[subject]()}</Inked>
      <Sparkles
        at={[
          [67, 13, 5],
          [10, 64, 4],
        ]}
      />
    </Artwork>
  );
}
