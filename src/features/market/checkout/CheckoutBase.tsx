import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isReplyLost, localSuccess, type ApiResponse, type Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import { toastError, toastFailure } from '@/app/toast';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { Body, CommonWithoutBottomLineNavBar, InitScreen, Input, Text } from '@/components/uiKit';
import { getAddressesAPI } from '../address/api';
import { OrderAddressRow } from '../address/OrderAddressRow';
import type { MarketAddress } from '../address/types';
import { endSession, SIGNED_OUT } from '../endSession';
import { orderPaid } from '../order/orderChanges';
import type { OrderShop } from '../order/OrderShop';
import { NO_ORDER, orderKey, PageOrder, type MadeOrder } from '../order/PageOrder';
import type { PriceSummaryProps } from '../order/priceRows';
import type { OrderCheck, OrderCheckLine } from '../order/types';
import { skuMapOf } from '../skuMap';
import { CheckoutBar } from './CheckoutBar';
import type { CheckoutLineProps } from './CheckoutLine';
import { NO_ADDRESS, orderRequestOf, steppedLines, withCouponPrices } from './checkoutRules';

interface State {
  check: OrderCheck;
  /** The lines with the presses that are being priced. */
  stepped?: OrderCheckLine[];
  remark: string;
}

/** Has the server price the chosen goods, and makes the order. A shop adds its goods rows and price rows. */
export abstract class CheckoutBase extends InitScreen<'MarketToOrder', State> {
  protected abstract readonly shop: OrderShop;

  /** Why the goods are checked again. */
  private reason?: 'quantity' | 'membership' | 'refusal';
  private readonly order = new PageOrder(() => this.shop.api);
  /** The order is being made, or its pay page is about to open. */
  private isOrdering = false;
  /** The open pay pages. The user may press again before the last one has gone. */
  private readonly payPages = new Set<object>();
  /** It came during either of these, when the order's price stands. */
  private hasNewMembership = false;
  private readonly addressRequest = new LatestRequest(this.lifetime);

  abstract renderProductView(props: CheckoutLineProps): ReactNode;

  abstract renderPrices(props: PriceSummaryProps): ReactNode;

  /** Tops the page. */
  renderNotice(): ReactNode {
    return null;
  }

  /** Lies above the bottom bar. */
  renderTip(): ReactNode {
    return null;
  }

  override getInitState(): State {
    return { check: {}, remark: '' };
  }

  override onMount() {
    this.listenOnTop('couponChanged', (priced) => {
      if (!priced) return;
      // A check on its way would take the picked coupon away again, and raise the price.
      this.accept(({ check }) => ({ check: withCouponPrices(check, priced), stepped: undefined }));
    });
    this.listenOnTop('addressSelected', (address) => this.takeAddress(address));
    // An edited address is that of every order that goes there.
    this.listen('addressChanged', (edited) => {
      if (sameId(edited?._id, this.state.check.address?._id)) this.takeAddress(edited);
    });
    this.listen('addressDeleted', (id) => void this.replaceAddress(id));
    this.listen('orderCharged', this.order.noteCharged);
    this.listen('payPageOpened', (page) => {
      this.payPages.add(page);
      this.isOrdering = false;
    });
    this.listen('payPageClosed', (page) => {
      this.payPages.delete(page);
      if (this.hasNewMembership) this.renewPrices();
    });
    this.listen('userInfoChange', this.renewPrices);
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="确认订单" style={styles.header} />;
  }

  override async getDataByApi() {
    const { reason } = this;
    const isCurrent = this.watchForRefresh();
    if (reason === 'quantity') await this.order.release();
    const reply = this.shop.api.checkOrderAPI(this.skus);
    // The page waits for its prices alone, so they are asked for first.
    if (!this.isInitiated()) void this.order.noteEarlier();
    const res = await reply;
    const check = res.isOk ? res.data.data : undefined;
    if (!check || !reason || reason === 'quantity' || !isCurrent()) return res;
    if (reason === 'membership' && check.membership === this.state.check.membership)
      return localSuccess(this.state.check);
    return localSuccess(await this.withHeldCoupon(check));
  }

