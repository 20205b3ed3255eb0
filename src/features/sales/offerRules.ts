import { CompanyRole, type Company } from '@/app/records/company';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import type { UserInfo } from '@/app/records/user';
import { knownRegionNames, regionName } from '@/app/regions';
import { isSeckill, type Kind } from './kinds';

const NEARLY_SOLD_OUT = 0.8;
const PUBLISHERS: number[] = [CompanyRole.owner, CompanyRole.manager];

/** A seckill takes a signed shop, the other kinds a certified one. Only the role may arrive as text. */
export const mayPublish = (kind: Kind, user: UserInfo) =>
  (isSeckill(kind) ? user.company_sign : user.company_v) === 1 &&
  PUBLISHERS.includes(Number(user.companyRole));

export const isSoldOut = ({ stock }: SpecialTattoo) => stock !== undefined && stock <= 0;

export function saleState(offer: SpecialTattoo) {
  if (isSoldOut(offer)) return '已售罄';
  const sold = Number(offer.saleNum ?? 0);
  return sold / (Number(offer.stock) + sold) > NEARLY_SOLD_OUT ? '即将售罄' : '马上抢';
}

function distanceText(distance: Company['distance']) {
  const metres = Number(distance);
  if (!metres) return '';
  return metres < 1000 ? `${metres.toFixed(2)}m` : `${(metres / 1000).toFixed(2)}km`;
}

/** `beforeDistrict` parts the city from its district. A municipality is named once. */
export function shopAddress({ province, city, area, distance }: Company, beforeDistrict: string) {
  const provinceName = regionName(province);
  const lead = provinceName && provinceName.indexOf('市') <= 0 ? `${provinceName} · ` : '';
  return `${lead}${knownRegionNames(city, area).join(beforeDistrict)} ${distanceText(distance)}`.trim();
}

/** The small copy that order rows and shop strips ask the CDN for. */
export const thumbnailOf = (url?: string) => url && `${url}?imageView2/2/w/170/h/170`;
