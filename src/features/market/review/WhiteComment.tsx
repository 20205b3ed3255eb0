import { ListScreen, type Row } from '@/components/uiKit';
import { reviewLine } from '../order/orderActions';
import { equipmentOrders } from '../order/OrderShop';
import type { ReviewLine } from '../order/types';
import { NeedCommentSkuItem } from './NeedCommentSkuItem';

/** The goods of one order, each to be reviewed or reviewed already. They come whole. */
export class WhiteComment extends ListScreen<'WhiteComment', ReviewLine> {
  protected readonly shop = equipmentOrders;

  override getHeaderProps() {
    return { title: '写好评', back: true };
  }

  override onMount() {
    this.listen('commentSubmitSuccess', this.reInit);
  }

  override getDataByApi() {
    return this.shop.api.getCommentNeedSkuListAPI(this.navigationParams.orderId);
  }

  override getHasMore() {
    return false;
  }

  override _getSeparatorHeight() {
    return 3;
  }

  override renderItem = ({ item }: Row<ReviewLine>) => (
    <NeedCommentSkuItem item={item} onReview={() => reviewLine(this.shop, item.order_id, item)} />
  );
}
