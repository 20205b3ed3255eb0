import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { isIOS } from '@/platform/os';
import { getQiniuToken } from '../api/uploadTokens';
import { forOneUser } from '../ownRecord';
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

export const UPLOADED = '上传成功！';

/** Begins a run. Answers nothing when the token was refused, and the user has been told. */
export async function requestUploadToken(
  onProgress?: OnProgress,
  refusal = '图片非法上传，请联系管理员！',
): Promise<string | undefined> {
  onProgress?.('开始上传图');
  const res = await getQiniuToken();
  if (res.isOk) return res.data.data?.token ?? '';
  toastFailure(res, refusal);
  onProgress?.(undefined);
  return undefined;
}

/** Answers what stands for the stored entry, or nothing when it failed. */
type Store<Entry> = (entry: Entry) => Promise<string | undefined>;

export function pictureStore(token: string, { asUrls, formPost }: UploadOptions): Store<PictureEntry> {
  const upload = isIOS || formPost ? uploadByForm : uploadByHost;
  return async (entry) => {
    if (typeof entry === 'string') return entry;
    const key = await upload(entry, token);
    return key && asUrls ? imageUrl(key) : key;
  };
}

let runCount = 0;

/**
 * Stores one entry after another and reports a failure itself. Answers those stored before it stopped, in order. It also
 * stops when its screen has gone, so that a form which the user has left is not submitted.
 */
export async function storeInTurn<Entry>(
  entries: readonly Entry[],
  store: Store<Entry>,
  texts: UploadTexts,
  onProgress?: OnProgress,
): Promise<string[]> {
  const stored: string[] = [];
  // An iPhone that locks itself would end the upload.
  const tag = `upload-${++runCount}`;
  const isAwake = activateKeepAwakeAsync(tag).catch(() => {});
  try {
    for (const [index, entry] of entries.entries()) {
      if (onProgress?.(texts.uploading(index, entries.length)) === false) break;
      const result = await store(entry);
      if (result === undefined) {
        toastError(texts.failed(index));
        onProgress?.(undefined);
        break;
      }
      stored.push(result);
    }
  } finally {
    isAwake.then(() => deactivateKeepAwake(tag)).catch(() => {});
  }
  return stored;
}

/** A whole run of pictures. Answers the entries stored before it stopped, or nothing when the token was refused or the screen has gone. */
export const uploadRun = forOneUser(
  async (entries: readonly PictureEntry[], texts: UploadTexts, options: UploadOptions = {}) => {
    const { onProgress } = options;
    const token = await requestUploadToken(onProgress);
    if (token === undefined) return undefined;
    const stored = await storeInTurn(entries, pictureStore(token, options), texts, onProgress);
    const isDone = stored.length === entries.length;
    return isDone && onProgress?.(UPLOADED) === false ? undefined : stored;
  },
);
