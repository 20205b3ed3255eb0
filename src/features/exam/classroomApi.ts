/*
 * Holds the classroom's requests. The class list and the study records are paged through
 * `requestClassPage`, which fixes the page size and picks the rows out of the answer; the others
 * are single GETs. `WITH_VIP` goes along with the home page, the class list and the teacher's
 * page.
 */
import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, pickList, requestPageAny, type Listed, type OffsetQuery } from '@/app/http/paging';
import type { Id } from '@/app/records/common';
import type {
  ClassBanner,
  ClassCategory,
  ClassStudyRecord,
  ClassTeacher,
  TattooClass,
  TattooClassDetail,
  TattooClassHomeInfo,
} from './types';

/**
 * Both filters are optional and may be combined with the offset.
 */
export interface ClassListQuery extends OffsetQuery {
  categoryId?: string;
  teacherId?: Id;
}

/** Asks for the look-ahead classes as well. */
const WITH_VIP = { vip: 1 };

/** A short page does not end these lists; only an empty one does. */
const requestClassPage = <Item>(path: string, params: object) =>
  requestPageAny<Listed<Item>>(path, params, PAGE_SIZE, pickList);

export const getHomeInfoAPI = () =>
  appHttp.get<TattooClassHomeInfo>('new/tattoo/class/home', { params: WITH_VIP });

export const getCateAPI = () =>
  appHttp.get<{ category?: ClassCategory[]; banner?: ClassBanner }>('new/tattoo/class/category');

/**
 * `WITH_VIP` is spread last, so it wins over a `vip` that came in with the params.
 */
export const getClassListAPI = (params: ClassListQuery) =>
  requestClassPage<TattooClass>('new/tattoo/class/list', { ...params, ...WITH_VIP });

export const getClassDescAPI = (_id: string) =>
  appHttp.get<TattooClassDetail>('new/tattoo/class/detail', { params: { _id } });

/**
 * Without an argument it asks for the first page. The index is an offset in entries, not a page
 * number.
 */
export const getStudyRecordListAPI = (index = 0) =>
  requestClassPage<ClassStudyRecord>('new/tattoo/class/record/list', { index });

export const getTeacherInfoAPI = (userId: Id | undefined) =>
  appHttp.get<{ teacherInfo?: ClassTeacher; classList?: TattooClass[] }>('new/tattoo/class/teacher/home', {
    params: { userId, ...WITH_VIP },
  });
