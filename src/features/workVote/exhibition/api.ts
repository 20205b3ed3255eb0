/*
 * Wraps the exhibition endpoints. The list and the comments go through `requestListedPage` with a
 * start index, while the rest are plain calls on `appHttp`. Nothing here checks the records, so
 * readers have to bring fallbacks for the optional fields.
 */
import { appHttp } from '@/app/http/clients';
import { requestListedPage } from '@/app/http/paging';
import type { Comment } from '@/app/records/comment';
import type { Flag } from '@/app/records/common';

export interface Exhibition {
  _id: string;
  title?: string;
  image_urls?: string[];
  /** Milliseconds. */
  stop_time?: number;
  sponsorCity?: string;
  sponsorName?: string;
  /** 1 a tattoo show; anything else a meetup. */
  exhibitionType?: number;
  /** 1 free; anything else priced by `intervalPrice`. */
  ticketType?: number;
  intervalPrice?: string;
  visitCount?: number;
  isFavorite?: Flag;
  descriptions?: { key?: 'pic' | 'text'; value?: string }[];
  sponsorContact?: string;
  sponsorEmail?: string;
}

export interface ExhibitionFilter {
  sponsorCountry?: string;
  sponsorCity?: string;
  timeSort?: number | string;
  exhibitionType?: number | string;
}

/**
 * Both names become menu items in `filterMenus.ts`, where '全部' stands for no restriction.
 */
export interface ExhibitionPlace {
  countryName?: string;
  cityList?: { cityName?: string }[];
}

/**
 * Just the four known fields are picked out, so anything else on the object stays out of the
 * query. A null or absent filter leaves all four undefined. `index` counts rows, not pages: after
 * a first page of 20 the next request starts at 20.
 */
export function getExhibitionListAPI(filter?: ExhibitionFilter | null, index = 0) {
  const { sponsorCountry, sponsorCity, timeSort, exhibitionType } = filter ?? {};
  const params = { index, sponsorCountry, sponsorCity, timeSort, exhibitionType };
  return requestListedPage<Exhibition>('new/feeds/exhibition/list', params);
}

/** The places to filter by. */
export const getExhibitionCategory = () => appHttp.get<ExhibitionPlace[]>('new/exhibition/category');

export const getExhibitionDetailAPI = (_id: string) =>
  appHttp.get<Exhibition>('new/exhibition/detail', { params: { _id } });

export const getExhibitionDetailCommentAPI = (_id: string, index = 0) =>
  requestListedPage<Comment, { count?: number }>('new/exhibition/detail/comment', { index, _id });

/**
 * The id travels under `data` here, but under `params` for the removal below.
 */
export const postExhibitionFavoritesAPI = (_id: string) =>
  appHttp.post('new/feeds/exhibition/favorites', { data: { _id } });

export const deleteExhibitionFavoritesAPI = (_id: string) =>
  appHttp.delete('new/feeds/exhibition/favorites', { params: { _id } });

/** @public */
export const getExhibitionFavoritesAPI = () => appHttp.get<Exhibition[]>('new/exhibition/favorites');
