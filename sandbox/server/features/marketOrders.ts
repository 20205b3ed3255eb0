/*
 * Registers the order and address routes through shared helpers, then adds three small read routes
 * on the market endpoints. Payment details are read from the order that findOrder looks up for the
 * signed-in user, and reviews come from the shared world state.
 */
import { equipmentPaths } from '@/features/market/order/orderPaths';
import type { Backend } from '../Endpoints';
import { serveAddresses } from '../mallOrders/addresses';
import { findOrder, timeToPay } from '../mallOrders/orderBook';
import { serveOrders } from '../mallOrders/serveOrders';
import { page } from '../paging';

/** The equipment market's orders, and what both shops share. */
export function marketOrders(backend: Backend) {
  const { market, world } = backend;
  serveOrders(backend, 'equipment', equipmentPaths);
  serveAddresses(backend);

  market.get('/mall/order/wait/pay/info', ({ user, fields }) => {
    const order = findOrder(world, user.userId, fields._id);
    return { needPay: order.needPay, canPayTime: timeToPay(order) };
  });
  market.get('/user/order/paySuccess/welfare', () => ({ shareWelfareTopLimit: 500 }));
  // Reviews are narrowed to the requested spu_id before paging, so page positions count matching
  // reviews alone.
  market.get('/commodity/comment/list', ({ fields }) =>
    page(
      world.mall.reviews.filter(({ spu_id }) => spu_id === fields.spu_id),
      fields,
    ),
  );
}
