import { localFailure, localSuccess, type ApiResponse } from '@/app/http/response';
import { sameId } from '@/app/records/common';
import { isPay, isWaitPay } from './marketOrderUtils';
import type { OrderApi } from './orderApi';
import { orderChanged, orderPaid } from './orderChanges';
import type { OrderRequest } from './types';

export interface MadeOrder {
  orderId: string;
  billId?: string;
  /** The user has paid it in the meantime. */
  isPaid?: boolean;
}

const NO_ORDER = '下单失败，请重试';

/**
 * The order that a page makes. An unpaid one holds its goods and its coupon, and the user may come back to the page: so it
 * is read, and then used again or cancelled, before the next one is made.
 */
export class PageOrder {
  private made?: MadeOrder & { key: string };

  constructor(private readonly getApi: () => OrderApi) {}

  /** `key` is the same for two presses that mean the same order. */
  async take(request: OrderRequest, key = JSON.stringify(request)): Promise<ApiResponse<MadeOrder>> {
    const held = await this.readMade(key);
    if (!held.isOk) return held;
    if (held.data.data) return localSuccess(held.data.data);

    const res = await this.getApi().orderAPI(request);
    if (!res.isOk) return res;
    orderChanged();
    const { order_id, bill_id } = res.data.data ?? {};
    if (!order_id) return localFailure(NO_ORDER);
    this.made = { key, orderId: order_id, billId: bill_id };
    return localSuccess(this.made);
  }

  /** For when the user changes the goods: frees what an unpaid order holds. */
  release(): Promise<unknown> {
    return this.readMade();
  }

  /** For `orderTaken`. */
  readonly noteTaken = (orderId: string) => {
    if (this.made && sameId(this.made.orderId, orderId)) this.made.isPaid = true;
  };

  /** Answers the order made if it is paid, or can still be paid under this key. Any other is given up. */
  private async readMade(key?: string): Promise<ApiResponse<MadeOrder | undefined>> {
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
      if (made.key === key) return localSuccess(made);
      const cancelled = await api.cancelOrderAPI(made.orderId);
      if (!cancelled.isOk) return cancelled;
      orderChanged();
    }
    this.made = undefined;
    return localSuccess(undefined);
  }
}
