/*
 * Carries an order from its priced draft to payment or closing. `enterOrder` opens a bill and
 * stores the order unpaid; the bill's callback later sets the status and splits the order by
 * supplier. Holding stock and the coupon is a separate step, `reserve`, which `closeOrder` undoes.
 * No timer runs here: overdue orders are closed when `ordersOf` reads them, and `findOrder` relies
 * on that.
 */
import type { OrderBill } from '@/app/records/bill';
import { CouponStatus } from '@/features/market/coupon/types';
import { CancelReason, isWaitPay, OrderStatus } from '@/features/market/order/marketOrderUtils';
import { OFF_SHELF } from '@/features/market/types';
import type { World } from '../../seed/createWorld';
import type { Order } from '../../seed/mall/buyers';
import { now } from '../../seed/time';
import { refuse } from '../refuse';
import { amountOf, type Buyer, type priceOrder } from './pricing';

export const PAY_TIME_MS = 30 * 60_000;

/** Each supplier's lines become an order of their own, with their share of the postage, the coupon and the payment. */
function splitBySupplier(order: Order) {
  const names = [...new Set(order.skus.map(({ supplier }) => supplier))];
  order.supplier = { name: names[0] };
  if (names.length === 1) return;
  const { postage, coupon, needPay } = order;
  const total = amountOf(order.skus);
  // Three suppliers with 100 each and a `needPay` of 100 get 33, 67 - 33 = 34 and 100 - 67 = 33,
  // together 100. Rounding each third by itself would give 99.
  let before = 0;
  order.children = names.map((name, index) => {
    const skus = order.skus.filter(({ supplier }) => supplier === name);
    const amount = amountOf(skus);
    const [from, to] = [before / total, (before + amount) / total];
    before += amount;
    // Rounded at both ends, so that the shares add up to the whole.
    const shareOf = (sum = 0) => Math.round(sum * to) - Math.round(sum * from);
    return {
      ...order,
      _id: `${order._id}${index + 1}`,
      supplier: { name },
      skus,
      amount,
      postage: postage?.lack ? { ...postage, cost: shareOf(postage.cost) } : postage,
      coupon: coupon && { ...coupon, minus: shareOf(coupon.minus) },
      needPay: shareOf(needPay),
      totalSaveMoney: shareOf(order.totalSaveMoney),
    };
  });
}

function onPaid(world: World, order: Order) {
  const fees = world.buyers.fees.pick(order.skus.map(({ _id }) => _id));
  // Set before the split, because each child copies the status of its parent. An order with a fee
  // among its lines goes straight to shipped.
  order.status = fees.length > 0 ? OrderStatus.shipped : OrderStatus.paid;
  splitBySupplier(order);
  for (const fee of fees) fee.onPaid?.(order.userId);
}

/** Enters a priced order, with its bill. */
export function enterOrder(
  { world, shop, user }: Buyer,
  priced: ReturnType<typeof priceOrder>,
  ids?: OrderBill,
) {
  // The callback names `order`, which is declared only below, so it must not run until `open` has
  // returned. Dividing by 10 turns `needPay` into yuan: 995 becomes 99.5.
  const { order_id, bill_id } = world.bills.open({
    ...ids,
    subject: priced.skus[0]?.title ?? '',
    yuan: priced.needPay / 10,
    onPaid: () => onPaid(world, order),
  });
  const order: Order = {
    ...priced,
    _id: order_id,
    bill_id,
    shop,
    userId: user.userId,
    status: OrderStatus.unpaid,
    created: now(),
  };
  return world.buyers.orders.add(order);
}

/** An open order holds its goods and its coupon; a closed one gives them back. */
export function reserve(world: World, order: Order, isHeld: boolean) {
  // Nothing records that an order is already held, so a second call with the same flag would move
  // the stock twice.
  for (const { _id, quantity } of order.skus) {
    const sku = world.mall[order.shop].skus.find(_id);
    if (sku) sku.stock += isHeld ? -quantity : quantity;
  }
  const coupon = world.buyers.coupons.find(order.coupon?._id);
  if (coupon) coupon.status = isHeld ? CouponStatus.used : CouponStatus.unused;
}

/**
 * Doesn't look at the order's status itself, so callers have to make sure that it may still be
 * closed.
 */
export function closeOrder(world: World, order: Order, reason: number) {
  order.cancel = reason;
  world.bills.close(order._id);
  reserve(world, order, false);
}

/** The user's orders in both shops, newest first. Overdue ones close on the way. */
export function ordersOf(world: World, userId: string) {
  const orders = world.buyers.orders.all.filter((order) => order.userId === userId);
  for (const order of orders) {
    // An order without `payBy` never times out here.
    if (isWaitPay(order) && Date.now() > (order.payBy ?? Infinity))
      closeOrder(world, order, CancelReason.timedOut);
  }
  return orders;
}

export function findOrder(world: World, userId: string, orderId: string | undefined) {
  // Children are searched along with their parents, so the id of one supplier's part finds that
  // part.
  const orders = ordersOf(world, userId).flatMap((order) => [order, ...(order.children ?? [])]);
  return orders.find(({ _id }) => _id === orderId) ?? refuse(404, '订单不存在');
}

/**
 * Without `payBy` the answer is the full 30 minutes each time.
 */
export const timeToPay = (order: Order) =>
  isWaitPay(order) ? (order.payBy ?? Date.now() + PAY_TIME_MS) - Date.now() : 0;

/** An order as its buyer is sent it. */
export function showOrder(world: World, order: Order): Order {
  // Looks at the shelf as it is now, so goods withdrawn after the purchase show as off the shelf.
  const isOffShelf = (skuId: string) => world.mall[order.shop].skus.find(skuId)?.status === OFF_SHELF;
  return {
    ...order,
    canPayTime: timeToPay(order),
    skus: order.skus.map((line) => ({ ...line, sku_status: isOffShelf(line._id) ? OFF_SHELF : 0 })),
    children: order.children?.map((child) => showOrder(world, child)),
  };
}
