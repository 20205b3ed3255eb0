import { appHttp } from '../http/clients';
import { requestListedPage, requestPage } from '../http/paging';
import type { Flag } from '../records/common';
import type { Feed } from '../records/feed';
import type { GalleryItem } from '../records/pictureSet';
import type { Product } from '../records/product';
import type { FeedCursor } from './feedLists';

export interface GalleryQuery extends FeedCursor {
  tag?: string;
}

export interface GalleryCategoryGroup {
  title?: string;
  list?: { title?: string }[];
}

/** One day's recommendation. */
export interface RecommendHistoryItem {
  feed?: Feed;
  /** The author's hot works. */
  products?: Product[];
  showMoreProduct?: Flag;
  /** The day, such as 20240131. */
  dateCode?: number;
}

const LONG_PAGE = 30;

/** @public */
export const getHotGalleryAPI = (params?: GalleryQuery | null) =>
  requestPage<GalleryItem[]>('/new/galleryList/hot', params, LONG_PAGE);

/** @public */
export const getLatestGalleryAPI = (params?: GalleryQuery | null) =>
  requestPage<GalleryItem[]>('/new/galleryList', params, LONG_PAGE);

/** The gallery's pictures for a search word. */
export const getNewGalleryListMoreListAPINew = (params?: GalleryQuery | null) =>
  requestPage<GalleryItem[]>('/new/galleryList', params);

/** @public */
export const getNewGalleryListMoreListAPI = (
  tag: string,
  time?: string,
  refreshed?: FeedCursor['refreshed'],
) => getNewGalleryListMoreListAPINew({ tag, time, refreshed });

/** The pictures of one category, unpaged. */
export const getGSListAPI = (tag: string) =>
  appHttp.get<GalleryItem[]>('/new/galleryList', { params: { tag } });

export const getGallerySearchTagListAPI = () =>
  appHttp.get<GalleryCategoryGroup[]>('/new/gallery/search/category/list');

/** @public */
export const getGallerySearchTagAPI = () => appHttp.get('/new/gallery/searchTags');

/** Past daily recommendations. `recommendType`: 2 tattoos, 5 manuscripts. */
export const getHistoryListAPINew = (index = 0, recommendType = 2) =>
  requestListedPage<RecommendHistoryItem>('/new/common/recommend/history/list', { index, recommendType });

/** @public */
export const getHistoryListAPI = (index = 0) =>
  requestListedPage<RecommendHistoryItem>('/new/gallery/recommend/history/list', { index });

/** Recommended tattoos for the big-picture view, starting with `showId`. */
export const getRecommendTattooListAPI = (index = 0, showId?: string) =>
  requestListedPage<RecommendHistoryItem>('/new/common/recommend/gallery/history/bigPicture/list', {
    index,
    showId,
  });

/** Whether this device may save another picture today; `limit` is the daily number. */
export const downImageAuthAPI = (uuid: string) =>
  appHttp.get<{ auth?: Flag; limit?: number }>('/new/users/picture/download/auth', { params: { uuid } });
