/*
 * Gathers the sticker shop's requests in one place. Paged lists go through getMarketPage, single
 * answers through marketHttp, and the product page and cart reuse the market's shared helpers with
 * the sticker paths filled in. Callers thus see the same shapes as in the market and differ only
 * in the address.
 */
import { marketHttp } from '@/app/http/clients';
import type { Listed } from '@/app/http/paging';
import { cartApiOf } from '@/features/market/cart/api';
import { getMarketPage } from '@/features/market/paging';
import { getProductPage } from '@/features/market/product/api';
import type { MarketBanner, MarketCategory, MarketCateInfo, MarketCommodity } from '@/features/market/types';

export interface FanMarketHome {
  banner?: MarketBanner[];
  select?: MarketCommodity[];
}

export interface OffDutyInfo {
  /** 1 while customer service is on duty. */
  type?: number;
  fanShopKefuWX?: string;
  /** What to tell the user while it is off duty. */
  list?: { title?: string; content?: string }[];
}

/**
 * Without an argument it asks for the first page; sticker: 1 goes with each page.
 */
export const getHomeAPI = (index = 0) =>
  getMarketPage<FanMarketHome>('/mall/sticker/homepage', { index, sticker: 1 });

export const getCateAPI = () => marketHttp.get<MarketCategory[]>('/mall/sticker/category/list');

export const getCateInfoAPI = (_id: string) =>
  marketHttp.get<MarketCateInfo>('/mall/sticker/category/info', { params: { _id } });

/**
 * An undefined category_id is accepted, so a caller need not have a category chosen.
 */
export const getSPUsAPI = (category_id: string | undefined, index = 0) =>
  getMarketPage<Listed<MarketCommodity>>('/mall/sticker/commodity/list', { category_id, index });

/**
 * Here the caller must give the index, as there is no default to start from.
 */
export const getSKUsAPI = (params: { spu_id?: string; category_id?: string; index: number }) =>
  getMarketPage<Listed<MarketCommodity>>('/mall/sticker/commodity/list/skusByspu', params);

export const getSKUDetailAPI = (sku_id: string | undefined, spu_id: string | undefined) =>
  getProductPage('/mall/sticker/commoditypage', sku_id, spu_id);

/**
 * Supplies only paths; the requests themselves are built by cartApiOf, so a change in cart
 * behaviour belongs there.
 */
export const fanCartApi = cartApiOf({
  count: '/mall/sticker/cart/count',
  list: '/mall/sticker/cart/list',
  add: '/mall/sticker/cart/add',
  plus: '/mall/sticker/cart/plus',
  minus: '/mall/sticker/cart/minus',
  remove: '/mall/sticker/cart/remove',
  batchAdd: '/mall/sticker/cart/batch/add',
});

/** What the goods of a SKU map cost, in yuan. */
export const getCartTotalAmountAPI = (skus: string) =>
  marketHttp.get<{ totalAmount?: number | string }>('/mall/sticker/cart/select/totalAmount', {
    params: { skus },
  });

export const getAccountInfoAPI = () => marketHttp.get<{ cartCount?: number }>('/mall/sticker/user/info');

export const offDutyTipInfoAPI = () => marketHttp.get<OffDutyInfo>('/mall/sticker/customer/service');
