import { isIOS } from '@/platform/os';
import { getQiniuToken } from '../api/uploadTokens';
import type { OnProgress } from '../progress';
import { toastError, toastFailure } from '../toast';
import { imageUrl, type PictureEntry } from './pictures';
import { uploadByForm, uploadByHost } from './roads';

export interface UploadOptions {
  /** Gets each progress text, and `undefined` when the run stops. After a success the last text stays. */
  onProgress?: OnProgress;
  /** Answer new pictures as full URLs in place of storage keys. */
  asUrls?: boolean;
  /** Post the form on Android too, where the host otherwise uploads. */
  formPost?: boolean;
}

/** Takes a picture's position from 0. */
export interface UploadTexts {
  uploading(index: number, count: number): string;
  failed(index: number): string;
}

/**
 * Uploads one picture after another and reports a failure itself.
 * Answers the entries stored before it stopped, in order, or nothing when the token was refused.
 */
export async function uploadRun(
  entries: readonly PictureEntry[],
  texts: UploadTexts,
  { onProgress, asUrls, formPost }: UploadOptions = {},
): Promise<string[] | undefined> {
  onProgress?.('开始上传图');
  const res = await getQiniuToken();
  if (!res.isOk) {
    toastFailure(res, '图片非法上传，请联系管理员！');
    onProgress?.(undefined);
    return undefined;
  }

  const token = res.data.data?.token ?? '';
  const upload = isIOS || formPost ? uploadByForm : uploadByHost;
  const stored: string[] = [];
  for (const [index, entry] of entries.entries()) {
    onProgress?.(texts.uploading(index, entries.length));
    if (typeof entry === 'string') {
      stored.push(entry);
      continue;
    }
    const key = await upload(entry, token);
    if (!key) {
      toastError(texts.failed(index));
      onProgress?.(undefined);
      return stored;
    }
    stored.push(asUrls ? imageUrl(key) : key);
  }
  onProgress?.('上传成功！');
  return stored;
}
