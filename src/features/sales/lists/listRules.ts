import type { SalesQuery } from '@/app/api/specialOffers';
import { sameId, type RegionCode } from '@/app/records/common';
import { regionName } from '@/app/regions';
import { isRegionSet } from '@/components/dropDowns/regionChoice';

/** "0" stands for the whole of the level above, the empty text for a level that was not chosen. */
export interface SalesRegion {
  provinceCode: string;
  cityCode: string;
  countyCode: string;
  /** The host's name for a located city. */
  cityName?: string;
}

export const SORTS = {
  smart: { code: 1, name: '智能排序' },
  nearest: { code: 2, name: '离我最近' },
  signed: { code: 3, name: '签约保障' },
  cheapest: { code: 4, name: '价格最低' },
  newest: { code: 5, name: '最新发布' },
};

export type Sort = (typeof SORTS)[keyof typeof SORTS];

export const listsShops = ({ code }: Sort) => code <= SORTS.signed.code;

export const needsLocation = ({ code }: Sort) => code <= SORTS.nearest.code;

/** The name of the narrowest level that is set. */
export function getShowAddressName({ provinceCode, cityCode, countyCode, cityName }: SalesRegion) {
  if (!isRegionSet(cityCode)) return regionName(provinceCode);
  return isRegionSet(countyCode) ? regionName(countyCode) : (cityName ?? regionName(cityCode));
}

export const regionQuery = (region: SalesRegion, ownCity?: RegionCode): SalesQuery => ({
  province: region.provinceCode,
  city: region.cityCode,
  area: region.countyCode,
  sameCity: isRegionSet(region.cityCode) && sameId(region.cityCode, ownCity) ? 1 : '',
});
