import type { RouteTable } from '@/app/navigation/routeTable';
import type { UserInfo } from '@/app/records/user';
import type { ScheduleEntry } from './api';
import { RawCalendarScreen } from './calendar/CalendarScreen';
import { CustomerListScreen } from './customers/CustomerListScreen';
import { OpenCustomerScreen } from './customers/OpenCustomerScreen';
import { ChoiceClerkScreen } from './entry/ChoiceClerkScreen';
import { NewScheduleScreen } from './entry/NewScheduleScreen';
import { ScheduleDetailScreen } from './entry/ScheduleDetailScreen';
import { AttentionServeScreen } from './gate/AttentionServeScreen';
import { AllScheduleScreen } from './lists/AllScheduleScreen';
import { ClerkScheduleScreen } from './lists/ClerkScheduleScreen';
import { RemindScheduleScreen } from './lists/RemindScheduleScreen';
import { RawCalendarSettingScreen } from './settings/CalendarSettingScreen';
import { EmployeeManagerScreen } from './team/EmployeeManagerScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    AllSchedule: undefined;
    AttentionServe: undefined;
    Calendar: undefined;
    CalendarSetting: undefined;
    /** With neither flag, it chooses whom to invite. */
    ChoiceClerk: { isAssign?: boolean; isFilter?: boolean };
    ClerkSchedule: { choiceInfo?: UserInfo };
    CustomerList: undefined;
    /** With `isShop`, members' rows do not open their schedules. */
    EmployeeManager: { isFullTime?: boolean; isShop?: boolean } | undefined;
    /** `date` is a new entry's day: "YYYY-MM-DD", ISO text or milliseconds. */
    NewSchedule: { isEdit?: boolean; date?: string | number; detailInfo?: ScheduleEntry };
    OpenCustomer: undefined;
    RemindSchedule: undefined;
    /** Rows send `canEdit`; the screen does not read it. */
    ScheduleDetail: { _id: string; canEdit?: boolean };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** A request to bind WeChat was answered, also with a refusal. */
    bingWXSuccess: void;
    choiceClerk: { choiceInfo: UserInfo; isAssign: boolean };
    /** An entry was changed, or deleted: then with its day as "YYYY-MM-DD". */
    editSchedule: string | undefined;
    newSchedule: void;
  }
}

export const scheduleRoutes = {
  AllSchedule: () => AllScheduleScreen,
  AttentionServe: () => AttentionServeScreen,
  Calendar: () => RawCalendarScreen,
  CalendarSetting: () => RawCalendarSettingScreen,
  ChoiceClerk: () => ChoiceClerkScreen,
  ClerkSchedule: () => ClerkScheduleScreen,
  CustomerList: () => CustomerListScreen,
  EmployeeManager: () => EmployeeManagerScreen,
  NewSchedule: () => NewScheduleScreen,
  OpenCustomer: () => OpenCustomerScreen,
  RemindSchedule: () => RemindScheduleScreen,
  ScheduleDetail: () => ScheduleDetailScreen,
} satisfies RouteTable;
