import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import type { PayChannel } from '@/app/records/bill';
import { PayDialogBase } from '@/components/pay/PayDialogBase';
import { marketOrderApi } from '../order/orderApi';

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

  override _goPaySucceed() {
    const { order_id = '' } = this.getOrder();
    if (this.close(false)) navigation.push('OrderSuccess', { orderId: order_id });
  }

  override _goOrderDetail() {
    if (this.props.needGo) this.leaveForOrder();
    else this.hide();
  }

  /** Without an order it only goes back. */
  protected leaveForOrder() {
    const { order_id } = this.getOrder();
    if (this.close(false) && order_id) navigation.push('OrderDetail', { _id: order_id });
  }
}
