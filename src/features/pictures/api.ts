import { withSizeMarker } from '@/app/api/imageInfo';
import { appHttp } from '@/app/http/clients';
import {
  pickList,
  requestListedPage,
  requestOnlyPage,
  requestPage,
  requestPageAny,
  type Listed,
} from '@/app/http/paging';
import { localSuccess } from '@/app/http/response';
import type { Id } from '@/app/records/common';
import type { PictureSet } from '@/app/records/pictureSet';

const SETS_PER_PAGE = 10;

const requestSets = (path: string, params: object) =>
  requestListedPage<PictureSet>(path, params, SETS_PER_PAGE);

/** `type` is one of `MySetsType`. */
export const getPictureSetWithTypeAPI = (type: number, index = 0) =>
  requestSets('/new/pictureSet/mine/select/list', { type, index });

/** @public */
export const getPictureSetMineAPI = (index = 0) => requestSets('/new/pictureSet/mine/list', { index });

/** All the user's sets that a picture can be saved into. */
export const getPictureSetMineAPI2 = () => requestOnlyPage<Listed<PictureSet>>('/new/pictureSet/save/list');

/** `type` is one of `SetListType`, or null for a search by `keyword`. */
export const getPictureSetListAPI = (type: number | null, index = 0, keyword?: string) =>
  requestSets('/new/pictureSet/list', { type, index, keyword });

export async function getPictureSetMoreListAPI(key?: string, index?: number) {
  if (!key) return localSuccess<PictureSet[]>([]);
  return requestPage<PictureSet[]>('/new/search/pictureSet/more', { key, index }, SETS_PER_PAGE);
}

export const getUsersPictureSetAPI = (ownerId?: Id, index = 0) =>
  requestPageAny<Listed<PictureSet>>(
    '/new/users/pictureSet/list',
    { ownerId, index },
    SETS_PER_PAGE,
    pickList,
  );

/** @public */
export const getPictureSetRecommendAPI = () => appHttp.get<Listed<PictureSet>>('/new/pictureSet/recommend');

/** The set with one page of its pictures, each marked with its size. It has more until `picsList` comes empty. */
export async function getPictureSetInfoAPI(_id: string, index = 0) {
  const res = await requestPage<PictureSet>('/new/pictureSet/info', { _id, index });
  if (!res.isOk) return res;
  for (const picture of res.data.data?.picsList ?? []) {
    if (picture.image_url) picture.image_url = await withSizeMarker(picture.image_url);
  }
  return res;
}

/** Creates a set. */
export const putPictureSetAPI = (title: string | undefined, cover: string | null, isPublic: number) =>
  appHttp.put<Pick<PictureSet, '_id'>>('/new/pictureSet', { data: { title, cover, isPublic } });

/** Edits a set. Without `cover` it keeps the one it has. */
export const postPictureSetAPI = (_id: string, title?: string, cover?: string, isPublic?: number) =>
  appHttp.post('/new/pictureSet', { data: { _id, title, cover, isPublic } });

export const deletePictureSetAPI = (_id: string) => appHttp.delete('/new/pictureSet', { params: { _id } });

export const postPictureFollowAPI = (_id: string) =>
  appHttp.post('/new/pictureSet/follow', { data: { _id } });
export const deletePictureFollowPI = (_id: string) =>
  appHttp.delete('/new/pictureSet/follow', { params: { _id } });

export const postPictureLikeAPI = (_id: string) => appHttp.post('/new/pictureSet/like', { data: { _id } });
export const deletePictureLikeAPI = (_id: string) =>
  appHttp.delete('/new/pictureSet/like', { params: { _id } });

export const postPictureShareAPI = (_id: string) => appHttp.post('/new/pictureSet/share', { data: { _id } });
