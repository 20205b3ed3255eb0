// The stand-in servers use these too, so nothing here may load React Native.
import type { MallOrder, MallOrderSku } from './types';

/** `paid` and `shipped` each begin a range of codes. */
export const OrderStatus = {
  unpaid: 0,
  timedOut: 9,
  paid: 10,
  shipped: 30,
  received: 40,
  done: 100,
} as const;

export const CancelReason = { buyer: 1, service: 2, serviceLead: 3, timedOut: 4 } as const;

export const UNKNOWN_STATUS = '未知状态,请联系客服';

const CERTIFICATION_SERVICES = ['rz0001', 'rz0002'];

type Code = MallOrder['status'];
type OrderState = Pick<MallOrder, 'status' | 'cancel'>;

/** Codes arrive as numbers or as text. An empty one matches no code, not even 0. */
export const statusOf = (status: Code) => (status === '' ? NaN : Number(status));

export const isPay = (status: Code) => statusOf(status) >= OrderStatus.paid;

export const isCancelled = ({ cancel }: OrderState) => Boolean(Number(cancel));

export const isWaitPay = (order: OrderState) =>
  statusOf(order.status) === OrderStatus.unpaid && !isCancelled(order);

export const isWaitShipment = (status: Code) => isPay(status) && statusOf(status) < OrderStatus.shipped;

export const hasFeeLine = (lines: MallOrderSku[] = []) => lines.some((line) => line.authentication);

/** Whether the order buys a certification. The server marks that apart from `authentication`. */
export const isAuthentication = ({ skus = [] }: MallOrder) =>
  skus.some(({ uuid = '' }) => CERTIFICATION_SERVICES.includes(uuid));

/** The status text of an order's card. */
export function getStatusStr(status: Code, lines?: MallOrderSku[], cancel?: Code) {
  const code = statusOf(status);
  if (code === OrderStatus.unpaid) {
    if (Number(cancel) === CancelReason.timedOut) return '支付超时';
    return isCancelled({ cancel }) ? '已取消' : '待支付';
  }
  if (isWaitShipment(code)) return '待发货';
  if (code === OrderStatus.done) return '已完成';
  if (code >= OrderStatus.shipped) return hasFeeLine(lines) ? '已支付' : '已发货';
  return code === OrderStatus.timedOut ? '支付超时' : UNKNOWN_STATUS;
}

/** Puts its sub-orders in the place of each paid order that has been split. */
export const withSubOrders = (orders: MallOrder[]) =>
  orders.flatMap((order) => (isPay(order.status) && order.children?.length ? order.children : [order]));
