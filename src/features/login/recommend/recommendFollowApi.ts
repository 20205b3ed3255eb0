import { appHttp } from '@/app/http/clients';
import { requestListedPage, type OffsetQuery } from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';

export interface RecommendedTattooist extends Pick<UserInfo, 'userId' | 'avatar' | 'nickname' | 'company'> {
  isFollowing?: boolean;
}

const PAGE_SIZE = 30;

export const getRecommendFollowTattooersAPI = (query: OffsetQuery) =>
  requestListedPage<RecommendedTattooist>('/new/recommend/tattooers/follow/list', query, PAGE_SIZE);

/** Only for `RecommendAttentionList`. The twin for all other screens is in `app/api/following.ts`. */
export const followAPI = (userId?: Id) => appHttp.post('/new/recommend/followers', { params: { userId } });

/** Undoes the `followAPI` above. Its twin is in `app/api/following.ts`, too. */
export const unFollowAPI = (userId?: Id) =>
  appHttp.delete('/new/recommend/followers', { params: { userId } });
