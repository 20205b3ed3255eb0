import { appHttp } from '@/app/http/clients';
import { requestListedPage } from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { InterLocution } from '@/app/records/interLocution';

export const getInterLocutionList = (type: number | string, index = 0) =>
  requestListedPage<InterLocution>('new/interLocution/list', { type, index });

export const getInterLocutionInfoAPI = (interLocutionId: Id) =>
  appHttp.get<InterLocution>('new/interLocution/info', { params: { interLocutionId } });

/** The answers to a Q&A topic; `param` is their order. */
export const getInterLocutionFeedsListAPI = (interLocutionId: Id, index = 0, param: string | number = '1') =>
  requestListedPage<Feed>('new/interLocution/feeds/list', { interLocutionId, index, param });

export const postInterLocutionFollowAPI = (interLocutionId: Id) =>
  appHttp.post('new/interLocution/follow', { data: { interLocutionId } });

export const deleteInterLocutionFollowAPI = (interLocutionId: Id) =>
  appHttp.delete('new/interLocution/follow', { params: { interLocutionId } });
