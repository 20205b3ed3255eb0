import { appendFilePart } from '@/platform/filePart';
import { SelectImages, UPLOAD_FAILED } from '../host/SelectImages';
import { settings } from '../settings/settings';
import type { LocalPicture } from './pictures';

/** Uploads one picture and answers its storage key, or nothing when it failed. */
export type UploadRoad = (picture: LocalPicture, token: string) => Promise<string | undefined>;

const FORM_POST_TIMEOUT_MS = 60_000;

export function storageKey({ width, height }: Partial<LocalPicture>) {
  return width && height ? `${Date.now()}_${width}X${height}` : String(Date.now());
}

/** The host chooses the key, and has a token of its own. */
export const uploadByHost: UploadRoad = async ({ uri }) => {
  const key = await SelectImages.requestQiNiuServer(uri);
  return key && key !== UPLOAD_FAILED ? key : undefined;
};

export const uploadByForm: UploadRoad = async (picture, token) => {
  const { uri } = picture;
  if (!uri) return undefined;
  const key = storageKey(picture);
  const deadline = new AbortController();
  const timer = setTimeout(() => deadline.abort(), FORM_POST_TIMEOUT_MS);
  try {
    const form = new FormData();
    form.append('key', key);
    form.append('token', token);
    await appendFilePart(form, 'file', {
      uri: uri.startsWith('/') ? `file://${uri}` : uri,
      name: uri.slice(uri.lastIndexOf('/') + 1),
      type: 'application/octet-stream',
    });
    const reply = await fetch(settings.uploadUrl, { method: 'POST', body: form, signal: deadline.signal });
    return reply.status === 200 ? key : undefined;
  } catch {
    return undefined;
  } finally {
    clearTimeout(timer);
  }
};
