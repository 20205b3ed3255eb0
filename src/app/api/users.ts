import { appHttp } from '../http/clients';
import { requestPage } from '../http/paging';
import type { Flag, Id } from '../records/common';
import type { Feed } from '../records/feed';
import type { UserInfo } from '../records/user';

/** A user's record as a visitor of their profile sees it. */
export interface ViewedUser extends UserInfo {
  /** The viewer likes this profile. */
  isLike?: Flag;
}

export interface BlackListItem {
  userInfo?: UserInfo;
  sector?: number;
}

export const getUserInfoAPI = (userId?: Id, { isQuiet = false } = {}) =>
  appHttp.get<ViewedUser>('/new/users', {
    params: { userId, isFollow: 1, healthExamination: 1, pictureSet: 1, isLike: 1, tattooCompetition: 1 },
    isQuiet,
  });

/** Likes a profile; `storeId` is its user's id. @public */
export const storeLikeAPI = (storeId?: Id) => appHttp.post('/new/users/store/like', { data: { storeId } });

export const getBlackListAPI = (index = 0) =>
  requestPage<BlackListItem[]>('/new/users/black/list', { index });

export const addIntoBlackListAPI = (targetId?: Id) => appHttp.put('/new/users/black', { data: { targetId } });

export const removeBlackListAPI = (targetId?: Id) =>
  appHttp.delete('/new/users/black', { params: { targetId } });

/** Staff ban a user. */
export const setCloseUserAPI = (userId: Id | undefined, banned: number) =>
  appHttp.put('/new/admin/users/banned', { params: { userId, banned } });

/** Staff restrict a user: `typeS` 6 is the hot list's black list, 2 the interaction grey list. */
export const setUserGrayTypeAPI = (userId: Id | undefined, typeS: number) =>
  appHttp.post('/new/admin/users/setUserGrayType/set', { params: { userId, typeS } });

/** Posts that the server guesses the user will like. */
export const getUserPortraitGenerationAPI = (index = 0) =>
  requestPage<Feed[]>('/new/admin/users/userPortraitGeneration', { index });
