import type { Flag } from '@/app/records/common';

// Every amount is in tenths of a yuan unless its comment says otherwise.

export const Membership = { none: 0, common: 1, super: 2 } as const;

/** The phases of a seckill. */
export const Seckill = { over: -1, coming: 0, running: 1 } as const;

/** The `status` of goods that have been taken off the shelf. */
export const OFF_SHELF = -1;

/** A SKU's value of one spec, such as 颜色: 黑. */
export interface SkuSpec {
  spec_id?: string;
  spec_name?: string;
  specvalue_id?: string;
  specvalue_name?: string;
}

/** The activities that sticker goods take part in. */
export interface ActivityTexts {
  cashBackTag?: string;
  postageTag?: string;
}

/** What lists, the product page and the cart all say of goods. */
interface Goods extends ActivityTexts {
  /** The SKU's id; in a list it may be a product's. */
  _id?: string;
  spu_id?: string;
  title?: string;
  specs?: SkuSpec[];
  /** What it costs now; while a seckill runs, the seckill price. */
  price?: number;
  /** The price before the discount. */
  price_cost?: number;
  stock?: number;
  /** 1 for goods with member prices. */
  membership?: number;
}

/** What lists and the product page add to sell them. */
interface Offer extends Goods {
  slogan?: string;
  post_free?: Flag;
  salePromotion?: Flag;
  superMembershipPrice?: number;
  /** 1 when the seckill is for super members only. */
  super_kill?: number;
  /** Milliseconds until the running seckill ends; in a list, also until a coming one starts. */
  time_kill?: number;
  /** 1 shows `carnival_img`, the corner picture of a sales event. */
  carnival?: number;
  carnival_img?: string;
  /** A sticker's size and the parts of the body that it suits. */
  sizeAndPartTag?: string;
}

/** An item of a goods list: a SKU, or a whole product (SPU). */
export interface MarketCommodity extends Offer {
  /** "spu" for a whole product. */
  type?: string;
  pic?: string;
  pics?: string[];
  /** One of `Seckill`; missing for other goods. */
  state?: number;
  /** The value of the cash-back coupon. */
  rebate_price?: number;
  label?: string[];
}

export interface DescriptionItem {
  /** "pic" or "text". */
  key?: string;
  value?: string;
}

/** One buyable variant of a product, as the product page has it. */
export interface MarketSku extends Offer {
  _id: string;
  pic?: string[];
  /** One of `Seckill`; missing without one. */
  seckill_status?: number;
  /** These three describe a coming seckill; `time_begin` is the milliseconds until it starts. */
  price_seckill?: number;
  stock_seckill?: number;
  time_begin?: number;
  membershipPrice?: number;
  description?: DescriptionItem[];
  brand?: string;
  /** Where it is made. */
  place?: string;
  supplier?: string;
  /** 1 for a tattoo sticker. The four tag texts are its facts, each joined by "#". */
  sticker?: number;
  styleTags?: string;
  elementTags?: string;
  partTags?: string;
  sizeTags?: string;
}

export interface CartItem extends Goods {
  _id: string;
  pic?: string;
  quantity?: number;
  /** `OFF_SHELF`, or anything else. */
  status?: number;
  /** 1 for seckill goods: one unit costs `price`, every further one `price_cost`. */
  sec_kill?: number;
}

/** A buyer's review. */
export interface GoodsComment {
  userInfo?: { avatar?: string; nickname?: string };
  /** Stars, 1 to 5; none counts as 5. */
  level?: number;
  content?: string;
  pics?: string[];
  sku?: { specs?: SkuSpec[] };
}

/** Anything that a menu or a picker shows by name. */
export interface Named {
  _id: string;
  name?: string;
}

export interface MarketCategory extends Named {
  pic?: string;
  /** Set on a sub-category. */
  parent_id?: string;
}

export interface MarketBanner {
  pic?: string;
  type?: number | string;
  url?: string;
  /** JSON text of what the host's page is handed. */
  params?: string;
}

export interface MarketCateInfo {
  banner?: MarketBanner[];
  subCategory?: MarketCategory[];
}

/** Spec id → group name → value id → value name, for specs whose values are chosen in two steps. */
export type SpecStrategy = Record<string, Record<string, Record<string, string> | undefined> | undefined>;

export interface ProductPage {
  /** The SKU that the page shows. */
  select?: MarketSku;
  skus?: MarketSku[];
  /** The product's specs. */
  relative?: Named[];
  strategy?: SpecStrategy;
  /** 1 for goods that never go through the cart. */
  buy_now?: Flag;
  comments?: GoodsComment[];
  commentRate?: string | number;
  favorites?: MarketCommodity[];
  userMembership?: { membership?: number };
  /** Stickers only: the amount from which postage is free, in yuan. */
  freeShipping?: number;
}
