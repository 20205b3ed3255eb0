import { EventBus } from '@/app/eventBus';
import { mapPayload } from '@/app/http/mapPayload';
import { toastFailure } from '@/app/toast';
import { OpenEndedListScreen } from '@/components/screens/OpenEndedListScreen';
import { EmptyState, type Row } from '@/components/uiKit';
import { equipmentOrders } from '../order/OrderShop';
import { MarketCouponCard } from './MarketCouponCard';
import type { MarketCoupon } from './types';

interface Props {
  /** Which coupons a tab of the wallet lists. */
  status?: string;
}

/** A tab of the coupon wallet or, as a route with an order's goods, the picker that has the order priced anew. */
export class MarketCoupons extends OpenEndedListScreen<'MarketCoupons', MarketCoupon, object, Props> {
  protected readonly shop = equipmentOrders;

  override renderHeader() {
    return this.props.status === undefined && super.renderHeader();
  }

  override getHeaderProps() {
    return { title: '我的优惠券', back: true };
  }

  override getDataByApi() {
    const { api } = this.shop;
    if (this.navigationParams.skus) return api.getCouponsNoUsedAPI();
    return mapPayload(api.getCouponsAPI(this.props.status), ({ list }) => list);
  }

  override getHasMore() {
    return false;
  }

  override renderEmpty() {
    return <EmptyState kind="coupons" width={150} top={180} />;
  }

  override renderItem = ({ item }: Row<MarketCoupon>) => {
    const pick = () => this._useCoupon(item);
    const useNow = this.navigationParams.skus ? pick : this._useCouponNow;
    return <MarketCouponCard coupon={item} useCoupon={pick} useCouponNow={useNow} />;
  };

  private readonly _useCouponNow = () => this.closeScreens(-1);

  private readonly _useCoupon = this.nav.sendAndLeave(async ({ _id }: MarketCoupon) => {
    const { skus } = this.navigationParams;
    if (!skus) return;
    const res = await this.shop.api.checkOrderAfterSelectCouponAPI(skus, _id);
    if (!res.isOk) return toastFailure(res);
    // The user has backed out of the choice, and may be looking at other quantities by now.
    if (this.nav.isGone) return;
    // Under a second checkout it waits for its own.
    this.close(true, () => EventBus.fire('couponChanged', res.data.data));
  });
}
