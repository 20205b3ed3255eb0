import type { WeChatLink } from '@/app/api/noticeSettings';
import { appHttp } from '@/app/http/clients';
import { requestListedPage, type Listed, type OffsetQuery } from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type {
  Admission,
  Consultation,
  CultivationContact,
  CultivationDetail,
  CultivationNotices,
  InstitutionDetail,
  Place,
  PublishResult,
  Teacher,
  TrainingOverview,
} from './types';

type ById = { _id?: string };
type TypedQuery = OffsetQuery & { type: number };

/** The `type` of every create and edit. The kind of post travels in `cultivationType`. */
export const CULTIVATION_POST = 18;

const NOTICES_SETTING = '/new/users/cultivation/notices/setting';

/** Creates. */
export const putCultivation = (type: number, fields: object) =>
  appHttp.put<PublishResult>('/new/cultivation', { data: { type, ...fields } });

/** Edits. */
export const postCultivation = (type: number, fields: ById) =>
  appHttp.post('/new/cultivation', { data: { type, ...fields } });

export const deleteCultivation = (params: ById) => appHttp.delete('/new/cultivation', { params });

export const putCultivationRefresh = (data: ById) => appHttp.put('/new/cultivation/refresh', { data });

export const putCultivationClose = (data: ById) => appHttp.put('/new/cultivation/close', { data });

/** Serves admission posts too. */
export const getConsultDetail = <Detail extends CultivationDetail | Admission>(
  params: ById,
  { isQuiet = false } = {},
) => appHttp.get<Detail>('/new/cultivation/detail', { params, isQuiet });

/** Uses up one of the viewer's views of the day. */
export const getCultivationContact = (params: ById) =>
  appHttp.get<CultivationContact>('/new/cultivation/contact', { params });

/** Offers the admission post `cultivationId` to the learner of the consultation `_id`. */
export const getConsultReply = (data: ById & { cultivationId: string }) =>
  appHttp.post('/new/cultivation/consult/reply', { data });

export const getCultivationList = (params: OffsetQuery & Place) =>
  requestListedPage<Admission, TrainingOverview>('/new/cultivation/filter/list', params);

/** `type` is a `ConsultRange`, here and for the assistant. */
export const getConsultList = (params: TypedQuery) =>
  requestListedPage<Consultation>('/new/cultivation/consult/filter/list', params);

export const getAssistantList = (params: TypedQuery) =>
  requestListedPage<Consultation>('/new/cultivation/consult/assistant/list', params);

/** `type` is an `OwnKind`. */
export const getPublicList = (params: TypedQuery) =>
  requestListedPage<Consultation | Admission>('/new/users/cultivation/mine/public/list', params);

export const getCultivationSelectList = (params: OffsetQuery) =>
  requestListedPage<Admission>('/new/users/cultivation/select/list', params);

/** `type` is a `TeacherOf`. */
export const getTeacherSelectList = (params: { companyId?: Id; type: number }) =>
  appHttp.get<Listed<Teacher>>('/new/cultivation/teacher/select/list', { params });

export const getCompanyTrainingDetail = (params: { companyId?: Id }) =>
  appHttp.get<InstitutionDetail>('/new/cultivation/companyTraining/detail', { params });

export const getCultivationNoticesSettingAPI = () => appHttp.get<CultivationNotices>(NOTICES_SETTING);

/** A switch that is left out stays as it is. */
export const postCultivationNoticesSettingAPI = (data: CultivationNotices) =>
  appHttp.post(NOTICES_SETTING, { data });

export const getCultivationNoticesUpdateAuthAPI = () =>
  appHttp.get<WeChatLink>('/new/users/cultivation/notices/update/auth');
