/*
 * Seeds orders for special-price offers so that each status has at least one. Every draft names a
 * buyer, an offer and a status, and seedOfferOrders fills in the rest from the offers and users
 * tables, which must therefore be seeded first.
 */
import type { SpecialTattooOrder } from '@/app/api/specialOrders';
import { ids } from './ids';
import type { Offer } from './offers';
import { Table } from './Table';
import { daysAgo } from './time';
import type { User } from './users';

export const OfferOrderStatus = { paid: 10, halfConfirmed: 11, done: 20, refunding: 30, refunded: 40 };

export interface OfferOrder extends SpecialTattooOrder {
  buyerInfo: User;
  /** Every member of the shop sees its orders. */
  companyId: Offer['companyId'];
  sellerPhone?: string;
}

const { fan, otherFan } = ids.users;
const { paid, halfConfirmed, done, refunding, refunded } = OfferOrderStatus;

/**
 * The literal offer-7 and offer-1 are positions in the drafts of offers.ts, so reordering those
 * rows points these orders at other offers.
 */
const drafts: [_id: string, buyerId: string, offerId: string, orderStatus: number][] = [
  [ids.offerOrders.paid, fan, ids.offers.bought, paid],
  [ids.offerOrders.halfConfirmed, fan, ids.offers.groupBuy, halfConfirmed],
  [ids.offerOrders.done, fan, ids.offers.oneOff, done],
  ['7302000104', fan, 'offer-7', refunding],
  ['7302000105', fan, 'offer-1', refunded],
  ['7302000106', otherFan, ids.offers.seckill, paid],
];

/** One order in every state: no screen places any. */
export function seedOfferOrders(offers: Table<Offer>, users: Table<User>) {
  const orders = drafts.map(([_id, buyerId, commodityId, orderStatus], index): OfferOrder => {
    // Title, price and shop are copied from the offer as it stands at seeding, so later edits to
    // the offer do not reach the order.
    const { specialType, image_urls: pics, title, price, companyId, userInfo } = offers.get(commodityId);
    return {
      _id,
      orderStatus,
      specialType,
      commodityId,
      commodityInfo: { pics, title, price },
      buyerInfo: users.get(buyerId),
      companyId,
      sellerPhone: userInfo?.phonenum,
      created: daysAgo(index + 0.3),
    };
  });
  return new Table('订单', '_id', orders);
}
