import { appHttp } from '../http/clients';
import { requestPage, type OffsetQuery } from '../http/paging';
import { localFailure, type ApiResponse } from '../http/response';
import type { Id } from '../records/common';
import type { Feed } from '../records/feed';
import type { Topic, TopicClassify, TopicTab } from '../records/topic';

export interface TopicCatalogue {
  /** The circles joined. */
  followList?: Topic[];
  /** Every circle, by class. */
  topic?: TopicClassify[];
  /** On the circle list page only. */
  recommend?: Topic[];
}

export const getTopicAPI = (topicId?: string) =>
  appHttp.get<Topic>('/new/topic/info', { params: { topicId } });

/** The posts of one tab of a circle. Without the tab's `param` it fails at once and sends nothing. */
export async function getTopicFeedsAPI(
  topicId: string | undefined,
  param?: TopicTab['param'] | null,
  time: Feed['topicTime'] = '0',
): Promise<ApiResponse<Feed[]>> {
  if (param === undefined || param === null) return localFailure();
  return requestPage('/new/topic/feeds/list', { topicId, param, time });
}

export const topicFollowAPI = (topicId?: string) =>
  appHttp.post('/new/topic/follow', { params: { topicId } });

export const unTopicFollowAPI = (topicId?: string) =>
  appHttp.delete('/new/topic/follow', { params: { topicId } });

/** The circles among which a new user picks interests. */
export const topicClassifyApi = () => appHttp.get<TopicClassify[]>('/new/topic/topicClassify/topic/getList');

/** The circles of the circle list page. */
export const getTopicClassify = () => appHttp.get<TopicCatalogue>('/new/topic/topicClassify/topic/getPage');

/** The circles of the page that sorts those joined. */
export const getTopicClassifyGetAll = () =>
  appHttp.get<TopicCatalogue>('/new/topic/topicClassify/topic/getAll');

/** The circles that the user may publish in. */
export const getTopicClassifyList = () =>
  appHttp.get<TopicCatalogue>('/new/topic/topicClassify/topic/select/list');

/** The same for the user on whose behalf staff publish. */
export const getOtherTopicClassifyList = (userId?: Id) =>
  appHttp.get<TopicCatalogue>('/new/admin/users/public/circle/list', { params: { userId } });

/** Saves the order of the circles joined (`rank` is JSON text), and answers nothing. */
export async function moveUserTopic(params: { rank: string }) {
  await appHttp.post('new/user/topic/moveUserTopic', { params });
}

/** @public */
export const getTopicsAPI = (params?: OffsetQuery | null) =>
  requestPage<Topic[]>('/new/feed/topic/list', params);
