import type { Id } from './common';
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
