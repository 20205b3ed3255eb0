import { EventBus } from '@/app/eventBus';
import type { ChatPayOutcome } from '@/app/host/modules/messaging';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import type { OrderBill, PayChannel } from '@/app/records/bill';
import { toastError } from '@/app/toast';
import { ChannelSheet } from '@/components/pay/ChannelSheet';
import { PayDialogBase } from '@/components/pay/PayDialogBase';
import type { UnpaidOutcome } from '@/components/pay/PayFlow';
import { isIOS } from '@/platform/os';
import { getChargeAPI, pollOrderSuccessAPI } from '../chatApi';

interface Props {
  /**
   * `chatPay` names no order, so it speaks only of the latest one of an open screen. How an earlier order ended, or any
   * order once the screen has gone, comes this way.
   */
  onOtherOutcome: (order: OrderBill, success: ChatPayOutcome) => unknown;
}

/** The root whose sheet has fired the `chatPay` that is being heard. */
let speaker: ScreenNav | undefined;

/** For who hears `chatPay`: the sheet of another screen speaks of another order. */
export const isMeant = (nav: ScreenNav) => !speaker || speaker === nav;

/** Pays at a tap on a channel, and tells each step as `chatPay`. The screen that listens decides what follows. */
export class ChatPaySheet extends PayDialogBase<Props> {
  get isShown() {
    return this.state.visible || this.state.isConfirming;
  }

  get isPending() {
    return this.flow.isPending;
  }

  /** The cashier may never answer. Else the chat would say for good that the money is on its way, or has not been paid. */
  override async onUnmount() {
    if (await this.flow.staysUnanswered()) this.report(false);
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

  override onEarlierOutcome(order: OrderBill, isPaid: boolean) {
    this.props.onOtherOutcome(order, isPaid ? '1' : '-1');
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
    if (!this.nav.isGone) {
      speaker = this.nav;
      EventBus.fire('chatPay', { success });
      speaker = undefined;
    } else this.props.onOtherOutcome(this.getOrder(), success);
  }
}

/** The same, but a channel is chosen first and then confirmed. */
export class ChatPayDialog extends ChatPaySheet {
  override renderChannelPanel() {
    return <ChannelSheet {...this.sheetProps} cancelText="取消" confirmText="确认" />;
  }
}
