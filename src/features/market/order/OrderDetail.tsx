/*
 * Fits the shared order page to equipment orders: it supplies the goods rows, the price rows and a
 * membership tip for tattooists. It also changes two of the base's rules, the customer service to
 * show and whether an address is needed, for orders opened with `isApprove`.
 */
import { View } from 'react-native';
import { isTattoo } from '@/app/roles';
import { commonStyles } from '@/components/styles';
import { LineMark, LineSpecs, MembershipTip } from './equipmentParts';
import { OrderDetailBase } from './OrderDetailBase';
import { OrderGoodsItem } from './OrderGoodsItem';
import { OrderPriceSummary } from './OrderPriceSummary';
import { equipmentOrders } from './OrderShop';
import type { MallOrder, MallOrderSku } from './types';

/**
 * Matched against the title of an order's first line, so it must stay equal to the text that the
 * server sends.
 */
const SHOP_FEE_TITLE = '店铺认证服务费';

export class OrderDetail extends OrderDetailBase {
  protected readonly shop = equipmentOrders;

  override renderProduct(line: MallOrderSku) {
    return (
      <OrderGoodsItem shop={this.shop} product={line}>
        <LineSpecs line={line} />
        <View style={commonStyles.row}>
          <LineMark line={line} marks={['isrebate', 'iskill', 'ispostfree']} />
        </View>
      </OrderGoodsItem>
    );
  }

  override renderPrices(order: MallOrder) {
    return <OrderPriceSummary data={order} />;
  }

  override renderTip(order: MallOrder) {
    return isTattoo(this.ownerInfo) && <MembershipTip order={order} />;
  }

  override getServiceId() {
    // The route's flag works before the order has loaded. Until then the title is undefined and
    // doesn't match, so without the flag the base's id is used.
    const isFee = this.navigationParams.isApprove || this.state.order?.skus?.[0]?.title === SHOP_FEE_TITLE;
    return isFee ? this.app.setting?.signTattooistKefuWx : super.getServiceId();
  }

  override needsAddress(order: MallOrder) {
    // With the flag set, the base's payment step doesn't stop for a missing address.
    return !this.navigationParams.isApprove && super.needsAddress(order);
  }
}
