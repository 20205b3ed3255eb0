import { appHttp } from '../http/clients';
import { requestListedPage } from '../http/paging';
import type { Id, ServerTime } from '../records/common';
import type { UserInfo } from '../records/user';

/** Each from 1 to 5. */
interface AssessmentMarks {
  totalAssessment?: number;
  effectAssessment?: number;
  environmentAssessment?: number;
  serviceAssessment?: number;
}

/** A review of a shop. */
export interface CompanyAssessment extends AssessmentMarks {
  _id: string;
  userInfo?: UserInfo;
  created?: ServerTime;
  content?: string;
  image_urls?: string[];
  /** The tattooist who did the work. */
  atUserList?: UserInfo[];
  liked?: number;
  like_count?: number;
  visitCount?: number;
}

export interface NewAssessment extends AssessmentMarks {
  companyId: Id;
  content: string;
  /** JSON text of a list of addresses. */
  image_urls: string;
  /** JSON text of a list of user ids. */
  atUserIds: string;
}

/** How many reviews a filter holds; -1 when that is not to be shown. */
export interface AssessmentStatistic {
  type?: number;
  num?: number;
}

const REVIEWS_PAGE = 10;

export const postCompanyAssessmentAPI = (data: NewAssessment) =>
  appHttp.post('/new/company/assessment', { data });

export const getCompanyAssessmentListAPI = (companyId: Id, type: number, index = 0) =>
  requestListedPage<CompanyAssessment, { statistic?: AssessmentStatistic[] }>(
    '/new/company/assessment/list',
    { type, companyId, index },
    REVIEWS_PAGE,
  );

export const getCompanyAssessmentDetailAPI = (_id: string) =>
  appHttp.get<CompanyAssessment>('/new/company/assessment/detail', { params: { _id } });
