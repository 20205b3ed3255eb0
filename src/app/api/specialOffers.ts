import { appHttp } from '../http/clients';
import { pageSize, requestListedPage, requestPage, type OffsetQuery } from '../http/paging';
import type { Id } from '../records/common';
import type { ShopWithOffers, SpecialTattoo, SpecialTattooDetail } from '../records/specialTattoo';
import type { RegionQuery } from './rankings';

export interface SalesQuery extends RegionQuery {
  specialType?: number | string;
}

/** The first offers of each kind, with that kind's total. */
export type SalesHome = Partial<
  Record<'secKill' | 'onePicture' | 'groupBuying', { list?: SpecialTattoo[]; count?: number }>
>;

/** The forms send their fields as the texts that they hold. */
export interface OfferDraft extends Record<
  'title' | 'content' | 'colorType' | 'color' | 'size' | 'price',
  string
> {
  specialType: number;
  /** JSON text of a list of addresses. */
  image_urls: string;
}

export type KillOfferDraft = OfferDraft & Record<'stock' | 'sizeType' | 'priceType', string>;
export type GroupOfferDraft = OfferDraft & { cost: string };
export type OnceOfferDraft = OfferDraft & { video_urls?: string };

const OFFER_PATH = '/new/feed/specialtattoo';

const createOffer = (data: OfferDraft) => appHttp.post<{ _id?: string }>(OFFER_PATH, { data });

const editOffer = (_id: string, draft: OfferDraft) =>
  appHttp.put<{ _id?: string }>(OFFER_PATH, { data: { _id, ...draft } });

/** The special-price home page. */
export const getSalesListPage = () => appHttp.get<SalesHome>('/new/specialtattoo/homepage');

/** Sorts 1 to 3 answer shops, the others offers. */
export const getSalesList = ({ index = 0, ...query }: SalesQuery) =>
  requestListedPage<SpecialTattoo | ShopWithOffers>('/new/feed/specialtattoo/list', { ...query, index });

/** The list under the home page's tabs. */
export const getSalesTattooList = ({ index = 0, ...query }: SalesQuery) =>
  requestListedPage<SpecialTattoo>('/new/specialtattoo/home', { ...query, index });

export const getShopSalesList = (companyId: Id, specialType?: number | string, index = 0) =>
  requestListedPage<SpecialTattoo>('/new/company/specialtattoo', { companyId, specialType, index });

/** @public */
export const getSalesAPI = (params?: OffsetQuery | null, small?: boolean) =>
  requestPage<SpecialTattoo[]>('/n/tattooPreferential/list', params, pageSize(small));

/** @public */
export { getSalesAPI as getSameCitySalesAPI };

export const getSalesDetail = (_id: string) =>
  appHttp.get<SpecialTattooDetail>('/new/feed/specialtattoo/detail', { params: { _id } });

/** Publishes a flash sale. */
export const createKillTattoo = (draft: KillOfferDraft) => createOffer(draft);

export const editKillTattoo = (_id: string, draft: KillOfferDraft) => editOffer(_id, draft);

/** Publishes a group buy. */
export const createSpecialTattoo = (draft: GroupOfferDraft) => createOffer(draft);

export const editSpecialTattoo = (_id: string, draft: GroupOfferDraft) => editOffer(_id, draft);

/** Publishes one design for one person. */
export const createOnceTattoo = (draft: OnceOfferDraft) => createOffer(draft);

export const editOnceTattoo = (_id: string, draft: OnceOfferDraft) => editOffer(_id, draft);

export const deleteSpecial = (_id: string) => appHttp.delete(OFFER_PATH, { params: { _id } });

/** Puts an offer on the shelf. */
export const putSpecialOn = (_id: string) =>
  appHttp.put('/new/feeds/specialtattoo/sale', { params: { _id } });

export const putSpecialOff = (_id: string) =>
  appHttp.delete('/new/feeds/specialtattoo/sale', { params: { _id } });

export const specialCollect = (_id: string) =>
  appHttp.post('/new/feeds/specialtattoo/favorites', { data: { _id } });

export const specialUncollect = (_id: string) =>
  appHttp.delete('/new/feeds/specialtattoo/favorites', { params: { _id } });

/** The offers that the user has collected. */
export const specialtattoo = () => appHttp.get<SpecialTattoo[]>('/new/specialtattoo/favorites');
