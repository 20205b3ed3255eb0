/*
 * Draws a small round picture for a training subject on an 80 by 80 grid. The component paints a
 * pale disc, calls the chosen subject's function for the shapes on it, and adds sparkles last. The
 * subject type is derived from the table's keys, so a new entry is at once a valid subject.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Artwork, type PictureProps } from '../Artwork';
import { colors } from '../colors';
import { Inked, Machine, Owl, Sparkles } from '../guide/parts';

const { accent, accentPale, accentSoft, green, slate, white, yellow } = colors;

/**
 * The entries are functions, so a drawing is built just when its subject is shown. All of them use
 * the coordinates of the 80 by 80 grid, with its centre at (40, 40).
 */
const SUBJECTS = {
  /** A machine over a sheet of practice skin. */
  apprentice: () => (
    <>
      <Inked>
        <Path d="M22 50h40l-6 16H14z" />
        <Path d="M24 60c5-7 9 3 14-2s7-1 9-1" fill="none" stroke={accent} />
      </Inked>
      <Machine transform="translate(43 7) rotate(14) scale(0.6)" />
    </>
  ),
  /** A blackboard. */
  class: () => (
    <Inked>
      <Path d="m29 52-5 15M51 52l5 15M40 13v6" />
      <Rect x={15} y={19} width={50} height={33} rx={4} fill={slate} />
      <Path d="M30 43c-9-5-6-13 0-16 6 3 9 11 0 16z" fill={accent} stroke={white} strokeWidth={1.5} />
      <Path d="M44 30h13M44 36h13M44 42h8" stroke={white} strokeWidth={2} />
    </Inked>
  ),
  /** A mortarboard. */
  learner: () => (
    <Inked>
      <Path d="M25 39v13c7 8 23 8 30 0V39" fill={accentSoft} />
      <Path d="m40 20 28 13-28 13-28-13z" fill={accent} />
      <Path d="m40 33 22 5v13" fill="none" />
      <Circle cx={62} cy={54} r={3.5} fill={yellow} />
    </Inked>
  ),
  /** The owl, waving a post off. */
  published: () => (
    <>
      <Owl waving transform="translate(13 14) scale(0.45)" />
      <Circle cx={60} cy={57} r={11} fill={green} stroke={white} strokeWidth={2} />
      <Path d="m55 57 4 4 7-8" fill="none" stroke={white} strokeWidth={2.5} />
    </>
  ),
};

export type TrainingSubject = keyof typeof SUBJECTS;

export function TrainingPicture({ subject, size = 80, style }: PictureProps & { subject: TrainingSubject }) {
  // The entry is called as a plain function and not mounted as a component, so it must not use
  // hooks: their order would change with the subject.
  return (
    <Artwork width={size} viewBox="0 0 80 80" style={style}>
      <Circle cx={40} cy={40} r={39} fill={accentPale} />
      {SUBJECTS[subject]()}
      <Sparkles
        at={[
          [13, 15, 5],
          [71, 22, 3],
        ]}
      />
    </Artwork>
  );
}
