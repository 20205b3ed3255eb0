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

// Following from this list has a path of its own.
export const followAPI = (userId?: Id) => appHttp.post('/new/recommend/followers', { params: { userId } });

export const unFollowAPI = (userId?: Id) =>
  appHttp.delete('/new/recommend/followers', { params: { userId } });
