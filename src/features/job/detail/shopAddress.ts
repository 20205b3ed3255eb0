import type { Company } from '@/app/records/company';
import { knownRegionNames } from '@/app/regions';
import { distanceText } from '@/components/countFormat';

/** Where the shop is, and how far from the viewer when that is known. */
export function shopAddress({ city, area, address = '', distance }: Company) {
  const place = `${knownRegionNames(city, area).join('·')} ${address}`;
  const metres = parseFloat(String(distance));
  return Number.isNaN(metres) ? place : `${place} 距您${distanceText(metres)}`;
}
