import { appHttp } from '../http/clients';
import { requestListedPage, requestPage } from '../http/paging';
import type { Flag, Id } from '../records/common';
import type { UserInfo } from '../records/user';

export interface FollowItem {
  userInfo?: UserInfo;
  /** The viewer follows this user. */
  isFollowing?: Flag;
}

interface FollowsTattooist {
  isFollowTattooist?: boolean;
}

/** Screens follow by `sendFollow`. Only `RecommendAttentionList` has a twin, in `features/login/recommend`. */
export const followAPI = (userId?: Id) => appHttp.post('/new/followers', { params: { userId } });

/** Undoes the `followAPI` above. Its twin is in `features/login/recommend`, too. */
export const unFollowAPI = (userId?: Id) => appHttp.delete('/new/followers', { params: { userId } });

export const getMineFollowersAPI = (index = 0) => requestPage<FollowItem[]>('/new/followers', { index });

export const getOtherFollowersAPI = (userId?: Id, index = 0) =>
  requestPage<FollowItem[]>('/new/limit/followers/guest', { userId, index });

export const getMineFollowingsAPI = (index = 0) => requestPage<FollowItem[]>('/new/followings', { index });

export const getOtherFollowingsAPI = (userId?: Id, index = 0) =>
  requestPage<FollowItem[]>('/new/followings/guest', { userId, index });

/** The tattooists whom the user may mention in a post. */
export const getFollowingTattooListAPI = (index?: number, companyId?: Id, search?: string) =>
  requestListedPage<UserInfo>('/new/search/follow/tattooist/list', { index, companyId, search });

/** The same for the user on whose behalf staff publish. */
export const getOtherFollowingTattooListAPI = (
  index?: number,
  companyId?: Id,
  search?: string,
  userId?: Id,
) =>
  requestListedPage<UserInfo>('/new/admin/users/public/tattooist/list', { index, companyId, search, userId });

/** Whether the user follows any tattooist. */
export const isFollowingTattoos = () => appHttp.get<FollowsTattooist>('/new/users/tattooist/isFollowed');

export const isFollowingTattoosByUserId = (userId?: Id) =>
  appHttp.get<FollowsTattooist>('/new/admin/users/tattooist/isFollowed', { params: { userId } });
