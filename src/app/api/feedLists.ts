import { appHttp } from '../http/clients';
import {
  PAGE_SIZE,
  pageSize,
  pickList,
  requestListedPage,
  requestPage,
  requestPageAny,
  type Listed,
  type OffsetQuery,
} from '../http/paging';
import type { Id, RegionCode, ServerTime } from '../records/common';
import type { Feed } from '../records/feed';

/** Where a further page starts: each list reads its own of these, taken from the last post held. */
export interface FeedCursor extends OffsetQuery {
  time?: ServerTime;
  updated?: ServerTime;
  refreshed?: string | number;
}

export interface CityFeedsQuery extends OffsetQuery {
  city?: RegionCode;
  /** The order. */
  type?: number;
}

export interface CityFeedsOrder {
  /** 1 when the user may switch the order. */
  uiType?: number;
  /** The order that the server used. */
  paramType?: number;
}

export interface OutboxQuery extends OffsetQuery {
  userId?: Id;
  /** 1 latest, 2 hot. */
  type?: number | string;
}

export interface MaterialTopic {
  _id?: string;
  title?: string;
  content?: string;
  url?: string;
  image_urls?: string[];
}

export const getHotFeedsAPI = (params?: FeedCursor | null, small?: boolean) =>
  requestPage<Feed[]>('/new/hotFeeds/feedsByCity', params, pageSize(small));

export const getLatestHotFeedsAPI = (params?: FeedCursor | null, small?: boolean, fans = true) =>
  requestPage<Feed[]>(`/new/feeds/latest/hot/${fans ? 'fans' : ''}`, params, pageSize(small));

export const getLatestFeedsAPI = (params?: FeedCursor | null, small?: boolean, fans = true) =>
  requestPage<Feed[]>(`/new/feeds/latest/${fans ? 'fans' : ''}`, params, pageSize(small));

export const getCityLatestList = (params?: CityFeedsQuery | null) =>
  requestListedPage<Feed, CityFeedsOrder>('/new/feeds/city/latest/list', params);

/** The posts of the users whom the user follows. */
export const getInBoxFeedsAPI = (params?: FeedCursor | null, small?: boolean) =>
  requestPage<Feed[]>('/new/inbox', params, pageSize(small));

/** The material channel, searched by `key`. */
export const getSuCaiListAPI = (key?: string, index?: number | string, isFull = '0') =>
  requestPage<MaterialTopic[]>('/new/channel/feeds', { index, channelId: 'sucai', isFull, key });

/** @public */
export const getArticlesAPI = (params?: (FeedCursor & { channelId?: string }) | null, small?: boolean) =>
  requestPage<Feed[]>('/new/channel/feeds', params, pageSize(small));

/** How many posts of a kind there are, such as "questionCount". */
export const getSameCityCountAPI = (params?: { type: string } | null) =>
  appHttp.get<number>('/new/feed/statistics/count', { params });

/** A user's posts. */
export const getOutboxNewAPI = (params?: OutboxQuery | null) =>
  requestPageAny<Listed<Feed>>('/new/feeds/users/latest/list', params, PAGE_SIZE, pickList);

/** A fan's posts. */
export const getOutboxFansNewAPI = (params?: OutboxQuery | null) =>
  requestPageAny<Listed<Feed>>('/new/feeds/users/fans/latest/list', params, PAGE_SIZE, pickList);

/** @public */
export const getOutboxAPI = (params?: OutboxQuery | null) => requestPageAny<Feed[]>('/new/outbox', params, 5);

/** The user's own posts. `type`: 1 plain, 3 employment, 4 second-hand, 5 special-price offers. */
export const getMyFeedsAPI = <Item extends Feed = Feed>(type: number, index?: number) =>
  requestListedPage<Item>('/new/users/feed/list', { type, index });
