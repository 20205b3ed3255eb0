import type { Feed } from '@/app/records/feed';
import { useOneAtATime } from '@/components/hooks';
import { pressLike, withLike } from '@/features/feed/actions/like';

export interface ShowCardProps {
  item: Feed;
  imageWidth: number;
  /** Hands the list a changed copy of the item. */
  changeItem: (item: Feed) => void;
}

export function useShowLike({ item, changeItem }: ShowCardProps) {
  return useOneAtATime(() => pressLike(item, (liked) => changeItem(withLike(item, liked))));
}
