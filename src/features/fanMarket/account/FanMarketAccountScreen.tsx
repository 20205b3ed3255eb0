/*
 * Shows the sticker shop's account page, whose one piece of loaded state is the cart count.
 * Changes to the cart or to orders reload it, and the customer service row is passed on to a
 * service component floating beside the body.
 */
import { createRef } from 'react';
import type { Envelope } from '@/app/http/response';
import { whiteGridStyles } from '@/components/screens/WhiteGridScreen';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { AccountRows } from '@/features/market/account/AccountRows';
import { getAccountInfoAPI } from '../api';
import { FanMarketService } from '../service/FanMarketService';
import { stickerStore } from '../storefront';

interface State {
  cartCount?: number;
}

export class FanMarketAccountScreen extends InitScreen<'FanMarketAccount', State> {
  private readonly service = createRef<FanMarketService>();

  override onMount() {
    // The event's own value is not used for the count; the server is asked again.
    this.listen('cartCount', this.reInit);
    this.listen('orderChanged', this.reInit);
  }

  override getDataByApi() {
    return getAccountInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<State>) {
    return { cartCount: data?.cartCount };
  }

  override rootStyle() {
    return whiteGridStyles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar title="个人账户" back />;
  }

  override renderSuccessBody() {
    return <AccountRows shop={stickerStore} cartCount={this.state.cartCount} onKeFuPress={this._toKeFu} />;
  }

  override renderFloatViews() {
    return <FanMarketService ref={this.service} />;
  }

  /**
   * The ref is empty until the float views are mounted, and a press before that does nothing.
   */
  private readonly _toKeFu = () => this.service.current?.contact();
}
