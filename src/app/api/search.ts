import { appHttp } from '../http/clients';
import { requestPage, type Listed } from '../http/paging';
import type { AdBanner } from '../records/adBanner';
import type { RegionCode } from '../records/common';
import type { Company } from '../records/company';
import type { Feed } from '../records/feed';
import type { Manuscript } from '../records/manuscript';
import type { GalleryItem, PictureSet } from '../records/pictureSet';
import type { UserInfo } from '../records/user';
import { settings } from '../settings/settings';
import type { FeedCursor } from './feedLists';

/** A word to search for, or a link to a page of the host. */
export interface SearchHotWord extends AdBanner {
  /** 1 a search word; anything else a link. */
  keyType?: number;
  /** JSON text of further values for the linked page. */
  params?: string;
  /** 1 when a tourist must log in first. */
  needLogin?: number;
  /** 1 when it is highlighted. */
  recommend?: number;
}

export interface SearchArticle {
  _id: string;
  title?: string;
  /** A short label. */
  tip?: string;
  visitCount?: number;
  img?: string;
  url?: string;
}

export interface SearchTattooer {
  userInfo?: UserInfo;
  hot?: number;
}

export interface SearchAllResult {
  gallery?: GalleryItem[];
  freeManuscript?: Manuscript[];
  pictureSet?: PictureSet[];
  information?: SearchArticle[];
  tattooers?: SearchTattooer[];
  company?: Company[];
  relatedFeed?: Feed[];
}

/** The payload is absent when nothing was found. */
export const getSearchResultAPI = (key: string, city?: RegionCode) =>
  appHttp.get<SearchAllResult>('new/searchAll', { params: { key, city } });

/** @public */
export const getSearchAPI = (key: string) => getSearchResultAPI(key);

/** The hot words of a search page. `from`: 1 home, 2 gallery, 3 manuscripts, 4 picture sets. */
export const getSearchTagAPI = (from: number) =>
  appHttp.get<Listed<SearchHotWord>>('new/search/key/list', { params: { from } });

export const getSearchProductMoreListAPI = (
  key: string,
  time?: string,
  refreshed?: FeedCursor['refreshed'],
) => requestPage<GalleryItem[]>('/new/search/product/more', { time, key, refreshed });

export const getSearchInformationMoreListAPI = (key: string) =>
  requestPage<SearchArticle[]>('/new/search/information/more', { key });

export const getSearchTattooerMoreListAPI = (city: RegionCode | undefined, key: string, index?: number) =>
  requestPage<SearchTattooer[]>('/new/search/tattooer/more', { city, key, index });

export const getSearchCompanyMoreListAPI = (city: RegionCode | undefined, key: string, index?: number) =>
  requestPage<Company[]>('/new/search/company/more', { city, key, index });

export const getSearchRelatedFeedMoreListAPI = (key: string, index?: number) =>
  requestPage<Feed[]>('/new/search/relatedFeed/more', { key, index });

/** Keyword suggestions, from a server of their own. */
export const searchA = (text: string) =>
  appHttp.get(`${settings.suggestUrl}/search_keyword`, { params: { data: text } });
