/*
 * Sends the requests that put pictures into a set, that read, like or delete one picture of a set,
 * and that report a picture saved to the phone. Each function makes one call on `appHttp` and
 * returns its result untouched, so judging success is left to the caller. PUT and POST carry their
 * fields in `data`, GET and DELETE in `params`. No state is kept here.
 */
import { getAndroidOrIosUniqueID } from '@/app/deviceInfo';
import { appHttp } from '@/app/http/clients';
import type { PictureSetPicDetail } from '@/app/records/pictureSet';
import type { SavedPicture } from './types';

// Putting pictures into a set: `_id` is the set's.

export const putPicturePicAddAPI = (_id: string, imageUrls: string[]) =>
  appHttp.put('/new/pictureSet/pic/add', { data: { _id, image_urls: JSON.stringify(imageUrls) } });

/**
 * `feedId` is required here, unlike the ids of the two calls below; `requestSave` comes this way
 * only with a non-empty one.
 */
export const putPicturePicCopyAPI = (_id: string, image_url: string, feedId: string) =>
  appHttp.put('/new/pictureSet/pic/copy', { data: { _id, image_url, feedId } });

/**
 * The id may be missing: `requestSave` turns a null one into undefined to fit this signature.
 */
export const putPicturePicProductSaveAPI = (_id: string, image_url: string, productId?: string) =>
  appHttp.put('/new/pictureSet/product/pic/save', { data: { _id, image_url, productId } });

export const putPicturePicSaveAPI = (_id: string, image_url: string, pictureSetPicId?: string) =>
  appHttp.put('/new/pictureSet/pic/save', { data: { _id, image_url, pictureSetPicId } });

// One picture of a set: `_id` is the picture's.

export async function getPictureSetPicInfoAPI(_id: string) {
  // The device's id is awaited before the request is built, so if that lookup rejects, no request
  // goes out.
  const params = { _id, rewardVideo: 1, deviceId: await getAndroidOrIosUniqueID() };
  return appHttp.get<PictureSetPicDetail>('/new/pictureSet/pic/info', { params });
}

export const deletePictureSetPicAPI = (_id: string) =>
  appHttp.delete('/new/pictureSet/pic', { params: { _id } });

export const postPicturePicLikeAPI = (_id: string) =>
  appHttp.post('/new/pictureSet/pic/like', { data: { _id } });
export const deletePicturePicLikeAPI = (_id: string) =>
  appHttp.delete('/new/pictureSet/pic/like', { params: { _id } });

export const adminDeletePictureSetPicAPI = (_id: string) =>
  appHttp.delete('/new/admin/pictureSet/pic', { params: { _id } });

export const postPictureSetPicToGalleryAPI = (_id: string) =>
  appHttp.post('/new/admin/pictureSet/pic/copy', { data: { _id } });
export const deletePictureSetPicFromGalleryAPI = (_id: string) =>
  appHttp.delete('/new/admin/pictureSet/pic/copy', { params: { _id } });

/** Reports a picture that was saved to the phone. */
export function postPictureSaveAPI({ image_url, type, feedId, productId, pictureSetPicId }: SavedPicture) {
  // Copies the five fields by name, so anything else on the object passed in stays out of the
  // body.
  const data = { image_url, type, feedId, productId, pictureSetPicId };
  return appHttp.post('/new/pictureSet/save/download/picture', { data });
}
