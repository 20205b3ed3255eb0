import { StyleSheet, View } from 'react-native';
import type { OrderBill, PayChannel } from '@/app/records/bill';
import { toastFailure } from '@/app/toast';
import { pageBgColor } from '@/components/styles';
import { marketOrderApi } from '../order/orderApi';
import { orderChanged } from '../order/orderChanges';
import { skuMapOf } from '../skuMap';
import { PayDialog } from './PayDialog';

interface Props {
  /** The SKU map, which iOS hands to the root itself. */
  skus?: string;
}

/** Makes an order of the host's goods, without an address, and pays it. */
export class PayView extends PayDialog<Props, OrderBill, 'PayView'> {
  private isOrdering = true;

  override onMount() {
    this.show();
    void this.createOrder().finally(() => (this.isOrdering = false));
  }

  /** A bill that is still on its way is no fault to report. */
  override readonly pay = async (channel: PayChannel) => {
    if (!this.isOrdering) await this.flow.pay(channel);
  };

  override getOrder(): OrderBill {
    return this.state;
  }

  override getDim() {
    return 0;
  }

  override _goOrderDetail() {
    this.leaveForOrder();
  }

  override render() {
    return <View style={styles.page}>{super.render()}</View>;
  }

  private async createOrder() {
    const check = await marketOrderApi.checkOrderAPI(this.props.skus ?? this.navigationParams.skus);
    if (!check.isOk) return toastFailure(check);
    const lines = check.data.data?.skus;
    if (this.nav.isGone || !lines?.length) return;

    const res = await marketOrderApi.orderAPI({ skus: skuMapOf(lines) });
    if (!res.isOk) return toastFailure(res);
    orderChanged();
    const { order_id, bill_id } = res.data.data ?? {};
    await this.setAsyncState({ order_id, bill_id });
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: pageBgColor },
});
