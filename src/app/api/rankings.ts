/*
 * Fetches ranked and recommended tattooers and shops, one request per call and with no state kept
 * between calls. The two rank lists pass their query through one helper that fixes which fields go
 * out, while the recommendation lists take their filters as separate arguments. Except for the
 * unpaged list of masters, callers move through the pages by `index`.
 */
import { appHttp } from '../http/clients';
import { requestListedPage, requestPage, type OffsetQuery } from '../http/paging';
import type { Flag, Id, RegionCode } from '../records/common';
import type { Company } from '../records/company';
import type { Product } from '../records/product';
import type { UserInfo } from '../records/user';

/** A list of one kind within a region. The client always replaces `location` by the device's. */
export interface RegionQuery extends OffsetQuery {
  type?: number | string;
  province?: RegionCode;
  city?: RegionCode;
  area?: RegionCode;
  location?: string;
  sameCity?: Flag | string;
}

/**
 * These few fields of a user stand on the record itself, beside the nested `userInfo`.
 */
export interface TattooerRankRecord extends Pick<
  UserInfo,
  'area' | 'tattooElement' | 'follower_count' | 'hot' | 'workVYear'
> {
  userInfo?: UserInfo;
  products?: Product[];
}

export interface ShopRankRecord extends Company {
  /** The review score. */
  assessment?: number;
  assessmentNum?: number;
  /** The share of good reviews, as text. */
  assessmentRate?: string;
  /** The host page of the shop's training admissions. */
  companyTraining?: { type?: number | string; url?: string };
}

/**
 * A flat record: name, images and style are not nested under a user as in `TattooerRankRecord`.
 */
export interface RecommendedTattooer {
  userId?: Id;
  images?: string[];
  title?: string;
  companyName?: string;
  /** The position, as text. */
  role?: string;
  workYear?: number | string;
  tattooStyle?: string;
}

/**
 * Copies only these six fields, so a `location` or any other field in the query is dropped.
 * Missing ones go out blank: { type: 1 } becomes type 1, four blanks and index 0. Defaults replace
 * undefined but not null.
 */
function rankQuery({
  type = '',
  province = '',
  city = '',
  area = '',
  sameCity = '',
  index = 0,
}: RegionQuery) {
  return { type, province, city, area, sameCity, index };
}

export const getTattooRankList = (query: RegionQuery = {}) =>
  requestListedPage<TattooerRankRecord>('/new/tattooers/rank/list', rankQuery(query));

/** @public */
export const getShopRankList = (query: RegionQuery = {}) =>
  requestListedPage<ShopRankRecord>('/new/company/rank/list', rankQuery(query));

/** @public */
export const getMasterRankList = () => appHttp.get<RecommendedTattooer[]>('/new/superstars/all/list');

export const getRecommendTattooersAPI = (recommendType: string | number, index?: number) =>
  requestPage<RecommendedTattooer[]>('/new/superstars/list', { recommendType, index });

/**
 * Unlike the rank lists, missing filters stay undefined here instead of becoming blanks; only
 * `index` has a default.
 */
export const getRecommendTattooersListAPI = (
  city?: RegionCode,
  location?: string,
  sameCity?: Flag | string,
  index = 0,
) =>
  requestListedPage<TattooerRankRecord>('/new/recommend/tattooers/list', { city, location, sameCity, index });

export const getRecommendCompanyListAPI = (
  city?: RegionCode,
  location?: string,
  sameCity?: Flag | string,
  index = 0,
) => requestListedPage<ShopRankRecord>('/new/recommend/company/list', { city, location, sameCity, index });
