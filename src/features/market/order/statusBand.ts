/*
 * Turns the raw status, cancel and refund fields of an order into the title, subtitle and picture
 * of its band. The status picks the branch first; `cancel` only matters within the unpaid and the
 * paid branch, and `refund` only for a paid order that was cancelled.
 */
import {
  CancelReason,
  isAuthentication,
  isCancelled,
  isPay,
  isWaitShipment,
  OrderStatus,
  statusOf,
  UNKNOWN_STATUS,
} from './marketOrderUtils';
import type { MallOrder } from './types';

export interface StatusBand {
  title: string;
  subTitle?: string;
  img?: 'closed' | 'success';
}

const REFUNDED = 20;

const CLOSING_REASONS: Record<number, string> = {
  [CancelReason.buyer]: '自主取消',
  [CancelReason.service]: '客服取消',
  [CancelReason.serviceLead]: '客服取消',
  [CancelReason.timedOut]: '买家付款超时',
};

const closed = (title: string, subTitle: string): StatusBand => ({ title, subTitle, img: 'closed' });

function unpaidBand({ cancel }: MallOrder): StatusBand {
  // `cancel` may be text, so '4' becomes 4 and finds the timeout reason. A missing value or 0
  // finds none, and the order still waits for payment.
  const reason = CLOSING_REASONS[Number(cancel)];
  if (reason) return closed('交易关闭', `关闭原因：${reason}`);
  return { title: '待支付', subTitle: '逾期未支付，订单将自动取消。' };
}

/**
 * The order of the checks matters: a received order reads as received even if it is also
 * cancelled, and a shipped fee reads as done before `cancel` is looked at.
 */
function paidBand(order: MallOrder): StatusBand {
  const isShipped = !isWaitShipment(order.status);
  if (statusOf(order.status) >= OrderStatus.received) return { title: '交易成功-已收货', img: 'success' };
  if (isShipped && isAuthentication(order)) return { title: '交易成功', img: 'success' };
  if (isCancelled(order)) {
    return Number(order.refund) === REFUNDED
      ? closed('已退款', '您的订单已退款成功，请注意查收。')
      : closed('已取消', '您的订单已被取消，若有疑问，请联系客服。');
  }
  return isShipped
    ? { title: '卖家已发货', subTitle: '您的包裹正在途中 请耐心等待' }
    : { title: '交易成功', subTitle: '请您耐心等待卖家发货', img: 'success' };
}

/** What the band at the top of an order says. */
export function getStatusObj(order: MallOrder): StatusBand {
  const status = statusOf(order.status);
  if (status === OrderStatus.unpaid) return unpaidBand(order);
  if (status === OrderStatus.timedOut)
    return closed('支付超时', '您的订单因逾期未支付已被取消，请重新下单。');
  return isPay(status) ? paidBand(order) : { title: UNKNOWN_STATUS };
}
