/*
 * Turns an order's numeric status into the text and colour shown for it, and into what the seller
 * or the buyer may do with it. A status without an entry of its own offers neither side anything.
 */
import { colors } from '@/assets/colors';

const PAID = 10;
const HALF_CONFIRMED = 11;
const DONE = 20;
const REFUNDING = 30;

const STATES: Record<number, { text: string; color: string }> = {
  [PAID]: { text: '付款成功', color: colors.green },
  [HALF_CONFIRMED]: { text: '等待对方确认', color: colors.green },
  [DONE]: { text: '订单已完成', color: colors.muted },
  [REFUNDING]: { text: '退款中', color: colors.red },
};

/**
 * Number(undefined) is NaN, which is no key of STATES, so a missing status falls back to 退款完成 as
 * well.
 */
export const stateOf = (orderStatus?: number) =>
  STATES[Number(orderStatus)] ?? { text: '退款完成', color: colors.muted };

/** What one side may do besides calling the other. */
export function orderChoices(orderStatus: number | undefined, isSeller: boolean) {
  const status = Number(orderStatus);
  return {
    canRefund: status === PAID && isSeller,
    canConfirm: status === PAID || (status === HALF_CONFIRMED && !isSeller),
    canComment: status === DONE && !isSeller,
  };
}
