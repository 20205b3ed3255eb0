/*
 * Derives the coupon views that clients see from the raw records in world.storeCoupons. A coupon
 * points to a registration through regId, and a registration joins one shop to one activity, so
 * each view follows that chain back to the activity and the shop. Counts and flags are worked out
 * from the stored records on every call, so a new claim or a write-off shows up in the next reply
 * without extra bookkeeping. None of these functions changes the world.
 */
import {
  CouponStatus,
  Participation,
  type CompanyActivity,
  type CouponRecord,
  type ShopCoupon,
} from '@/features/coupon/types';
import type { World } from '../seed/createWorld';
import { DAY_MS, type ClaimedCoupon, type CouponActivity, type Registration } from '../seed/storeCoupons';

/**
 * Counted in days from the moment of the claim, not from the end of the activity.
 */
const VALID_DAYS = 60;

/**
 * An activity whose end equals the current moment no longer counts as running.
 */
export const isRunning = ({ registrationEndTime }: CouponActivity) => registrationEndTime > Date.now();

export const claimsOf = (world: World, { _id }: Registration) =>
  world.storeCoupons.coupons.all.filter(({ regId }) => regId === _id);

export const registrationOf = (world: World, companyId?: string, activitiesId?: string) =>
  world.storeCoupons.registrations.all.find(
    (entry) => entry.companyId === companyId && entry.activitiesId === activitiesId,
  );

/** The coupons that a shop offers now, as its public page shows them to this viewer. */
export function shopCouponsOf(world: World, companyId: string | undefined, viewerId?: string) {
  // flatMap drops an activity by returning an empty array and keeps one by returning a plain
  // object. A shop that never registered, or that has exited, therefore contributes nothing.
  return world.storeCoupons.activities.all.filter(isRunning).flatMap((activity) => {
    const registration = registrationOf(world, companyId, activity._id);
    if (!registration || registration.exited) return [];
    const claims = claimsOf(world, registration);
    // receiveNum is counted from the claims, while availableNum is passed on as the registration
    // stores it. received is 1 once the viewer holds a claim, otherwise 0.
    return {
      _id: registration._id,
      activitiesId: activity._id,
      type: activity.type,
      discountContent: activity.discountContent,
      subtitle: activity.title,
      availableNum: registration.availableNum,
      receiveNum: claims.length,
      received: Number(claims.some(({ userId }) => userId === viewerId)),
    } satisfies ShopCoupon;
  });
}

/** An activity as this shop sees it. */
export function showActivity(world: World, activity: CouponActivity, companyId?: string): CompanyActivity {
  const registration = registrationOf(world, companyId, activity._id);
  if (!registration) return { ...activity, participate: Participation.none };
  return { ...activity, participate: registration.exited ? Participation.exited : Participation.enrolled };
}

/**
 * Follows coupon to registration, then to activity and shop, and joins the holder's avatar and
 * nickname. The status rests on writeOffTime alone; overdueTime is reported beside it and does not
 * affect it.
 */
export function showCoupon(world: World, coupon: ClaimedCoupon): CouponRecord {
  const { number, receiveTime, writeOffTime } = coupon;
  const { activitiesId, companyId } = world.storeCoupons.registrations.get(coupon.regId);
  const { type, discountContent, useContent } = world.storeCoupons.activities.get(activitiesId);
  const { name, province, city, address } = world.companies.get(companyId);
  const { avatar, nickname } = world.users.get(coupon.userId);
  return {
    type,
    discountContent,
    useContent,
    number,
    QR_code: world.cdn(`qrcode-of-${number}`),
    status: writeOffTime ? CouponStatus.used : CouponStatus.unused,
    receiveTime,
    overdueTime: receiveTime + VALID_DAYS * DAY_MS,
    writeOffTime,
    companyInfo: { name, province, city, address },
    userInfo: { avatar, nickname },
  };
}

/**
 * Status exists only on the shown form, so the filter on it has to come after the mapping.
 */
export const couponsHeldBy = (world: World, userId: string, status: number) =>
  world.storeCoupons.coupons.all
    .filter((coupon) => coupon.userId === userId)
    .map((coupon) => showCoupon(world, coupon))
    .filter((coupon) => coupon.status === status);
