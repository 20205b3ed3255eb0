import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { toggleCollect } from '../actions/collect';
import { mayLike, toggleLike, withLike } from '../actions/like';
import { applyAnswer, shownFeed, watchShownFeeds } from './shownFeed';

/** The post that a card shows, and the like and collect that change it. */
export function useShownFeed(given: Feed) {
  const feed = useSyncExternalStore(watchShownFeeds, () => shownFeed(given));
  const lastGiven = useRef(given);
  useLayoutEffect(() => {
    lastGiven.current = given;
  });

  const change = (next: (shown: Feed) => Feed) => applyAnswer(given, lastGiven.current, next);
  const markCollected = (isFavorite: Feed['isFavorite']) => change((shown) => ({ ...shown, isFavorite }));
  const sendLike = useOneAtATime(() =>
    toggleLike(feed, (liked) => change((shown) => withLike(shown, liked))),
  );

  return {
    feed,
    like: async () => {
      if (await mayLike()) await sendLike();
    },
    collect: () => toggleCollect(feed, markCollected),
    /** For a menu that has made the request itself. */
    setCollected: (isFavorite: boolean) => markCollected(isFavorite ? 1 : 0),
  };
}
