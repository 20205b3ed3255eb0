import type { RegionCode } from '@/app/records/common';
import { getCities, getCounties, type LocatedCity, type Region } from '@/app/regions';

/** A level whose code is 0, "0" or missing stands for the whole of the level above. */
export interface RegionChoice {
  provinceCode?: RegionCode;
  provinceName?: string;
  cityCode?: RegionCode;
  cityName?: string;
  countyCode?: RegionCode;
  countyName?: string;
}

export const ANY_CODE = '0';

/** What a list shows while no city is known. */
export const BEIJING = {
  provinceCode: '110000',
  provinceName: '北京市',
  cityCode: '110000',
  cityName: '北京市',
} satisfies RegionChoice;

const ANY: Region = { code: ANY_CODE, name: '不限' };

export const isRegionSet = (code: RegionCode | undefined): code is RegionCode => Boolean(Number(code));

/** The city's name, or the province's when the choice is the whole province. */
export const regionLabel = ({ provinceName, cityCode, cityName }: RegionChoice) =>
  (isRegionSet(cityCode) ? cityName : provinceName) ?? '';

export const cityRows = ({ provinceCode }: RegionChoice) =>
  isRegionSet(provinceCode) ? [ANY, ...getCities(provinceCode)] : [];

export const countyRows = ({ cityCode }: RegionChoice) =>
  isRegionSet(cityCode) ? [ANY, ...getCounties(cityCode)] : [];

export const choiceOfLocated = (city: LocatedCity): RegionChoice => ({
  ...city,
  provinceName: city.cityName,
});
