// The screens in which the sticker shop differs from the equipment market by its endpoints and routes alone.
import { CouponsWrapper } from '@/features/market/coupon/CouponsWrapper';
import { MarketCoupons } from '@/features/market/coupon/MarketCoupons';
import { MarketOrderTabs } from '@/features/market/order/MarketOrderTabs';
import { OrderPay } from '@/features/market/payment/OrderPay';
import { Comment } from '@/features/market/review/Comment';
import { WhiteComment } from '@/features/market/review/WhiteComment';
import { stickerOrders } from './stickerOrders';

export class CheckPayWay extends OrderPay {
  /**
   * Field initializers run after the base constructor, so code in that constructor would not see
   * this value yet. The same holds for the other overrides below.
   */
  protected override readonly shop = stickerOrders;
}

export class FanMarketCouponList extends MarketCoupons {
  protected override readonly shop = stickerOrders;
}

export class FanMarketCouponsWrapper extends CouponsWrapper {
  /**
   * The wrapper is given a screen class, not a shop. The shop comes in through
   * `FanMarketCouponList`, which carries its own.
   */
  protected override readonly list = FanMarketCouponList;
}

export class FanMarketOrderTabs extends MarketOrderTabs {
  protected override readonly shop = stickerOrders;
}

export class FanMarketSkuComment extends Comment {
  protected override readonly shop = stickerOrders;
}

/**
 * `stickerOrders.routes` leads back here: `linesToReview` names this screen, and `review` names
 * `FanMarketSkuComment`.
 */
export class NeedCommentSkuList extends WhiteComment {
  protected override readonly shop = stickerOrders;
}
