/*
 * Sets up the city rankings of tattooists and of shops on one shared base screen. Each subclass
 * hands the base a title, a banner, its tabs and the request that loads the rows, and draws a row
 * with its own card. The base's `cardProps` supply whatever a card needs beyond the item and its
 * index.
 */
import type { Company } from '@/app/records/company';
import type { Row } from '@/components/uiKit';
import { getcompanyRanking, getTattooistsRanking } from '../api';
import { ShopCard } from '../rows/ShopCard';
import { CityTab, type CityRankItem } from '../types';
import { CityRankScreen, type CityRanking } from './CityRankScreen';
import { CityTattooistCard } from './CityTattooistCard';

const RECOMMENDED = { label: '推荐榜', value: CityTab.recommended };
/**
 * `as const` keeps `switchedBy` a literal type instead of widening it to string.
 */
const POPULARITY = { label: '人气榜', value: CityTab.popularity, switchedBy: 'isShowPopularity' } as const;
const ACTIVITY = { label: '活跃榜', value: CityTab.activity, switchedBy: 'isShowActive' } as const;

export class TattooArtistsRankScreen extends CityRankScreen<'TattooArtistsRank', CityRankItem> {
  protected override readonly ranking: CityRanking<CityRankItem> = {
    title: '纹身师排行',
    banner: 'tattooists',
    tabs: [RECOMMENDED, POPULARITY, ACTIVITY, { label: '附近的', value: CityTab.nearbyTattooists }],
    request: getTattooistsRanking,
  };

  /**
   * An arrow property keeps `this` bound when the function is handed to a list.
   */
  override renderItem = ({ item, index }: Row<CityRankItem>) => (
    <CityTattooistCard {...this.cardProps} item={item} index={index} />
  );
}

export class StoreRankScreen extends CityRankScreen<'StoreRank', Company> {
  protected override readonly ranking: CityRanking<Company> = {
    title: '店铺排行',
    banner: 'shops',
    tabs: [RECOMMENDED, POPULARITY, { label: '附近的', value: CityTab.nearbyShops }],
    request: getcompanyRanking,
  };

  override renderItem = ({ item, index }: Row<Company>) => (
    <ShopCard {...this.cardProps} item={item} index={index} />
  );
}
