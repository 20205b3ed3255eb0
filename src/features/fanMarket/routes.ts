/*
 * Registers the sticker shop's browsing, cart and account screens, types their parameters, and
 * joins them with the order routes into one table. `satisfies` checks the entries against
 * `RouteTable` but keeps the exact route names in the type.
 */
import type { RouteTable } from '@/app/navigation/routeTable';
import { FanMarketAccountScreen } from './account/FanMarketAccountScreen';
import { FanMarketCartScreen } from './cart/FanMarketCartScreen';
import { FanMarketAllCateScreen } from './catalogue/FanMarketAllCateScreen';
import { FanMarketHomeScreen } from './catalogue/FanMarketHomeScreen';
import { FanMarketSkuListScreen, FanMarketSpuListScreen } from './catalogue/goodsLists';
import { fanMarketOrderRoutes } from './orderRoutes';
import { CommodityDetailScreen } from './product/CommodityDetailScreen';

/**
 * Merged into the same app-wide interface that `orderRoutes` extends. A screen pushed under one of
 * these names is checked against the type given here.
 */
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    CommodityDetail: RouteParams['MarketProductDetail'];
    FanMarketAccount: undefined;
    FanMarketAllCate: RouteParams['Cate'];
    FanMarketCart: RouteParams['MarketCart'];
    /**
     * `undefined` means that the route takes no parameters, as with the account.
     */
    FanMarketHome: undefined;
    /** Of one product (`_id`) or of one category. */
    FanMarketSkuList: { _id?: string; category_id?: string; title?: string };
    /** `_id` is the category's. */
    FanMarketSpuList: { _id?: string; title?: string };
  }
}

export const fanMarketRoutes = {
  CommodityDetail: () => CommodityDetailScreen,
  FanMarketAccount: () => FanMarketAccountScreen,
  FanMarketAllCate: () => FanMarketAllCateScreen,
  FanMarketCart: () => FanMarketCartScreen,
  FanMarketHome: () => FanMarketHomeScreen,
  // Products and SKUs have separate lists, and `_id` means a different thing in each: a product
  // for this one, a category for the next.
  FanMarketSkuList: () => FanMarketSkuListScreen,
  FanMarketSpuList: () => FanMarketSpuListScreen,
  ...fanMarketOrderRoutes,
} satisfies RouteTable;
