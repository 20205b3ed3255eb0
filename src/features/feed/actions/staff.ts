import type { ApiResponse } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { FeedChannel, type Feed } from '@/app/records/feed';
import { ACTION_FAILED, toastMessage, toastOutcome } from '@/app/toast';
import {
  GMAdminTopicFeedAPI,
  GMBlackFeedAPI,
  GMBlackSingleFeedAPI,
  GMBuyerShowCopyAPI,
  GMFanShowFeedAPI,
  GMGalleryFeedAPI,
  GMGalleryHotCancelAPI,
  GMHotFeedAPI,
  GMRecommendPoolAPI,
  GMSelectionFeedAPI,
  GMTopFeedAPI,
  GMTopHotFeedAPI,
  unGMBuyerShowCopyAPI,
  unGMFanShowFeedAPI,
  unGMGalleryFeedAPI,
  unGMSelectionFeedAPI,
  unGMTopHotFeedAPI,
} from '../adminApi';
import { previewOf } from './report';

type Send = (_id: string) => Promise<ApiResponse>;

interface StaffRequest {
  title: string;
  send: Send;
  /** What a success changes in the post as it is by then. */
  change?: (feed: Feed) => Partial<Feed>;
  /** A failure shows the reply's own words. */
  explainsFailure?: boolean;
}

export interface StaffEntry {
  name: StaffActionName;
  title: string;
  /** `getFeed` answers the record that the menu holds by then. It is changed in place. */
  run: (closeMenu: () => unknown, getFeed: () => Feed) => Promise<void>;
}

export type StaffActionName = keyof typeof REQUESTS | 'remove';

/** All of them, in the order in which a menu shows them. */
export const STAFF_ACTIONS: readonly StaffActionName[] = [
  'remove',
  'gallery',
  'selection',
  'fanShow',
  'pinSelection',
  'pinHot',
  'barAuthor',
  'pushHot',
  'pool',
  'barPost',
  'buyerShow',
  'leaveCircle',
  'barFromGalleryHot',
];

const REMOVE_POST = 1;
/** Stands in for the time of pinning until the post is loaded again. It is never shown. */
const PINNED = '给topped设置个时间';

function channelSwitch(feed: Feed, code: number, add: [string, Send], remove: [string, Send]): StaffRequest {
  const isIn = feed.channel?.includes(code);
  const [title, send] = isIn ? remove : add;
  const change = ({ channel }: Feed) => {
    const others = channel?.filter((other) => other !== code) ?? [];
    return { channel: isIn ? others : [...others, code] };
  };
  return { title, send, change };
}

const REQUESTS = {
  gallery: (feed) =>
    channelSwitch(
      feed,
      FeedChannel.gallery,
      ['推荐到图库', GMGalleryFeedAPI],
      ['从图库删除', unGMGalleryFeedAPI],
    ),
  selection: (feed) =>
    channelSwitch(
      feed,
      FeedChannel.selection,
      ['推荐到精选', GMSelectionFeedAPI],
      ['从精选删除', unGMSelectionFeedAPI],
    ),
  fanShow: (feed) =>
    channelSwitch(
      feed,
      FeedChannel.fanShow,
      ['推荐到Quorlin粉秀', GMFanShowFeedAPI],
      ['从Quorlin粉秀删除', unGMFanShowFeedAPI],
    ),
  buyerShow: (feed) => ({
    ...channelSwitch(
      feed,
      FeedChannel.buyerShow,
      ['推荐到买家秀', GMBuyerShowCopyAPI],
      ['从买家秀中删除', unGMBuyerShowCopyAPI],
    ),
    explainsFailure: true,
  }),
  pinSelection: () => ({ title: '精选动态置顶/取消', send: GMTopFeedAPI }),
  pinHot: ({ topped }) =>
    topped
      ? { title: '热门动态置顶取消', send: unGMTopHotFeedAPI, change: () => ({ topped: '' }) }
      : { title: '热门动态置顶', send: GMTopHotFeedAPI, change: () => ({ topped: PINNED }) },
  barAuthor: ({ userInfo }) => ({
    title: '批量加入热门黑名单',
    send: () => GMBlackFeedAPI(userInfo?.userId ?? ''),
  }),
  pushHot: () => ({ title: '推荐动态到热门', send: GMHotFeedAPI }),
  pool: () => ({ title: '收录到推荐池', send: GMRecommendPoolAPI }),
  barPost: () => ({ title: '单条加入热门黑名单', send: GMBlackSingleFeedAPI }),
  leaveCircle: ({ topic }) => (topic?.topicId ? { title: '取消话题', send: GMAdminTopicFeedAPI } : undefined),
  barFromGalleryHot: (_feed, from) =>
    from === 'gallery'
      ? { title: '加入图库热门黑名单', send: GMGalleryHotCancelAPI, explainsFailure: true }
      : undefined,
} satisfies Record<string, (feed: Feed, from?: string) => StaffRequest | undefined>;

async function perform(
  _id: string,
  { send, change, explainsFailure }: StaffRequest,
  closeMenu: () => unknown,
  getFeed: () => Feed,
) {
  const res = await send(_id);
  closeMenu();
  if (!res.isOk && explainsFailure) return toastMessage(res, ACTION_FAILED);
  // In place, so that the menu reads the new state when it next opens without the screen redrawing.
  const feed = getFeed();
  if (res.isOk && feed._id === _id) Object.assign(feed, change?.(feed));
  toastOutcome(res.isOk);
}

async function openRemovalForm(feed: Feed, closeMenu: () => unknown) {
  closeMenu();
  navigation.push('Delete', { removeType: REMOVE_POST, id: feed._id, ...previewOf(feed) });
}

/** The named moderation entries, less those that do not apply to this post or to where it is shown. */
export function staffEntries(feed: Feed, names: readonly StaffActionName[], from?: string): StaffEntry[] {
  return names.flatMap((name): StaffEntry[] => {
    if (name === 'remove') return [{ name, title: '永久删除', run: (close) => openRemovalForm(feed, close) }];
    const request = REQUESTS[name](feed, from);
    if (!request) return [];
    const run: StaffEntry['run'] = (close, getFeed) => perform(feed._id, request, close, getFeed);
    return [{ name, title: request.title, run }];
  });
}
