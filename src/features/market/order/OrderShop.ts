/*
 * Describes a shop as plain data and defines the equipment shop. Order screens get such an object
 * as `shop` and read endpoints and route names from it, so they needn't branch on which shop they
 * serve.
 */
import { marketCartApi, type CartApi } from '../cart/api';
import { marketOrderApi, type OrderApi } from './orderApi';

/** The endpoints and routes through which one shop takes and follows orders. The screens are the same for both. */
export interface OrderShop {
  api: OrderApi;
  cartApi: CartApi;
  /**
   * Each step allows just two route names, so a misspelt or misplaced one fails to compile.
   */
  routes: {
    product: 'MarketProductDetail' | 'CommodityDetail';
    cart: 'MarketCart' | 'FanMarketCart';
    checkout: 'MarketToOrder' | 'FanMarketToOrder';
    couponPicker: 'MarketCoupons' | 'FanMarketCouponList';
    pay: 'OrderPay' | 'CheckPayWay';
    paid: 'OrderSuccess' | 'FanMarketPaySuccess';
    detail: 'OrderDetail' | 'FanMarketOrderDetail';
    review: 'Comment' | 'FanMarketSkuComment';
    linesToReview: 'WhiteComment' | 'NeedCommentSkuList';
  };
}

/**
 * One shared object, so memoized cards see the same `shop` on every render.
 */
export const equipmentOrders: OrderShop = {
  api: marketOrderApi,
  cartApi: marketCartApi,
  routes: {
    product: 'MarketProductDetail',
    cart: 'MarketCart',
    checkout: 'MarketToOrder',
    couponPicker: 'MarketCoupons',
    pay: 'OrderPay',
    paid: 'OrderSuccess',
    detail: 'OrderDetail',
    review: 'Comment',
    linesToReview: 'WhiteComment',
  },
};
