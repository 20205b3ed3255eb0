import type { ReactNode } from 'react';
import type { ApiResponse } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import type { OrderBill, PayChannel, PayCharge } from '@/app/records/bill';
import { ScreenBase } from '../screens/ScreenBase';
import { ChannelCard, CheckCard } from './payCards';
import { PayFlow, type UnpaidOutcome } from './PayFlow';

export interface PayDialogState {
  visible: boolean;
  /** The channel panel, or else the check panel. */
  showChannel: boolean;
  /** The host has taken the money, and the check panel shows until the server knows, whatever was shown before. */
  isConfirming: boolean;
  /** The server is being asked whether the order is paid. */
  startPoll: boolean;
  /** For a panel that lets the buyer choose before paying. */
  type: PayChannel;
}

/** The pay flow among a screen's float views, driven through a reference. A subclass names its endpoints and exits. */
export abstract class PayDialogBase<
  Props extends object = object,
  State extends object = object,
  Route extends RouteName = never,
> extends ScreenBase<Route, State, OrderBill & Props, PayDialogState> {
  protected readonly flow = new PayFlow({
    getOrder: () => this.getOrder(),
    isGone: () => this.nav.isGone || this.lifetime.isOver,
    isCovered: () => this.nav.isCovered,
    requestCharge: (billId, channel) => this._getCharge(billId, channel),
    requestCheck: (orderId) => this.requestCheck(orderId),
    onCharged: (channel) => this.onCharged(channel),
    onConfirming: (isConfirming) => this.onConfirming(isConfirming),
    onChecking: (startPoll) => this.patchDialog({ startPoll }),
    onPaid: () => this._goPaySucceed(),
    onUnpaid: (outcome) => this.onUnpaid(outcome),
    onEarlierOutcome: (order, isPaid) => this.onEarlierOutcome(order, isPaid),
  });

  /** The charge request. The flow does the rest. */
  abstract _getCharge(billId: string, channel: PayChannel): Promise<ApiResponse<PayCharge>>;

  abstract requestCheck(orderId: string): Promise<ApiResponse>;

  /** Runs once for each order, also after the screen has gone. */
  abstract _goPaySucceed(): unknown;

  /** How an order ended that a newer one has replaced meanwhile. Its payment must not be lost, nor pass for the newer one's. */
  abstract onEarlierOutcome(order: OrderBill, isPaid: boolean): unknown;

  getOrder(): OrderBill {
    return this.props;
  }

  /** The way out of an order that is not paid. */
  _goOrderDetail() {
    this.hide();
  }

  /** The charge is here, and goes to the host next. */
  onCharged(_channel: PayChannel) {
    this.patchDialog({ showChannel: false });
  }

  /** The host has taken the money, and the server is asked until it knows. */
  onConfirming(isConfirming: boolean) {
    this.patchDialog({ isConfirming });
  }

  onUnpaid(_outcome: UnpaidOutcome) {
    this._goOrderDetail();
  }

  /** The close mark of the check panel. */
  _closePoll() {
    this.leaveUnpaid();
  }

  async _checkSuccess(): Promise<void> {
    await this.flow.check();
  }

  toggle() {
    const showChannel = !this.flow.isPending;
    this.setState((state) => ({ ...state, visible: !state.visible, showChannel }));
  }

  /** Opens on the channel panel, or on the check panel while the order's payment is with the host. */
  show() {
    this.patchDialog({ visible: true, showChannel: !this.flow.isPending });
  }

  /** Before a new order: opens the check panel of a payment that is with the host. Answers whether there is one. */
  resume() {
    if (this.flow.isPending) this.show();
    return this.flow.isPending;
  }

  hide() {
    this.patchDialog({ visible: false, showChannel: true });
  }

  readonly _wxPay = () => this.flow.pay('wx');

  readonly _aliPay = () => this.flow.pay('alipay');

  readonly pay = (channel: PayChannel) => (channel === 'wx' ? this._wxPay() : this._aliPay());

  renderChannelPanel(): ReactNode {
    return <ChannelCard dim={this.getDim()} onPay={this.pay} onClose={this._closeChannels} />;
  }

  /** The backdrop's opacity behind the two cards. */
  getDim(): number | undefined {
    return undefined;
  }

  override render(): ReactNode {
    const { visible, showChannel, isConfirming, startPoll } = this.state;
    if (!visible && !isConfirming) return null;
    if (showChannel && !isConfirming) return this.renderChannelPanel();
    return (
      <CheckCard
        dim={this.getDim()}
        isChecking={startPoll}
        onCheck={() => this._checkSuccess()}
        onClose={this._closeCheck}
      />
    );
  }

  protected override getBaseState(): PayDialogState {
    return { visible: false, showChannel: true, isConfirming: false, startPoll: false, type: 'wx' };
  }

  /** All that a `ChannelSheet` needs but its texts. */
  protected get sheetProps() {
    return {
      chosen: this.state.type,
      onChoose: (type: PayChannel) => this.patchDialog({ type }),
      onCancel: this._closeChannels,
      onConfirm: () => this.pay(this.state.type),
    };
  }

  protected patchDialog(patch: Partial<PayDialogState>) {
    void this.setAsyncState(patch);
  }

  private leaveUnpaid() {
    if (this.flow.isPaid) this.hide();
    else this._goOrderDetail();
  }

  private readonly _closeChannels = () => {
    this.flow.giveUp();
    this.leaveUnpaid();
  };

  private readonly _closeCheck = () => {
    if (this.flow.stopConfirming()) return this.hide();
    this.flow.giveUp();
    this._closePoll();
  };
}
