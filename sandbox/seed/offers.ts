import type { SpecialTattoo } from '@/app/records/specialTattoo';
import type { Shop } from './companies';
import type { World } from './createWorld';
import { art, type Motif } from './pictures';

// prettier-ignore
const offers: [companyId: string, specialType: number, title: string, Motif, price: number, cost: number][] = [
  ['2001', 2, '水墨莲花小图，三人成团', 'lotus', 599, 980],
  ['2002', 3, '细线蝴蝶，只纹一人', 'butterfly', 880, 1200],
  ['2004', 2, 'Old School 燕子，两人成团', 'swallow', 460, 800],
  ['2005', 1, '硬币大小的点刺月亮', 'moon', 19.9, 300],
  ['2001', 3, '原创锦鲤，小臂整图', 'koi', 2680, 3600],
];

/** The special-price tattoos that the home page and the shop cards advertise. */
export const advertisedOffers = ({ companies, cdn }: World) =>
  offers.map(([companyId, specialType, title, motif, price, cost], index): SpecialTattoo => ({
    _id: `offer-${index + 1}`,
    image_urls: [cdn(art(motif, index + 5))],
    companyInfo: companies.get(companyId),
    companyId,
    specialType,
    title,
    price,
    cost,
  }));

/** A shop as lists carry it: with its offers, and further away the later it was seeded. */
export function listedShop(world: World, shop: Shop) {
  const place = world.companies.all.indexOf(shop);
  return {
    ...shop,
    distance: `${(0.8 + place * 1.3).toFixed(1)}km`,
    specialTattooList: advertisedOffers(world)
      .filter(({ companyId }) => companyId === shop.companyId)
      .map(({ _id, specialType, title }) => ({ _id, specialType, title })),
  };
}
