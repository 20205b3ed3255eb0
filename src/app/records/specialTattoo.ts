import type { Flag, Id } from './common';
import type { Company } from './company';
import type { Feed } from './feed';

/** `oneOff` is one design for one person. */
export const SpecialType = { flashSale: 1, groupBuy: 2, oneOff: 3 } as const;

/** A tattoo offered at a special price. */
export interface SpecialTattoo extends Feed {
  /** One of `SpecialType`. */
  specialType?: number;
  video_urls?: string[];
  /** 1 black and grey, 2 colour, 3 any; `color` is its label. */
  colorType?: number;
  color?: string;
  /** A flash sale's size, 1 to 4; `size` is its label, or free text for the other kinds. */
  sizeType?: number;
  size?: string;
  /** A flash sale's price: 1 for 1 yuan, 2 for 9.9, 3 for 19.9. */
  priceType?: number;
  /** Yuan. */
  price?: number | string;
  /** A group buy's regular price. */
  cost?: number | string;
  /** Places left. */
  stock?: number;
  /** Places left, as chat cards name them. */
  remainNum?: number;
  /** Places sold. */
  saleNum?: number;
  /** Why staff rejected it. */
  remark?: string;
  /** 1 when it may not be edited again. */
  rejectApplication?: number;
  companyId?: Id;
  companyInfo?: Company;
}

export interface SpecialTattooQuota {
  weeklyPublicRemain?: number;
  weeklyPublicLimit?: number;
  /** 0 may publish, 1 the weekly limit is reached, 2 the total limit is. */
  publicLimit?: number;
  /** Not 0 when no further offer may go on the shelf. */
  onSaleLimit?: number;
}

/** An offer on its own page, with what concerns the viewer. */
export interface SpecialTattooDetail extends SpecialTattoo {
  /** The viewer holds a place of this flash sale, by the order `orderId`. */
  isPayed?: Flag;
  orderId?: string;
  /** The seller's. */
  phoneNum?: string;
  wxNum?: string;
  /** For its card in a chat. */
  hxShowTitle?: string;
  /** The shop's other offers. */
  specialTattooList?: SpecialTattoo[];
  service?: SpecialTattooQuota;
}

/** A row of the lists that are sorted by shop. Its `distance` is metres. */
export interface ShopWithOffers extends Company {
  specialTattooList?: SpecialTattoo[];
}
