/*
 * Wraps the staff requests for notices, users of a plan and remarks. Notices arrive as a bare
 * array and go through requestPage, while the user lists arrive under a list field and go through
 * requestListedPage. The writes call appHttp directly.
 */
import { appHttp } from '@/app/http/clients';
import { requestListedPage, requestPage, type OffsetQuery } from '@/app/http/paging';
import type { Id, RegionCode } from '@/app/records/common';
import type { MaintainedUser, PlanType, RemarkThread, ThousandNotice } from './types';

/**
 * Sent as the limit of a thread, which is asked for in a single request.
 */
const MAX_REMARKS = 100;

interface PlanQuery extends OffsetQuery {
  type: PlanType;
}

interface UserFilters {
  province?: RegionCode;
  city?: RegionCode;
  condition?: string;
  sort?: string;
  remark?: string;
}

interface PlanUser {
  userId: Id;
  type: PlanType;
}

/**
 * Called without arguments it asks for the first page of plan 1. The notice screen passes own and
 * warning as 0 or 1.
 */
export const getThousandMessageList = (index = 0, type: PlanType = 1, own?: number, warning?: number) =>
  requestPage<ThousandNotice[]>('/new/admin/thousandProgram/messageList', { index, type, own, warning });

/** The users in the caller's own charge. */
export const getThousandUserTPList = (query: PlanQuery) =>
  requestListedPage<MaintainedUser>('/new/admin/thousandProgram/userTPList', query);

/** All users of the plan. */
export const getThousandList = (query: PlanQuery & UserFilters) =>
  requestListedPage<MaintainedUser>('/new/admin/thousandProgram/list', query);

/** A thread is never paged. */
export const getremarksList = (user: PlanUser) =>
  requestPage<RemarkThread>('/new/admin/thousandProgram/remarksList', user, MAX_REMARKS);

/**
 * The remark travels in the body, unlike the user id of a join, which goes as a parameter.
 */
export const postWriteRemarks = (data: PlanUser & { content: string }) =>
  appHttp.post('/new/admin/thousandProgram/writeRemarks', { data });

export const postThousandProgramJoin = (userId: Id) =>
  appHttp.post('/new/admin/thousandProgram/join', { params: { userId } });
