/*
 * Binds the staff route names to their screens and declares the params that go with each name. The
 * type block and the table use the same names, so a new staff route needs an entry in both.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import type { Id } from '@/app/records/common';
import { DeleteReasonScreen } from './moderation/DeleteReasonScreen';
import { DeleteScreen } from './moderation/DeleteScreen';
import { ManageListScreen } from './moderation/ManageListScreen';
import { ThousandNoticeScreen } from './notices/ThousandNoticeScreen';
import { RemarkDetailScreen } from './remarks/RemarkDetailScreen';
import type { PlanType } from './types';
import { MaintenanceScreen } from './users/MaintenanceScreen';
import { ThousandUserListScreen } from './users/ThousandUserListScreen';

/**
 * Declaration merging adds these names to the shared interface instead of replacing it. The block
 * is types only and leaves nothing at run time.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** `removeType` is one of `RemoveType`. `title` is not shown. */
    Delete: { removeType: number; id: string; title?: string; content?: string; image?: string };
    /** The id of the removal, from the author's notice. */
    DeleteReason: { id: string };
    Maintenance: { type: PlanType };
    ManageList: undefined;
    RemarkDetail: { userId: Id; type: PlanType };
    ThousandNotice: { type: PlanType };
    ThousandUserList: { type: PlanType };
  }
}

/**
 * Each value is a function that returns the component, so a screen binding is read when the route
 * is looked up and not while this table is built. `satisfies` checks the shape but keeps the exact
 * keys in the type.
 */
export const staffRoutes = {
  Delete: () => DeleteScreen,
  DeleteReason: () => DeleteReasonScreen,
  Maintenance: () => MaintenanceScreen,
  ManageList: () => ManageListScreen,
  RemarkDetail: () => RemarkDetailScreen,
  ThousandNotice: () => ThousandNoticeScreen,
  ThousandUserList: () => ThousandUserListScreen,
} satisfies RouteTable;
