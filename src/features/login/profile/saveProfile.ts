import { saveUserInfo, type ProfileChanges } from '@/app/api/profile';
import { dropPinyinGaps } from '@/app/http/encoding';
import { watchLogin } from '@/app/ownRecord';
import { withProgress, type OnProgress } from '@/app/progress';
import type { LoginInfo, UserInfo } from '@/app/records/user';
import { getOwnerInfo, store } from '@/app/store/store';
import { toastMessage } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { delUndefined } from '@/components/format';
import { updateInfo } from '../actions';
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

/** The user's record after a save, as the server has it. Fields that went out unanswered change nothing. */
export function withSavedProfile(user: UserInfo | undefined, saved: ProfileChanges): UserInfo {
  const answered = Object.entries(delUndefined({ ...saved })).filter(
    ([name, value]) => value !== UNCHOSEN && !(name === 'topicIds' && value === '[]'),
  );
  const stored = answered.map(([name, value]) => [
    name,
    typeof value === 'string' ? dropPinyinGaps(value) : value,
  ]);
  return { ...user, ...Object.fromEntries(stored) };
}

/**
 * Call before a save, with the login record of the registration. The answer hands the host the fields that were saved, and
 * tells whether it did: they are not the user's who has signed in meanwhile.
 */
export function loginUpdate({ userInfo: registered, ...login }: LoginInfo) {
  const isOwn = watchLogin();
  return async (saved: ProfileChanges) => {
    if (!isOwn()) return false;
    // The host's record may have changed since the registration, as by a binding.
    const present = getOwnerInfo();
    const userInfo = withSavedProfile(present.userId === undefined ? registered : present, saved);
    await store.asyncDispatch(updateInfo({ ...login, userInfo }));
    return true;
  };
}
