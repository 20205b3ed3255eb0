/*
 * Fits the shared order page to the sticker shop. The base class calls the two render overrides,
 * while `shop` supplies the endpoints and routes; goods lines get activity tags, and the prices
 * get the sticker shop's own rows.
 */
import { ActivityTags } from '@/features/market/components/tags';
import { OrderDetailBase } from '@/features/market/order/OrderDetailBase';
import { OrderGoodsItem } from '@/features/market/order/OrderGoodsItem';
import type { MallOrder, MallOrderSku } from '@/features/market/order/types';
import { StickerOrderPriceRows } from './StickerOrderPriceRows';
import { stickerOrders } from './stickerOrders';

export class FanMarketOrderDetail extends OrderDetailBase {
  protected readonly shop = stickerOrders;

  override renderProduct(line: MallOrderSku) {
    return (
      <OrderGoodsItem fitted shop={this.shop} product={line}>
        <ActivityTags goods={line} />
      </OrderGoodsItem>
    );
  }

  override renderPrices(order: MallOrder) {
    return <StickerOrderPriceRows data={order} />;
  }
}
