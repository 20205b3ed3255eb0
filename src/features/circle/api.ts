import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, pickList, requestPageAny, type Listed } from '@/app/http/paging';
import type { AttentionMessage, CircleNoticeSetting, FollowedItems, FollowNoticeSetting } from './types';

const SETTING = '/new/users/followings/notices/setting';
const CIRCLE_SETTING = '/new/users/followings/circle/notices/setting';

/** A short page does not end these lists; only an empty one does. */
function requestFollowings<Item, Beside = unknown>(path: string, params: object) {
  return requestPageAny<Listed<Item> & Beside>(path, params, PAGE_SIZE, pickList);
}

export const getAttentionSetInfoAPI = () => appHttp.get<FollowNoticeSetting>(SETTING);

export const postAttentionSet = (data: FollowNoticeSetting) => appHttp.post(SETTING, { data });

export const getAttentionCircleListAPI = (index?: number) =>
  requestFollowings<CircleNoticeSetting>(CIRCLE_SETTING, { index });

export const postCircleAttentionSet = (topicId: string, tip: boolean) =>
  appHttp.post(CIRCLE_SETTING, { data: { topicId, tip } });

/** The users (1) or shops (2) that the user follows, with their total in `count`. */
export const getMyAttentionListAPI = <Kind extends keyof FollowedItems>(type: Kind, index = 0) =>
  requestFollowings<FollowedItems[Kind], { count?: number }>('/new/users/followings/list', { type, index });

export const getAttentionMessageListAPI = (index = 0) =>
  requestFollowings<AttentionMessage>('/new/users/followings/notice/list', { index });

/** The updates of the community's following tab. */
export const getCircleAttentionMessageListAPI = (index = 0) =>
  requestFollowings<AttentionMessage>('/new/users/followings/data/list', { index });
