/*
 * Lets the user pay one existing order. The screen loads the amount and the time left, the user
 * picks a channel, and `flow` makes the charge and the checks. It reports back through callbacks,
 * which set state for the floating views or leave the page. The order and bill ids stay in
 * `navigationParams`, so paying works even when the amount could not be loaded.
 */
import { StyleSheet, View } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { EventBus } from '@/app/eventBus';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { PayChannel } from '@/app/records/bill';
import { marketColors } from '@/assets/market/marketColors';
import { CHANNEL_NAMES, ChannelRow } from '@/components/pay/ChannelRow';
import { CheckCard } from '@/components/pay/payCards';
import { PayFlow } from '@/components/pay/PayFlow';
import { colors, commonStyles, pageBgColor, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Divider,
  FooterBar,
  InitScreen,
  PillButton,
  Text,
} from '@/components/uiKit';
import { money } from '../money';
import { getOrderPayInfo } from '../order/orderApi';
import { orderChanged, orderPaid, orderTaken } from '../order/orderChanges';
import { equipmentOrders } from '../order/OrderShop';
import type { PayInfo } from '../order/types';
import { BoxedCountdown } from './countdowns';
import { QuitPayDialog } from './QuitPayDialog';

/**
 * The fields of `PayInfo` are undefined until the request succeeds; the ones added here belong to
 * the page itself.
 */
interface State extends PayInfo {
  type: PayChannel;
  /** A charge has gone to the host, so the server can be asked whether it was paid. */
  showQueryBtn?: boolean;
  /**
   * Mirrors what the flow reports through `onChecking` and reaches `CheckCard` as `isChecking`.
   * Setting it starts no check.
   */
  startPoll?: boolean;
  showQuitDialog?: boolean;
}

/** Pays an order that has been made. That needs only its bill, so the page does not wait for the amount. */
export class OrderPay extends InitScreen<'OrderPay', State> {
  protected readonly shop = equipmentOrders;

  /**
   * The callbacks have to be arrows: `_goPaySucceed` and `_goOrderDetail` are fields initialized
   * further down, so passing them directly would hand over undefined. It also means that the route
   * parameters are read at each call.
   */
  private readonly flow = new PayFlow({
    getOrder: () => ({ order_id: this.navigationParams.orderId, bill_id: this.navigationParams.billId }),
    isGone: () => this.nav.isGone,
    isCovered: () => this.nav.isCovered,
    requestCharge: (billId, channel) => this.shop.api.getChargeAPI(billId, channel),
    requestCheck: (orderId) => this.shop.api.pollOrderSuccess(orderId),
    // One update brings up the check card and takes away the quit dialog, so a dialog left open
    // does not cover the question about the charge.
    onCharged: () => {
      this.setState({ showQueryBtn: true, showQuitDialog: false });
      EventBus.fire('orderCharged', this.navigationParams.orderId);
    },
    onConfirming: (isConfirming) => orderTaken(isConfirming, this.navigationParams.orderId),
    onChecking: (startPoll) => this.setState({ startPoll }),
    onPaid: () => this._goPaySucceed(),
    onUnpaid: () => this._goOrderDetail(),
    // The page pays the one order that it was opened with.
    onEarlierOutcome: () => {},
  });

  /**
   * A channel is chosen from the start, so `_pay` has one to pass even if neither row was pressed.
   */
  override getInitState(): State {
    return { type: 'wx' };
  }

  /**
   * The back key gets the same handler as the bar's back button, so both ask before leaving.
   */
  override onMount() {
    EventBus.fire('payPageOpened', this);
    this.lifetime.add(takeBackKey(this.nav, this._onClickLeft));
  }

  /**
   * A paid flow stops at the first line, because `_goPaySucceed` calls `orderPaid` itself.
   */
  override onUnmount() {
    if (this.flow.isPaid) return;
    EventBus.fire('payPageClosed', this);
    // It may be paid by now, although the host has not said so.
    if (this.flow.wasCharged) orderChanged();
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="订单支付" onClickLeft={this._onClickLeft} />;
  }

