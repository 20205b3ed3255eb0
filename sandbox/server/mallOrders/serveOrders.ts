/*
 * Registers the order routes of one shop on the market backend, after filling it with past orders.
 * Each handler takes a buyer or an order from the call, then leaves prices to priceOrder and most
 * bookkeeping to the order book. Cancelling needs an order that waits for payment, removing a
 * cancelled one and receiving a shipped one. Refusals throw, so these checks stand before the
 * writes and a refused call leaves the order as it was.
 */
import { CancelReason, isCancelled, isWaitPay, OrderStatus } from '@/features/market/order/marketOrderUtils';
import type { OrderPaths } from '@/features/market/order/orderPaths';
import type { Order, ShopName } from '../../seed/mall/buyers';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { listOf } from '../fields';
import { refuse } from '../refuse';
import { closeOrder, enterOrder, findOrder, ordersOf, PAY_TIME_MS, reserve, showOrder } from './orderBook';
import { seedPastOrders } from './pastOrders';
import { couponsOf, membershipTip, priceOrder } from './pricing';

const isShipped = (order: Order) => order.status === OrderStatus.shipped && !isCancelled(order);

/** What each status tab selects. Any other value selects every order. */
const TABS: Record<string, (order: Order) => boolean> = {
  '0': isWaitPay,
  '30': isShipped,
  '-1': isCancelled,
  '40': ({ status, isCommented }) => status === OrderStatus.received && !isCommented,
};

/** One shop's checkout, coupons, orders and reviews. Its charges are served with all other bills. */
export function serveOrders({ market, world }: Backend, shop: ShopName, paths: OrderPaths) {
  seedPastOrders(world, shop);

  const buyerOf = ({ user }: Call) => ({ world, shop, user });

  function orderOf({ user, fields }: Call, idField = '_id') {
    const order = findOrder(world, user.userId, fields[idField]);
    // The lookup takes no shop, so an order that this buyer placed in the other shop is turned
    // away here as if it did not exist.
    return order.shop === shop ? order : refuse(404, '订单不存在');
  }

  market.post(paths.check, (call) => priceOrder(buyerOf(call), call.fields.skus, 'best'));
  market.get(paths.selectCoupon, (call) =>
    priceOrder(buyerOf(call), call.fields.skus, call.fields.coupon_id),
  );
  market.get(paths.unusedCoupons, (call) => couponsOf(buyerOf(call)));
  market.get(paths.coupons, (call) => ({ list: couponsOf(buyerOf(call), Number(call.fields.status)) }));

  market.post(paths.create, (call) => {
    const { skus, couponId, addressId, remark } = call.fields;
    const priced = priceOrder(buyerOf(call), skus, couponId);
    const address = world.buyers.addresses.find(addressId);
    // Orders made up of fees alone need no address; for others it must be one of the buyer's own.
    if (!priced.authentication && address?.userId !== call.user.userId) refuse(400, '请添加邮寄地址！');

    const order = enterOrder(buyerOf(call), priced);
    // The address is copied so that later edits to the address book leave the order as it was.
    Object.assign(order, { remark, address: address && { ...address }, payBy: Date.now() + PAY_TIME_MS });
    reserve(world, order, true);
    for (const { _id } of order.skus) world.mall[shop].cartOf(order.userId).delete(_id);
    return { order_id: order._id, bill_id: order.bill_id };
  });

  market.get(paths.list, ({ user, fields }) => {
    const isListed = TABS[fields.status ?? ''] ?? (() => true);
    // An order split into children is listed when at least one child fits the tab, and shows just
    // the children that fit: under '30' a shipped child appears without its received sibling.
    return ordersOf(world, user.userId)
      .filter((order) => order.shop === shop && (order.children ?? [order]).some(isListed))
      .map((order) => ({
        ...showOrder(world, { ...order, children: order.children?.filter(isListed) }),
        // Only an order's own page tells these.
        address: undefined,
        coupon: undefined,
        remark: undefined,
      }));
  });

  market.get(paths.detail, (call) => {
    const order = orderOf(call);
    return {
      supplier: { name: order.skus[0]?.supplier },
      ...showOrder(world, order),
      ...membershipTip(buyerOf(call)),
    };
  });

  market.put(paths.cancel, (call) => {
    const order = orderOf(call);
    if (!isWaitPay(order)) refuse(400, '当前订单不能取消');
    closeOrder(world, order, CancelReason.buyer);
  });

  market.delete(paths.remove, (call) => {
    const order = orderOf(call);
    if (!isCancelled(order)) refuse(400, '当前订单不能删除');
    world.buyers.orders.remove(order._id);
  });

  market.post(paths.receive, (call) => {
    const order = orderOf(call);
    if (!isShipped(order)) refuse(400, '当前订单不能确认收货');
    order.status = OrderStatus.received;
  });

  market.get(paths.linesToReview, (call) => {
    const { _id: order_id, skus } = orderOf(call);
    return skus.map(({ _id, spu_id, pic, title, isCommented = 0 }) => ({
      order_id,
      _id,
      spu_id,
      pic,
      title,
      isCommented,
    }));
  });

  market.post(paths.review, (call) => {
    const { sku_id, spu_id = '', content, pics, level } = call.fields;
    const order = orderOf(call, 'order_id');
    // A seckill purchase can leave two lines with the same SKU, so one review marks both of them.
    const lines = order.skus.filter(({ _id, isCommented }) => _id === sku_id && !isCommented);
    if (lines.length === 0) refuse(400, '该商品已评价');
    for (const line of lines) line.isCommented = 1;
    // With one of two lines reviewed this is 0 and a received order remains under tab '40'; the
    // last review turns it to 1.
    order.isCommented = Number(order.skus.every(({ isCommented }) => isCommented));
    const { avatar, nickname } = call.user;
    world.mall.reviews.unshift({
      spu_id,
      content,
      pics: listOf(pics),
      level: Number(level),
      userInfo: { avatar, nickname },
      sku: { specs: lines[0]?.specs },
    });
  });

  // Checks that the order is the buyer's and belongs to this shop; void keeps the order itself out
  // of the reply.
  market.post(paths.feedback, (call) => void orderOf(call));
}
