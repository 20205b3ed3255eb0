import type { Manuscript } from '@/app/records/manuscript';
import type { GalleryItem, PictureSet } from '@/app/records/pictureSet';

export const MySetsType = { created: 1, followed: 2 } as const;

export const SetListType = { newest: 2, hot: 3 } as const;

export const GalleryListType = { newest: '1', hot: '2', featured: '3' } as const;

export const GallerySearchType = { works: 1, manuscripts: 2, sets: 3 } as const;

export const RankingPeriod = { week: 1, month: 2, year: 3 } as const;

/** Where a picture saved to the phone came from. */
export const SavedFrom = { pictureSet: 1, feed: 2, product: 3 } as const;

/** Where a picture of the download ranking came from. The first two codes are the reverse of `SavedFrom`. */
export const RankedFrom = { feed: 1, pictureSet: 2, product: 3 } as const;

/** What the gallery search finds, by `type`. */
export interface GallerySearchItems {
  1: GalleryItem;
  2: Manuscript;
  3: PictureSet;
}

export interface SavedPicture {
  image_url?: string;
  /** One of `SavedFrom`. */
  type?: number;
  feedId?: string | null;
  productId?: string | null;
  pictureSetPicId?: string;
}

export interface RankingQuery {
  index?: number;
  /** One of `RankingPeriod`. */
  type: number;
}

export interface DownloadRankingEntry {
  image_url?: string;
  /** One of `RankedFrom`. */
  type?: number;
  feedId?: string;
  /** The server spells it so here. */
  pictureSetPicsId?: string;
  productId?: string;
}

export interface LikeRankingEntry {
  /** The id of the post. */
  gallery_id?: string;
  info?: { image_urls?: string[] };
}
