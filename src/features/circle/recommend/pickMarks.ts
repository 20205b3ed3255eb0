import type { RecommendHistoryItem } from '@/app/api/gallery';
import { passesLogin } from '@/app/loginGate';
import type { Feed } from '@/app/records/feed';
import { toastFailure } from '@/app/toast';
import { toggleLike, withLike } from '@/features/feed/actions/like';
import { collectFeedAPI, unCollectFeedAPI } from '@/features/feed/api';
import { shownFeed } from '@/features/feed/components/shownFeed';

/** What the server now holds for one post. */
export type Mark = { _id: string; field: 'liked' | 'isFavorite'; on: boolean };

export interface CollectToastState {
  /** Set while the collect toast shows. */
  toastViewTitle?: string;
}

/** Asks for the opposite of what the card shows, and reports just that. */
export async function toggleMark(feed: Feed, field: Mark['field'], onMarked: (mark: Mark) => void) {
  if (!passesLogin()) return;
  const on = !feed[field];
  const collect = on ? collectFeedAPI : unCollectFeedAPI;
  const res = await (field === 'liked' ? toggleLike(feed) : collect(feed._id));
  if (res.isOk) onMarked({ _id: feed._id, field, on });
  else toastFailure(res);
}

/** The list once a mark has been set. Only the rows of that post are replaced. */
export function withMark(list: RecommendHistoryItem[], { _id, field, on }: Mark): RecommendHistoryItem[] {
  const mark = (feed: Feed) => (field === 'liked' ? withLike(feed, on) : { ...feed, isFavorite: on });
  return list.map((item) => (item.feed?._id === _id ? { ...item, feed: mark(shownFeed(item.feed)) } : item));
}

/** What a collect, and it alone, says of itself. */
export const collectToast = ({ field, on }: Mark): CollectToastState | null =>
  field === 'isFavorite' ? { toastViewTitle: on ? '您已收藏成功' : '您已取消收藏' } : null;
