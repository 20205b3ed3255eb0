// Unlike the market's prices, every amount here is in yuan.

/** One membership's column in the comparison. */
export interface MembershipComparison {
  /** For each month. */
  freeShippingCouponNum?: number;
  /** The lowest price level. */
  discount?: string | number;
  seckill?: string | number;
  /** For each year. */
  saveMoney?: number;
}

export interface Comparisons {
  membershipComparisonAuth?: MembershipComparison;
  superMembershipComparisonAuth?: MembershipComparison;
}

export interface MembershipServiceInfo extends Comparisons {
  /** Real-name approval: -1 in review, 0 none, 1 approved, 2 yearly review missing. */
  v?: number;
  /** The shop's business approval, in the same codes. */
  company_v?: number;
  /** 1 when the user belongs to a shop. */
  company?: number;
  /** The WeChat id of customer service. */
  wxNum?: string;
  /** Each is 1 once the user has opened that membership. */
  membershipService?: number;
  superMembershipService?: number;
}

export interface MembershipEquities extends Comparisons {
  /** The expected saving of a year. The next three make it up. */
  saveMoney?: number;
  freeShippingCouponCost?: number;
  subsidizedPrice?: number;
  seckillPrice?: number;
  /** For each month. */
  freeShippingCouponNum?: number;
  /** The user's level, one of `Membership`. This and the next come only with the common membership's perks. */
  membership?: number;
  /** 1 when the user meets the conditions of the super membership. */
  openSuper?: number;
}
