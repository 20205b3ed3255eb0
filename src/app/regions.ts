// The table is large. It is only touched inside functions, so that it loads on first use.
import { areaList } from '@vant/area-data';
import { answerInTime } from './host/answerInTime';
import type { LocationInfo } from './host/modules/location';
import { sales } from './host/sales';
import { parseJson } from './json';
import { isOne, sameId, type RegionCode } from './records/common';

export interface Region {
  code: string;
  name: string;
}

type MaybeCode = RegionCode | null | undefined;

/** Beijing, Tianjin, Shanghai and Chongqing are each their own only city, under the province's code. */
const MUNICIPALITIES = ['110000', '120000', '310000', '500000'];
const HOT_CITIES = [110000, 310000, 440100, 440300, 330100, 510100, 500000, 420100, 320100, 610100];
const PROVINCE_DIGITS = 2;
const CITY_DIGITS = 4;

const isMunicipality = (code: RegionCode) => MUNICIPALITIES.includes(String(code));

const regionOf = (code: RegionCode): Region => ({ code: String(code), name: regionName(code) });

function regionsUnder(table: Record<string, string>, parent: RegionCode, digits: number): Region[] {
  const prefix = String(parent).slice(0, digits);
  return Object.keys(table)
    .filter((code) => code.startsWith(prefix))
    .map(regionOf);
}

/** The name of a province, city or district; the empty text for a missing or unknown code. */
export function regionName(code: MaybeCode): string {
  if (!Number(code)) return '';
  const key = String(code);
  return areaList.province_list[key] ?? areaList.city_list[key] ?? areaList.county_list[key] ?? '';
}

/** The known names from the province down, without a level that repeats the code above it. */
export function regionNames(...codes: MaybeCode[]): string[] {
  return codes
    .filter((code, level) => !sameId(code, codes[level - 1]))
    .map(regionName)
    .filter(Boolean);
}

/** The names of those codes that are known, repeated ones too. */
export const knownRegionNames = (...codes: MaybeCode[]) => codes.map(regionName).filter(Boolean);

export const getProvinces = (): Region[] => Object.keys(areaList.province_list).map(regionOf);

export const getHotCities = (): Region[] => HOT_CITIES.map(regionOf);

export function getCities(provinceCode: RegionCode): Region[] {
  if (!regionName(provinceCode)) return [];
  if (isMunicipality(provinceCode)) return [regionOf(provinceCode)];
  return regionsUnder(areaList.city_list, provinceCode, PROVINCE_DIGITS);
}

/** A city that is not divided is its own only district, so that a choice can always be completed. */
export function getCounties(cityCode: RegionCode): Region[] {
  if (!regionName(cityCode)) return [];
  const digits = isMunicipality(cityCode) ? PROVINCE_DIGITS : CITY_DIGITS;
  const counties = regionsUnder(areaList.county_list, cityCode, digits);
  return counties.length > 0 ? counties : [regionOf(cityCode)];
}

/** Nothing while the host has no position, or cannot name it. */
export async function getLocatedPlace(): Promise<LocationInfo | undefined> {
  try {
    if (!(await sales.location())) return undefined;
    return parseJson<LocationInfo | null>(await sales.getCityByLocationInfo()) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Always true on iOS. A host that fails has given none. */
export const hasLocationPermission = async () => isOne(await answerInTime(sales.isOpenLocationPermission()));

export interface LocatedCity {
  provinceCode: string;
  cityCode: string;
  cityName: string;
}

/** The host may have to look the city up online. */
const NAMING_PATIENCE_MS = 15_000;

/** The device's position, empty without one, and its city. `ask` is the host call that names it, as "provinceCode,cityCode,name". */
export async function locate(ask: () => Promise<string>): Promise<{ position: string; city?: LocatedCity }> {
  let position = '';
  try {
    position = (await sales.location()) || '';
    const [provinceCode, cityCode, cityName] =
      (await answerInTime(ask(), NAMING_PATIENCE_MS))?.split(',') ?? [];
    const isNamed = position && provinceCode && cityCode && cityName;
    return { position, city: isNamed ? { provinceCode, cityCode, cityName } : undefined };
  } catch {
    return { position };
  }
}

/** For a screen that needs only the city. */
export const getLocatedCity = async (ask = sales.getCityByLocationNew) => (await locate(ask)).city;
