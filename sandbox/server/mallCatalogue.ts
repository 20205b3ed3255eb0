import { isOnSeckill } from '@/features/market/goods/seckillRules';
import {
  OFF_SHELF,
  Seckill,
  type MarketCommodity,
  type MarketSku,
  type ProductPage,
} from '@/features/market/types';
import type { World } from '../seed/createWorld';
import type { Shelf, Sku, Spu } from '../seed/mall/Shelf';
import type { Fields } from './fields';
import { refuse } from './refuse';

const MIN_SECKILL_MS = 60_000;

/** The sandbox's seckills never run out on the server. */
const seckillTime = ({ seckillAt }: Sku) => seckillAt && Math.max(MIN_SECKILL_MS, seckillAt - Date.now());

export const skusOnSale = (shelf: Shelf, spuId?: string) =>
  shelf.skus.all.filter(({ status, spu_id }) => status !== OFF_SHELF && (!spuId || spu_id === spuId));

/** One SKU for each product. */
export const leadSkus = (shelf: Shelf, spus = shelf.spus.all) =>
  spus.flatMap(({ _id }) => skusOnSale(shelf, _id).slice(0, 1));

export const subCategoriesOf = (shelf: Shelf, _id?: string) =>
  shelf.categories.all.filter(({ parent_id }) => parent_id === _id);

/** The products of a category of either level; all of them without one. */
export const spusIn = (shelf: Shelf, categoryId?: string) =>
  shelf.spus.all.filter(
    ({ category_id }) =>
      !categoryId || [category_id, shelf.categories.get(category_id).parent_id].includes(categoryId),
  );

/** A SKU as an item of a list. */
export function listed(sku: Sku): MarketCommodity {
  const { description: _, pic, seckill_status: state, ...fields } = sku;
  const comingPrices = state === Seckill.coming && { price: sku.price_seckill, price_cost: sku.price };
  return { ...fields, ...comingPrices, pic: pic[0], pics: pic, state, time_kill: seckillTime(sku) };
}

/** A whole product as an item of a list, at the price of its first SKU. */
export function listedSpu(shelf: Shelf, { _id, title }: Spu): MarketCommodity {
  const [lead] = skusOnSale(shelf, _id).map(listed);
  return { ...lead, _id, title, type: 'spu', spu_id: undefined, specs: undefined };
}

const onPage = (sku: Sku): MarketSku =>
  isOnSeckill(sku.seckill_status)
    ? { ...sku, time_begin: seckillTime(sku), time_kill: seckillTime(sku) }
    : sku;

export function productPage({ mall }: World, shelf: Shelf, { sku_id }: Fields): ProductPage {
  const sku = shelf.skus.get(sku_id);
  if (sku.status === OFF_SHELF) refuse(404, '商品已下架');
  const { _id, relative, strategy, buy_now = 0 } = shelf.spus.get(sku.spu_id);
  const reviews = mall.reviews.filter(({ spu_id }) => spu_id === _id);
  const good = reviews.filter(({ level = 5 }) => level >= 4);
  return {
    relative,
    strategy,
    buy_now,
    select: onPage(sku),
    // With the shown one among them, so that the picker's values stand in their own order.
    skus: skusOnSale(shelf, _id).map(onPage),
    comments: good.slice(0, 2),
    commentRate: `${Math.round((good.length / (reviews.length || 1)) * 100)}%`,
    favorites: leadSkus(shelf)
      .filter(({ spu_id }) => spu_id !== _id)
      .slice(0, 4)
      .map(listed),
  };
}
