import { appHttp } from '../http/clients';
import { pageSize, requestListedPage, requestPage, type OffsetQuery } from '../http/paging';
import type { RegionCode } from '../records/common';
import type { EmploymentPost } from '../records/employment';
import type { Feed } from '../records/feed';
import { withEncryptedPhone } from './encrypted';

/** An absent or empty filter lets everything through. */
export interface EmploymentQuery extends OffsetQuery {
  city?: RegionCode;
  employment?: string;
}

export type EmploymentDraft = Pick<
  EmploymentPost,
  '_id' | 'type' | 'content' | 'cityList' | 'employment' | 'phonenum' | 'wxnum' | 'image_urls'
>;

export interface EmploymentPublishResult {
  /** 1 when the post was refused because the last one is too recent. */
  publicLimit?: number;
  publicLimitStr?: string;
  lastPublicTime?: string | number;
}

export interface EmploymentStatistics {
  recruitsCount?: number;
  jobsCount?: number;
  recruitsSameCityCount?: number;
  jobsSameCityCount?: number;
}

export interface RecruitServiceInfo {
  /** 1 when the service is open. */
  recruitService?: number;
  /** The user's and the shop's approvals: 1 approved, -1 in review. */
  v?: number;
  company_v?: number;
  /** 1 when the user belongs to a shop. */
  company?: number;
}

export const getRecruitsAPI = (params?: EmploymentQuery | null, small?: boolean) =>
  requestListedPage<EmploymentPost>('/new/employment/recruits/list', params, pageSize(small));

export const getJobsAPI = (params?: EmploymentQuery | null, small?: boolean) =>
  requestListedPage<EmploymentPost>('/new/employment/jobs/list', params, pageSize(small));

export const getEmploymentCountAPI = (city?: RegionCode) =>
  appHttp.get<EmploymentStatistics>('/new/employment/statistics/num', { params: { city } });

export const getEmploymentInfoAPI = (_id: string) =>
  appHttp.get<EmploymentPost>('/new/employment/detail', { params: { _id } });

/** @public */
export const getEmploymentPublishLimitAPI = () =>
  appHttp.get<EmploymentPublishResult>('/new/users/employment/public/limit');

/** The state of the user's recruitment service. */
export const getCanPublishCountAPI = () =>
  appHttp.get<RecruitServiceInfo>('/new/employment/recruits/service');

/** Opens the recruitment service. */
export const openRecruitAPI = () => appHttp.put('/new/employment/recruits/service/open');

export const publishEmploymentAPI = (draft: EmploymentDraft) =>
  withEncryptedPhone(draft, (data) => appHttp.put<EmploymentPublishResult>('/new/employment', { data }));

export const editEmploymentAPI = (draft: EmploymentDraft) =>
  withEncryptedPhone(draft, (data) => appHttp.post<EmploymentPublishResult>('/new/employment', { data }));

export const deleteEmploymentAPI = (_id: string) => appHttp.delete('/new/employment', { params: { _id } });

/** @public */
export const closeEmploymentAPI = (_id: string) => appHttp.post('/new/employment/close', { params: { _id } });

/** Reopens a closed post. @public */
export const openEmploymentAPI = (_id: string) =>
  appHttp.delete('/new/employment/close', { params: { _id } });

/** Moves a post to the top. `refresh` answers 1, or -1 when that was already done this week. */
export const refreshEmploymentAPI = (_id: string) =>
  appHttp.put<{ refresh?: number }>('/new/users/employment/refresh', { data: { _id } });

/** @public */
export const getSameCityRecruitsAPI = (params?: EmploymentQuery | null, small?: boolean) =>
  requestPage<EmploymentPost[]>('/n/recruits/list', params, pageSize(small));

/** @public */
export const getSameCityJobsAPI = (params?: EmploymentQuery | null, small?: boolean) =>
  requestPage<EmploymentPost[]>('/n/jobs/list', params, pageSize(small));

/** @public */
export const getSecondHandAPI = (params?: OffsetQuery | null, small?: boolean) =>
  requestPage<Feed[]>('/new/secondHand', params, pageSize(small));

/** @public */
export const getSameCitySecondHandAPI = (params?: OffsetQuery | null, small?: boolean) =>
  requestPage<Feed[]>('/n/secondHand/list', params, pageSize(small));
