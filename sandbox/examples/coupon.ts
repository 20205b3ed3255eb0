/*
 * Supplies the coupon screens with parameters, in part by running the sandbox server's own queries
 * on a seeded world. The detail screens thus get records in the shape that those queries return,
 * and not copies written by hand.
 */
import type { couponRoutes } from '@/features/coupon/routes';
import { CouponStatus, RecordTab } from '@/features/coupon/types';
import { createWorld } from '../seed/createWorld';
import { ids } from '../seed/ids';
import { couponsHeldBy, showActivity } from '../server/couponQueries';
import type { Examples } from './example';

const { enrolled, exited, past } = ids.couponActivities;

/**
 * Takes the id now and the origin later: activity(exited) is itself the function that the
 * example's params may be.
 */
const activity = (_id: string) => (origin: string) => {
  // The same world serves the lookup and the query, so the activity and the data shown about it
  // belong together.
  const world = createWorld(origin);
  return { data: showActivity(world, world.storeCoupons.activities.get(_id), ids.companies.own) };
};

/**
 * Picks the first of the fan's coupons with this status, as JSON text. With no such coupon the
 * index gives undefined, and so does JSON.stringify, so the screen would get no item at all.
 */
const fansCoupon = (origin: string, status: number) =>
  JSON.stringify(couponsHeldBy(createWorld(origin), ids.users.fan, status)[0]);

export const couponExamples: Examples<typeof couponRoutes> = {
  ActivityDetail: { title: '已报名的活动', user: 'owner', params: { activitiesId: enrolled } },
  ActivityRules: { title: '优惠券活动规则', user: 'fan' },
  CodeScanning: { title: '扫码核销', user: 'owner', params: { from: 'Enrollment' } },
  CouponsDetail: {
    title: '店铺优惠券详情',
    user: 'fan',
    params: (origin) => ({ item: fansCoupon(origin, CouponStatus.unused) }),
  },
  Enrollment: { title: '活动报名', user: 'owner' },
  ExitDetail: { title: '已退出的活动', user: 'owner', params: activity(exited) },
  MyCoupons: { title: '我的店铺优惠券', user: 'fan' },
  PastActivities: { title: '往期活动', user: 'owner' },
  PastActivitiesDetail: { title: '往期活动详情', user: 'owner', params: activity(past) },
  StoreCouponList: { title: '同城领券', user: 'fan' },
  Verification: {
    title: '核销成功',
    user: 'owner',
    // The owner's success screen shows the fan's coupon after its use, hence the status used,
    // where CouponsDetail asks for an unused one.
    params: (origin) => ({ data: fansCoupon(origin, CouponStatus.used) }),
  },
  VerificationRecord: {
    title: '核销与领取记录',
    user: 'owner',
    params: { regId: ids.couponRegistrations.own, page: RecordTab.claims },
  },
};
