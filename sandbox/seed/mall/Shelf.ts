import type { MarketCategory, MarketSku, Named, SpecStrategy } from '@/features/market/types';
import { Table, type Filled } from '../Table';

export interface Spu {
  _id: string;
  title: string;
  /** A sub-category. */
  category_id: string;
  brand_id?: string;
  relative: Named[];
  strategy?: SpecStrategy;
  buy_now?: number;
}

export interface Sku extends Filled<MarketSku, 'spu_id' | 'title' | 'pic' | 'price' | 'stock' | 'specs'> {
  /** -1 once it is off the shelf. */
  status?: number;
  rebate_price?: number;
  label?: string[];
  /** When its seckill starts, or ends if it is running. */
  seckillAt?: number;
}

export interface Product {
  spu: Spu;
  skus: Sku[];
}

/** The goods and the carts of one shop. */
export class Shelf {
  readonly categories: Table<MarketCategory>;
  readonly spus: Table<Spu>;
  readonly skus: Table<Sku>;
  private readonly carts = new Map<string, Map<string, number>>();

  constructor(categories: MarketCategory[], products: Product[]) {
    this.categories = new Table('分类', '_id', categories);
    this.spus = new Table(
      '商品',
      '_id',
      products.map(({ spu }) => spu),
    );
    this.skus = new Table(
      '商品',
      '_id',
      products.flatMap(({ skus }) => skus),
    );
  }

  /** The user's quantities by SKU id, oldest line first. Handlers change it in place. */
  cartOf(userId: string) {
    const cart = this.carts.get(userId) ?? new Map<string, number>();
    this.carts.set(userId, cart);
    return cart;
  }

  addToCart(userId: string, skuId: string, quantity: number) {
    const cart = this.cartOf(userId);
    cart.set(skuId, (cart.get(skuId) ?? 0) + quantity);
  }
}
