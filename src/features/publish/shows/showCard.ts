import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { toastMessage } from '@/app/toast';
import { useOneAtATime } from '@/components/hooks';
import { toggleLike, withLike } from '@/features/feed/actions/like';

export interface ShowCardProps {
  item: Feed;
  imageWidth: number;
  /** Hands the list a changed copy of the item. */
  changeItem: (item: Feed) => void;
}

/** A show opens as a plain post whatever its kind, unless it is a video. */
export function openShow(item: Feed) {
  if (item.feed_video_url) navigation.push('PlayVideoDetail', { _id: item._id });
  else navigation.push('CycleDetail', item, true);
}

export function useShowLike({ item, changeItem }: ShowCardProps) {
  return useOneAtATime(async () => {
    if (!passesLogin()) return;
    const res = await toggleLike(item, (liked) => changeItem(withLike(item, liked)));
    if (!res.isOk) toastMessage(res);
  });
}
