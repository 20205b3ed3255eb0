import { createRef } from 'react';
import { EventBus } from '@/app/eventBus';
import { navigation } from '@/app/navigation/navigation';
import type { OrderBill } from '@/app/records/bill';
import { toastMessage } from '@/app/toast';
import { ScreenBase } from '@/components/screens/ScreenBase';
import { marketOrderApi } from '@/features/market/order/orderApi';
import { NO_ORDER, PageOrder } from '@/features/market/order/PageOrder';
import { PayDialog } from '@/features/market/payment/PayDialog';
import { skuMapOf } from '@/features/market/skuMap';

/** It never just hides: paid or not, it leaves the step that holds it. */
class ApprovePayDialog extends PayDialog {
  override onUnmount() {
    super.onUnmount();
    // The form beneath must not ask for a fee that is paid by now.
    if (this.flow.wasCharged && !this.flow.isPaid) EventBus.fire('refreshNameApprove');
  }

  protected override leavePaid(orderId: string) {
    // The form beneath the step goes too.
    this.closeScreens(2, true, () => navigation.push('OrderSuccess', { orderId }));
    EventBus.fire('refreshNameApprove');
  }

  override _goOrderDetail() {
    const { order_id } = this.props;
    this.close(
      false,
      () =>
        order_id && navigation.push('OrderDetail', { _id: order_id, showFailDialog: true, isApprove: true }),
    );
  }
}

/** Orders the real-name fee from the market and has it paid in place. It lies among a screen's float views. */
export class NameFeePayment extends ScreenBase<never, { order?: OrderBill }> {
  private readonly dialog = createRef<ApprovePayDialog>();
  private readonly order = new PageOrder(() => marketOrderApi);

  override onMount() {
    void this.order.noteEarlier();
  }

  /** `skus` is the decoded plan. A step makes one order: from then on the dialog stays until the step is left. */
  readonly start = this.nav.sendAndLeave(async (skus: string) => {
    if (this.state.order) return;
    const check = await marketOrderApi.checkOrderAPI(skus);
    if (!check.isOk) return toastMessage(check, NO_ORDER);
    if (this.nav.isGone) return;

    // Unlike in a cart, the lines of one SKU do not add up: the last counts.
    const lines = new Map(check.data.data?.skus?.map((line) => [line._id, line]));
    const res = await this.order.take({ skus: skuMapOf([...lines.values()]) });
    if (!res.isOk) return toastMessage(res, NO_ORDER);
    const { orderId, billId, isPaid } = res.data.data ?? {};
    if (isPaid) return this.dialog.current?._goPaySucceed({ order_id: orderId });
    await this.setAsyncState({ order: { order_id: orderId, bill_id: billId } });
    this.dialog.current?.show();
  });

  override render() {
    const { order_id, bill_id } = this.state.order ?? {};
    return <ApprovePayDialog ref={this.dialog} order_id={order_id} bill_id={bill_id} />;
  }
}
