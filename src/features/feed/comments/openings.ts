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

/** For an input that another page covers: what is being written there comes back like a refused text. */
export function interrupted(openings: Opening[]): Opening[] {
  const shown = shownOpening(openings);
  return shown && !shown.state ? withChange(openings, shown.id, { state: 'refused' }) : openings;
}

export function closed(openings: Opening[]): Opening[] {
  const shown = shownOpening(openings);
  if (!shown) return openings;
  return shown.state
    ? withChange(openings, shown.id, { isAway: true, needShowEmotions: false })
    : without(openings, shown.id);
}

/** What was refused for the same target comes back. */
export function opened(openings: Opening[], target: ReplyTarget = {}): Opening[] {
  const others = closed(openings);
  const refused = others.find(
    ({ state, replyComment }) => state === 'refused' && replyComment?._id === target.replyComment?._id,
  );
  if (refused) return withChange(others, refused.id, { ...target, isAway: false });
  const id = Math.max(0, ...openings.map((held) => held.id)) + 1;
  return [...others, { ...target, id }];
}
