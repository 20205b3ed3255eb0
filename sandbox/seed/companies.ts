/*
 * Builds the table of shops, keyed by `companyId`, from a short list of drafts. `certified` and
 * `signed` give a shop its standing, and `seedCompanies` spreads that standing over a set of
 * defaults. Logo, photos, heat and location come from a shop's place in the list, so reordering
 * the drafts changes them.
 */
import type { Company } from '@/app/records/company';
import type { Cdn } from './pictures';
import { places, type Place } from './places';
import { Table, type Filled } from './Table';

export type Shop = Filled<Company, 'name' | 'clerkIdList' | 'clerkNum'> & { companyId: string };

/**
 * Can name `certified` before its declaration because neither is called until `shops` is built,
 * further down.
 */
const signed = (years: number): Company => ({
  ...certified(years),
  company_sign: true,
  company_sign_status: years,
});

const certified = (years: number): Company => ({
  v: 1,
  certification_status: years,
  certification: { certificationStatus: 1 },
});

// prettier-ignore
const shops: [id: string, name: string, Place, address: string, faith: string, Company][] = [
  ['2001', '墨斋刺青', 'hangzhou', '文三路218号2楼', '开在西湖边的第十二年。专注东方传统与水墨，一人一图，针具全部当面拆封。', { ...signed(5), certification: { certificationStatus: 2, certificationRemainDay: 12 } }],
  ['2002', '青鸾堂', 'chengdu', '镋钯街46号附3号', '全女纹身师团队，擅长花卉与细线条。预约制，店里有两只猫。', signed(3)],
  ['2003', '黑潮纹身', 'shanghai', '安福路189弄7号', '黑灰写实与大面积遮盖。先聊清楚，再动针。', signed(1)],
  ['2004', '铁锚 Tattoo', 'guangzhou', '体育西横街92号', '粗线条，饱和色，五十年后依然看得清。', certified(3)],
  ['2005', '一针见山', 'hangzhou', '青芝坞路15号', '几何、点刺和山水小图，欢迎带着故事来。', certified(1)],
  ['2006', '长安刺客', 'xian', '小寨东路66号', '', { v: 0, certification_status: 0 }],
];

/** The shops, still without members: users join them as they are made. */
export function seedCompanies(cdn: Cdn) {
  // `standing` follows `company_sign: false`, so that a signed shop overrides the default, and
  // `companyId` comes last so that nothing replaces the key. The third shop has index 2: it gets
  // logo-3, pictures shop-9 to shop-12 and a `hot` of 9860 - 2874 = 6986.
  const items = shops.map(([companyId, name, place, address, faith, standing], index): Shop => ({
    name,
    address,
    faith,
    ...places[place].codes,
    ...places[place].names,
    logo: cdn(`logo-${index + 1}`),
    environment: [1, 2, 3, 4].map((photo) => cdn(`shop-${index * 4 + photo}`)),
    location: [120.13 + index / 100, 30.27],
    hot: 9860 - index * 1437,
    phoneNum: `1390000${companyId}`,
    companyWxNum: `quorlin_shop${companyId}`,
    company_sign: false,
    clerkIdList: [],
    clerkNum: 0,
    ...standing,
    companyId,
  }));
  return new Table('店铺', 'companyId', items);
}
