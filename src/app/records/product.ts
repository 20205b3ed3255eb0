import type { Flag, ServerTime } from './common';
import type { UserInfo } from './user';

/** A work: one tattoo in a portfolio. */
export interface Product {
  _id: string;
  title?: string;
  /** One to nine; the first is the cover. */
  images?: string[];
  description?: string;
  /** Body parts, styles and elements, joined by "#". */
  tag?: string;
  /** The same tags by group, such as "partTags:颈部##styleTags:水彩". */
  genreTagStr?: string;
  /** 1 when it is shared to the community as well. */
  share?: number;
  /** Its pin slot, 1 to 6, or 0. */
  top?: number;
  userInfo?: UserInfo;
  /** The viewer has collected it. */
  isFavorite?: Flag;
  /** The viewer follows the author. */
  isFollow?: Flag;
  created?: ServerTime;
  /** Added to the detail, with `content`, so that menus and reports can read a work like a post. */
  image_urls?: string[];
  content?: string;
}
