import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logout } from '@/app/host/Logout';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { toastError, toastFailure } from '@/app/toast';
import { colors, pageBgColor, pageMargin2 } from '@/components/styles';
import { Body, CommonWithoutBottomLineNavBar, InitScreen, Input, Text } from '@/components/uiKit';
import { OrderAddressRow } from '../address/OrderAddressRow';
import type { OrderShop } from '../order/OrderShop';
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

/** An order that this screen has made. */
interface MadeOrder {
  key: string;
  orderId: string;
  billId?: string;
  isFree: boolean;
  isSettled?: boolean;
}

const LOGGED_OUT = 403;

/** Has the server price the chosen goods, and makes the order. A shop adds its goods rows and price rows. */
export abstract class CheckoutBase extends InitScreen<'MarketToOrder', State> {
  protected abstract readonly shop: OrderShop;

  /** The SKU map of the last quantity change. */
  private refreshDataParam?: string;
  private made?: MadeOrder;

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
      // An older check would take the picked coupon away again, and raise the price.
      this.dropStaleRefresh();
      this.setState(({ check }) => ({ check: withCouponPrices(check, priced) }));
    });
    this.listen('addressSelected', (address) => {
      if (address) this.setState(({ check }) => ({ check: { ...check, address } }));
    });
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="确认订单" style={styles.header} />;
  }

  override getDataByApi() {
    return this.shop.api.checkOrderAPI(this.refreshDataParam ?? this.navigationParams.skus);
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

  /** The quantity shown changes only with the server's answer, so a second press before it asks for nothing new. */
  private step(line: OrderCheckLine, step: 1 | -1) {
    const skus = steppedSkuMap(this.state.check.skus ?? [], line, step);
    if (!skus || (this.refreshIsRunning && skus === this.refreshDataParam)) return;
    this.refreshDataParam = skus;
    this.reInit();
  }

  /** The order of the page as it stands. One that was left unpaid is taken up again, not made twice. */
  private async getOrder(): Promise<MadeOrder | undefined> {
    const { check, remark } = this.state;
    const key = orderKey(check, remark);
    if (this.made?.key === key) return this.made;

    const res = await this.shop.api.orderAPI(orderRequestOf(check, remark));
    if (!res.isOk) {
      if (res.data.code === LOGGED_OUT) Logout.logout();
      else toastFailure(res);
      return undefined;
    }
    const { order_id, bill_id } = res.data.data ?? {};
    if (!order_id) {
      toastError('下单失败，请重试');
      return undefined;
    }
    this.made = { key, orderId: order_id, billId: bill_id, isFree: !(Number(check.needPay) > 0) };
    return this.made;
  }

  private readonly _zeroPay = async (order: MadeOrder) => {
    if (!order.isSettled) {
      const res = await this.shop.api.payNoChargeAPI(order.billId);
      if (!res.isOk) return toastFailure(res);
      order.isSettled = true;
    }
    this.nav.push(this.shop.routes.paid, { orderId: order.orderId });
  };

  private readonly _goCouponsScreen = () =>
    navigation.push(this.shop.routes.couponPicker, { skus: skuMapOf(this.state.check.skus) });

  // The pay screen closes this one with itself, so nothing may open between the two.
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { skus, address, authentication } = this.state.check;
    if (this.refreshIsRunning || !this.isInitiated()) return;
    if (!address?._id && !authentication) return toastError(NO_ADDRESS);
    if (!skus?.length) return;

    const order = await this.getOrder();
    if (order?.isFree) await this._zeroPay(order);
    else if (order)
      this.nav.push(this.shop.routes.pay, { orderId: order.orderId, billId: order.billId, needGo: true });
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
