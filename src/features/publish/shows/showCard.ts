import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { pressLike } from '@/features/feed/actions/like';

export interface ShowCardProps {
  item: Feed;
  imageWidth: number;
  /** Tells the list what the server has accepted. */
  onLiked: (liked: boolean) => void;
}

export function useShowLike({ item, onLiked }: ShowCardProps) {
  return useOneAtATime(() => pressLike(item, onLiked));
}
