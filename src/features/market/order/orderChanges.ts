import { EventBus } from '@/app/eventBus';
import { renewOwnRecord } from '@/app/ownRecord';

/** Call once the server has accepted a change. `marked` is a list that has marked its own row, and need not load again. */
export const orderChanged = (marked?: object) => EventBus.fire('orderChanged', marked);

/**
 * For the `onConfirming` of a pay flow. The user may be back on the page beneath by now, which must neither pay nor cancel
 * the order.
 */
export function orderTaken(isConfirming: boolean, orderId: string | undefined) {
  if (isConfirming && orderId) EventBus.fire('orderTaken', orderId);
}

/** Every way in which either shop hears that an order is paid ends here, also when its screen has closed by then. */
export function orderPaid() {
  orderChanged();
  // A fee or a membership changes what the user may do.
  void renewOwnRecord();
}
