import { sameId, type RegionCode } from '@/app/records/common';
import { getProvinces, regionName } from '@/app/regions';

/** A city, or with the city code 0 (the menu reports "0") its whole province. */
export interface CityEntry {
  provinceCode?: RegionCode;
  provinceName?: string;
  cityCode?: RegionCode;
  cityName?: string;
}

export const MAX_PLACES = 5;

const isCity = ({ cityCode }: CityEntry) => Boolean(Number(cityCode));

/** The code by which the server knows the place. */
export const placeCode = (place: CityEntry) => (isCity(place) ? place.cityCode : place.provinceCode) ?? '';

export const placeName = (place: CityEntry) => (isCity(place) ? place.cityName : place.provinceName) ?? '';

export const placesText = (places: CityEntry[]) => places.map(placeName).filter(Boolean).join('、');

/** The entry for a code that a post has stored. */
export function placeOfCode(code: RegionCode): CityEntry {
  const province = getProvinces().find((region) => sameId(region.code, code));
  return province
    ? { provinceCode: code, provinceName: province.name, cityCode: 0 }
    : { cityCode: code, cityName: regionName(code) };
}

/** The list with one more place, unless it is full or holds that place already. */
export function withPlace(places: CityEntry[], place: CityEntry) {
  const isHeld = places.some((held) => sameId(placeCode(held), placeCode(place)));
  return isHeld || places.length >= MAX_PLACES ? places : [...places, place];
}
