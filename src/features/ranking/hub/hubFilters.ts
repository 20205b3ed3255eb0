/*
 * Holds the hub's filter rules apart from its screen: the possible choices, the tabs of the bar,
 * the request, and the memory of the region. Each filter is a name with a code, and `chosenCode`
 * tells a real choice from a mere label. `filterTabs` and `hubQuery` read the same filters, one
 * for display and the other for the server. The region is saved per user, and the screen reads it
 * back at its first load.
 */
import { parseRecord } from '@/app/json';
import type { Id } from '@/app/records/common';
import { RANK_SYNC_SAME_CITY_NEW } from '@/app/storage/keys';
import { memory } from '@/app/storage/storage';
import { BEIJING, regionLabel, type RegionChoice } from '@/components/dropDowns/regionChoice';
import { hasProvince, NOT_CHOSEN, whenOn } from '../region/regionFilter';
import { RankAuth, RankListType, RankOrder, type RankListQuery } from '../types';

/**
 * `name` is what a tab or dialog shows. A `code` of `NOT_CHOSEN` means that nothing is filtered,
 * whatever the name says.
 */
export interface Choice {
  name: string;
  code: string;
}

export interface HubFilters {
  /**
   * Tattooists or shops, from `IDENTITIES`. It decides the row type and whether there is a style
   * tab.
   */
  selectedTattoo: Choice;
  selectedCity: RegionChoice;
  selectedAuth: Choice;
  selectedStyle: Choice;
  selectedSort: Choice;
  /** The toggle that is on, if any. */
  toggle?: 'bao' | 'nearest';
  /** Whether the region of the first load was the user's own city. Later choices leave it as it is. */
  sameCity: boolean;
}

export type HubDialog = 'identity' | 'region' | 'auth' | 'style' | 'sort';

export const DEFAULT_ORDER = '默认排序';

/**
 * Its name is only a label. Styles are sent to the server by name, so `hubQuery` must check the
 * code first, or this label would go out as a style.
 */
export const NO_STYLE: Choice = { name: '风格', code: NOT_CHOSEN };

/** What a change of identity puts back. */
export const UNFILTERED = {
  selectedAuth: { name: '认证', code: NOT_CHOSEN },
  selectedStyle: NO_STYLE,
  selectedSort: { name: '排序', code: NOT_CHOSEN },
  toggle: undefined,
};

export const IDENTITIES: Choice[] = [
  { name: '纹身师', code: RankListType.tattooists },
  { name: '纹身店', code: RankListType.shops },
];

export const ORDERS: Choice[] = [
  { name: DEFAULT_ORDER, code: RankOrder.standard },
  { name: '人气最多', code: RankOrder.popularity },
  { name: '作品最多', code: RankOrder.works },
  { name: '粉丝最多', code: RankOrder.followers },
];

/**
 * An identity that is `NOT_CHOSEN` counts as tattooists here, which agrees with the default of
 * `listType` in `hubQuery`.
 */
export const listsShops = ({ selectedTattoo }: HubFilters) => selectedTattoo.code === RankListType.shops;

/**
 * The approved choice is worded for the current identity, but its code is the same for both.
 */
export const certifications = (filters: HubFilters): Choice[] => [
  { name: DEFAULT_ORDER, code: NOT_CHOSEN },
  { name: '签约保障', code: RankAuth.signed },
  { name: listsShops(filters) ? '营业认证' : '实名认证', code: RankAuth.approved },
];

export const chosenCode = ({ code }: Choice) => (code === NOT_CHOSEN ? undefined : code);

/** The tabs of the filter bar. Shops have no style. */
export function filterTabs(filters: HubFilters): { dialog: HubDialog; label: string; isSet: boolean }[] {
  const { selectedTattoo, selectedCity, selectedAuth, selectedStyle, selectedSort } = filters;
  const tab = (dialog: HubDialog, choice: Choice, plainLabel: string) => {
    // The name is checked as well because the default order in `ORDERS` has a real code. Choosing
    // it shows '排序' and not set, while '粉丝最多' shows its own name and is set.
    const isSet = !!chosenCode(choice) && choice.name !== DEFAULT_ORDER;
    return { dialog, label: isSet ? choice.name : plainLabel, isSet };
  };
  return [
    tab('identity', selectedTattoo, '纹身师'),
    { dialog: 'region', label: regionLabel(selectedCity), isSet: hasProvince(selectedCity) },
    tab('auth', selectedAuth, '认证'),
    ...(listsShops(filters) ? [] : [tab('style', selectedStyle, '风格')]),
    tab('sort', selectedSort, '排序'),
  ];
}

/** Unlike the other rankings, the hub always names a region, and a whole province by the city "0". */
export function hubQuery(filters: HubFilters, index: number): RankListQuery {
  const { selectedCity, selectedStyle, toggle } = filters;
  // The region is replaced as a whole, so that province, city and county codes come from the same
  // place.
  const region: RegionChoice = hasProvince(selectedCity) ? selectedCity : BEIJING;
  return {
    index,
    type: chosenCode(filters.selectedSort) ?? RankOrder.standard,
    listType: chosenCode(filters.selectedTattoo) ?? RankListType.tattooists,
    auth: chosenCode(filters.selectedAuth),
    style: chosenCode(selectedStyle) && selectedStyle.name,
    bao: whenOn(toggle === 'bao'),
    nearest: whenOn(toggle === 'nearest'),
    province: region.provinceCode,
    city: region.cityCode,
    area: region.countyCode,
    sameCity: whenOn(filters.sameCity),
  };
}

/**
 * The user's id is part of the key, so that accounts used in the same process keep separate
 * regions.
 */
const regionKey = (userId: Id = '') => `${RANK_SYNC_SAME_CITY_NEW}${userId}`;

/** Kept for as long as the process lives. */
export const storeRegion = (userId: Id | undefined, region: RegionChoice) =>
  void memory.saveValue(regionKey(userId), JSON.stringify(region));

export async function storedRegion(userId: Id | undefined): Promise<RegionChoice | undefined> {
  const region = parseRecord<RegionChoice>(await memory.findValue<string>(regionKey(userId)));
  // A record without a province counts as nothing stored, and the first load then falls back on
  // the located city.
  return region.provinceCode ? region : undefined;
}
