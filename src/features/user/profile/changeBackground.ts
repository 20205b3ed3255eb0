import { topBannerAPI } from '@/app/api/profile';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { toastFailure } from '@/app/toast';
import { uploadPicture } from '@/app/upload/uploadPictures';

/** Picks, uploads and saves the background of the user's profile. Answers its address once the server has it. */
export async function changeBackground(onProgress: (text: string | undefined) => void) {
  const uri = await pickCroppedPicture();
  const url = uri && (await uploadPicture({ uri }, { asUrls: true, onProgress }));
  if (!url) return undefined;

  onProgress('提交数据...');
  const res = await topBannerAPI(url);
  onProgress(undefined);
  if (res.isOk) return url;
  toastFailure(res, undefined, { succ: false });
  return undefined;
}
