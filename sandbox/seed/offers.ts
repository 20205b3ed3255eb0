/*
 * Seeds the special-price offers and answers which of them are on show. seedOffers joins two
 * sources: the drafts written here for the shops, and the feed posts of type specialOffer, which
 * keep their post's id. The selectors below read the world's offers table on each call, so a
 * change of review or shelf state shows at once. offersOnShelf is the common filter; the
 * advertised list, a shop's list and the shop cards build on it.
 */
import { FeedType, ReviewState, type Feed } from '@/app/records/feed';
import { SpecialType, type SpecialTattoo } from '@/app/records/specialTattoo';
import type { Shop } from './companies';
import type { World } from './createWorld';
import { art, sketch, type Cdn, type Motif } from './pictures';
import { Table, type Filled } from './Table';
import { daysAgo } from './time';
import type { User } from './users';

export type Offer = Filled<SpecialTattoo, 'created' | 'specialType'>;

type Extras = Partial<SpecialTattoo>;

const { flashSale, groupBuy, oneOff } = SpecialType;
/**
 * The position is meaningful: an offer's priceType is its price's index here plus one, so 9.9
 * gives 2. A flash sale at a price not listed would get 0.
 */
const SECKILL_PRICES = [1, 9.9, 19.9];

// prettier-ignore
const drafts: [companyId: string, specialType: number, title: string, Motif, price: number, Extras?][] = [
  ['2001', groupBuy, '水墨莲花小图，三人成团', 'lotus', 599, { cost: 980 }],
  ['2002', oneOff, '细线蝴蝶，只纹一人', 'butterfly', 880],
  ['2004', groupBuy, 'Old School 燕子，两人成团', 'swallow', 460, { cost: 800 }],
  ['2005', flashSale, '硬币大小的点刺月亮', 'moon', 19.9, { stock: 2, saleNum: 18 }],
  ['2001', oneOff, '原创锦鲤，小臂整图', 'koi', 2680],
  ['2001', groupBuy, '浪花脚踝小图，两人成团', 'wave', 399, { cost: 680 }],
  ['2001', groupBuy, '老传统牡丹，三人成团', 'peony', 1280, { cost: 1980 }],
  ['2001', flashSale, '一枝小草，指节大小', 'sprig', 9.9, { stock: 6, saleNum: 4 }],
  ['2001', flashSale, '手腕小燕子，新客专享', 'swallow', 19.9, { stock: 24, saleNum: 6 }],
  ['2001', flashSale, '一片羽毛，开业周年回馈', 'feather', 1, { stock: 0, saleNum: 10 }],
  ['2002', flashSale, '锁骨水彩小玫瑰', 'rose', 19.9, { stock: 12, saleNum: 8 }],
  ['2003', oneOff, '黑灰飞蛾，胸口原创', 'moth', 1880],
  ['2003', groupBuy, '曼陀罗点刺，闺蜜同行', 'mandala', 699, { cost: 1200 }],
  ['2005', oneOff, '远山与罗盘，只做一次', 'compass', 1360],
  ['2005', groupBuy, '山水小品，两人成团', 'mountain', 520, { cost: 900 }],
  ['2001', oneOff, '青蛇绕腕，原创手稿', 'snake', 1580, { application: ReviewState.inReview }],
  ['2001', groupBuy, '匕首玫瑰，限时五折', 'dagger', 450, { cost: 900, application: ReviewState.rejected, remark: '服务说明中含有联系方式' }],
  ['2001', groupBuy, '春日蝴蝶，两人成团', 'butterfly', 360, { cost: 600, sale: 0 }],
];

const ADVERTISED = 5;

/** What every offer of a publisher starts with. */
export const offerBy = (userInfo: User | undefined) => ({
  type: FeedType.specialOffer,
  userInfo,
  companyId: userInfo?.companyId,
  companyInfo: userInfo?.companyInfo,
  sale: 1,
});

