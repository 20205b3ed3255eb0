import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { pressLike } from '@/features/feed/actions/like';
import { useNewestFeed } from '@/features/feed/components/useShownFeed';

export interface ShowCardProps {
  item: Feed;
  imageWidth: number;
}

/** The show with all that was done to it since, and its like. */
export function useShow(given: Feed) {
  const item = useNewestFeed(given);
  const like = useOneAtATime(() => pressLike(item));
  return { item, like };
}
