import { EventBus, type Events } from '@/app/eventBus';
import { changeInReplies } from '@/app/http/runningReplies';
import { sameId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';

// A list unmounts the rows that are far from view, so a card cannot hold what was done to its post.
// That is kept here, for as long as the list keeps the record that it was sent.
// A like and the number of comments show on all cards of the post (`changeCards`), a collect on the card where it was made
// (`applyAnswer`) and in the lists that hear of it (`showCollect`).
const changedCopies = new WeakMap<Feed, Feed>();
const listeners = new Set<() => void>();

/** A post as its card shows it: with the likes, collects and comments made since this record arrived. */
export const shownFeed = (given: Feed) => changedCopies.get(given) ?? given;

type Change = (shown: Feed) => Feed;

function changeShownFeed(given: Feed, change: Change) {
  changedCopies.set(given, change(shownFeed(given)));
  // A list that is being reloaded would otherwise show the post as it was before.
  changeInReplies(given, change);
  for (const listener of listeners) listener();
}

/** For an answer to a card's request. By then a reload may have given the card a new record of the same post. */
export function applyAnswer(sent: Feed, current: Feed, change: Change) {
  changeShownFeed(sent, change);
  if (current !== sent && current._id === sent._id) changeShownFeed(current, change);
}

/** For a list that hears of a collect made elsewhere. Copying its rows instead would drop their likes. */
export function showCollect(rows: (Feed | undefined)[], { _id, isFavorite }: Events['feedCollect']) {
  for (const row of rows) {
    if (row && sameId(row._id, _id)) changeShownFeed(row, (shown) => ({ ...shown, isFavorite }));
  }
}

/** Makes a change on every card of the post, also on those that their lists do not draw now. */
export function changeCards(_id: string, change: Change) {
  EventBus.fire('visitRows', (row) => {
    if (row && sameId(row._id, _id)) changedCopies.set(row as Feed, change(shownFeed(row as Feed)));
  });
  for (const listener of listeners) listener();
}

export function watchShownFeeds(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