/** The shops' offers, and those that were posted to the feeds, under their post's id. */
export function seedOffers(cdn: Cdn, companies: Table<Shop>, users: Table<User>, posts: Feed[]) {
  // Defaults shared by both sources, varied by position. Row 7, for example, has 959 % 900 = 59,
  // so 145 visits. colorType and color test the same parity and must change together.
  const usual = (index: number) => ({
    application: ReviewState.approved,
    colorType: (index % 2) + 1,
    color: index % 2 ? '彩色' : '黑灰',
    size: '10×8cm',
    content: '原创手稿，可按部位微调，含一次免费补色。请提前三天预约。',
    visitCount: 86 + ((index * 137) % 900),
    created: daysAgo(8 + index),
  });

  // The publisher is the user named by the shop's hxMsgServiceUserId. offerBy takes companyId from
  // that user and not from the draft, so the user must belong to the shop for its offers to be
  // found under it.
  const ofShops = drafts.map(([companyId, specialType, title, motif, price, extras], index): Offer => {
    const keys = [art(motif, index + 5), sketch(motif, index + 5), art(motif, index + 6, 'square')];
    // Later spreads win: the flash-sale size replaces the usual one, and the row's extras can
    // override anything. A one-off keeps only the first of the three pictures and gains a video.
    return {
      _id: `offer-${index + 1}`,
      ...offerBy(users.find(companies.get(companyId).hxMsgServiceUserId)),
      ...usual(index),
      specialType,
      title,
      price,
      image_urls: keys.slice(0, specialType === oneOff ? 1 : keys.length).map(cdn),
      ...(specialType === oneOff && { video_urls: [cdn('video/sample.mp4')] }),
      ...(specialType === flashSale && {
        sizeType: 2,
        size: '5*5',
        priceType: SECKILL_PRICES.indexOf(price) + 1,
      }),
      ...extras,
    };
  });

  const posted = posts
    .filter(({ type }) => type === FeedType.specialOffer)
    .map(({ _id, title, content, image_urls, application, userInfo }, index): Offer => {
      // The price exists only in the title, which must hold digits, one space and 元. A title
      // ending in 599 元 gives price 599 and cost 999; without a match both would be NaN.
      const price = Number(/(\d+) 元/.exec(title ?? '')?.[1]);
      const own = { _id, title, content, image_urls, application, price, cost: price + 400 };
      // own comes last so that the post's review state replaces the approved default. An offer
      // still in review therefore stays off the shelf.
      return { ...offerBy(users.find(userInfo?.userId)), ...usual(index), specialType: groupBuy, ...own };
    });

  return new Table('特价纹身', '_id', [...ofShops, ...posted]);
}

/**
 * Stock is not looked at, so a sold-out offer such as the feather flash sale stays listed.
 */
export const offersOnShelf = (world: World) =>
  world.offers.all.filter(({ application, sale }) => application === ReviewState.approved && sale === 1);

/** The special-price tattoos that the home page and the shop cards advertise. */
export const advertisedOffers = (world: World) => offersOnShelf(world).slice(0, ADVERTISED);

export const offersOfShop = (world: World, id: Offer['companyId']) =>
  offersOnShelf(world).filter(({ companyId }) => companyId === id);

/** In every review and shelf state. */
export const offersBy = (world: World, userId: string) =>
  world.offers.all.filter(({ userInfo }) => userInfo?.userId === userId);

/** A shop as lists carry it: with its offers, and further away the later it was seeded. */
export function listedShop(world: World, shop: Shop) {
  // Found by identity, so pass the object held in the companies table. A copy would give -1 and a
  // negative distance; the third shop has place 2 and gets 3.4km.
  const place = world.companies.all.indexOf(shop);
  // The offers are narrowed from the five advertised ones, so a shop with none among those gets an
  // empty list even if it has others on the shelf.
  return {
    ...shop,
    distance: `${(0.8 + place * 1.3).toFixed(1)}km`,
    specialTattooList: advertisedOffers(world)
      .filter(({ companyId }) => companyId === shop.companyId)
      .map(({ _id, specialType, title }) => ({ _id, specialType, title })),
  };
}
