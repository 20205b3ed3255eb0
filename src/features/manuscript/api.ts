/*
 * Wraps the endpoints for paid and free manuscripts in small functions that send one request and
 * return the client's promise. Creating and editing go through `paidBody` or `freeBody`, which add
 * the type and turn the picture list into JSON text. Status, recommendation and favourites each
 * pair a PUT or POST with a DELETE on the same path, once for paid and once for free manuscripts.
 * The kind of manuscript therefore decides which set of functions a caller has to use.
 */
import { appHttp, nHttp } from '@/app/http/clients';
import { FeedType } from '@/app/records/feed';
import type { Manuscript } from '@/app/records/manuscript';
import type {
  Created,
  FreeManuscriptDetail,
  FreeManuscriptForm,
  PaidManuscriptForm,
  VideoInfo,
} from './types';

// Paid manuscripts. PUT creates and POST edits.

const PAID_STATUS = '/new/feeds/manuscript/status';
const PAID_RECOMMEND = '/new/admin/feeds/manuscript/recommend';
const PAID_FAVORITES = '/new/feeds/manuscript/favorites';

/**
 * The later keys win over the spread, so the list ['a'] leaves as the text '["a"]' while the
 * caller's form stays unchanged.
 */
function paidBody(form: PaidManuscriptForm) {
  return { ...form, type: FeedType.paidManuscript, manuscript_urls: JSON.stringify(form.manuscript_urls) };
}

/**
 * Creating and editing share path and body, so the verb alone tells them apart.
 */
export const putFeedsAPI = (form: PaidManuscriptForm) =>
  appHttp.put<Created>('/new/feeds', { data: paidBody(form) });
export const postFeedsAPI = (form: PaidManuscriptForm) =>
  appHttp.post<Created>('/new/feeds', { data: paidBody(form) });

/** Deletes a paid manuscript, which to the server is a post like any other. */
export { deleteFeedAPI as deleteFeedsAPI } from '@/features/feed/api';

/**
 * Returns the same record type as `getFeedsDetailAPI` but from another path; the two are not
 * interchangeable, since that one is for buyers.
 */
export const getManuscriptDetailAPI = (_id: string) =>
  appHttp.get<Manuscript>('/new/manuscript/detail', { params: { _id } });

/** Gives a buyer the files, in `manuscript_urls`. */
export const getFeedsDetailAPI = (_id: string) =>
  appHttp.get<Manuscript>('/new/feeds/detail', { params: { _id } });

/**
 * The id goes in the body for PUT but in the query for DELETE, a split that the pairs below keep.
 */
export const putManuscriptStatusAPI = (_id: string) => appHttp.put(PAID_STATUS, { data: { _id } });
export const deleteManuscriptStatusAPI = (_id: string) => appHttp.delete(PAID_STATUS, { params: { _id } });

export const putManuscriptRecommendAPI = (_id: string) => appHttp.put(PAID_RECOMMEND, { data: { _id } });
export const deleteManuscriptRecommendAPI = (_id: string) =>
  appHttp.delete(PAID_RECOMMEND, { params: { _id } });

/**
 * Favourites are added by POST, where status and recommendation use PUT.
 */
export const postManuscriptFavoritesAPI = (_id: string) => appHttp.post(PAID_FAVORITES, { data: { _id } });
export const deleteManuscriptFavoritesAPI = (_id: string) =>
  appHttp.delete(PAID_FAVORITES, { params: { _id } });

/** `url` is a video's address followed by "?avinfo". The CDN answers without an envelope. @public */
export const getVideoInfo = (url: string) => nHttp.get<unknown, VideoInfo>(url);

// Free manuscripts.

const FREE_STATUS = '/new/feeds/free/manuscript/status';
const FREE_RECOMMEND = '/new/admin/feeds/free/manuscript/recommend';
const FREE_FAVORITES = '/new/feeds/free/manuscript/favorites';

/**
 * The counterpart of `paidBody`: the pictures are under `image_urls` and the type differs. Sending
 * a form through the wrong helper would leave its pictures as a plain array.
 */
function freeBody(form: FreeManuscriptForm) {
  return { ...form, type: FeedType.freeManuscript, image_urls: JSON.stringify(form.image_urls) };
}

/**
 * Free manuscripts are created under a path of their own.
 */
export const putManuscriptAPI = (form: FreeManuscriptForm) =>
  appHttp.put<Created>('/new/free/manuscript', { data: freeBody(form) });
/**
 * Edits go to the same path and verb as `postFeedsAPI`, so the type in the body is what marks the
 * manuscript as free. The form's `_id` travels along in the spread.
 */
export const postManuscriptAPI = (form: FreeManuscriptForm) =>
  appHttp.post<Created>('/new/feeds', { data: freeBody(form) });

/**
 * Uses the free path, while paid manuscripts are deleted through the feed's own call.
 */
export const deleteManuscriptAPI = (_id: string) =>
  appHttp.delete('/new/free/manuscript', { params: { _id } });

/**
 * `deviceId` may be left out, in which case it is passed on as undefined.
 */
export const getFreeManuscriptDetailAPI = (_id: string, deviceId?: string) =>
  appHttp.get<FreeManuscriptDetail>('/new/free/manuscript/detail', { params: { _id, deviceId } });

export const putFreeManuscriptStatusAPI = (_id: string) => appHttp.put(FREE_STATUS, { data: { _id } });
export const deleteFreeManuscriptStatusAPI = (_id: string) =>
  appHttp.delete(FREE_STATUS, { params: { _id } });

export const putFreeManuscriptRecommendAPI = (_id: string) => appHttp.put(FREE_RECOMMEND, { data: { _id } });
export const deleteFreeManuscriptRecommendAPI = (_id: string) =>
  appHttp.delete(FREE_RECOMMEND, { params: { _id } });

/**
 * Works on the free path; a paid manuscript needs `postManuscriptFavoritesAPI`.
 */
export const collectFreeManuscriptAPI = (_id: string) => appHttp.post(FREE_FAVORITES, { data: { _id } });
export const unCollectFreeManuscriptAPI = (_id: string) =>
  appHttp.delete(FREE_FAVORITES, { params: { _id } });
