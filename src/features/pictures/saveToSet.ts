import { toast, toastFailure } from '@/app/toast';
import { putPicturePicCopyAPI, putPicturePicProductSaveAPI, putPicturePicSaveAPI } from './pictureApi';

/** A picture that someone is looking at, and where it comes from. */
export interface PictureToSave {
  image_url?: string;
  /** The id of its post, or of its work with `isProduct`. */
  feedId?: string | null;
  pictureSetPicId?: string;
  isProduct?: boolean;
}

function requestSave(setId: string, { image_url = '', feedId, pictureSetPicId, isProduct }: PictureToSave) {
  if (isProduct) return putPicturePicProductSaveAPI(setId, image_url, feedId ?? undefined);
  // A set's picture that came from a post is copied from the post again.
  if (feedId) return putPicturePicCopyAPI(setId, image_url, feedId);
  return putPicturePicSaveAPI(setId, image_url, pictureSetPicId);
}

/** Tells the user how it went; `onSaved` runs before the message of success. */
export async function saveToSet(setId: string, picture: PictureToSave, onSaved: () => void) {
  const res = await requestSave(setId, picture);
  if (!res.isOk) return toastFailure(res);
  onSaved();
  toast('添加成功');
}
