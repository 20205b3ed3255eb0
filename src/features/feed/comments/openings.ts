import type { CommentRecord } from './commentList';

export interface ReplyTarget {
  /** None for a comment on the post. */
  replyComment?: CommentRecord;
  /** The row that it is, or lies under. Not an index: a reload may move the rows while the user writes. */
  rowId?: string;
}

/** One opening of a comment input. Only the host's view holds its text, so until that is sent it is hidden, not removed. */
export interface Opening extends ReplyTarget {
  id: number;
  needShowEmotions?: boolean;
  isAway?: boolean;
  state?: 'sending' | 'refused';
}

/** The one that shows. */
export const shownOpening = (openings: Opening[]) => openings.find(({ isAway }) => !isAway);

export const withChange = (openings: Opening[], id: number, changes: Partial<Opening>) =>
  openings.map((held) => (held.id === id ? { ...held, ...changes } : held));

export const without = (openings: Opening[], id: number) => openings.filter((held) => held.id !== id);

/** For an input that loses the keyboard: what is being written there comes back. */
export function interrupted(openings: Opening[]): Opening[] {
  const shown = shownOpening(openings);
  return shown ? withChange(openings, shown.id, { isAway: true, needShowEmotions: false }) : openings;
}

/** For an input that the user closes, which drops what was never sent. */
export function closed(openings: Opening[]): Opening[] {
  const shown = shownOpening(openings);
  return shown && !shown.state ? without(openings, shown.id) : interrupted(openings);
}

/** What was refused or interrupted for the same target comes back. */
export function opened(openings: Opening[], target: ReplyTarget = {}): Opening[] {
  const others = closed(openings);
  const held = others.find(
    ({ state, replyComment }) => state !== 'sending' && replyComment?._id === target.replyComment?._id,
  );
  if (held) return withChange(others, held.id, { ...target, isAway: false });
  const id = Math.max(0, ...openings.map((held) => held.id)) + 1;
  return [...others, { ...target, id }];
}
