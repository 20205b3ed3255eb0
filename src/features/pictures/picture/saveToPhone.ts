import { downImageAuthAPI } from '@/app/api/gallery';
import { getAndroidOrIosUniqueID } from '@/app/deviceInfo';
import { savePictureToAlbum } from '@/app/host/ImagePreview';
import { postPictureSaveAPI } from '../pictureApi';
import type { PictureToSave } from '../saveToSet';
import { SavedFrom } from '../types';
import { resizedUrl } from './browserPictures';

/** Answers the daily limit when it is used up. A failed request does not hold a save back. */
export async function findQuotaRefusal() {
  const res = await downImageAuthAPI(await getAndroidOrIosUniqueID());
  return res.isOk && !res.data.data?.auth ? { limit: res.data.data?.limit } : undefined;
}

function sourceOf({ feedId, pictureSetPicId, isProduct }: PictureToSave) {
  if (pictureSetPicId) return SavedFrom.pictureSet;
  if (isProduct) return SavedFrom.product;
  return feedId ? SavedFrom.feed : SavedFrom.pictureSet;
}

export async function saveToPhone(picture: PictureToSave) {
  const { image_url, feedId, pictureSetPicId } = picture;
  if (!image_url) return;
  savePictureToAlbum(resizedUrl(image_url));
  // The id goes under both names; the server picks by `type`.
  await postPictureSaveAPI({
    image_url,
    type: sourceOf(picture),
    feedId,
    productId: feedId,
    pictureSetPicId,
  });
}
