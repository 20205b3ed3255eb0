/*
 * Puts the two shops of the market together and adds what needs both goods and users: filled
 * carts, reviews and memberships. The shelves are built first, because the carts live inside them
 * and the reviews copy specs and pictures from their SKUs.
 */
import { Membership, type GoodsComment } from '@/features/market/types';
import { ids } from '../ids';
import { cycle, times } from '../lists';
import type { Cdn } from '../pictures';
import type { User } from '../users';
import { seedEquipment } from './equipment';
import type { Shelf, Sku } from './Shelf';
import { seedStickers } from './stickers';

export interface Review extends GoodsComment {
  spu_id: string;
}

const REVIEWS = [
  '第二次回购了，包装严实，隔天就到。用了一个多星期才来评价，和详情页写的一样，没有色差，细节也经得起看。客服回复很快，问了好几个问题都耐心解答，还提醒了保存的方法。身边的朋友看到都来要链接，下次有活动会再囤一些。',
  '质量不错，这个价格很值。',
  '物流稍微慢了一点，东西没问题。',
  '朋友推荐的，果然没有失望。',
];

function reviewsOf({ spu_id, specs, pic }: Sku, users: User[]): Review[] {
  return REVIEWS.map((content, index) => {
    // The authors are taken from positions 6, 9, 12 and 15 of the users, going round if the list
    // is shorter. An empty list throws.
    const { avatar, nickname } = cycle(users, index * 3 + 6);
    // The first review shows four pictures. These SKUs have three each, so the fourth repeats the
    // first.
    const pics = times(cycle([4, 0, 1, 0], index), (place) => cycle(pic, place));
    return {
      spu_id,
      content,
      pics,
      level: index === 2 ? 4 : 5,
      userInfo: { avatar, nickname },
      sku: { specs },
    };
  });
}

function fillCarts(shelf: Shelf, userIds: string[], quantities: Record<string, number>) {
  for (const userId of userIds) {
    // Entries come in the order they are written, which becomes the order of the cart lines.
    for (const [skuId, quantity] of Object.entries(quantities)) shelf.addToCart(userId, skuId, quantity);
  }
}

/** The two shops of the market server. */
export function seedMall(cdn: Cdn, users: User[]) {
  const { goods, stickers } = ids;
  const { fan, tattooist, owner, staff } = ids.users;
  const equipment = seedEquipment(cdn);
  const sticker = seedStickers(cdn);
  // `addToCart` does not look at stock or status, so lines that can't be bought get in as well.
  fillCarts(equipment, [tattooist, owner], {
    [goods.offShelf]: 1,
    [goods.soldOut]: 1,
    [goods.seckill]: 1,
    [goods.needles]: 2,
  });
  fillCarts(sticker, [fan], { [stickers.soldOut]: 1, [stickers.rose]: 1, [stickers.koi]: 2 });

  const reviewed = [
    ...equipment.skus.pick([goods.machine, goods.needles, goods.seckill]),
    ...sticker.skus.pick([stickers.koi, stickers.rose]),
  ];
  return {
    equipment,
    sticker,
    /** Of both shops, newest first. */
    reviews: reviewed.flatMap((sku) => reviewsOf(sku, users)),
    /** By user id; everybody else is no member. */
    memberships: new Map<string, number>([
      [owner, Membership.super],
      [staff, Membership.common],
    ]),
  };
}
