import { getUserInfo, type OwnInfo } from './api/profile';
import { EventBus } from './eventBus';
import { quietly } from './quietly';
import { sameId } from './records/common';
import type { UserInfo } from './records/user';
import { REFRESH_USERINFO } from './store/actions';
import { getOwnerInfo, store, type Dispatch } from './store/store';

declare module './eventBus' {
  interface Events {
    /** The user's own record has changed, and the host holds the new one. Whoever keeps a copy loads it again. */
    userInfoChange: void;
    /** The parts of that record that an editor has just saved, ahead of the reloads. */
    ownInfoEdited: OwnInfo;
  }
}

/**
 * Call before a request. The host closes the screens when another user signs in, but what they have begun runs on: the
 * test tells afterwards whether the app is still the same user's, or still a tourist's.
 */
export function watchUser(): () => boolean {
  const { userId } = getOwnerInfo();
  return () => {
    const present = getOwnerInfo().userId;
    return userId === undefined ? present === undefined : sameId(present, userId);
  };
}

/** Wraps what a user begins: it answers nothing once somebody else has signed in. */
export const forOneUser =
  <Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) =>
  async (...args: Args): Promise<Result | undefined> => {
    const isSameUser = watchUser();
    const result = await run(...args);
    return isSameUser() ? result : undefined;
  };

/** `watchUser` for a record that is to replace the host's. After a cold start the saved user may arrive only meanwhile. */
export const watchLogin = () => (getOwnerInfo().userId === undefined ? () => true : watchUser());

export const refreshUserInfo = () => async (dispatch: Dispatch) => {
  const isOwn = watchLogin();
  const res = await getUserInfo();
  const userInfo = res.isOk ? res.data.data?.userInfo : undefined;
  // Without a record the host would drop the signed-in user.
  if (userInfo && isOwn()) await dispatch({ type: REFRESH_USERINFO, userInfo });
  return res;
};

/** Lays what the server has accepted over the host's record, ahead of its renewal, which may be slow or fail. */
export async function patchOwnRecord(changes: UserInfo) {
  const present = getOwnerInfo();
  if (present.userId === undefined) return;
  const userInfo = { ...present, ...changes };
  await quietly(() => store.dispatch({ type: REFRESH_USERINFO, userInfo }));
}

/** Call, without waiting, after each change of the user's own record that the server has accepted. */
export async function renewOwnRecord() {
  await quietly(() => store.asyncDispatch(refreshUserInfo()));
  EventBus.fire('userInfoChange');
}
