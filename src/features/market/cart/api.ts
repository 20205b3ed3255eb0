import { marketHttp } from '@/app/http/clients';
import type { CartItem } from '../types';

export interface Cart {
  list?: CartItem[];
  /** Shown above the lines while a seckill line is ticked. */
  seckillDes?: string;
  /** The user's. */
  membership?: number;
  /** What super membership saves in a year, in yuan. */
  saveMoney?: number;
  /** Stickers only, in yuan. */
  totalAmount?: number | string;
}

type CartPaths = Record<'count' | 'list' | 'add' | 'plus' | 'minus' | 'remove' | 'batchAdd', string>;

/** The cart endpoints of one shop. The server reads single changes from the query, although they are POSTs. */
export const cartApiOf = (paths: CartPaths) => ({
  getCartCountAPI: () => marketHttp.get<{ count?: number }>(paths.count),
  getCartAPI: () => marketHttp.get<Cart>(paths.list),
  addCartCountAPI: (sku_id: string, quantity: number) =>
    marketHttp.post<{ count?: number }>(paths.add, { params: { sku_id, quantity } }),
  plusCartCountAPI: (sku_id: string) => marketHttp.post(paths.plus, { params: { sku_id } }),
  minusCartCountAPI: (sku_id: string) => marketHttp.post(paths.minus, { params: { sku_id } }),
  removeCartAPI: (sku_id: string) => marketHttp.post(paths.remove, { params: { sku_infos: [sku_id] } }),
  cartBatchAddAPI: (data: { skus: string }) => marketHttp.post(paths.batchAdd, { data }),
});

export type CartApi = ReturnType<typeof cartApiOf>;

export const marketCartApi = cartApiOf({
  count: '/cart/count',
  list: '/mall/cart/list',
  add: '/cart/add',
  plus: '/cart/plus',
  minus: '/cart/minus',
  remove: '/cart/remove',
  batchAdd: '/cart/batch/add',
});
