import type { RecommendHistoryItem } from '@/app/api/gallery';
import { passesLogin } from '@/app/loginGate';
import type { Feed } from '@/app/records/feed';
import { toastFailure } from '@/app/toast';
import { toggleLike } from '@/features/feed/actions/like';
import { collectFeedAPI, unCollectFeedAPI } from '@/features/feed/api';
import { shownFeed } from '@/features/feed/components/shownFeed';

/** What the server now holds for one post. */
export type Collect = { _id: string; isFavorite: boolean };

export interface CollectToastState {
  /** Set while the collect toast shows. */
  toastViewTitle?: string;
}

export async function likePick(feed: Feed) {
  if (!passesLogin()) return;
  const res = await toggleLike(feed);
  if (!res.isOk) toastFailure(res);
}

export async function collectPick({ _id, isFavorite }: Feed, onCollected: (collect: Collect) => void) {
  if (!passesLogin()) return;
  const res = await (isFavorite ? unCollectFeedAPI(_id) : collectFeedAPI(_id));
  if (res.isOk) onCollected({ _id, isFavorite: !isFavorite });
  else toastFailure(res);
}

/** The list once a post has been collected or dropped. Only the rows of that post are replaced. */
export const withCollect = (list: RecommendHistoryItem[], { _id, isFavorite }: Collect) =>
  list.map((item) =>
    item.feed?._id === _id ? { ...item, feed: { ...shownFeed(item.feed), isFavorite } } : item,
  );

export const collectToast = ({ isFavorite }: Collect): CollectToastState => ({
  toastViewTitle: isFavorite ? '您已收藏成功' : '您已取消收藏',
});
