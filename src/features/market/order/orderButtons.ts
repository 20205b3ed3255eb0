import { isOne } from '@/app/records/common';
import { hasFeeLine, isCancelled, isWaitShipment, OrderStatus, statusOf } from './marketOrderUtils';
import type { MallOrder } from './types';

/** What can be done with an order on its card and on its own page alike. */
type SharedAction = 'pay' | 'buyAgain' | 'track' | 'receive' | 'feedback' | 'review';
export type CardAction = SharedAction | 'salesReturn';
export type DetailAction = SharedAction | 'cancel' | 'delete' | 'home';

const needShowLogistics = ({ skus = [] }: MallOrder) => skus.length > 0 && !hasFeeLine(skus);

function sharedActions(order: MallOrder): SharedAction[] {
  const status = statusOf(order.status);
  if (status === OrderStatus.unpaid) return [isCancelled(order) ? 'buyAgain' : 'pay'];
  if (!(status >= OrderStatus.shipped) || isCancelled(order)) return [];
  if (status === OrderStatus.received)
    return isOne(order.isCommented) ? ['feedback'] : ['feedback', 'review'];
  return needShowLogistics(order) ? ['track', 'receive'] : ['receive'];
}

/** The buttons of an order's card, from the left. */
export function cardActions(order: MallOrder): CardAction[] {
  const shared = sharedActions(order);
  return shared.includes('feedback') ? ['salesReturn', ...shared] : shared;
}

/** The buttons of an order's own page, from the left. */
export function detailActions(order: MallOrder): DetailAction[] {
  if (isWaitShipment(order.status)) return ['home'];
  const shared = sharedActions(order);
  if (shared.includes('buyAgain')) return ['delete', ...shared];
  return shared.includes('pay') ? ['cancel', ...shared] : shared;
}
