import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { localSuccess, type ApiResponse, type Envelope } from '@/app/http/response';
import { LatestRequest } from '@/app/LatestRequest';
import { navigation } from '@/app/navigation/navigation';
import { toastError, toastFailure } from '@/app/toast';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { Body, CommonWithoutBottomLineNavBar, InitScreen, Input, Text } from '@/components/uiKit';
import { getAddressesAPI } from '../address/api';
import { OrderAddressRow } from '../address/OrderAddressRow';
import { endSession, SIGNED_OUT } from '../endSession';
import { orderPaid } from '../order/orderChanges';
import type { OrderShop } from '../order/OrderShop';
import { PageOrder, type MadeOrder } from '../order/PageOrder';
import type { PriceSummaryProps } from '../order/priceRows';
import type { OrderCheck, OrderCheckLine } from '../order/types';
import { skuMapOf } from '../skuMap';
import { CheckoutBar } from './CheckoutBar';
import type { CheckoutLineProps } from './CheckoutLine';
import { NO_ADDRESS, orderKey, orderRequestOf, steppedSkuMap, withCouponPrices } from './checkoutRules';

interface State {
  check: OrderCheck;
  remark: string;
}

/** Has the server price the chosen goods, and makes the order. A shop adds its goods rows and price rows. */
export abstract class CheckoutBase extends InitScreen<'MarketToOrder', State> {
  protected abstract readonly shop: OrderShop;

  /** The SKU map of the last quantity change. */
  private refreshDataParam?: string;
  /** Why the goods are checked again. */
  private reason?: 'quantity' | 'membership';
  private readonly order = new PageOrder(() => this.shop.api);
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
    this.listen('couponChanged', (priced) => {
      if (!priced) return;
      // A check on its way would take the picked coupon away again, and raise the price.
      this.accept(({ check }) => ({ check: withCouponPrices(check, priced) }));
    });
    this.listen('addressSelected', (address) => {
      if (address) this.setState(({ check }) => ({ check: { ...check, address } }));
    });
    this.listen('orderTaken', this.order.noteTaken);
    this.listen('addressDeleted', (id) => void this.replaceAddress(id));
    this.listen('userInfoChange', () => {
      if (this.isInitiated() && !this.refreshIsRunning) this.reason = 'membership';
      this.reInit();
    });
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="确认订单" style={styles.header} />;
  }

  override async getDataByApi() {
    if (this.reason === 'quantity') await this.order.release();
    const res = await this.shop.api.checkOrderAPI(this.skus);
    const check = res.isOk ? res.data.data : undefined;
    return check && this.reason === 'membership' ? localSuccess(await this.withMemberPrices(check)) : res;
  }

  override onRefreshSuccess({ data }: Envelope<OrderCheck>) {
    if (!data) return { initiateState: this.isInitiated() ? 1 : -1 };
    const held = this.state.check.address;
    return { check: { ...data, address: held?._id ? held : data.address } };
  }

  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override renderSuccessBody() {
    const { check, remark } = this.state;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        {this.renderNotice()}
        <OrderAddressRow address={check.address} />
        <View style={styles.block}>
          {check.skus?.map((line, index) => (
            <View key={index}>
              {this.renderProductView({ line, onStep: (step) => this.step(line, step) })}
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
        <CheckoutBar check={this.state.check} onSubmit={this._submit} />
      </>
    );
  }

  /** Keeps the coupon of the page, and the whole page while the membership is the same. */
  private async withMemberPrices(check: OrderCheck) {
    const { check: held } = this.state;
    if (check.membership === held.membership) return held;
    // An order at the old price may still hold the coupon.
    await this.order.release();
    if (!held.coupon?._id) return check;
    const res = await this.shop.api.checkOrderAfterSelectCouponAPI(this.skus ?? '', held.coupon._id);
    return res.isOk && res.data.data ? withCouponPrices(check, res.data.data) : check;
  }

  private get skus() {
    return this.refreshDataParam ?? this.navigationParams.skus;
  }

  /** The quantity shown changes only with the server's answer, so a second press before it asks for nothing new. */
  private step(line: OrderCheckLine, step: 1 | -1) {
    const skus = steppedSkuMap(this.state.check.skus ?? [], line, step);
    if (!skus || (this.refreshIsRunning && skus === this.refreshDataParam)) return;
    this.refreshDataParam = skus;
    this.reason = 'quantity';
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

  private readonly _pay = async ({ orderId, billId, isPaid }: MadeOrder) => {
    const { api, routes } = this.shop;
    if (isPaid) {
      if (this.closeScreens(-1)) navigation.push(routes.detail, { _id: orderId });
    } else if (Number(this.state.check.needPay) > 0) {
      this.nav.push(routes.pay, { orderId, billId, needGo: true });
    } else {
      const res = await api.payNoChargeAPI(billId);
      if (!res.isOk) return toastFailure(res);
      if (this.closeScreens(-1)) navigation.push(routes.paid, { orderId });
      orderPaid();
    }
  };

  private readonly _goCouponsScreen = () =>
    navigation.push(this.shop.routes.couponPicker, { skus: skuMapOf(this.state.check.skus) });

  // The pay screen closes this one with itself, so nothing may open between the two.
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { skus, address, authentication } = this.state.check;
    if (this.refreshIsRunning || !this.isInitiated()) return;
    if (!address?._id && !authentication) return toastError(NO_ADDRESS);
    if (!skus?.length) return;

    const { check, remark } = this.state;
    const res = await this.order.take(orderRequestOf(check, remark), orderKey(check, remark));
    if (res.isOk && res.data.data) await this._pay(res.data.data);
    else if (res.data.code === SIGNED_OUT) endSession(this.nav);
    else toastFailure(res);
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
