import { JSActivity } from '@/app/host/JSActivity';
import { parseRecord } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { SPU } from '@/features/market/goods/openGoods';
import type { MarketBanner, MarketCategory, MarketCommodity } from '@/features/market/types';

const WEB_PAGE = 3;

export const openHostBanner = ({ type = '', url = '', params }: MarketBanner) =>
  JSActivity.go(type, url, parseRecord(params));

/** Only the home opens web pages by itself. */
export function openHomeBanner(banner: MarketBanner) {
  if (banner.type === WEB_PAGE) navigation.push('WebView', { uri: banner.url ?? '' });
  else openHostBanner(banner);
}

export const openStickerCategory = ({ _id, name }: MarketCategory) =>
  navigation.push('FanMarketSkuList', { category_id: _id, title: name });

/** An item that stands for a whole product is of the kind `SPU`, or has no id of its own. */
export function openSticker({ _id, spu_id, title }: MarketCommodity, kind?: string) {
  if (kind === SPU) navigation.push('FanMarketSkuList', { _id, title });
  else if (_id) navigation.push('CommodityDetail', { _id, spu_id });
  else navigation.push('FanMarketSkuList', { _id: spu_id, title });
}
