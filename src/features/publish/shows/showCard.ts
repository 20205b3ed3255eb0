import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { pressLike } from '@/features/feed/actions/like';
import { useNewestFeed } from '@/features/feed/components/useShownFeed';

export interface ShowCardProps {
  item: Feed;
  imageWidth: number;
  /** Tells the list what the server has accepted. */
  onLiked: (liked: boolean) => void;
}

/** The show with all that was done to it since, and its like. */
export function useShow({ item: given, onLiked }: ShowCardProps) {
  const item = useNewestFeed(given);
  const like = useOneAtATime(() => pressLike(item, onLiked));
  return { item, like };
}
