import { marketCartApi, type CartApi } from './cart/api';

/** Where the two shops differ for the screens and buttons that they share. */
export interface Storefront {
  cartApi: CartApi;
  routes: {
    account: 'Account' | 'FanMarketAccount';
    cart: 'MarketCart' | 'FanMarketCart';
    checkout: 'MarketToOrder' | 'FanMarketToOrder';
    coupons: 'CouponsWrapper' | 'FanMarketCouponsWrapper';
    needKnow: 'MarketNeedKnow' | 'FanMarketNeedKnow';
  };
  bannerHeight: (width: number) => number;
  /** The home's floating buttons send a tourist to the login. */
  homeNeedsLogin: boolean;
  /** The picker closes after a refused add too. */
  pickerClosesOnFailure: boolean;
  /** The picker keeps its quantity row while the stock is short of the quantity. */
  pickerAdjustsToStock: boolean;
}

export const equipmentStore: Storefront = {
  cartApi: marketCartApi,
  routes: {
    account: 'Account',
    cart: 'MarketCart',
    checkout: 'MarketToOrder',
    coupons: 'CouponsWrapper',
    needKnow: 'MarketNeedKnow',
  },
  bannerHeight: (width) => width * 0.362,
  homeNeedsLogin: false,
  pickerClosesOnFailure: false,
  pickerAdjustsToStock: true,
};
