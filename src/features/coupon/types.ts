import type { Id, WrappedId } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import type { UserInfo } from '@/app/records/user';

export const CouponType = { voucher: 1, discount: 2 } as const;

/** A shop's part in an activity. */
export const Participation = { none: 0, enrolled: 1, exited: 2 } as const;

export const ActivityStatus = { current: '1', past: '2' } as const;

export const CouponStatus = { unused: 0, used: 1 } as const;

export const RecordStatus = { claimed: '0', writtenOff: '1' } as const;

export const RecordTab = { writeOffs: 0, claims: 1 } as const;

/** Milliseconds or date text. */
type Time = number | string;

export interface DiscountContent {
  /** Voucher: the yuan to be spent. */
  consumption?: number | string;
  /** Voucher: the yuan taken off. */
  reduction?: number | string;
  /** Discount: tenths of the full price, so that 8.5 means paying 85%. */
  discount?: number | string;
  /** Discount: where it applies. */
  discountRange?: string;
}

/** What a coupon gives. */
export interface CouponOffer {
  /** One of `CouponType`. */
  type?: number;
  discountContent?: DiscountContent;
}

/** A coupon activity of the platform, as a shop sees it. */
export interface CompanyActivity extends CouponOffer {
  _id: string;
  title?: string;
  describe?: string;
  bkImg?: string;
  /** The colour of the status text on the banner. */
  fontRGB?: string;
  /** The most coupons that one shop may offer. */
  maximum?: number;
  /** The rules. */
  useContent?: string[];
  /** The commitment letter. */
  promiseContent?: string[];
  registrationStartTime?: Time;
  /** Milliseconds. */
  registrationEndTime?: number;
  /** One of `Participation`. */
  participate?: number;
}

/** An activity with the shop's enrolment in it. */
export interface ActivityRegistration extends Omit<CompanyActivity, '_id'> {
  /** Holds the `regId`. */
  _id?: WrappedId;
  surplusNum?: number;
}

/** An enrolment as the shop's public page shows it. */
export interface ShopCoupon extends CouponOffer {
  /** The `regId`. */
  _id: string;
  activitiesId?: string;
  subtitle?: string;
  availableNum?: number;
  receiveNum?: number;
  /** 1 when the viewer has claimed one. */
  received?: number;
}

/** A shop in a city's coupon list. */
export interface ActivityShop extends Company {
  activityList?: CouponOffer[];
  remainingNum?: number;
}

/** A coupon that a customer has claimed. */
export interface UserStoreCoupon extends CouponOffer {
  receiveTime?: Time;
  overdueTime?: Time;
  companyInfo?: Company;
  useContent?: string[];
  /** The write-off code: digits, normally eight. */
  number?: string;
  /** The address of a QR picture of that code. */
  QR_code?: string;
  /** One of `CouponStatus`. */
  status?: number;
  writeOffTime?: Time;
}

/** An entry of a shop's claim and write-off records. */
export interface CouponRecord extends UserStoreCoupon {
  /** The customer. */
  userInfo?: UserInfo;
}

/** Names one shop in one activity. */
export interface ShopActivity {
  companyId?: Id;
  activitiesId?: string;
}

export interface Enrolment extends ShopActivity {
  regId?: string;
}
