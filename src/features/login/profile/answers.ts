import type { LocationInfo } from '@/app/host/modules/location';
import type { RegionCode } from '@/app/records/common';
import type { AreaChoice } from '@/components/pickers/regionDialogs';

/** A choice that has not been made: an identity, a gender, a yes or no. */
export const UNCHOSEN = -1;

/** A place of residence: three region codes and their names. */
export interface Place {
  province?: RegionCode;
  city?: RegionCode;
  area?: RegionCode;
  addressText?: string[];
}

export const hasPlace = ({ addressText }: Place) => Boolean(addressText?.length);

export const placeFields = ({ province = '', city = '', area = '' }: Place) => ({ province, city, area });

export const chosenPlace = ({ province, city, area }: AreaChoice): Place => ({
  province: province.code,
  city: city.code,
  area: area.code,
  addressText: [province.name, city.name, area.name],
});

export const locatedPlace = (info: LocationInfo): Place => ({
  province: info.provinceCode,
  city: info.cityCode,
  area: info.areaCode,
  addressText: [info.province, info.city, info.area].flatMap((name) => name || []),
});
