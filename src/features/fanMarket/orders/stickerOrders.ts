/*
 * Bundles what the shared order screens need to work for the sticker shop: the order calls built
 * on its paths, its cart, and the names of the routes to open at each step.
 */
import { createOrderApi } from '@/features/market/order/orderApi';
import type { OrderShop } from '@/features/market/order/OrderShop';
import { fanCartApi } from '../api';
import { stickerPaths } from './stickerPaths';

export const stickerOrders: OrderShop = {
  api: createOrderApi(stickerPaths),
  cartApi: fanCartApi,
  routes: {
    product: 'CommodityDetail',
    cart: 'FanMarketCart',
    checkout: 'FanMarketToOrder',
    couponPicker: 'FanMarketCouponList',
    pay: 'CheckPayWay',
    paid: 'FanMarketPaySuccess',
    detail: 'FanMarketOrderDetail',
    review: 'FanMarketSkuComment',
    linesToReview: 'NeedCommentSkuList',
  },
};
