import { getQiniuToken } from '@/app/api/uploadTokens';
import { notePick } from '@/app/host/lastPick';
import { pickedPaths } from '@/app/host/pickedPaths';
import { SelectImages } from '@/app/host/SelectImages';
import { log } from '@/app/log';
import { forOneUser } from '@/app/ownRecord';
import { toastError } from '@/app/toast';
import { asLocalPicture, type PictureEntry } from '@/app/upload/pictures';
import { pictureStore } from '@/app/upload/uploadRun';

/** The picker tells no size, and the chat reads one from the key. */
const ASSUMED_SIZE = { width: 690, height: 690 };

/** The local address of one picture, or nothing. Some hosts answer a list here. */
export async function pickChatPicture(): Promise<string | undefined> {
  notePick();
  try {
    const answer = (await SelectImages.select(1)) as string | PictureEntry[] | undefined;
    if (!Array.isArray(answer)) return pickedPaths(answer)[0];
    return answer.map(asLocalPicture)[0]?.uri;
  } catch (error) {
    log('picking failed', error);
    return undefined;
  }
}

/** The stored picture's address; or nothing, and the user has been told why. */
export const uploadChatPicture = forOneUser(async (uri: string) => {
  const res = await getQiniuToken();
  if (!res.isOk) {
    toastError('获取上传凭证失败');
    return undefined;
  }
  const store = pictureStore(res.data.data?.token ?? '', { asUrls: true });
  const url = await store({ uri, ...ASSUMED_SIZE });
  if (!url) toastError('上传失败，请重试');
  return url;
});
