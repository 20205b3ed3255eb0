import type { OrderBill, PayChannel, PayCharge } from '@/app/records/bill';
import { appHttp } from '@/app/http/clients';
import { requestListedPage } from '@/app/http/paging';
import type { ManuscriptOrder } from './types';

export const postOrderAPI = (type: number, _id: string, num: number, fromApp = 0) =>
  appHttp.post<OrderBill>('/new/order', { data: { type, _id, num, fromApp } });

/** For the bill of a bought design. The twin for special offers is in `app/api/specialOrders.ts`. */
export const getPayChargeAPI = (billId: string, channel: PayChannel, fromApp = 0) =>
  appHttp.get<PayCharge>('/new/pay/native/charge', { params: { _id: billId, channel, fromApp } });

export { getUsersOrderPollOrderSuccessAPI } from '@/app/api/specialOrders';

export const getUsersOrdersManuscriptsBuyListAPI = (index = 0) =>
  requestListedPage<ManuscriptOrder>('/new/users/orders/manuscripts/buy/list', { index });

export const getUsersOrdersManuscriptsSaleListAPI = (index = 0) =>
  requestListedPage<ManuscriptOrder>('/new/users/orders/manuscripts/sale/list', { index });
