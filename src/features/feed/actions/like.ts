import { likeAPI, unlikeAPI } from '@/app/api/feeds';
import { EventBus } from '@/app/eventBus';
import { changeInReplies } from '@/app/http/runningReplies';
import { passesLogin } from '@/app/loginGate';
import { watchUser } from '@/app/ownRecord';
import type { Feed } from '@/app/records/feed';
import { toastMessage } from '@/app/toast';
import { passesVLimit } from '@/app/vLimit';
import { changeCards } from '../components/shownFeed';

export const mayLike = async () => passesLogin() && (await passesVLimit());

function showLike(_id: string, liked: boolean) {
  const change = (feed: Feed) => withLike(feed, liked);
  changeInReplies({ _id }, change);
  changeCards(_id, change);
  EventBus.fire('feedLike', { _id, liked });
}

/** What was last asked for each post. An older request may be answered after it, and then changes nothing. */
const lastAsked = new Map<string, boolean>();

/** Likes or unlikes the post. Once the server has agreed, all its cards and pages show it, and `onChanged` runs. */
export async function toggleLike({ _id, liked }: Feed, onChanged?: (liked: boolean) => unknown) {
  const isSameUser = watchUser();
  lastAsked.set(_id, !liked);
  const res = await (liked ? unlikeAPI(_id) : likeAPI(_id));
  if (res.isOk && isSameUser() && lastAsked.get(_id) === !liked) {
    showLike(_id, !liked);
    onChanged?.(!liked);
  }
  return res;
}

/** The like of a detail screen or a show: behind the login, and with a refusal shown. */
export async function pressLike(feed: Feed, onChanged?: (liked: boolean) => unknown) {
  if (!passesLogin()) return;
  const res = await toggleLike(feed, onChanged);
  if (!res.isOk) toastMessage(res);
}

export function withLike<Post extends Pick<Feed, 'liked' | 'like_count'>>(feed: Post, liked: boolean): Post {
  // A reload may have brought the change before the answer did.
  if (Boolean(feed.liked) === liked) return feed;
  const count = Number(feed.like_count) || 0;
  return { ...feed, liked, like_count: Math.max(0, count + (liked ? 1 : -1)) };
}

/** The words of a like button that shows its count. */
export function likeText({ liked, like_count }: Feed) {
  if (liked) return '已赞';
  return like_count ? `${like_count}赞` : '点个赞';
}
