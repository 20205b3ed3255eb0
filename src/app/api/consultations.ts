/*
 * Reads paged lists of consultations, marks them as read and fetches tattooists to recommend. The
 * lists take the same optional query and differ in their path; `pageSize` turns `small` into the
 * page size given to `requestPage`.
 */
import { appHttp } from '../http/clients';
import { pageSize, requestPage, type OffsetQuery } from '../http/paging';
import type { Id, RegionCode } from '../records/common';
import type { Feed } from '../records/feed';
import type { UserInfo } from '../records/user';

/**
 * The filters travel in the same object as the offset, so keep them unchanged between pages, or
 * the offset counts into a different list.
 */
export interface ConsultationQuery extends OffsetQuery {
  province?: RegionCode;
  userId?: Id;
}

export const getQuestionsAPI = (params?: ConsultationQuery | null, small?: boolean) =>
  requestPage<Feed[]>('/new/tattoo/consultation/list', params, pageSize(small));

export const getMineQuestionsAPI = (params?: ConsultationQuery | null, small?: boolean) =>
  requestPage<Feed[]>('/new/fans/consultation/mine/list', params, pageSize(small));

/** @public */
export const getSameCityQuestionsAPI = (params?: ConsultationQuery | null, small?: boolean) =>
  requestPage<Feed[]>('/n/question/list', params, pageSize(small));

/** @public */
export const readAllQuestionAPI = () => appHttp.put('/new/consultation/oneKey/read');

/** The tattooists to recommend once a consultation is published. */
export const getQuestionRecommendTattooersAPI = (city?: RegionCode) =>
  appHttp.get<{ userInfo?: UserInfo }[]>('/new/questions/tattooers/recommend', { params: { city } });
