import type { Flag } from '@/app/records/common';
import type { MarketAddress } from '../address/types';
import type { MarketCoupon } from '../coupon/types';
import type { CountedLine } from '../skuMap';
import type { ActivityTexts, SkuSpec } from '../types';

/** What the lines of a check and of an order share. Amounts are tenths of a yuan, here and below. */
export interface OrderLine extends CountedLine, ActivityTexts {
  title?: string;
  pic?: string;
  specs?: SkuSpec[];
  price?: number;
  iskill?: Flag;
  isrebate?: Flag;
  ispostfree?: Flag;
}

export interface OrderCheckLine extends OrderLine {
  /** The price before the discount. */
  price_cost?: number;
  stock?: number;
  /** 1 for member goods. */
  membership?: number;
}

export interface MallOrderSku extends OrderLine {
  spu_id?: string;
  /** `OFF_SHELF`, or anything else. */
  sku_status?: number;
  /** 1 for goods that are bought at once, never through the cart. */
  buy_now?: number;
  /** A certification fee, which is not shipped. */
  authentication?: Flag;
  /** The code of a service. */
  uuid?: string;
}

export interface Postage {
  cost?: number;
  /** What the goods amount lacks for free postage. */
  lack?: number;
  /** A free-postage coupon pays it. */
  usePostal?: Flag;
}

/** The prices of an order, as the server worked them out. */
export interface OrderPrices<Line extends OrderLine = OrderLine> {
  skus?: Line[];
  /** The goods alone. */
  amount?: number;
  needPay?: number;
  coupon?: MarketCoupon;
  postage?: Postage;
  /** The buyer's: one of `Membership`. */
  membership?: number;
  /** What membership saves on this order. */
  totalSaveMoney?: number;
  /** What super membership would save in a year, in whole yuan. */
  saveMoney?: number;
  saveDesc?: string;
  /** The sticker shop's full reduction, and what is missing for the next one, both in whole yuan. */
  cashBackAmount?: number;
  cashBackAmountLack?: number;
}

/** An order before it is made. */
export interface OrderCheck extends OrderPrices<OrderCheckLine> {
  /** The user's default address. */
  address?: MarketAddress;
  rebate?: number;
  /** A certification fee, which needs no address. */
  authentication?: Flag;
  /** Set when a line is a seckill line. */
  seckillDes?: string;
}

export interface OrderRequest {
  /** The SKU map. */
  skus: string;
  addressId?: string;
  couponId?: string;
  remark?: string;
}

export interface MallOrder extends OrderPrices<MallOrderSku> {
  _id: string;
  bill_id?: string;
  created?: string | number;
  /** Read it through `statusOf`. */
  status?: number | string;
  /** One of `CancelReason`; 0 or missing for a live order. */
  cancel?: number | string;
  /** 20 once the money has gone back. */
  refund?: number | string;
  supplier?: { name?: string };
  address?: MarketAddress;
  /** Milliseconds left to pay. */
  canPayTime?: number;
  remark?: string;
  /** 1 once reviewed. */
  isCommented?: number;
  /** The parcel: its carrier's code and its waybill number. */
  postInfo?: { com?: string; postNo?: string };
  /** A paid order is split by supplier. */
  children?: MallOrder[];
}

export interface PayInfo {
  needPay?: number;
  canPayTime?: number;
}

export interface PayWelfare {
  /** The most that a shared red packet can bring, in yuan. */
  shareWelfareTopLimit?: number;
}

/** A line of a received order, as the list of goods to review has it. */
export interface ReviewLine {
  /** The SKU's. */
  _id: string;
  order_id: string;
  spu_id?: string;
  pic?: string;
  title?: string;
  /** 0 until reviewed. */
  isCommented?: number;
}
