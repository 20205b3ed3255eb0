import type { RouteTable } from '@/app/navigation/routeTable';
import { ActivityDetailScreen } from './activity/ActivityDetailScreen';
import { ExitDetailScreen, PastActivitiesDetailScreen } from './activity/closedActivityScreens';
import { PastActivitiesScreen } from './activity/PastActivitiesScreen';
import { ActivityRulesScreen } from './city/ActivityRulesScreen';
import { StoreCouponListScreen } from './city/StoreCouponListScreen';
import { EnrollmentScreen } from './enrolment/EnrollmentScreen';
import { CouponsDetailScreen } from './held/CouponsDetailScreen';
import { MyCouponsScreen } from './held/MyCouponsScreen';
import { VerificationRecordScreen } from './records/VerificationRecordScreen';
import type { CompanyActivity } from './types';
import { CodeScanningScreen } from './writeOff/CodeScanningScreen';
import { VerificationScreen } from './writeOff/VerificationScreen';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    ActivityDetail: { activitiesId?: string };
    ActivityRules: undefined;
    /** `from` names the route that asks, and comes back in `ScanResults`. */
    CodeScanning: { from: string };
    /** `item` is the coupon as JSON text. */
    CouponsDetail: { item?: string };
    Enrollment: undefined;
    ExitDetail: { data?: Partial<CompanyActivity> };
    MyCoupons: undefined;
    PastActivities: undefined;
    PastActivitiesDetail: { data?: Partial<CompanyActivity> };
    StoreCouponList: undefined;
    /** `data` is the written-off coupon as JSON text. */
    Verification: { data?: string };
    /** `regId` names the shop's registration or its activity; `page` is one of `RecordTab`. */
    VerificationRecord: { regId?: string; page?: number };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** The user has claimed one of a shop's coupons. */
    couponClaimed: void;
    /** The shop has joined an activity or left it. */
    EnrollmentRefresh: void;
    /** `from` names the route that asked for the scan; `data` is null when nothing was read. */
    ScanResults: { data: string | null; from?: string } | undefined;
  }
}

export const couponRoutes = {
  ActivityDetail: () => ActivityDetailScreen,
  ActivityRules: () => ActivityRulesScreen,
  CodeScanning: () => CodeScanningScreen,
  CouponsDetail: () => CouponsDetailScreen,
  Enrollment: () => EnrollmentScreen,
  ExitDetail: () => ExitDetailScreen,
  MyCoupons: () => MyCouponsScreen,
  PastActivities: () => PastActivitiesScreen,
  PastActivitiesDetail: () => PastActivitiesDetailScreen,
  StoreCouponList: () => StoreCouponListScreen,
  Verification: () => VerificationScreen,
  VerificationRecord: () => VerificationRecordScreen,
} satisfies RouteTable;
