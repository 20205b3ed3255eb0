import { appHttp } from '../http/clients';
import { PAGE_SIZE, requestPage, type Listed } from '../http/paging';
import type { OrderBill, PayChannel, PayCharge } from '../records/bill';
import type { ServerTime } from '../records/common';
import type { UserInfo } from '../records/user';

export interface SpecialTattooOrder {
  _id: string;
  orderStatus?: number;
  specialType?: number;
  /** The offer bought. */
  commodityId?: string;
  commodityInfo?: { pics?: string[]; title?: string; price?: number | string };
  buyerInfo?: UserInfo;
  created?: ServerTime;
  /** The other party's number. */
  phonenum?: string;
}

const requestOrders = (path: string, index: number) =>
  // A full page counts whether its orders come in `list` or as the payload itself.
  requestPage<Listed<SpecialTattooOrder>>(path, { index }, PAGE_SIZE, (payload) => payload.list ?? payload);

/** Orders the offer `_id`. @public */
export const postSpecialTattooOrderAPI = (_id: string) =>
  appHttp.post<OrderBill>('/new/specialtattoo/order', { data: { _id } });

/** For an order of a special offer, by its id. The twin for designs is in `features/manuscript/orderApi.ts`. @public */
export const getPayChargeAPI = (_id: string, channel: PayChannel) =>
  appHttp.get<PayCharge>('/new/specialtattoo/pay/charge', { params: { _id, channel } });

/** Succeeds once the server has been told that the order is paid. */
export const getUsersOrderPollOrderSuccessAPI = (_id: string) =>
  appHttp.get('/new/users/order/pollOrderSuccess', { params: { _id }, isQuiet: true });

/** @public */
export {
  getPayChargeAPI as getSpecialTattooCharge,
  getUsersOrderPollOrderSuccessAPI as getPollOrderSuccessState,
};

export const getTattooOrdersSpecialSaleListAPI = (index = 0) =>
  requestOrders('/new/users/orders/specialtattoo/sale/list', index);

export const getFansOrdersSpecialBuyListAPI = (index = 0) =>
  requestOrders('/new/users/orders/specialtattoo/buy/list', index);

/** The viewer's `sector` tells the buyer's view from the seller's. */
export const getSpecialOrderDetail = (_id: string, sector?: number) =>
  appHttp.get<SpecialTattooOrder>('/new/users/orders/specialtattoo/detail', { params: { _id, sector } });

export const specialOrderConfirm = (_id: string, sector?: number) =>
  appHttp.post('/new/users/orders/specialtattoo/confirm', { data: { _id, sector } });

export const specialOrderRefund = (_id: string, sector?: number) =>
  appHttp.post('/new/users/orders/specialtattoo/refund', { data: { _id, sector } });

/** The buyer's comment on an offer; `image_urls` is the JSON text of a list of addresses. */
export const potSpecialOrderCommodity = (feed_id: string, content: string, image_urls: string) =>
  appHttp.post('/new/specialtattoo/comment', { data: { feed_id, content, image_urls } });
