/*
 * Seeds the coupon scheme as three linked tables: activities, the registrations of shops in them,
 * and the coupons that users claimed under a registration. A coupon leads to its registration by
 * regId, and a registration to its activity by activitiesId and to its shop by companyId. Offsets
 * in days become epoch milliseconds when the function is called, so activities keep their running
 * or ended state whenever the sandbox starts.
 */
import { CouponType, type CompanyActivity, type CouponOffer } from '@/features/coupon/types';
import { ids } from './ids';
import type { Cdn } from './pictures';
import { Table, type Filled } from './Table';

export type CouponActivity = Filled<CompanyActivity, 'maximum' | 'registrationEndTime'>;

/** One shop's part in one activity. */
export interface Registration {
  _id: string;
  activitiesId: string;
  companyId: string;
  availableNum: number;
  exited?: boolean;
}

export interface ClaimedCoupon {
  number: string;
  regId: string;
  userId: string;
  receiveTime: number;
  writeOffTime?: number;
}

export const DAY_MS = 86_400_000;

const PROMISES = [
  '活动期间不抬高原价，不降低用料和卫生标准。',
  '顾客出示有效券码时如实核销，不附加其他消费条件。',
  '优惠可与店铺自有折扣叠加，优惠金额由店铺承担。',
  '退出活动后，已被领取的优惠券在有效期内仍可使用。',
];

const USE_RULES = [
  '领取后60天内到店使用，过期作废。',
  '每人每店限领一张，不兑现、不找零。',
  '请提前与纹身师预约，结账时出示券码。',
];

const voucher = (consumption: number, reduction: number): CouponOffer => ({
  type: CouponType.voucher,
  discountContent: { consumption, reduction },
});

/**
 * Keeps the figure as given, in tenths, so 8.5 is stored as 8.5 and not as a fraction.
 */
const discount = (discountRange: string, tenths: number): CouponOffer => ({
  type: CouponType.discount,
  discountContent: { discountRange, discount: tenths },
});

/**
 * The own shop takes part in the first, has no registration for the second, has left the third and
 * was in the fourth, which is over.
 */
const { enrolled, open, exited, past } = ids.couponActivities;

// prettier-ignore
const ACTIVITIES: [id: string, title: string, describe: string, CouponOffer, daysLeft: number][] = [
  [enrolled, '新客开针季', '首页流量扶持，迎来更多新客', voucher(500, 50), 12.4],
  [open, '老客回馈周', '补色加图正当时，老友再回来', discount('全场', 8.5), 5.7],
  [exited, '大图专场', '花臂满背立减，为大图蓄客', voucher(3000, 300), 20.2],
  [past, '夏日小图节', '手腕脚踝小图，清凉一夏', voucher(300, 30), -25],
  ['coupon-activity-5', '遮盖改图月', '给旧图一次重来的机会', discount('遮盖', 9), -80],
];

const { own, other } = ids.companies;

// prettier-ignore
const REGISTRATIONS: Registration[] = [
  { _id: ids.couponRegistrations.own, activitiesId: enrolled, companyId: own, availableNum: 30 },
  { _id: 'registration-2', activitiesId: exited, companyId: own, availableNum: 10, exited: true },
  { _id: 'registration-3', activitiesId: past, companyId: own, availableNum: 20 },
  { _id: 'registration-4', activitiesId: enrolled, companyId: other, availableNum: 20 },
  { _id: 'registration-5', activitiesId: open, companyId: other, availableNum: 15 },
  { _id: 'registration-6', activitiesId: open, companyId: '2005', availableNum: 8 },
  { _id: 'registration-7', activitiesId: exited, companyId: '2005', availableNum: 5 },
  { _id: 'registration-8', activitiesId: exited, companyId: '2003', availableNum: 1 },
  { _id: 'registration-9', activitiesId: enrolled, companyId: '2004', availableNum: 40 },
];

const { fan, otherFan } = ids.users;

/**
 * The second value is the number in a registration's _id, so ids.couponRegistrations.own has to be
 * registration-1 for the rows with 1 to find it. usedAfter counts days from the claim and must
 * stay below daysAgo, or the coupon would be used in the future.
 */
const CLAIMS: [code: string, registration: number, userId: string, daysAgo: number, usedAfter?: number][] = [
  ['58201946', 1, '10026', 0.2],
  ['73640218', 6, fan, 1.1],
  ['12345678', 2, fan, 2.3],
  ['90417352', 1, '10024', 3.6, 2.2],
  ['26583071', 1, otherFan, 4.4],
  ['41907763', 8, '10025', 5.1],
  ['65029814', 1, '10027', 6.8, 1.3],
  ['30876145', 3, fan, 38.2, 9.1],
  ['84152690', 3, '10028', 41.5, 4.7],
];

export function seedStoreCoupons(cdn: Cdn) {
  // Rounds because fractional days may not give whole milliseconds. Negative days lie in the past.
  const inDays = (days: number) => Math.round(Date.now() + days * DAY_MS);
  // Registration lasts 30 days: 12.4 days left means it opened 17.6 days ago, and -25 means it ran
  // from 55 to 25 days ago. The activities share the same two arrays of rules.
  const activities = ACTIVITIES.map(([_id, title, describe, offer, daysLeft], index): CouponActivity => ({
    _id,
    title,
    describe,
    ...offer,
    bkImg: cdn(`backdrop-${41 + index}_W_750X280`),
    fontRGB: '#c2410c',
    maximum: 100,
    useContent: USE_RULES,
    promiseContent: PROMISES,
    registrationStartTime: inDays(daysLeft - 30),
    registrationEndTime: inDays(daysLeft),
  }));
  // The code 90417352 was claimed 3.6 days ago and used 2.2 days later, which is 1.4 days ago.
  // Without usedAfter, writeOffTime stays undefined and the coupon counts as unused.
  const coupons = CLAIMS.map(([number, registration, userId, daysAgo, usedAfter]): ClaimedCoupon => ({
    number,
    userId,
    regId: `registration-${registration}`,
    receiveTime: inDays(-daysAgo),
    writeOffTime: usedAfter && inDays(usedAfter - daysAgo),
  }));
  // Copies the rows, so that changing a registration in the table leaves the constant as it was
  // for another call.
  const registrations = REGISTRATIONS.map((registration) => ({ ...registration }));
  return {
    activities: new Table('活动', '_id', activities),
    registrations: new Table('报名记录', '_id', registrations),
    coupons: new Table('优惠券', 'number', coupons),
  };
}
