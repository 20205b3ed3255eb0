/*
 * Loads one order and runs what the user can do to it: pay, confirm receipt, cancel or delete. The
 * footer's buttons either act at once or open a dialog, whose confirmation runs the action. Each
 * action sends its request first. A refusal is reported and may reload the page; success patches
 * the order or closes the page, and is then announced to other screens. Subclasses supply `shop`
 * and the goods and price rows, and may override the rules on address, tip and customer service.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isReplyLost, type ApiFailure, type Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { renewOwnRecord } from '@/app/ownRecord';
import { sameId } from '@/app/records/common';
import { toastError, toastFailure } from '@/app/toast';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen, KeFuWxDialog, NavBar, Text } from '@/components/uiKit';
import { NO_ADDRESS } from '../checkout/checkoutRules';
import { OrderDetailActions } from './actionRows';
import {
  CancelReason,
  hasFeeLine,
  isAuthentication,
  isPay,
  isWaitPay,
  OrderStatus,
} from './marketOrderUtils';
import { orderChanged, orderPaid } from './orderChanges';
import { CancelOrderDialog, ConfirmReceiptDialog } from './orderDialogs';
import { OrderFacts, Receiver } from './orderFacts';
import type { OrderShop } from './OrderShop';
import { OrderStatusHeader } from './OrderStatusHeader';
import { PayFailDialog } from './PayFailDialog';
import { getStatusObj } from './statusBand';
import type { MallOrder, MallOrderSku } from './types';

/**
 * One slot holds the open dialog, so two can't show at once, and opening one replaces another.
 */
type DialogName = 'receive' | 'cancel' | 'payFailed' | 'service';

interface State {
  order?: MallOrder;
  dialog?: DialogName;
}

/** One order, with all that can be done to it. A shop adds its goods rows and price rows. */
export abstract class OrderDetailBase extends InitScreen<'OrderDetail', State> {
  protected abstract readonly shop: OrderShop;

  abstract renderProduct(line: MallOrderSku): ReactNode;

  abstract renderPrices(order: MallOrder): ReactNode;

  /** Lies above the buttons. */
  renderTip(_order: MallOrder): ReactNode {
    return null;
  }

  /** The WeChat id of the customer service that answers for this order. */
  getServiceId() {
    return this.app.setting?.rivuvKefuWx;
  }

  /** A certification fee is ordered without one. */
  needsAddress(order: MallOrder) {
    // Either sign of a fee is enough: the order as a whole, or one of its lines.
    return !isAuthentication(order) && !hasFeeLine(order.skus);
  }

  override getInitState(): State {
    // The dialog is chosen before the order is there, and stays hidden until a loaded order proves
    // to be still unpaid.
    return { dialog: this.navigationParams.showFailDialog ? 'payFailed' : undefined };
  }

  override onMount() {
    // Unlike the order list, the page doesn't filter out its own announcements. After a receipt
    // the patch shows first, and the reload then brings the server's record.
    this.listen('orderChanged', this._reload);
    this.listen('commentSubmitSuccess', this._reload);
    this.listen('orderTaken', (orderId) => {
      // The event may concern another order, so the ids are compared. A match is patched at once,
      // without a request.
      if (sameId(orderId, this.orderId)) this.patchOrder({ status: OrderStatus.paid });
    });
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="订单详情" />;
  }

  override getDataByApi() {
    // Uses the route's id, since on the first load there is no order to take one from.
    return this.shop.api.getOrderDetailAPI(this.navigationParams._id);
  }

  /**
   * A reply without data leaves an order already shown in place (1), while on the first load it
   * counts as a failure (-1).
   */
  override onRefreshSuccess({ data }: Envelope<MallOrder>) {
    // Without an order there is nothing to show but the way to try again.
    if (!data) return { initiateState: this.state.order ? 1 : -1 };
    // The host may never have told of the payment, and a fee changes what the user may do.
    if (this.waitsForPayment && isPay(data.status)) void renewOwnRecord();
    // The new order enters the state only through this return. The check above thus still sees the
    // old one: waiting before and paid now means that the payment went through in between.
    return { order: data };
  }

  override renderSuccessBody() {
    // The countdown gets a time only while the order waits for payment; a missing or unreadable
    // time becomes 0, which shows the status instead. When it runs out, the page marks its own
    // copy as timed out without asking the server.
    const { order } = this.state;
    if (!order) return null;
    return (
      <ScrollView style={styles.page}>
        <OrderStatusHeader
          canPayTime={isWaitPay(order) ? Number(order.canPayTime) || 0 : 0}
          data={getStatusObj(order)}
          timeOut={() => this.setState({ order: { ...order, cancel: CancelReason.timedOut } })}
        />
        <Receiver address={order.address} />
        <View style={styles.block}>
          {!!order.supplier?.name && <Text style={styles.supplier}>{order.supplier.name}</Text>}
          {order.skus?.map((line, index) => (
            <View key={index}>{this.renderProduct(line)}</View>
          ))}
        </View>
        <View style={styles.block}>{this.renderPrices(order)}</View>
        <OrderFacts order={order} />
      </ScrollView>
    );
  }

