import { parseRecord } from '@/app/json';
import { OFF_SHELF } from '@/features/market/types';
import type { Shelf } from '../seed/mall/Shelf';
import type { User } from '../seed/users';
import type { Endpoints } from './Endpoints';
import { listOf } from './fields';
import { goodsLine } from './mallPrices';
import { refuse } from './refuse';

/** The lines of the user's cart, newest first. */
export const cartLines = (shelf: Shelf, { userId }: User, membership?: number) =>
  [...shelf.cartOf(userId)]
    .reverse()
    .map(([_id, quantity]) => goodsLine(shelf.skus.get(_id), quantity, membership));

/** Counting and changing a shop's cart. The shops list theirs each in its own way. */
export function serveCart(market: Endpoints, base: string, shelf: Shelf) {
  function add({ userId }: User, skuId: string | undefined, quantity: number) {
    const { _id, status, stock } = shelf.skus.get(skuId);
    const cart = shelf.cartOf(userId);
    const wanted = (cart.get(_id) ?? 0) + quantity;
    if (status === OFF_SHELF) refuse(400, '商品已下架');
    if (!(wanted >= 1)) refuse(400, '数量不能少于1件');
    if (quantity > 0 && wanted > stock) refuse(400, '库存不足');
    shelf.addToCart(userId, _id, quantity);
    return { count: cart.size };
  }

  market.get(`${base}/count`, ({ viewer }) => ({ count: viewer ? shelf.cartOf(viewer.userId).size : 0 }));
  market.post(`${base}/add`, ({ user, fields }) => add(user, fields.sku_id, Number(fields.quantity)));
  market.post(`${base}/plus`, ({ user, fields }) => add(user, fields.sku_id, 1));
  market.post(`${base}/minus`, ({ user, fields }) => add(user, fields.sku_id, -1));
  market.post(`${base}/remove`, ({ user, fields }) => {
    for (const skuId of listOf(fields.sku_infos)) shelf.cartOf(user.userId).delete(skuId);
  });
  // Goods that can no longer be bought go in too, and show so in the cart.
  market.post(`${base}/batch/add`, ({ user, fields }) => {
    for (const [skuId, quantity] of Object.entries(parseRecord(fields.skus)))
      shelf.addToCart(user.userId, shelf.skus.get(skuId)._id, Number(quantity));
  });
}
