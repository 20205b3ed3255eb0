import { topBannerAPI } from '@/app/api/profile';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { renewOwnRecord } from '@/app/ownRecord';
import { withProgress, type OnProgress } from '@/app/progress';
import { toastFailure } from '@/app/toast';
import { uploadPicture } from '@/app/upload/uploadPictures';

/** Picks, uploads and saves the background of the user's profile. Answers its address once the server has it. */
export async function changeBackground(onProgress: OnProgress) {
  const uri = await pickCroppedPicture();
  const url = uri && (await uploadPicture({ uri }, { asUrls: true, onProgress }));
  if (!url) return undefined;

  const res = await withProgress(onProgress, topBannerAPI(url));
  if (!res.isOk) {
    toastFailure(res);
    return undefined;
  }
  void renewOwnRecord();
  return url;
}
