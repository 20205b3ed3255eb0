import type { OffsetQuery } from '@/app/http/paging';
import type { Flag, RegionCode } from '@/app/records/common';
import type { Product } from '@/app/records/product';
import type { UserInfo } from '@/app/records/user';

export const RankListType = { tattooists: '1', shops: '2' } as const;

export const RankOrder = { standard: '1', popularity: '4', works: '5', followers: '6' } as const;

/** `approved` is the real-name approval of a tattooist, or the business approval of a shop. */
export const RankAuth = { signed: '1', approved: '2' } as const;

/** The tabs of both city rankings begin alike. "Nearby" is the last of each. */
export const CityTab = {
  recommended: 1,
  popularity: 2,
  activity: 3,
  nearbyTattooists: 4,
  nearbyShops: 3,
} as const;

/** The craft ranking is a kind of the female tattooists' list. */
export const SpecialListType = { female: 1, craft: 2 } as const;

export interface RegionFilter {
  province?: RegionCode;
  city?: RegionCode;
}

export interface RankListQuery extends OffsetQuery, RegionFilter {
  type: string;
  listType: string;
  area?: RegionCode;
  auth?: string;
  /** The style's name. */
  style?: string;
  bao?: 1;
  nearest?: 1;
  sameCity?: 1;
}

export interface CityRankQuery extends OffsetQuery, RegionFilter {
  /** One of `CityTab`. */
  type: number;
  sameCity?: 1;
}

export interface SpecialListQuery extends OffsetQuery, RegionFilter {
  type: number;
  hot?: 1;
  recommend?: 1;
  nearest?: 1;
}

/** Each is 1 when the region has that tab. */
export interface TabSwitches {
  isShowPopularity?: number;
  isShowActive?: number;
}

export interface Counts {
  follower_count?: number;
  hot?: number;
}

interface RankedTattooist {
  userInfo?: UserInfo & { nearest?: Flag };
  area?: RegionCode;
  /** Names joined by "#". */
  tattooStyle?: string;
}

export interface RankItem extends RankedTattooist, Counts {
  /** 3 or 5 for a signing of that many years. */
  bao_status?: number;
  products?: Product[];
  /** From the viewer, ready to show. */
  distance?: string | number;
}

export interface CityPlace {
  city?: RegionCode;
  ranking?: number;
}

/** The three streaks count days. Each `…First` highlights its streak. */
export interface CityRankItem extends RankItem {
  cityRanking?: CityPlace;
  activityRanking?: CityPlace;
  continuousLogin?: number;
  continuousLoginFirst?: Flag;
  continuousFeed?: number;
  continuousFeedFirst?: Flag;
  continuousComment?: number;
  continuousCommentFirst?: Flag;
  nearest?: Flag;
}

export interface FemaleTattooItem extends RankedTattooist {
  /** The photo from her application. */
  avatar?: string;
  history_record?: Counts;
}

export interface CraftRankItem extends RankItem {
  competition?: { year?: number | string; content?: string }[];
  nearest?: Flag;
}

export interface TattooStyleItem {
  name?: string;
  /** The tile in the grid of styles. */
  list_img?: string;
  /** The one banner picture. */
  images?: string;
  title_img?: string;
  content?: string;
}

export interface FemaleApplication extends RegionFilter {
  area?: RegionCode;
  employmentYear?: number;
  /** Names joined by "#". */
  tattooStyle: string;
  avatar: string;
}
