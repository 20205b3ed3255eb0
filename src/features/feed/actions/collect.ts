import { collectProduct, unCollectProduct } from '@/app/api/products';
import { passesLogin } from '@/app/loginGate';
import type { Feed } from '@/app/records/feed';
import { toast, toastFailure, toastOutcome } from '@/app/toast';
import { collectFeedAPI, unCollectFeedAPI } from '../api';
import { isWorkPost } from './share';

type OnChanged = (isFavorite: boolean) => unknown;

const sendCollect = ({ _id, isFavorite }: Feed) => (isFavorite ? unCollectFeedAPI(_id) : collectFeedAPI(_id));

/** A collect button: even a work post goes to the collected posts. `onAnswer` runs first, whatever the answer. */
export async function toggleCollect(feed: Feed, onChanged: OnChanged, onAnswer?: () => unknown) {
  if (!passesLogin()) return;
  const res = await sendCollect(feed);
  onAnswer?.();
  if (res.isOk) onChanged(!feed.isFavorite);
  toastOutcome(res.isOk);
}

export async function toggleCollectWork(
  productId: string,
  isFavorite: Feed['isFavorite'],
  onChanged: OnChanged,
) {
  const res = await (isFavorite ? unCollectProduct(productId) : collectProduct(productId));
  if (!res.isOk) return toastFailure(res);
  toast(isFavorite ? '已取消收藏！' : '收藏成功！');
  onChanged(!isFavorite);
}

/** The entry of the pop-up menus, which collects a work post as the work that it shows. */
export async function toggleCollectByKind(feed: Feed, onChanged: OnChanged) {
  const { isFavorite } = feed;
  if (isWorkPost(feed)) return toggleCollectWork(feed.productId, isFavorite, onChanged);
  if (!(await sendCollect(feed)).isOk) return;
  toast(isFavorite ? '已取消收藏' : '收藏成功！');
  onChanged(!isFavorite);
}
