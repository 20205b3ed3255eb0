/*
 * Seeds what belongs to the buyers of both shops: addresses, coupons and certification fees, with
 * an order table that starts empty. Records of the two shops share one table, so coupons and
 * orders carry a `shop` field beside their `userId`. The ids are built from the user and a
 * position, which makes them the same on every start. Past orders are not created here;
 * `pastOrderIds` just tells which ids they have.
 */
import type { MarketAddress } from '@/features/market/address/types';
import { CouponStatus, type MarketCoupon } from '@/features/market/coupon/types';
import type { MallOrder, MallOrderSku } from '@/features/market/order/types';
import { ids } from '../ids';
import { phoneOf } from '../personas';
import type { Cdn } from '../pictures';
import { Table, type Filled } from '../Table';
import { daysAgo } from '../time';

export type ShopName = 'equipment' | 'sticker';

export type Address = Filled<MarketAddress, '_id'> & { userId: string };

export type Coupon = Filled<MarketCoupon, '_id' | 'man' | 'minus'> & { userId: string; shop: ShopName };

/**
 * A sub-order has the same shape as its parent, with its own buyer, shop, status and lines.
 */
export interface Order extends MallOrder {
  userId: string;
  shop: ShopName;
  status: number;
  skus: (Filled<MallOrderSku, 'price'> & { quantity: number; supplier: string; isCommented?: number })[];
  /** When it closes unless paid. A seeded order has none, and waits for ever. */
  payBy?: number;
  children?: Order[];
}

/** The price of a certification, sold as goods that are not shipped. */
export interface Fee {
  _id: string;
  title: string;
  pic: string;
  price: number;
  uuid: string;
  /** For the server of the certification to follow the payment. */
  onPaid?: (userId: string) => unknown;
}

const { fan, tattooist, owner, staff } = ids.users;

/**
 * Every user in this list gets the full set of coupons in both shops.
 */
export const BUYERS = [fan, tattooist, owner, staff];

/**
 * A row states just what differs from the defaults in `couponsOf`. One without a status is unused,
 * and one without `man` has 0.
 */
const COUPONS: Record<ShopName, MarketCoupon[]> = {
  equipment: [
    { man: 2000, minus: 200 },
    { type: 0, zk: 95, man: 5000, minus: 800, range_type: 1, range: [{ name: '纹身机' }, { name: '电源' }] },
    { minus: 300 },
    { postal: 1, title: '会员专享包邮券', range_except: [{ name: '大件器材' }] },
    { man: 1000, minus: 100, status: CouponStatus.used },
    { type: 0, zk: 88, minus: 500, status: CouponStatus.expired },
  ],
  sticker: [
    { man: 300, minus: 30 },
    { type: 0, zk: 85, man: 600, minus: 150 },
    { minus: 200 },
    { postal: 1, title: '新人包邮券' },
    { man: 200, minus: 20, status: CouponStatus.used },
    { minus: 50, status: CouponStatus.expired },
  ],
};

function couponsOf(userId: string, shop: ShopName): Coupon[] {
  // The order of the spread matters: `terms` replaces the defaults above it, but can't touch the
  // id, user and shop below. An expired coupon passes 10 to `daysAgo`; the others pass a negative
  // count that falls by seven with each position, such as -20 for the first and -27 for the
  // second.
  return COUPONS[shop].map((terms, index) => ({
    type: 1,
    man: 0,
    minus: 0,
    range_type: 0,
    status: CouponStatus.unused,
    created: daysAgo(40),
    expired: daysAgo(terms.status === CouponStatus.expired ? 10 : -20 - index * 7),
    ...terms,
    _id: `${shop}-coupon-${userId}-${index + 1}`,
    userId,
    shop,
  }));
}

function addressesOf(userId: string, receiver_name: string): Address[] {
  // Both addresses take the user's own phone number, and the first is marked as the latest used.
  return [
    { province: '330000', city: '330100', place: '西湖区文三路138号创意园3幢201室', latestUse: 1 },
    { province: '310000', city: '310000', place: '静安区巨鹿路758号2号楼', latestUse: 0 },
  ].map((where, index) => ({
    ...where,
    _id: `address-${userId}-${index + 1}`,
    userId,
    receiver_name,
    phone: phoneOf(userId),
  }));
}

function seedFees(cdn: Cdn): Fee[] {
  // The two durations of a certification share title, `uuid` and picture, and differ in id and
  // price.
  const name = { title: '实名认证服务费', uuid: 'rz0001', pic: cdn('logo_quorlin') };
  const shop = { title: '店铺认证服务费', uuid: 'rz0002', pic: cdn('logo_quorlin') };
  return [
    { ...name, _id: ids.fees.nameYear, price: 1990 },
    { ...name, _id: ids.fees.nameThreeYears, price: 3980 },
    { ...shop, _id: ids.fees.shopYear, price: 3000 },
    { ...shop, _id: ids.fees.shopThreeYears, price: 6000 },
  ];
}

/** What the market server keeps for its buyers. The staff member has no address yet. */
export function seedBuyers(cdn: Cdn) {
  // Both shops number their coupons from 1. The shop at the front of the id keeps
  // `equipment-coupon-10001-1` apart from `sticker-coupon-10001-1` in the one table.
  const coupons = BUYERS.flatMap((userId) => [
    ...couponsOf(userId, 'equipment'),
    ...couponsOf(userId, 'sticker'),
  ]);
  return {
    addresses: new Table('地址', '_id', [
      ...addressesOf(fan, '林小满'),
      ...addressesOf(tattooist, '陈墨'),
      ...addressesOf(owner, '周山'),
    ]),
    coupons: new Table('优惠券', '_id', coupons),
    /** Of both shops. A sub-order lies in its parent's `children`. */
    orders: new Table<Order>('订单', '_id', []),
    fees: new Table('服务', '_id', seedFees(cdn)),
  };
}

/**
 * The position of a kind ends up in the order ids, so inserting or moving one changes the ids of
 * those after it.
 */
const PAST_ORDERS = ['unpaid', 'paid', 'shipped', 'received', 'reviewed', 'cancelled'] as const;

export type PastOrder = (typeof PAST_ORDERS)[number];

/** The ids of one of the orders that every buyer has in each shop. */
export function pastOrderIds(shop: ShopName, userId: string, kind: PastOrder) {
  // For the fan's shipped order in the equipment shop this is 1, 10001, 0 and 3, giving
  // `11000103`. Both ids share that serial and differ in the prefix.
  const serial = `${shop === 'equipment' ? 1 : 2}${userId}0${PAST_ORDERS.indexOf(kind) + 1}`;
  return { order_id: `812025${serial}`, bill_id: `922025${serial}` };
}
