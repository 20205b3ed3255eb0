import { postCompanyEnvironmentAPI, postCompanyWorkAPI } from '@/app/api/companyPictures';
import { pickPictures } from '@/app/host/pickedPaths';
import { withProgress, type OnProgress } from '@/app/progress';
import type { Id } from '@/app/records/common';
import { toastFailure } from '@/app/toast';
import { asLocalPicture, MAX_PICTURES } from '@/app/upload/pictures';
import { uploadPictures } from '@/app/upload/uploadPictures';

/** The server takes works as the JSON text of their addresses, and photos of the premises as a list of keys. */
const ALBUMS = {
  works: {
    asUrls: true,
    post: (companyId: Id, urls: string[]) => postCompanyWorkAPI(companyId, JSON.stringify(urls)),
  },
  environment: { asUrls: false, post: postCompanyEnvironmentAPI },
};

export type Album = keyof typeof ALBUMS;

/** Lets the user pick pictures and adds all of them to the shop, or none. Answers whether the shop has changed. */
export async function addPictures(album: Album, companyId: Id, onProgress: OnProgress) {
  const { asUrls, post } = ALBUMS[album];
  const paths = await pickPictures(MAX_PICTURES, true);
  if (paths.length === 0) return false;
  const stored = await uploadPictures(paths.map(asLocalPicture), { asUrls, onProgress });
  if (!stored) return false;
  const res = await withProgress(onProgress, post(companyId, stored));
  if (!res.isOk) toastFailure(res);
  return res.isOk;
}
