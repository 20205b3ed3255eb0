/*
 * Holds the requests behind the goods lists and their filters, and evens out replies whose shape
 * differs from what the cards read. Some lists come in pages and take an offset named `index`; the
 * promotions come whole as a plain array. Two different clients are used, so a path belongs with
 * the client it is called on.
 */
import { appHttp, marketHttp } from '@/app/http/clients';
import { mapPayload } from '@/app/http/mapPayload';
import type { Listed } from '@/app/http/paging';
import { getMarketPage } from '../paging';
import type { MarketCommodity, Named } from '../types';

export interface FilterCategory extends Named {
  children?: Named[];
}

export interface Brand extends Named {
  pic?: string;
}

type Goods = MarketCommodity[];

/**
 * With pics ['a', 'b'] the item becomes a copy whose `pic` is 'a', replacing any it had. Without
 * pictures the same object comes back.
 */
const withPic = (item: MarketCommodity) => (item.pics?.[0] ? { ...item, pic: item.pics[0] } : item);

/** A page of a list whose items come with `pics`; the cards read `pic`. It keeps its list, which knows the next offset. */
export const getGoodsPage = (path: string, params: object) =>
  mapPayload(getMarketPage<Listed<MarketCommodity>>(path, params), (page) => {
    // Written into the existing items, because a new array would lose what the page's list knows.
    // For an item without pictures this assigns the object to itself and changes nothing.
    page.list?.forEach((item) => Object.assign(item, withPic(item)));
    return page;
  });

export const getSPUsAPI = (category_id: string | undefined, brand_id: string | undefined, index = 0) =>
  getGoodsPage('/commodity/list', { category_id, brand_id, index });

export const getSKUsAPI = (spu_id: string | undefined, index = 0) =>
  getGoodsPage('/commodity/list/skusByspu', { spu_id, index });

export const getCatesAPI = () => marketHttp.get<FilterCategory[]>('/commodity/list/category');

export const getBrandsAPI = (category_id: string | undefined) =>
  marketHttp.get<Brand[]>('/commodity/list/brand', { params: { category_id } });

export const getRebatesAPI = () => marketHttp.get<Goods>('/rebate/list');

export const getFreeDeliversAPI = () => marketHttp.get<Goods>('/freeDeliver/list');

export const getSecKillsAPI = () => marketHttp.get<Goods>('/seckill/list');

export const getMallSecKillsAPI = () => marketHttp.get<Goods>('/mall/seckill/list');

/**
 * The flag is added here, on copies, so that an item still tells of its promotion once it is apart
 * from this list.
 */
export const getSalePromotionsAPI = () =>
  mapPayload(marketHttp.get<Goods>('/salePromotion/list'), (goods) =>
    goods.map((item): MarketCommodity => ({ ...item, salePromotion: true })),
  );

export const getHotsAPI = () => appHttp.get<Goods>('/new/mall/hotGoods/list');

export const getLeastGoodsAPI = () =>
  mapPayload(appHttp.get<Goods>('/new/mall/leastGoods/list'), (goods) => goods.map(withPic));

export const getNoviciateAPI = () => appHttp.get<Goods>('/new/mall/noviciate/list');
