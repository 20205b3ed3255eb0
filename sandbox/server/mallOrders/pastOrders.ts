/*
 * Fills one shop with ready-made orders by sending a table of past purchases through the same
 * pricing and order entry that a live checkout uses. Each row names a kind, an age, the fields of
 * its end state and the goods for either shop. For every buyer, each row is priced, entered, paid
 * or closed at the bills as its state demands, and finally stamped with that state.
 */
import { CancelReason, isPay, OrderStatus } from '@/features/market/order/marketOrderUtils';
import type { World } from '../../seed/createWorld';
import { ids } from '../../seed/ids';
import { BUYERS, pastOrderIds, type Order, type PastOrder, type ShopName } from '../../seed/mall/buyers';
import { hoursAgo } from '../../seed/time';
import { enterOrder } from './orderBook';
import { priceOrder } from './pricing';

type Goods = Record<string, number>;

const { goods, stickers } = ids;
const postInfo = { com: 'shunfeng', postNo: 'SF1430287716520' };

/** Oldest first. */
const HISTORY: [PastOrder, hours: number, Partial<Order>, Record<ShopName, Goods>][] = [
  [
    'reviewed',
    900,
    { status: OrderStatus.received, isCommented: 1, postInfo },
    { equipment: { [goods.buyNow]: 1 }, sticker: { [stickers.spray]: 1 } },
  ],
  [
    'cancelled',
    400,
    { cancel: CancelReason.buyer },
    { equipment: { [goods.needles]: 3 }, sticker: { [stickers.rose]: 2 } },
  ],
  [
    'received',
    200,
    { status: OrderStatus.received, postInfo },
    {
      equipment: { [goods.machine]: 1, [goods.rebate]: 1 },
      sticker: { [stickers.koi]: 2, [stickers.rose]: 3 },
    },
  ],
  [
    'shipped',
    50,
    { status: OrderStatus.shipped, postInfo, remark: '工作日白天送，到了请打电话' },
    {
      equipment: { [goods.needles]: 5, [goods.cheap]: 2 },
      sticker: { [stickers.rose]: 1, [stickers.koi]: 1 },
    },
  ],
  [
    'paid',
    6,
    { status: OrderStatus.paid },
    { equipment: { [goods.promotion]: 2 }, sticker: { 'sticker-6-2': 1 } },
  ],
  [
    'unpaid',
    0,
    { remark: '请用硬纸箱包装' },
    { equipment: { [goods.rebate]: 1, [goods.seckill]: 1 }, sticker: { [stickers.koi]: 2 } },
  ],
];

/** Gives every buyer an order in each state. */
export function seedPastOrders(world: World, shop: ShopName) {
  for (const user of world.users.pick(BUYERS)) {
    const buyer = { world, shop, user };
    for (const [kind, hours, state, contents] of HISTORY) {
      // priceOrder reads a SKU map as text, hence the JSON. No coupon is passed, so these orders
      // use none.
      const priced = priceOrder(buyer, JSON.stringify(contents[shop]));
      const order = enterOrder(buyer, priced, pastOrderIds(shop, user.userId, kind));
      if (isPay(state.status)) world.bills.pay(order.bill_id);
      if (state.cancel) world.bills.close(order._id);
      // Runs last so that the table's status, cancel reason and age win over whatever entering,
      // paying or closing has written to the order.
      Object.assign(order, state, { created: hoursAgo(hours) });
    }
  }
}
