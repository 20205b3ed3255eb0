import dayjs from 'dayjs';
import { appHttp } from '@/app/http/clients';
import { sentLength } from '@/app/http/encoding';
import { requestPage } from '@/app/http/paging';
import type { ApiResponse, Envelope } from '@/app/http/response';
import type { Flag, Id, ServerTime } from '@/app/records/common';
import type { UserInfo } from '@/app/records/user';

interface ScheduleFields {
  content?: string;
  /** The start, in milliseconds. */
  time?: number;
  /** It has no fixed time yet. */
  uncertain?: Flag;
  remark?: string;
}

export interface ScheduleEntry extends ScheduleFields {
  _id: string;
  created?: ServerTime;
  targetUserInfo?: UserInfo;
  followerUserInfo?: UserInfo;
  ownerUserInfo?: UserInfo;
}

export interface ScheduleDraft extends ScheduleFields {
  /** The member to whom it is assigned. */
  targetId?: Id;
  /** The member invited to follow it. */
  followerId?: Id;
}

export interface DaySection {
  title: string;
  data: ScheduleEntry[];
}

export interface DaySectionsBody extends Envelope<DaySection[]> {
  /** The number of entries that the server sent, deleted ones included. */
  listCount: number;
}

/** A page of entries, cut into a new section wherever the title changes. */
async function requestDaySections(
  path: string,
  params: object,
  titleOf: (entry: ScheduleEntry) => string,
): Promise<ApiResponse<DaySection[], DaySectionsBody>> {
  const res = await requestPage<ScheduleEntry[]>(path, params);
  if (!res.isOk) return res;
  const entries = res.data.data ?? [];
  const sections: DaySection[] = [];
  for (const entry of entries) {
    const title = titleOf(entry);
    const last = sections.at(-1);
    if (last?.title === title) last.data.push(entry);
    else sections.push({ title, data: [entry] });
  }
  return { ...res, data: { ...res.data, data: sections, listCount: sentLength(entries) } };
}

const startDay = ({ time }: ScheduleEntry) => dayjs(time).format('YYYY-MM-DD');

const creationDay = ({ created }: ScheduleEntry) => `${(created ?? '').slice(0, 10)} 创建`;

export const getScheduleAPI = (startTime: number, endTime: number) =>
  appHttp.get<ScheduleEntry[]>('new/users/schedule/select', { params: { startTime, endTime } });

/** The number of entries of each day that has any, by "YYYY-MM-DD". */
export const getScheduleCountAPI = (startTime: number, endTime: number) =>
  appHttp.get<Record<string, number>>('new/users/schedule/count', { params: { startTime, endTime } });

export const getScheduleDetailAPI = (_id: string) =>
  appHttp.get<ScheduleEntry>('new/users/schedule', { params: { _id } });

export const newScheduleAPI = (draft: ScheduleDraft) =>
  appHttp.put('new/users/schedule', { data: { ...draft, from: 1 } });

export const changeScheduleAPI = (_id: string, draft: ScheduleDraft) =>
  appHttp.post('new/users/schedule', { data: { _id, ...draft } });

export const deleteScheduleAPI = (_id: string) => appHttp.delete('new/users/schedule', { params: { _id } });

/** `action`: 1 the entries before `time`, 2 those after it. */
export const getScheduleAllAPI = (action: number, time?: number) =>
  requestDaySections('new/users/schedule/all', { action, time: time || undefined }, startDay);

/** As `getScheduleAllAPI`, for one member of the shop. */
export const getClerkScheduleAllAPI = (action: number, time: number | undefined, userId: Id) =>
  requestDaySections('new/users/clerk/schedule/all', { action, userId, time: time || undefined }, startDay);

export const getScheduleUncertainCountAPI = () =>
  appHttp.get<{ count?: number }>('new/users/schedule/uncertain/count');

export const getScheduleUncertainListAPI = (index = 0) =>
  requestDaySections('new/users/schedule/uncertain/list', { index }, creationDay);

/** The members to whom an entry can be assigned. */
export const getScheduleAppointListAPI = () => appHttp.get<UserInfo[]>('new/users/schedule/appoint/list');