  override renderFooter() {
    // No buttons before the order is there, so their handlers have one to work on.
    const { order } = this.state;
    if (!order) return null;
    return (
      <View style={styles.footer}>
        {this.renderTip(order)}
        <OrderDetailActions
          shop={this.shop}
          data={order}
          showAffirmReceiveDialog={() => this.show('receive')}
          showCancelOrderDialog={() => this.show('cancel')}
          goPay={this._submit}
          onDelete={this._deleteOrder}
        />
      </View>
    );
  }

  override renderFloatViews() {
    const { dialog, order } = this.state;
    const hide = () => this.show(undefined);
    // Hides first and acts second. In the other order, a dialog opened by the action would be
    // closed again at once.
    const hideAnd = (action: () => unknown) => () => {
      hide();
      action();
    };
    return (
      <>
        <ConfirmReceiptDialog
          visible={dialog === 'receive'}
          onCancel={hide}
          onConfirm={hideAnd(this._affirmReceive)}
        />
        <CancelOrderDialog
          visible={dialog === 'cancel'}
          onCancel={hide}
          onConfirm={hideAnd(this._cancelOrder)}
        />
        <KeFuWxDialog
          visible={dialog === 'service'}
          value={this.getServiceId()}
          zIndex={1001}
          onCancel={hide}
        />
        <PayFailDialog
          visible={dialog === 'payFailed' && !!order && isWaitPay(order)}
          onCancel={hide}
          onServerDialog={() => this.show('service')}
          onConfirm={hideAnd(this._submit)}
        />
      </>
    );
  }

  /**
   * The loaded order's id wins; the route's id serves until then.
   */
  private get orderId() {
    return this.state.order?._id ?? this.navigationParams._id;
  }

  /** As far as this page knows. It may have been opened because a payment seemed to have failed. */
  private get waitsForPayment() {
    const { order } = this.state;
    // Before the first load only the route can tell. A page opened with `showFailDialog` whose
    // first reply says paid therefore renews the user's record.
    return order ? isWaitPay(order) : !!this.navigationParams.showFailDialog;
  }

  private show(dialog: DialogName | undefined) {
    this.setState({ dialog });
  }

  /** Call with a change that has been accepted. */
  private patchOrder(patch: Partial<MallOrder>) {
    // With no order loaded the patch is dropped, so no order is made up from the patch alone.
    this.accept(({ order }) => ({ order: order && { ...order, ...patch } }));
  }

  /** The order is no longer what this page shows. */
  private acceptRefusal(res: ApiFailure) {
    toastFailure(res);
    // A lost reply doesn't tell what became of the request, so the page keeps what it shows; after
    // any other failure it loads the order again.
    if (!isReplyLost(res)) this.reInit();
  }

  private readonly _reload = () => {
    if (!this.nav.isGone) this.reInit();
  };

  private readonly _submit = oneAtATime(async () => {
    const { order } = this.state;
    // Checked at the press and not only when drawn: the order may have been paid or timed out
    // while the failure dialog was open.
    if (!order || !isWaitPay(order)) return;
    // Goes through the overridable rule, so a subclass can let an order pass without an address.
    if (!order.address && this.needsAddress(order)) return toastError(NO_ADDRESS);
    const { api, routes } = this.shop;
    const { orderId } = this;
    // `needPay` may be text, hence the conversion. "1995" leads to the payment page, while "0" or
    // a missing amount is settled by the request below.
    if (Number(order.needPay) > 0) return this.nav.push(routes.pay, { orderId, billId: order.bill_id });

    const res = await api.payNoChargeAPI(order.bill_id);
    if (!res.isOk) return this.acceptRefusal(res);
    // Should the reload fail, the order must still not offer to be paid again.
    this.patchOrder({ status: OrderStatus.paid });
    this.nav.push(routes.paid, { orderId });
    // Announced after the patch, so listeners run when this page already counts the order as paid.
    orderPaid();
  });

  private readonly _affirmReceive = oneAtATime(async () => {
    // An order already marked as received sends no second request.
    if (this.state.order?.status === OrderStatus.received) return;
    const res = await this.shop.api.postAffirmReceive(this.orderId);
    if (!res.isOk) return this.acceptRefusal(res);
    this.patchOrder({ status: OrderStatus.received });
    orderChanged();
  });

  /**
   * Cancelling and deleting share one function, which picks the endpoint by name, because both end
   * the same way: the page closes.
   */
  private readonly _endOrder = this.nav.sendAndLeave(async (request: 'cancelOrderAPI' | 'deleteOrderAPI') => {
    const res = await this.shop.api[request](this.orderId);
    if (!res.isOk) return this.acceptRefusal(res);
    // Closing comes before the announcement. `_reload` then finds the page gone and doesn't ask
    // for an order that may no longer exist.
    this.close();
    orderChanged();
  });

  private readonly _cancelOrder = () => this._endOrder('cancelOrderAPI');

  private readonly _deleteOrder = () => this._endOrder('deleteOrderAPI');
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  block: { marginBottom: 10, backgroundColor: colors.white },
  supplier: {
    paddingHorizontal: pageMargin2,
    paddingTop: 14,
    fontSize: 14,
    fontWeight: '700',
    color: colors.ink,
  },
  footer: { paddingBottom: NavBar.IphoneXTH, backgroundColor: colors.white },
});
