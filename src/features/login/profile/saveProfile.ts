import { saveUserInfo, type ProfileChanges } from '@/app/api/profile';
import { withProgress, type OnProgress } from '@/app/progress';
import type { LoginInfo } from '@/app/records/user';
import { toastMessage } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { delUndefined } from '@/components/format';
import { UNCHOSEN } from './answers';

/** Answers whether the server took the changes. A refusal has been shown. */
export async function sendProfile(changes: ProfileChanges, onProgress: OnProgress, text?: string) {
  const res = await withProgress(onProgress, saveUserInfo(changes), text);
  if (!res.isOk) toastMessage(res);
  return res.isOk;
}

/** Takes `avatar`, when given, through the upload first. Answers the fields saved, or nothing after a failure. */
export async function saveProfile(
  changes: ProfileChanges,
  avatar: PictureEntry | undefined,
  onProgress: OnProgress,
): Promise<ProfileChanges | undefined> {
  const fields = { ...changes };
  if (avatar !== undefined) {
    fields.avatar = await uploadPicture(avatar, { asUrls: true, onProgress });
    if (fields.avatar === undefined) return undefined;
  }
  return (await sendProfile(fields, onProgress)) ? fields : undefined;
}

/** The login record after a save. Fields that went out unanswered change nothing. */
export function withSavedProfile(login: LoginInfo, saved: ProfileChanges): LoginInfo {
  const answered = Object.entries(delUndefined({ ...saved })).filter(
    ([name, value]) => value !== UNCHOSEN && !(name === 'topicIds' && value === '[]'),
  );
  return { ...login, userInfo: { ...login.userInfo, ...Object.fromEntries(answered) } };
}
