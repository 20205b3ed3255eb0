import type { Feed } from './feed';

/** A design that a tattooist sells or gives away. The first of `image_urls` is its cover. */
export interface Manuscript extends Feed {
  /** The tags by group, such as "styleTags:水墨##elementTags:鹤#松". */
  genreTagStr?: string;
  /** The full-size files, sent only to the author and to buyers. */
  manuscript_urls?: string[];
  manuscript_detail_urls?: string[];
  manuscript_video_url?: string;
  /** Yuan. */
  price?: number | string;
  stock?: number;
  /** 1 when it is sold to one buyer only. */
  manuscriptType?: number;
  /** Why staff rejected it. */
  remark?: string;
  /** 1 when the author may not edit it again. */
  rejectApplication?: number;
  /** Not 0 when featured. */
  recommend?: number;
  /** Not 0 when the viewer has bought it. */
  isPayed?: number;
}
