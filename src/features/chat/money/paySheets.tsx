import { EventBus } from '@/app/eventBus';
import type { ChatPayOutcome } from '@/app/host/modules/messaging';
import type { OrderBill, PayChannel } from '@/app/records/bill';
import { toastError } from '@/app/toast';
import { ChannelSheet } from '@/components/pay/ChannelSheet';
import { PayDialogBase } from '@/components/pay/PayDialogBase';
import type { UnpaidOutcome } from '@/components/pay/PayFlow';
import { isIOS } from '@/platform/os';
import { getChargeAPI, pollOrderSuccessAPI } from '../chatApi';

/** Pays at a tap on a channel, and tells each step as `chatPay`. The screen that listens decides what follows. */
export class ChatPaySheet<Props extends object = object> extends PayDialogBase<Props> {
  get isShown() {
    return this.state.visible;
  }

  override _getCharge(billId: string, channel: PayChannel) {
    return getChargeAPI(billId, channel);
  }

  override requestCheck(orderId: string) {
    return pollOrderSuccessAPI(orderId);
  }

  override onCharged(channel: PayChannel) {
    // Alipay may return to an iPhone without the host ever answering.
    if (isIOS && channel === 'alipay') super.onCharged(channel);
    else this.hide();
    this.report('0');
  }

  override _goPaySucceed() {
    this.report('1');
  }

  override onUnpaid(outcome: UnpaidOutcome) {
    toastError(outcome === 'cancelled' ? '支付取消' : '支付失败，请重新支付');
    this.report('-1');
  }

  override _closePoll() {
    this.hide();
    if (!this.flow.isPaid) this.report(false);
  }

  private report(success: ChatPayOutcome) {
    // The event names no order: once this screen is gone, another would take it for its own.
    if (!this.lifetime.isOver) EventBus.fire('chatPay', { success });
  }
}

interface DialogProps {
  /** `chatPay` always speaks of the latest order, so the outcome of an earlier one comes this way. */
  onEarlierOutcome: (order: OrderBill, isPaid: boolean) => unknown;
}

/** The same, but a channel is chosen first and then confirmed. */
export class ChatPayDialog extends ChatPaySheet<DialogProps> {
  override onEarlierOutcome(order: OrderBill, isPaid: boolean) {
    this.props.onEarlierOutcome(order, isPaid);
  }

  override renderChannelPanel() {
    return <ChannelSheet {...this.sheetProps} cancelText="取消" confirmText="确认" />;
  }
}
