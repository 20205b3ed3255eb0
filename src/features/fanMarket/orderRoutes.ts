/*
 * Registers the sticker shop's checkout, payment, coupon, order and review screens, and types
 * their parameters. Most parameter types are borrowed from the equipment market's routes, so a
 * change there reaches these too. `fanMarketRoutes` spreads this table into its own.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { FanMarketOrderDetail } from './orders/FanMarketOrderDetail';
import { FanMarketPaySuccess } from './orders/FanMarketPaySuccess';
import { FanMarketToOrder } from './orders/FanMarketToOrder';
import {
  CheckPayWay,
  FanMarketCouponList,
  FanMarketCouponsWrapper,
  FanMarketSkuComment,
  NeedCommentSkuList,
} from './orders/twins';

/**
 * Interface merging adds these names to the app-wide `RouteParams`. A name here and its key in the
 * table below have to stay in step.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    CheckPayWay: RouteParams['OrderPay'];
    FanMarketCouponList: RouteParams['MarketCoupons'];
    FanMarketCouponsWrapper: undefined;
    /**
     * This detail page takes every parameter of the market's one except `isApprove`.
     */
    FanMarketOrderDetail: Omit<RouteParams['OrderDetail'], 'isApprove'>;
    FanMarketPaySuccess: RouteParams['OrderSuccess'];
    FanMarketSkuComment: RouteParams['Comment'];
    /**
     * Only the `skus` may be passed to this checkout.
     */
    FanMarketToOrder: Pick<RouteParams['MarketToOrder'], 'skus'>;
    NeedCommentSkuList: RouteParams['WhiteComment'];
  }
}

/** The sticker shop from the checkout on. */
export const fanMarketOrderRoutes = {
  // Each entry is a function, so the screen class is read when the route is resolved and not while
  // the table is being built.
  CheckPayWay: () => CheckPayWay,
  FanMarketCouponList: () => FanMarketCouponList,
  FanMarketCouponsWrapper: () => FanMarketCouponsWrapper,
  FanMarketOrderDetail: () => FanMarketOrderDetail,
  FanMarketPaySuccess: () => FanMarketPaySuccess,
  FanMarketSkuComment: () => FanMarketSkuComment,
  FanMarketToOrder: () => FanMarketToOrder,
  NeedCommentSkuList: () => NeedCommentSkuList,
} satisfies RouteTable;
