/*
 * Serves the browsing lists of offers on the shelf: short strips for the home page, a flat list,
 * and a list grouped by shop. The request fields go through `found`, which narrows by kind and
 * place and then sorts or filters by type. `byShop` may regroup the result, and `page` cuts it
 * last.
 */
import type { SalesHome } from '@/app/api/specialOffers';
import type { Company } from '@/app/records/company';
import { SpecialType } from '@/app/records/specialTattoo';
import type { World } from '../../seed/createWorld';
import { offersOnShelf, type Offer } from '../../seed/offers';
import type { Backend } from '../Endpoints';
import type { Fields } from '../fields';
import { page } from '../paging';

const STRIP_LENGTH = 6;
const Sort = { nearest: 2, signed: 3, cheapest: 4, newest: 5 };

/** A shop lies further from the viewer the later it was seeded. */
export const metresTo = (world: World, shop?: Company) =>
  820 + 1340 * world.companies.all.findIndex(({ companyId }) => companyId === shop?.companyId);

export function salesLists({ api, world }: Backend) {
  const ofKind = (kind: unknown) =>
    offersOnShelf(world).filter(({ specialType }) => !kind || specialType === Number(kind));

  function found(fields: Fields) {
    // No seeded shop is in Beijing, where one list opens: until a city is chosen, it is shown the whole country.
    const levels = fields.city ? (['province', 'city', 'area'] as const) : [];
    // A level whose code is 0, missing or not a number is not checked. With city '12' and area
    // '0', the shop's city must read '12' and its area is ignored.
    const isThere = ({ companyInfo: shop }: Offer) =>
      levels.every((level) => !Number(fields[level]) || String(shop?.[level]) === fields[level]);
    // The filters return a new array, so the in-place sorts below cannot reorder the shelf.
    const offers = ofKind(fields.specialType).filter(isThere);
    switch (Number(fields.type)) {
      case Sort.nearest:
        return offers.sort((a, b) => metresTo(world, a.companyInfo) - metresTo(world, b.companyInfo));
      case Sort.signed:
        return offers.filter(({ companyInfo }) => companyInfo?.company_sign);
      case Sort.cheapest:
        // Prices are compared as numbers; as text, '120' would come before '90'.
        return offers.sort((a, b) => Number(a.price) - Number(b.price));
      case Sort.newest:
        return offers.sort((a, b) => b.created.localeCompare(a.created));
      default:
        return offers;
    }
  }

  // The Set keeps shops in order of first appearance, so a nearest-first sort of the offers
  // carries over to the shops.
  const byShop = (offers: Offer[]) =>
    [...new Set(offers.map(({ companyInfo }) => companyInfo))].map((shop) => ({
      ...shop,
      distance: metresTo(world, shop),
      specialTattooList: offers.filter(({ companyInfo }) => companyInfo === shop),
    }));

  // `count` is the full number, not the length of the strip: 9 offers give a list of 6 and a count
  // of 9.
  const strip = (kind: number) => ({ list: ofKind(kind).slice(0, STRIP_LENGTH), count: ofKind(kind).length });

  api.get('/new/specialtattoo/homepage', (): SalesHome => ({
    secKill: strip(SpecialType.flashSale),
    onePicture: strip(SpecialType.oneOff),
    groupBuying: strip(SpecialType.groupBuy),
  }));
  api.get('/new/specialtattoo/home', ({ fields }) => ({ list: page(found(fields), fields) }));
  api.get('/new/feed/specialtattoo/list', ({ fields }) => {
    // Types up to 3 answer with shops, other numbers with single offers; a missing type becomes
    // NaN, fails the comparison and lists offers. Grouping comes before paging, so a shop's offers
    // are not split between pages.
    const rows: object[] = Number(fields.type) <= Sort.signed ? byShop(found(fields)) : found(fields);
    return { list: page(rows, fields) };
  });
}
