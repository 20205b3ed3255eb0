import type { FollowItem } from '@/app/api/following';
import { getAndroidOrIosUniqueID } from '@/app/deviceInfo';
import { appHttp } from '@/app/http/clients';
import {
  PAGE_SIZE,
  pickList,
  requestListedPage,
  requestOnlyPage,
  requestPageAny,
  type Listed,
} from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { LikedItems, RecordItems } from './types';

/** For the details of posts; `flag` tells where one was opened from. `app/api/feeds.ts` has the twin for articles. */
export async function getFeedInfoAPI(_id: string, flag = '') {
  const deviceId = await getAndroidOrIosUniqueID();
  const params = { _id, flag, rewardVideo: 1, hotFeed: 1, deviceId };
  return appHttp.get<Feed>('/new/feeds/common/detail', { params });
}

export const deleteFeedAPI = (_id: string) => appHttp.delete('/new/feeds', { params: { _id } });

/** For posts. Articles and the staff's notices have a twin in `app/api/feeds.ts`. */
export const collectFeedAPI = (_id: string) => appHttp.post('/new/feeds/favorites', { data: { _id } });
/** Undoes the `collectFeedAPI` above. Its twin for articles is in `app/api/feeds.ts`. */
export const unCollectFeedAPI = (_id: string) => appHttp.delete('/new/feeds/favorites', { params: { _id } });

/** @public */
export const collectGalleryAPI = (_id: string) => appHttp.post('/new/gallery/favorites', { data: { _id } });
/** @public */
export const unCollectGalleryAPI = (_id: string) =>
  appHttp.delete('/new/gallery/favorites', { params: { _id } });

export const getFeedLikeUserListAPI = (_id: string) =>
  requestOnlyPage<FollowItem[]>('/new/feeds/likeUsers/', { _id });

export const getImageLikeUserListAPI = (_id: string) =>
  requestListedPage<FollowItem>('/new/pictureSet/pic/likeUsers', { _id });

/** `count` is the user's total of that kind. */
function requestHistory<Item>(path: string, index: number, type: number) {
  return requestPageAny<Listed<Item> & { count?: number }>(path, { index, type }, PAGE_SIZE, pickList);
}

export const getLikedListAPI = <Kind extends keyof LikedItems>(index: number, type: Kind) =>
  requestHistory<LikedItems[Kind]>('/new/users/like/list', index, type);

export const getRecordListAPI = <Kind extends keyof RecordItems>(index: number, type: Kind) =>
  requestHistory<RecordItems[Kind]>('/new/users/visit/record/list', index, type);

export const deleteRecordHistoryAPI = (type: keyof RecordItems) =>
  appHttp.delete('/new/users/visit/record/history', { params: { type } });

/** Has the server drop a card about the post into the chat with its author. */
export const EnquiryFeedAPI = (_id: string) =>
  appHttp.post('/new/hxMsg/users/send/enquiry', { data: { _id } });

export const PRICE_SHEET_ENQUIRY = 5;

/** Has the server drop a card of the kind `type` into the chat with the user. */
export const ServerSendHxMessageAPI = (userId: Id, type: number) =>
  appHttp.post('/new/hxMsg/users/send/enquiry/select', { data: { userId, type } });

/** The server's emoji table: picture addresses by code. */
export const getEmotionDataList = () => appHttp.get<Record<string, string>>('/new/app/iteration/emoji/list');
