import type { ComponentType, Ref } from 'react';
import type { Feed } from '@/app/records/feed';

/** How a list tells one of its rows that it has left the view, or come back. */
export interface FeedRowHandle {
  setVisible(visible: boolean): void;
}

type FeedRow = ComponentType<{ data: Feed; ref?: Ref<FeedRowHandle> }>;

let getRow: (() => FeedRow) | undefined;

/** The entry hands in the feed card, which the kit may not import. A function, so that the card loads with the first list. */
export function setDefaultFeedRow(getter: () => FeedRow) {
  getRow = getter;
}

export function defaultFeedRow(): FeedRow {
  if (!getRow) throw new Error('The entry hands in the default feed row at start-up.');
  return getRow();
}
