import type { OrderBill, PayChannel } from '@/app/records/bill';
import { toastError } from '@/app/toast';
import { ChannelSheet } from '@/components/pay/ChannelSheet';
import { PayDialogBase } from '@/components/pay/PayDialogBase';
import type { UnpaidOutcome } from '@/components/pay/PayFlow';
import { EventBus } from '@/components/uiKit';
import { getPayChargeAPI, getUsersOrderPollOrderSuccessAPI } from '../orderApi';

interface Props {
  /** The manuscript. */
  _id?: string;
  /** Yuan. */
  money: number | string;
  tip?: string;
}

const CHECK_PANEL_DELAY = 5000;

/**
 * Pays an order on the app's server. It hides while the host takes the payment, and offers the check a little later.
 * All orders of one dialog buy the same thing, so once one is paid the others must not be.
 */
export class ManuscriptPayDialog<OwnProps extends object = object> extends PayDialogBase<Props & OwnProps> {
  private cancelCheckPanel?: () => void;
  private hasPaid = false;

  get isBought() {
    return this.hasPaid;
  }

  /** What follows a payment. */
  successTo() {
    const { _id } = this.props;
    // The page of the files tells the others by itself.
    if (this.nav.isGone) EventBus.fire('changeManuscript');
    else if (_id) this.nav.push('MSBuySuccess', { _id });
  }

  /** For when the page learns that the purchase was paid elsewhere: an order that still asks for its money must not get it. */
  withdraw() {
    const { visible, showChannel } = this.state;
    if (!visible || !showChannel) return;
    this.flow.giveUp();
    this.hide();
  }

  override hide() {
    super.hide();
    this.cancelCheckPanel?.();
  }

  override _getCharge(billId: string, channel: PayChannel) {
    return getPayChargeAPI(billId, channel);
  }

  override requestCheck(orderId: string) {
    return getUsersOrderPollOrderSuccessAPI(orderId);
  }

  override onCharged() {
    const { bill_id } = this.props;
    this.hide();
    this.cancelCheckPanel = this.after(CHECK_PANEL_DELAY, () => {
      if (bill_id === this.props.bill_id) this.patchDialog({ visible: true, showChannel: false });
    });
  }

  override _goPaySucceed() {
    if (this.hasPaid) return;
    this.hasPaid = true;
    this.withdraw();
    this.successTo();
  }

  override onEarlierOutcome(_order: OrderBill, isPaid: boolean) {
    if (!isPaid) return;
    this.flow.giveUp();
    this.hide();
    this._goPaySucceed();
  }

  override onUnpaid(outcome: UnpaidOutcome) {
    if (this.hasPaid) return;
    toastError(outcome === 'cancelled' ? '支付取消' : '支付失败');
    this.cancelCheckPanel?.();
  }

  override async _checkSuccess() {
    if (await this.flow.check()) this.hide();
  }

  override _closePoll() {
    this.hide();
    // The payment may have arrived all the same.
    EventBus.fire('changeManuscript');
  }

  override renderChannelPanel() {
    const { money, tip } = this.props;
    return (
      <ChannelSheet {...this.sheetProps} money={money} tip={tip} cancelText="再想想" confirmText="确定支付" />
    );
  }
}
