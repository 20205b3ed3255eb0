import { dropPinyinGaps } from '@/app/http/encoding';
import { isReplyLost, localFailure, localSuccess, type ApiResponse } from '@/app/http/response';
import { sameId } from '@/app/records/common';
import { skuMapOf } from '../skuMap';
import { isPay, isWaitPay } from './marketOrderUtils';
import { UNPAID, type OrderApi } from './orderApi';
import { orderChanged, orderPaid } from './orderChanges';
import type { MallOrder, OrderCheck, OrderRequest } from './types';

export interface MadeOrder {
  orderId: string;
  billId?: string;
  /** The user has paid it in the meantime. */
  isPaid?: boolean;
  /** Its money may be on its way, although the shop calls it unpaid. */
  wasCharged?: boolean;
  /** What the order itself asks for, once it has been read. */
  needPay?: number;
}

export const NO_ORDER = '下单失败，请重试';

/**
 * The same for two presses that mean the same order, and for that order as the shop holds it. An edited address keeps its
 * id, so what it says counts, as does the price.
 */
export function orderKey({ skus, coupon, needPay, address }: OrderCheck | MallOrder, remark = '') {
  const { receiver_name, phone, province, city, place } = address ?? {};
  const delivery = [receiver_name, phone, province, city, place];
  // The shop never gets the gaps that a typed remark may hold.
  return dropPinyinGaps(
    JSON.stringify([skuMapOf(skus), coupon?._id, needPay, remark, ...delivery].map(String)),
  );
}

/**
 * The order that a page makes. An unpaid one holds its goods and its coupon, and the user may come back to the page: so it
 * is read, and then used again or cancelled, before the next one is made.
 */
export class PageOrder {
  private made?: MadeOrder & { key: string };
  /** A request whose reply was lost: the shop may hold its order, which is none of the `earlier` ones. */
  private lost?: { key: string; skus: string; earlier?: string[] };
  /** The unpaid orders from before this page. Nothing is ever held up to learn them. */
  private earlier?: string[];
  private releasing?: Promise<unknown>;

  constructor(private readonly getApi: () => OrderApi) {}

  /** Call when the page opens: an order whose reply is lost must not be taken for one that the user has left unpaid. */
  async noteEarlier() {
    const res = await this.getApi().getUnpaidOrdersAPI();
    const orders = res.isOk ? res.data.data : undefined;
    if (Array.isArray(orders)) this.earlier = orders.map(({ _id }) => _id);
  }

  /** `key` is the same for two presses that mean the same order. Without one the goods alone tell it from others. */
  async take(request: OrderRequest, key = request.skus): Promise<ApiResponse<MadeOrder>> {
    await this.releasing;
    const held = await this.readMade(key);
    if (!held.isOk) return held;
    if (held.data.data) return localSuccess(held.data.data);

    const { earlier } = this;
    const res = await this.getApi().orderAPI(request);
    orderChanged();
    const { order_id, bill_id } = (res.isOk && res.data.data) || {};
    if (order_id) {
      this.made = { key, orderId: order_id, billId: bill_id };
      return localSuccess(this.made);
    }
    // No two orders hold one coupon, so that tells them apart too.
    if ((earlier || request.couponId) && (res.isOk || isReplyLost(res)))
      this.lost = { key, skus: request.skus, earlier };
    return res.isOk ? localFailure(NO_ORDER) : res;
  }

  /** For when the user changes the goods: frees what an unpaid order holds. */
  release(): Promise<unknown> {
    this.releasing ??= this.readMade().finally(() => (this.releasing = undefined));
    return this.releasing;
  }

  /** There is an order that the next press may still lead to. */
  get isHeld() {
    return this.made !== undefined || this.lost !== undefined;
  }

  /** For `orderCharged`. */
  readonly noteCharged = (orderId: string) => {
    if (this.made && sameId(this.made.orderId, orderId)) this.made.wasCharged = true;
  };

  private async findLost(): Promise<ApiResponse> {
    const { lost } = this;
    if (!lost) return localSuccess(undefined);
    const api = this.getApi();
    const res = await api.getOrdersAPI(UNPAID);
    if (!res.isOk) return res;
    for (const { _id, skus } of res.data.data ?? []) {
      if (lost.earlier?.includes(_id) || skuMapOf(skus) !== lost.skus) continue;
      // The list leaves out what tells two orders of the same goods apart.
      const detail = await api.getOrderDetailAPI(_id);
      if (!detail.isOk) return detail;
      const order = detail.data.data;
      if (!order || ![lost.skus, orderKey(order, order.remark)].includes(lost.key)) continue;
      this.made = { key: lost.key, orderId: _id, billId: order.bill_id };
      break;
    }
    this.lost = undefined;
    return res;
  }

  /** Answers the order made if it is paid, or can still be paid under this key. Any other is given up. */
  private async readMade(key?: string): Promise<ApiResponse<MadeOrder | undefined>> {
    const search = await this.findLost();
    if (!search.isOk) return search;
    const { made } = this;
    if (!made || made.isPaid) return localSuccess(made);
    const api = this.getApi();
    const res = await api.getOrderDetailAPI(made.orderId);
    if (!res.isOk) return res;
    const order = res.data.data;
    if (!order) return localFailure(NO_ORDER);
    if (isPay(order.status)) {
      this.made = { ...made, isPaid: true };
      orderPaid();
      return localSuccess(this.made);
    }
    if (isWaitPay(order)) {
      // The order's own page tells how its payment went, and can cancel it.
      if (made.wasCharged || made.key === key) return localSuccess({ ...made, needPay: order.needPay });
      const cancelled = await api.cancelOrderAPI(made.orderId);
      if (!cancelled.isOk) return cancelled;
      orderChanged();
    }
    this.made = undefined;
    return localSuccess(undefined);
  }
}
