import { marketHttp } from '@/app/http/clients';
import type { Listed } from '@/app/http/paging';
import type { Flag } from '@/app/records/common';
import { getMarketPage } from '../paging';
import type { MarketBanner, MarketCategory, MarketCommodity, Named } from '../types';

/** What a channel is asked for by. A text never matches a number. */
export type ChannelMark = string | number;

export interface MarketChannel extends Named {
  skip?: ChannelMark;
  /** 1 draws its title in the display font. */
  stylized_font?: number;
}

export interface FirstOrderWelfare {
  isFirstOrder?: Flag;
  /** In yuan. */
  amount?: number | string;
}

export type HomeListName =
  | 'hotGoods_tattooist'
  | 'hotGoods_fan'
  | 'rebate'
  | 'salePromotion'
  | 'freeDeliver'
  | 'noviciate_tattooist'
  | 'noviciate_fan';

export interface MarketHomeData extends Partial<Record<HomeListName, MarketCommodity[]>> {
  banner?: MarketBanner[];
  category?: MarketCategory[];
  sec_kill?: MarketCommodity[];
  /** Milliseconds left. */
  sec_kill_time?: number;
  /** The featured categories; `type` is the kind of their goods. */
  goods?: { category?: Named; type?: string; list?: MarketCommodity[] }[];
}

export const getHomeAPI = () => marketHttp.get<MarketHomeData>('/mall/homepage');

export const getMallChannelListAPI = () => marketHttp.get<MarketChannel[]>('/mall/channel/list');

export const getMallChannelGoodsListAPI = (channel_id: string | undefined, index = 0) =>
  getMarketPage<Listed<MarketCommodity>>('/mall/channel/goods/list', { channel_id, index });

export const getOrderWelfareAPI = () => marketHttp.get<FirstOrderWelfare>('/user/order/welfare');
