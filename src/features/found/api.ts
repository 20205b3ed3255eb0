import { appHttp } from '@/app/http/clients';
import { requestPage, type OffsetQuery } from '@/app/http/paging';
import type { RegionCode, ServerTime } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { ArticleSummary, FindPage, OfficialFeed, TattooKnowCategory } from './types';

const VIDEO_PAGE_SIZE = 10;

/** `index` counts video posts. The payload is no list, so the reply's `hasMore` is always false. */
export const getFindPage = (params: OffsetQuery & { refreshTattooKnowledge: 1 }) =>
  requestPage<FindPage>('/new/app/find/navigation/page', params, VIDEO_PAGE_SIZE);

export const getTattooKnowledgeFeedList = (params: OffsetQuery) =>
  requestPage<ArticleSummary[]>('/new/tattooKnowledgeFeedList', params);

export const getInformationFeedList = (params: OffsetQuery) =>
  requestPage<ArticleSummary[]>('/new/informationFeedList', params);

export const getTattooKnowCategory = () => appHttp.get<TattooKnowCategory[]>('/new/tattooKnow/category/list');

export const getTattooKnowCategoryList = (params: OffsetQuery & { categoryId: string }) =>
  requestPage<ArticleSummary[]>('/new/tattooKnow/category/knowList', params);

/** Another few pieces of knowledge for the discover page. */
export const getRefreshTattooKnowList = () => appHttp.get<ArticleSummary[]>('/new/app/refreshTattooKnowList');

export const getArticleDetailNew = (params: { _id: string }) =>
  appHttp.get<OfficialFeed>('/new/common/feed/officialFeed/detail', { params });

/** `time` is 0 for the first page, else the `created` of the last post held. */
export const getSecondHand = (params: { time?: ServerTime | 0 }) =>
  requestPage<Feed[]>('/new/secondHand', params);

export const getSameCitySecondHand = (params: OffsetQuery & { region?: RegionCode }) =>
  requestPage<Feed[]>('/n/secondHand/list', params);

/** The number of posts of one kind in a city. */
export const getStatisticsCount = (params: { type: 'secondHandCount'; region?: RegionCode }) =>
  appHttp.get<number | string>('/n/feed/statistics/count', { params });

export const getFeedsDetail = (params: { _id: string }) => appHttp.get<Feed>('/new/feeds/detail', { params });
