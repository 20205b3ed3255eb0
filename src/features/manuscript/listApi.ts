import { appHttp } from '@/app/http/clients';
import { sentLength } from '@/app/http/encoding';
import { mapPayload } from '@/app/http/mapPayload';
import { requestListedPage, requestPage, type Listed } from '@/app/http/paging';
import { localSuccess } from '@/app/http/response';
import type { Id } from '@/app/records/common';
import type { Manuscript } from '@/app/records/manuscript';
import type { ManuscriptCategory, ManuscriptCategoryGroup } from './types';

const FREE_LIST = '/new/feeds/free/manuscript/list';
const PROFILE_PAGE_SIZE = 10;

type Counted = { count?: number };

/** `type` is one of `ManuscriptListType`. */
export const getManuscriptListAPI = (type: number | undefined, index = 0) =>
  requestListedPage<Manuscript>(FREE_LIST, { type, index });

/** A search, or the manuscripts of the category named `keyword`. */
export async function getFeedsManuscriptListAPI(type: number, keyword?: string, index?: number) {
  if (!keyword) return localSuccess<Listed<Manuscript> & Counted>({ list: [], count: 0 });
  return requestListedPage<Manuscript, Counted>(FREE_LIST, { type, keyword, index });
}

export async function getSearchManuscriptMoreListAPI(key?: string, index?: number) {
  if (!key) return localSuccess<Manuscript[]>([]);
  return requestPage<Manuscript[]>('/new/search/free/manuscript/more', { key, index });
}

export const getUserFreeManuscriptListAPI = (userId?: Id, index = 0) =>
  requestListedPage<Manuscript>('/new/user/free/manuscript/list', { userId, index }, PROFILE_PAGE_SIZE);

/** The user's own posts of one kind ("7" paid, "8" free manuscripts). Those without pictures are left out. */
export function getUsersFeedListAPI(type: string, index = 0) {
  const page = requestListedPage<Manuscript>('/new/users/feed/list', { type, index });
  return mapPayload(page, (payload) => ({
    ...payload,
    list: payload.list?.filter((item) => item.image_urls) ?? [],
    /** What the next page's offset grows by. */
    sentCount: sentLength(payload.list ?? []),
  }));
}

export const getManuscriptRecommendAPI = () =>
  appHttp.get<Listed<Manuscript>>('/new/gallery/homepage/free/manuscript/recommend');

/** @public */
export const getManuscriptsFavoritesAPI = () => appHttp.get<Manuscript[]>('/new/manuscripts/favorites');

export const getFreeManuscriptsFavoritesAPI = () =>
  appHttp.get<Manuscript[]>('/new/free/manuscript/favorites');

export const getTagListAPI = () =>
  appHttp.get<{ recommendTag?: string[] }>('/new/feeds/free/manuscript/tag/list');

export const getSearchCategoryListAPI = () =>
  appHttp.get<ManuscriptCategoryGroup[]>('/new/feeds/free/manuscript/search/category/list');

/** @public */
export const getCategoryListAPI = () =>
  appHttp.get<Listed<ManuscriptCategory>>('/new/free/manuscripts/category/list');
