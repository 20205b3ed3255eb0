import { useState } from 'react';
import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { toggleCollect } from '../actions/collect';
import { mayLike, toggleLike, withLike } from '../actions/like';

/** A card's own copy of its post. Likes and collects change the copy, which lasts until another object is given. */
export function useShownFeed(given: Feed) {
  const [held, setHeld] = useState({ given, feed: given });
  if (held.given !== given) setHeld({ given, feed: given });
  const { feed } = held;

  // An answer may arrive when the card shows another post.
  const change = (next: (shown: Feed) => Feed) =>
    setHeld((now) => (now.feed._id === feed._id ? { ...now, feed: next(now.feed) } : now));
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
