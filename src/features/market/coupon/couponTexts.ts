/*
 * Turns a coupon's terms into the texts on its card and the one-line title on an order. Amounts
 * come in tenths of a yuan and pass through `yuan`.
 */
import { dateStrFormat } from '@/components/dateFormat';
import { yuan } from '../money';
import { DISCOUNT_COUPON, type CouponTerms, type MarketCoupon } from './types';

const ALL_GOODS = '全场通用';

const namesOf = (range: CouponTerms['range'] = []) => range.map(({ name }) => name);

export const isDiscount = ({ type }: CouponTerms) => Number(type) === DISCOUNT_COUPON;

/** 85 reads 8.5. */
export const rateText = ({ zk = 0 }: CouponTerms) => String(zk / 10);

export const thresholdText = ({ man }: CouponTerms) => (Number(man) ? `满${yuan(man)}可用` : '无门槛');

export const validityText = ({ created, expired }: MarketCoupon) =>
  [created, expired].map((time) => dateStrFormat(time, 'YYYY.MM.DD')).join('-');

/** The goods that a coupon is good for, as its card says it. */
export function scopeText({ range, range_except }: CouponTerms) {
  if (range?.length) return `限品类：${namesOf(range).join('、')}`;
  return range_except?.length ? `${namesOf(range_except).join('、')}除外` : ALL_GOODS;
}

/**
 * A missing `range_type` becomes NaN, not 0, so the categories decide; without those the scope is
 * left out.
 */
function shortScope({ range_type, range }: CouponTerms) {
  if (Number(range_type) === 0) return ALL_GOODS;
  return range ? `${namesOf(range).join('')}专用` : '';
}

/**
 * For a rate, `minus` is the cap: `zk` 85 gives 8.5折最高抵 and then the amount.
 */
function shortValue(terms: CouponTerms) {
  const off = `抵${yuan(terms.minus)}`;
  if (isDiscount(terms)) return `${rateText(terms)}折最高${off}`;
  return Number(terms.man) > 0 ? `满${yuan(terms.man)}${off}` : off;
}

/** The coupon of an order, in one line. */
export function getCouponTitle(coupon?: MarketCoupon) {
  if (!coupon?._id) return '无可用';
  // `info` keeps its type in `_type`, but `isDiscount` reads `type`, hence the copy.
  const terms = coupon.info ? { ...coupon.info, type: coupon.info._type } : coupon;
  return shortScope(terms) + shortValue(terms);
}
