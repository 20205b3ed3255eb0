import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { toggleCollect } from '../actions/collect';
import { mayLike, toggleLike, withLike } from '../actions/like';
import { applyAnswer, shownFeed, watchShownFeeds } from './shownFeed';

/** The gate before a card's like, and its collect request. */
export interface CardRules {
  mayLike: () => boolean | Promise<boolean>;
  toggleCollect: typeof toggleCollect;
}

/** The post as `shownFeed` has it, for a card with buttons of its own. */
export const useNewestFeed = <Given extends Feed | undefined>(given: Given) =>
  useSyncExternalStore(watchShownFeeds, () => given && shownFeed(given)) as Given;

/** The post that a card shows, and the like and collect that change it. */
export function useShownFeed(given: Feed, rules: CardRules = { mayLike, toggleCollect }) {
  const feed = useNewestFeed(given);
  const lastGiven = useRef(given);
  useLayoutEffect(() => {
    lastGiven.current = given;
  });

  const change = (next: (shown: Feed) => Feed) => applyAnswer(given, lastGiven.current, next);
  const markCollected = (isFavorite: Feed['isFavorite']) => change((shown) => ({ ...shown, isFavorite }));
  const sendLike = useOneAtATime(() =>
    toggleLike(feed, (liked) => change((shown) => withLike(shown, liked))),
  );
  const collect = useOneAtATime(() => rules.toggleCollect(feed, markCollected));

  return {
    feed,
    like: async () => {
      if (await rules.mayLike()) await sendLike();
    },
    collect,
    /** For a menu that has made the request itself. */
    setCollected: (isFavorite: boolean) => markCollected(isFavorite ? 1 : 0),
  };
}