  override getDataByApi() {
    return getOrderPayInfo(this.navigationParams.orderId);
  }

  /**
   * An answer without data leaves both fields undefined: the amount is blank and no countdown is
   * drawn.
   */
  override onRefreshSuccess({ data }: Envelope<PayInfo>) {
    return { needPay: data?.needPay, canPayTime: data?.canPayTime };
  }

  override renderBody() {
    const { canPayTime = 0, type } = this.state;
    // Milliseconds become whole seconds, rounded down: 3500 gives 3. With 999 the result is 0 and
    // the countdown is left out, since `BoxedCountdown` would show 1 for it.
    const seconds = Math.trunc(canPayTime / 1000);
    return (
      <>
        <View style={[commonStyles.center, styles.block, styles.head]}>
          <Text style={styles.amount}>{this.amountText}</Text>
          <View style={[commonStyles.row, styles.timeLeft]}>
            <Text style={styles.timeLabel}>支付剩余时间</Text>
            {seconds > 0 && <BoxedCountdown time={seconds} />}
          </View>
        </View>
        <View style={styles.block}>
          <ChannelRow channel="alipay" chosen={type === 'alipay'} onPress={this._choose} />
          <Divider inset={pageMargin2} />
          <ChannelRow channel="wx" chosen={type === 'wx'} onPress={this._choose} />
        </View>
      </>
    );
  }

  /**
   * The label joins channel and amount, as in 微信支付￥12.5 for a `needPay` of 125. Without an amount
   * the channel's name stands alone and the button still pays.
   */
  override renderFooter() {
    const { type } = this.state;
    return (
      <FooterBar>
        <PillButton
          text={CHANNEL_NAMES[type] + this.amountText}
          height={42}
          style={commonStyles.fill}
          onPress={this._pay}
        />
      </FooterBar>
    );
  }

  override renderFloatViews() {
    const { showQueryBtn, startPoll = false, showQuitDialog } = this.state;
    return (
      <>
        {showQueryBtn && (
          <CheckCard isChecking={startPoll} onCheck={this._checkSuccess} onClose={this._closeCheck} />
        )}
        <QuitPayDialog
          visible={showQuitDialog}
          onLeave={this.nav.close}
          onStay={() => this.setState({ showQuitDialog: false })}
        />
      </>
    );
  }

  /** Empty until it is known: ￥0 would stand over a real charge. */
  private get amountText() {
    const { needPay } = this.state;
    return needPay === undefined ? '' : money(needPay);
  }

  /**
   * This only asks. The page closes when the dialog calls `nav.close`.
   */
  private readonly _onClickLeft = () => this.setState({ showQuitDialog: true });

  private readonly _choose = (type: PayChannel) => this.setState({ type });

  private readonly _pay = () => this.flow.pay(this.state.type);

  private readonly _checkSuccess = () => this.flow.check();

  /**
   * A truthy result from `stopConfirming` ends it there; otherwise closing the card leaves the
   * page as for an unpaid order.
   */
  private readonly _closeCheck = () => this.flow.stopConfirming() || this._goOrderDetail();

  private readonly _goPaySucceed = () => {
    const { orderId } = this.navigationParams;
    this.closeScreens(-1, true, () => navigation.push(this.shop.routes.paid, { orderId }));
    orderPaid();
  };

  /** Straight from the checkout, that closes too; else the order's page lies beneath already. */
  private readonly _goOrderDetail = () => {
    const { orderId, needGo } = this.navigationParams;
    if (!needGo) return this.close();
    // Pushing the order's page anew also passes `showFailDialog`, which a plain close has no way
    // to do.
    return this.closeScreens(2, true, () =>
      navigation.push(this.shop.routes.detail, { _id: orderId, showFailDialog: true }),
    );
  };
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  block: { marginBottom: 10, backgroundColor: colors.white },
  head: { gap: 10, paddingTop: 28, paddingBottom: 30 },
  amount: { minHeight: 44, fontSize: 34, lineHeight: 44, fontWeight: '700', color: marketColors.price },
  timeLeft: { height: 24, gap: 8 },
  timeLabel: { fontSize: 13, color: colors.muted },
});