  override onRefreshSuccess({ data }: Envelope<OrderCheck>) {
    if (!data) return { stepped: undefined, initiateState: this.isInitiated() ? 1 : -1 };
    const held = this.state.check.address;
    return { stepped: undefined, check: { ...data, address: held?._id ? held : data.address } };
  }

  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    if (this.reason !== 'refusal') toastFailure(res);
    return { stepped: undefined };
  }

  override renderSuccessBody() {
    const { check, remark } = this.state;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        {this.renderNotice()}
        <OrderAddressRow address={check.address} />
        <View style={styles.block}>
          {this.lines?.map((line, index) => (
            <View key={index}>
              {this.renderProductView({ line, onStep: (step) => this.step(index, step) })}
            </View>
          ))}
        </View>
        <View style={styles.block}>
          {this.renderPrices({ data: check, onSelectCoupon: this._goCouponsScreen })}
        </View>
        <View style={[styles.block, styles.remark]}>
          <Text style={styles.remarkLabel}>留言</Text>
          <Input
            multiline
            placeholder="给商家留言备注"
            value={remark}
            style={styles.remarkInput}
            onChangeText={(text) => this.setState({ remark: text })}
          />
        </View>
      </Body>
    );
  }

  override renderFooter() {
    return (
      <>
        {this.renderTip()}
        <CheckoutBar
          check={this.state.check}
          canSubmit={this.isInitiated() && !this.state.isRefreshing}
          onSubmit={this._submit}
        />
      </>
    );
  }

  private readonly renewPrices = () => {
    if (this.nav.isGone) return;
    // Beneath another page, the pay page either waits for the user's return, or was closed before it was drawn.
    if (this.nav.isCovered && !this.nav.isWaiting && this.nav.sends.get() === 0) this.isOrdering = false;
    this.hasNewMembership = this.isOrdering || this.payPages.size > 0;
    if (this.hasNewMembership) return;
    if (this.isInitiated() && !this.refreshIsRunning) this.reason = 'membership';
    this.reInit();
  };

  private readonly endOrdering = () => {
    this.isOrdering = false;
    if (this.hasNewMembership) this.renewPrices();
  };

  /** Keeps the coupon of the page, if the order may still have it. */
  private async withHeldCoupon(check: OrderCheck) {
    const { coupon } = this.state.check;
    // An order at the old price may still hold it.
    await this.order.release();
    if (!coupon?._id) return check;
    const res = await this.shop.api.checkOrderAfterSelectCouponAPI(this.skus, coupon._id);
    return res.isOk && res.data.data ? withCouponPrices(check, res.data.data) : check;
  }

  private get lines() {
    return this.state.stepped ?? this.state.check.skus;
  }

  private get skus() {
    return this.lines?.length ? skuMapOf(this.lines) : this.navigationParams.skus;
  }

  private takeAddress(address: MarketAddress | undefined) {
    if (address) this.setState(({ check }) => ({ check: { ...check, address } }));
  }

  /** Every press counts, so the quantity shows at once. A check that is refused takes it back. */
  private step(index: number, step: 1 | -1) {
    const stepped = steppedLines(this.lines, index, step);
    if (!stepped) return;
    this.setState({ stepped });
    this.checkAnew('quantity');
  }

  private checkAnew(reason: typeof this.reason) {
    this.reason = reason;
    this.reInit();
  }

  /** Takes the address that the server proposes in place of a deleted one, else the first that is left. */
  private async replaceAddress(deletedId: string | undefined) {
    const { address } = this.state.check;
    const isSearching = !address?._id && this.addressRequest.count > 0;
    if (address?._id !== deletedId && !isSearching) return;
    this.accept(({ check }) =>
      check.address?._id === deletedId ? { check: { ...check, address: undefined } } : {},
    );
    const isCurrent = this.addressRequest.begin();
    const res = await this.shop.api.checkOrderAPI(this.skus);
    let next = res.isOk ? res.data.data?.address : undefined;
    if (!next?._id) {
      const left = await getAddressesAPI();
      next = left.isOk ? left.data.data?.[0] : undefined;
    }
    // The user may have picked one meanwhile.
    if (isCurrent())
      this.setState(({ check }) => (check.address?._id ? null : { check: { ...check, address: next } }));
  }

  private readonly _pay = async (order: MadeOrder) => {
    const { api, routes } = this.shop;
    const { orderId, billId, needPay = this.state.check.needPay } = order;
    if (order.isPaid || order.wasCharged) {
      this.closeScreens(-1, true, () => navigation.push(routes.detail, { _id: orderId }));
    } else if (Number(needPay) > 0) {
      this.nav.push(routes.pay, { orderId, billId, needGo: true });
    } else {
      const res = await api.payNoChargeAPI(billId);
      if (!res.isOk) {
        this.endOrdering();
        return toastFailure(res);
      }
      this.closeScreens(-1, true, () => navigation.push(routes.paid, { orderId }));
      orderPaid();
    }
  };

  private readonly _goCouponsScreen = () =>
    navigation.push(this.shop.routes.couponPicker, { skus: this.skus });

  // The pay screen closes this one with itself, so nothing may open between the two.
  private readonly _submit = this.nav.sendAndLeave(async () => {
    if (this.refreshIsRunning || !this.isInitiated()) return;
    if (this.hasNewMembership) {
      // Whoever presses here has no pay page on top, even if the last one never opened, or has yet to go.
      this.payPages.clear();
      this.isOrdering = false;
      this.reason = 'membership';
      const { needPay } = this.state.check;
      this.hasNewMembership = !(await this.onRefresh());
      // Another price is for the user to see first.
      if (this.hasNewMembership || this.nav.isGone || this.state.check.needPay !== needPay) return;
    }
    const { check, remark } = this.state;
    if (!check.address?._id && !check.authentication) return toastError(NO_ADDRESS);
    if (!check.skus?.length) return;

    this.isOrdering = true;
    const res = await this.order.take(orderRequestOf(check, remark), orderKey(check, remark));
    if (res.isOk && res.data.data) return this._pay(res.data.data);
    this.endOrdering();
    if (res.data.code === SIGNED_OUT) return endSession(this.nav);
    toastFailure(res, NO_ORDER);
    // The goods, the coupon or the prices are no longer what this page shows.
    if (!this.order.isHeld && !isReplyLost(res)) this.checkAnew('refusal');
  });
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  header: { marginBottom: 1 },
  block: { marginBottom: 12, backgroundColor: colors.white },
  remark: { flexDirection: 'row', gap: 6, padding: pageMargin2 },
  remarkLabel: { fontSize: 14, lineHeight: 20 },
  remarkInput: { flex: 1, height: 60, lineHeight: 20 },
});
