export const CouponStatus = { unused: 0, used: 1, expired: 2 } as const;

/** The `type` of a coupon that takes a rate off. Any other takes an amount off. */
export const DISCOUNT_COUPON = 0;

/** Amounts are tenths of a yuan. */
export interface CouponTerms {
  type?: number;
  /** The rate in tenths of 折: 85 is 8.5折. */
  zk?: number;
  /** The amount off; of a rate, the most that it takes off. */
  minus?: number;
  /** The order amount from which it applies; 0 for any. */
  man?: number;
  /** 0 when it is valid on all goods. */
  range_type?: number;
  /** The categories that it is limited to. */
  range?: { name?: string }[];
  range_except?: { name?: string }[];
}

export interface MarketCoupon extends CouponTerms {
  _id?: string;
  /** 1 for a free-postage coupon, which goes by its `title`. */
  postal?: number;
  title?: string;
  status?: number;
  created?: string | number;
  expired?: string | number;
  /** On an order the terms may lie here, and `minus` beside them is what was really taken off. */
  info?: CouponTerms & { _type?: number };
}
