/*
 * Serves orders for offers to both of their parties and moves them through their states. A buyer
 * is matched by user object, a seller by shop, so any member of the shop can act for it. Single
 * orders are fetched through `ownOrder`, which refuses outsiders, and orders leave through
 * `shownTo`, which drops `sellerPhone` and fills `phonenum` according to who asks.
 */
import { OfferOrderStatus, type OfferOrder } from '../../seed/offerOrders';
import type { User } from '../../seed/users';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { page } from '../paging';
import { refuse } from '../refuse';

const { paid, halfConfirmed, done, refunding } = OfferOrderStatus;
const ORDERS = '/new/users/orders/specialtattoo';

const isBuyer = (user: User, order: OfferOrder) => order.buyerInfo === user;
const isSeller = (user: User, order: OfferOrder) => order.companyId === user.companyId;

/** Each side is given the other's number. */
const shownTo = (user: User, { sellerPhone, ...order }: OfferOrder) => ({
  ...order,
  phonenum: isBuyer(user, order) ? sellerPhone : order.buyerInfo.phonenum,
});

export function salesOrders({ api, world }: Backend) {
  const listFor =
    (isParty: typeof isBuyer) =>
    ({ user, fields }: Call) => {
      const own = world.offerOrders.all.filter((order) => isParty(user, order));
      return { list: page(own, fields).map((order) => shownTo(user, order)) };
    };

  function ownOrder({ user, fields }: Call) {
    const order = world.offerOrders.get(fields._id);
    return isBuyer(user, order) || isSeller(user, order) ? order : refuse(403, '无权查看该订单');
  }

  api.get(`${ORDERS}/buy/list`, listFor(isBuyer));
  api.get(`${ORDERS}/sale/list`, listFor(isSeller));
  api.get(`${ORDERS}/detail`, (call) => shownTo(call.user, ownOrder(call)));

  api.post(`${ORDERS}/confirm`, (call) => {
    const order = ownOrder(call);
    const byBuyer = isBuyer(call.user, order);
    // The seller moves paid to halfConfirmed; the buyer moves either of these to done. A second
    // confirmation by the seller is therefore refused, while the buyer need not wait for the
    // seller.
    if (order.orderStatus !== paid && !(byBuyer && order.orderStatus === halfConfirmed))
      refuse(400, '订单状态已改变');
    order.orderStatus = byBuyer ? done : halfConfirmed;
  });

  api.post(`${ORDERS}/refund`, (call) => {
    const order = ownOrder(call);
    // Only the seller can start a refund, and only before confirming, since halfConfirmed no
    // longer equals paid.
    if (!isSeller(call.user, order) || order.orderStatus !== paid) refuse(400, '该订单不能退款');
    order.orderStatus = refunding;
  });

  api.post('/new/specialtattoo/comment', ({ user, fields }) => {
    const offer = world.offers.get(fields.feed_id);
    // An order in any state counts as a purchase here.
    if (!world.offerOrders.all.some((order) => isBuyer(user, order) && order.commodityId === offer._id))
      refuse(400, '购买后才能评论');
    offer.comment_count = (offer.comment_count ?? 0) + 1;
  });
}
