/*
 * Flattens the home reply into the typed rows of one list: banners, seckill goods, the fixed
 * sections, then the featured categories. It is a pure function, and the push order is the order
 * on the page.
 */
import type { MarketCommodity, Named } from '../types';
import type { HomeListName, MarketHomeData } from './api';

export const SECTIONS = {
  hot: { title: '热卖专区', route: 'MarketHot' },
  rebate: { title: '返现专区', route: 'MarketRebate' },
  promotion: { title: '限时特价', route: 'MarketPromotion' },
  freeDeliver: { title: '包邮专区', route: 'MarketFreeDeliver' },
  noviciate: { title: '新手专区', route: 'MarketNoviciate' },
} as const;

export type SectionType = keyof typeof SECTIONS;

export type HomeRow =
  | { type: 'banners' | 'sec_kill'; home: MarketHomeData }
  | { type: SectionType; list: MarketCommodity[] }
  | { type: 'cate'; list: MarketCommodity[]; category?: Named; kind?: string };

/**
 * Two reply lists can feed one section type. If both came filled, that section would appear twice,
 * so `type` does not identify a row.
 */
const SECTION_ORDER: [HomeListName, SectionType][] = [
  ['hotGoods_tattooist', 'hot'],
  ['hotGoods_fan', 'hot'],
  ['rebate', 'rebate'],
  ['salePromotion', 'promotion'],
  ['freeDeliver', 'freeDeliver'],
  ['noviciate_tattooist', 'noviciate'],
  ['noviciate_fan', 'noviciate'],
];

/** The rows of the featured list. An empty list of goods gives no section. */
export function homeRows(home: MarketHomeData = {}): HomeRow[] {
  // The banner row is there even before a reply, when `home` is the empty default.
  const rows: HomeRow[] = [{ type: 'banners', home }];
  if (home.sec_kill?.length) rows.push({ type: 'sec_kill', home });
  for (const [name, type] of SECTION_ORDER) {
    const list = home[name];
    if (list?.length) rows.push({ type, list });
  }
  // Unlike the sections, a category keeps its row when its list is empty or missing.
  for (const { category, type, list = [] } of home.goods ?? [])
    rows.push({ type: 'cate', list, category, kind: type });
  return rows;
}
