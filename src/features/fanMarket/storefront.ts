/*
 * Describes the sticker shop to the shared market components: its cart, its routes and the few
 * switches in which it behaves differently.
 */
import type { Storefront } from '@/features/market/storefront';
import { fanCartApi } from './api';

export const stickerStore: Storefront = {
  cartApi: fanCartApi,
  routes: {
    account: 'FanMarketAccount',
    cart: 'FanMarketCart',
    checkout: 'FanMarketToOrder',
    coupons: 'FanMarketCouponsWrapper',
    needKnow: 'FanMarketNeedKnow',
  },
  // Keeps a ratio of 690 to 250: a banner 345 wide is 125 high.
  bannerHeight: (width) => (width * 250) / 690,
  homeNeedsLogin: true,
  pickerClosesOnFailure: true,
  pickerAdjustsToStock: false,
};
