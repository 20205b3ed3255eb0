/*
 * Builds the menus that filter the exhibition list and applies a choice to the filter. A chosen
 * item's `code` is stored under its menu's key, in a new filter object; the city hangs on the
 * country and is looked up separately.
 */
import type { ExhibitionFilter, ExhibitionPlace } from './api';

export type MenuKey = 'sponsorCountry' | 'timeSort' | 'exhibitionType';

export interface MenuItem {
  name: string;
  /** What the filter takes; empty for everything. */
  code: string | number;
}

export interface FilterMenu {
  key: MenuKey;
  title: string;
  items: MenuItem[];
}

/**
 * A place is its own code, except '全部', whose empty code lifts the restriction.
 */
const placeItem = (name = ''): MenuItem => ({ name, code: name === '全部' ? '' : name });

export const filterMenus = (places: ExhibitionPlace[]): FilterMenu[] => [
  { key: 'sponsorCountry', title: '举办地', items: places.map(({ countryName }) => placeItem(countryName)) },
  {
    key: 'timeSort',
    title: '最新发布',
    items: [
      { name: '最新发布', code: 1 },
      { name: '最近举办', code: 2 },
      { name: '已过期', code: 3 },
    ],
  },
  {
    key: 'exhibitionType',
    title: '类型',
    items: [
      { name: '全部', code: '' },
      { name: '文身展', code: 1 },
      { name: '其他活动', code: 2 },
    ],
  },
];

/**
 * An empty country skips the search, so there are no cities until a real one is picked. An unknown
 * country gives an empty list too.
 */
export function citiesOf(places: ExhibitionPlace[], country: string | undefined): MenuItem[] {
  const place = country ? places.find(({ countryName }) => countryName === country) : undefined;
  return place?.cityList?.map(({ cityName }) => placeItem(cityName)) ?? [];
}

/** A city belongs to its country, and goes when that changes. */
export function withChoice(filter: ExhibitionFilter, key: MenuKey, { code }: MenuItem): ExhibitionFilter {
  // Picking the same country again keeps the city: with '中国' and '上海', another '中国' changes
  // nothing, while '日本' sets the city to undefined.
  const leavesCountry = key === 'sponsorCountry' && code !== filter.sponsorCountry;
  return { ...filter, [key]: code, sponsorCity: leavesCountry ? undefined : filter.sponsorCity };
}
