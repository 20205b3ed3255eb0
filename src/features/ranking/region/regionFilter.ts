import { isRegionSet, type RegionChoice } from '@/components/dropDowns/regionChoice';
import type { RegionFilter } from '../types';

/** Stands for a filter that is not chosen. It is never sent. */
export const NOT_CHOSEN = '10000';

export const NO_REGION: RegionChoice = { provinceCode: NOT_CHOSEN, provinceName: '城市' };

export const hasProvince = ({ provinceCode }: RegionChoice) => String(provinceCode) !== NOT_CHOSEN;

/** A whole province has no `city`, and no region neither of the two. */
export const regionFilter = (region: RegionChoice): RegionFilter => ({
  province: hasProvince(region) ? region.provinceCode : undefined,
  city: isRegionSet(region.cityCode) ? region.cityCode : undefined,
});

/** A switch that is left out of the query while it is off. */
export const whenOn = (isOn: boolean | undefined) => (isOn ? 1 : undefined);
