import type { PictureEntry } from './pictures';
import { uploadRun, type UploadOptions, type UploadTexts } from './uploadRun';

const UPLOADING = '上传图中...';
const FAILED = '上传失败，请重试或者查看网络！';

export const COUNTED: UploadTexts = {
  uploading: (index, count) => `${UPLOADING}${index}/${count}`,
  failed: (index) => `第${index + 1}${FAILED}`,
};

const UNCOUNTED: UploadTexts = { uploading: () => UPLOADING, failed: () => FAILED };

/** Every entry stored, in order; or nothing, and the user has been told why. */
export async function uploadPictures(entries: readonly PictureEntry[], options?: UploadOptions) {
  const stored = await uploadRun(entries, COUNTED, options);
  return stored?.length === entries.length ? stored : undefined;
}

/** The same for an avatar, a logo or a background: its texts name no position. */
export async function uploadPicture(entry: PictureEntry, options?: UploadOptions) {
  return (await uploadRun([entry], UNCOUNTED, options))?.[0];
}
