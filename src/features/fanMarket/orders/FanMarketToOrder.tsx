/*
 * Fits the shared checkout to the sticker shop by giving it that shop's endpoints and routes, its
 * goods line and its price rows.
 */
import { CheckoutBase } from '@/features/market/checkout/CheckoutBase';
import { CheckoutLine, type CheckoutLineProps } from '@/features/market/checkout/CheckoutLine';
import { ActivityTags } from '@/features/market/components/tags';
import type { PriceSummaryProps } from '@/features/market/order/priceRows';
import { StickerOrderPriceRows } from './StickerOrderPriceRows';
import { stickerOrders } from './stickerOrders';

export class FanMarketToOrder extends CheckoutBase {
  protected readonly shop = stickerOrders;

  override renderProductView(props: CheckoutLineProps) {
    // `titleLines` and `marks` stand after the spread, so they win over values of the same name in
    // `props`.
    return <CheckoutLine {...props} titleLines={2} marks={<ActivityTags goods={props.line} />} />;
  }

  override renderPrices(props: PriceSummaryProps) {
    return <StickerOrderPriceRows {...props} />;
  }
}
