import type { scheduleRoutes } from '@/features/schedule/routes';
import { ids } from '../seed/ids';
import { NEXT_ENTRY_ID } from '../seed/schedule';
import type { Examples } from './example';

export const scheduleExamples: Examples<typeof scheduleRoutes> = {
  AllSchedule: { title: '所有日程', user: 'owner' },
  AttentionServe: { title: '关注服务号', user: 'tattooist' },
  Calendar: { title: '纹身日历', user: 'owner' },
  CalendarSetting: { title: '日历设置', user: 'owner' },
  ChoiceClerk: { title: '选择店员', user: 'owner', params: { isAssign: true, isFilter: false } },
  ClerkSchedule: {
    title: '店员的日程',
    user: 'owner',
    params: { choiceInfo: { userId: ids.users.tattooist, nickname: '阿澈' } },
  },
  CustomerList: { title: '客情管理', user: 'tattooist', hostOnly: true },
  EmployeeManager: { title: '店员管理', user: 'owner', params: { isFullTime: true } },
  NewSchedule: { title: '新建日程', user: 'owner', params: { isEdit: false } },
  OpenCustomer: { title: '开通客情管理', user: 'tattooist', hostOnly: true },
  RemindSchedule: { title: '待定日程', user: 'owner' },
  ScheduleDetail: { title: '日程详情', user: 'owner', params: { _id: NEXT_ENTRY_ID } },
};
