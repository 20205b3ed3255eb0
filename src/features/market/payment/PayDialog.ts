import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import type { OrderBill, PayChannel } from '@/app/records/bill';
import { PayDialogBase } from '@/components/pay/PayDialogBase';
import { marketOrderApi } from '../order/orderApi';
import { orderChanged, orderPaid, orderTaken } from '../order/orderChanges';

interface PayDialogProps {
  /** An unpaid end closes the holding screen and opens the order, instead of only hiding the dialog. */
  needGo?: boolean;
}

/** Pays an order of the equipment market in place, over the screen that made it. */
export class PayDialog<
  Props extends object = object,
  State extends object = object,
  Route extends RouteName = never,
> extends PayDialogBase<PayDialogProps & Props, State, Route> {
  override _getCharge(billId: string, channel: PayChannel) {
    return marketOrderApi.getChargeAPI(billId, channel);
  }

  override requestCheck(orderId: string) {
    return marketOrderApi.pollOrderSuccess(orderId);
  }

  override onUnmount() {
    // It may be paid by now, although the host has not said so.
    if (this.flow.wasCharged && !this.flow.isPaid) orderChanged();
  }

  override onConfirming(isConfirming: boolean) {
    super.onConfirming(isConfirming);
    orderTaken(isConfirming, this.getOrder().order_id);
  }

  override _goPaySucceed({ order_id = '' }: OrderBill = this.getOrder()) {
    this.leavePaid(order_id);
    orderPaid();
  }

  override onEarlierOutcome(order: OrderBill, isPaid: boolean) {
    if (isPaid) this._goPaySucceed(order);
  }

  override _goOrderDetail() {
    if (this.props.needGo) this.leaveForOrder();
    else this.hide();
  }

  protected leavePaid(orderId: string) {
    this.close(false, () => navigation.push('OrderSuccess', { orderId }));
  }

  /** Without an order it only goes back. */
  protected leaveForOrder() {
    const { order_id } = this.getOrder();
    this.close(false, () => order_id && navigation.push('OrderDetail', { _id: order_id }));
  }
}
