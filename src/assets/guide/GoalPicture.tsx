/*
 * Picks a small drawing by goal and places it in a square box of 80.
 */
import { Artwork, type PictureProps } from '../Artwork';
import { SUBJECTS } from '../empty/subjects';
import { Flash } from './Flash';
import { Inked, Machine } from './parts';

/**
 * These drawings leave their outline to the caller, hence the `Inked` around them.
 */
const subject = (kind: keyof typeof SUBJECTS) => (
  <Inked transform="translate(5 4)">{SUBJECTS[kind].draw()}</Inked>
);

/**
 * Holds functions, so a render builds just the chosen drawing. A new key also widens `Goal`.
 */
const GOALS = {
  designs: () => <Flash motif="rose" transform="scale(0.8)" />,
  artist: () => <Machine transform="translate(34 -2) rotate(22) scale(0.92)" />,
  knowledge: () => subject('posts'),
  advice: () => subject('messages'),
  friends: () => subject('users'),
  showOff: () => subject('pictures'),
};

export type Goal = keyof typeof GOALS;

export function GoalPicture({ goal, size = 60, style }: PictureProps & { goal: Goal }) {
  return (
    <Artwork width={size} viewBox="0 0 80 80" style={style}>
      {GOALS[goal]()}
    </Artwork>
  );
}
