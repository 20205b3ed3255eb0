import { marketHttp } from '@/app/http/clients';
import { mapPayload } from '@/app/http/mapPayload';
import type { OrderBill, PayChannel, PayCharge } from '@/app/records/bill';
import type { MarketCoupon } from '../coupon/types';
import { withSubOrders } from './marketOrderUtils';
import { equipmentPaths, type OrderPaths } from './orderPaths';
import type { MallOrder, OrderCheck, OrderRequest, PayInfo, PayWelfare, ReviewLine } from './types';

/** What `getOrdersAPI` calls the orders that wait for payment. */
export const UNPAID = '0';

/** Tells the server that a review comes from the app. */
const FROM_APP = 1;

const getById = <Payload>(path: string, _id?: string) => marketHttp.get<Payload>(path, { params: { _id } });

/** What either shop asks of the market server from the checkout on. `skus` is a SKU map, `pics` a JSON list of addresses. */
export const createOrderApi = (paths: OrderPaths) => ({
  checkOrderAPI: (skus?: string) => marketHttp.post<OrderCheck>(paths.check, { data: { skus } }),

  checkOrderAfterSelectCouponAPI: (skus: string, coupon_id?: string) =>
    marketHttp.get<OrderCheck>(paths.selectCoupon, { params: { skus, coupon_id } }),

  orderAPI: (data: OrderRequest) => marketHttp.post<OrderBill>(paths.create, { data }),

  /** The whole list, with each paid order as its sub-orders. */
  getOrdersAPI: (status: string) =>
    mapPayload(marketHttp.get<MallOrder[]>(paths.list, { params: { status } }), (orders) =>
      Array.isArray(orders) ? withSubOrders(orders) : [],
    ),

  /** Sent while nobody waits for it: a failure is not reported. */
  getUnpaidOrdersAPI: () =>
    marketHttp.get<MallOrder[]>(paths.list, { params: { status: UNPAID }, isQuiet: true }),

  getOrderDetailAPI: (_id: string) => getById<MallOrder>(paths.detail, _id),

  cancelOrderAPI: (_id: string) => marketHttp.put(paths.cancel, { data: { _id } }),

  deleteOrderAPI: (_id: string) => marketHttp.delete(paths.remove, { params: { _id } }),

  postAffirmReceive: (_id: string) => marketHttp.post(paths.receive, { data: { _id } }),

  getChargeAPI: (billId: string, channel: PayChannel) =>
    marketHttp.get<PayCharge>(paths.charge, { params: { _id: billId, channel } }),

  /** Settles an order that costs nothing. */
  payNoChargeAPI: (billId?: string) => getById(paths.noCharge, billId),

  /** Succeeds once the server knows of the payment. */
  pollOrderSuccess: (orderId: string) =>
    marketHttp.get(paths.poll, { params: { _id: orderId }, isQuiet: true }),

  getCouponsAPI: (status?: string) =>
    marketHttp.get<{ list?: MarketCoupon[] }>(paths.coupons, { params: { status } }),

  getCouponsNoUsedAPI: () => marketHttp.get<MarketCoupon[]>(paths.unusedCoupons),

  getCommentNeedSkuListAPI: (orderId: string) => getById<ReviewLine[]>(paths.linesToReview, orderId),

  postCommodityComment: (
    order_id: string,
    sku_id: string | undefined,
    spu_id: string | undefined,
    content: string,
    pics: string,
    level: number,
  ) =>
    marketHttp.post(paths.review, {
      data: { order_id, sku_id, spu_id, content, pics, level, from: FROM_APP },
    }),

  postOrderFeedback: (_id: string, content: string, pics: string) =>
    marketHttp.post(paths.feedback, { data: { _id, content, pics, from: FROM_APP } }),
});

export type OrderApi = ReturnType<typeof createOrderApi>;

/** The equipment market's. Certification fees are ordered through it too. */
export const marketOrderApi = createOrderApi(equipmentPaths);

/** One path serves both shops. */
export const getOrderPayInfo = (orderId: string) => getById<PayInfo>('/mall/order/wait/pay/info', orderId);

export const getPaySuccessWelfareAPI = (orderId: string) =>
  getById<PayWelfare>('/user/order/paySuccess/welfare', orderId);
