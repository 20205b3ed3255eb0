import { createRef } from 'react';
import type { RouteName } from '@/app/navigation/routeParams';
import { WeixinIdDialog } from '@/components/contact/WeixinIdDialog';
import type { TabsState } from '@/components/screens/TabsFrame';
import { WhiteTabsScreen } from '@/components/uiKit';
import { ServiceTab } from '@/components/widgets/ServiceTab';
import { FanMarketService } from '@/features/fanMarket/service/FanMarketService';

interface State extends TabsState {
  keFuWeiXin?: string;
  showWxDialog: boolean;
}

/** Tabs of what the user has bought, under a floating button that leads to the customer service of the tab in front. */
export abstract class BuyerOrdersScreen<Route extends RouteName> extends WhiteTabsScreen<Route, State> {
  /** The place of the sticker shop's tab. That shop has a customer service of its own. */
  protected abstract readonly stickerTab: number;

  private readonly stickerService = createRef<FanMarketService>();

  /** The WeChat id of the other tabs' customer service. It is read once. */
  abstract getServiceWeixin(): string | undefined;

  override getInitState(): State {
    const keFuWeiXin = this.getServiceWeixin();
    return { index: 0, routes: this._getTitles(), keFuWeiXin, showWxDialog: false };
  }

  override renderFloatViews() {
    const { keFuWeiXin, showWxDialog } = this.state;
    return (
      <>
        <ServiceTab bottom={120} onPress={this.showWxDialog} />
        <WeixinIdDialog
          remembersCopy
          visible={showWxDialog}
          wxNum={keFuWeiXin}
          onClose={this._hideWxDialog}
        />
        <FanMarketService ref={this.stickerService} />
      </>
    );
  }

  protected readonly showWxDialog = () => {
    if (this.state.index === this.stickerTab) this.stickerService.current?.contact();
    else this.setState({ showWxDialog: true });
  };

  private readonly _hideWxDialog = () => this.setState({ showWxDialog: false });
}
