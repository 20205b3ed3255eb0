import { postForm } from '@/platform/postForm';
import { streamForm } from '@/platform/streamForm';
import { answerInTime } from '../host/answerInTime';
import { SelectImages, UPLOAD_FAILED } from '../host/SelectImages';
import { settings } from '../settings/settings';
import type { LocalPicture } from './pictures';

/** Uploads one picture and answers its storage key, or nothing when it failed. */
export type UploadRoad = (picture: LocalPicture, token: string) => Promise<string | undefined>;

export function storageKey({ width, height }: Partial<LocalPicture>) {
  return width && height ? `${Date.now()}_${width}X${height}` : String(Date.now());
}

/** As long as a form post may take. */
const HOST_PATIENCE_MS = 300_000;

/** The host chooses the key, and has a token of its own. */
export const uploadByHost: UploadRoad = async ({ uri }) => {
  const key = await answerInTime(SelectImages.requestQiNiuServer(uri), HOST_PATIENCE_MS);
  return key && key !== UPLOAD_FAILED ? key : undefined;
};

const formRoad =
  (post: typeof postForm): UploadRoad =>
  async (item, token) => {
    const { uri } = item;
    if (!uri) return undefined;
    const key = storageKey(item);
    const name = uri.slice(uri.lastIndexOf('/') + 1);
    try {
      const file = { uri, name, type: 'application/octet-stream' };
      return (await post(settings.uploadUrl, { key, token }, file)) === 200 ? key : undefined;
    } catch {
      return undefined;
    }
  };

export const uploadByForm = formRoad(postForm);

/** For a file that may be too large to hold in memory, or to send within five minutes. */
export const uploadVideoByForm = formRoad(streamForm);
