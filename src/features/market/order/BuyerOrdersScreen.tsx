import Headset from 'lucide-react-native/icons/headset';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import type { RouteName } from '@/app/navigation/routeParams';
import { CloseTipDialog } from '@/components/dialogs/TipDialog';
import type { TabsState } from '@/components/screens/TabsFrame';
import { PillButton, WhiteTabsScreen } from '@/components/uiKit';
import { copyThenOpenWeixin } from '@/components/weixinCopy';
import { FanMarketService } from '@/features/fanMarket/service/FanMarketService';

interface State extends TabsState {
  keFuWeiXin?: string;
  showWxDialog: boolean;
  /** Stays set for the screen's life. */
  isCopy: boolean;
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
    return { index: 0, routes: this._getTitles(), keFuWeiXin, showWxDialog: false, isCopy: false };
  }

  override renderFloatViews() {
    const { keFuWeiXin, showWxDialog, isCopy } = this.state;
    return (
      <>
        <PillButton
          floating
          text="客服"
          icon={Headset}
          height={34}
          style={styles.service}
          onPress={this.showWxDialog}
        />
        <CloseTipDialog
          visible={showWxDialog}
          title="微信号"
          content={keFuWeiXin}
          rightTitle={isCopy ? '已复制，打开微信 >' : '复制微信'}
          onCancel={this._hideWxDialog}
          onConfirm={this._copyOrOpen}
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

  private readonly _copyOrOpen = () =>
    copyThenOpenWeixin({
      wxNum: this.state.keFuWeiXin,
      isCopy: this.state.isCopy,
      onCopied: () => this.setState({ isCopy: true }),
      onOpen: this._hideWxDialog,
    });
}

const styles = StyleSheet.create({
  service: {
    position: 'absolute',
    right: 0,
    bottom: 120,
    width: 73,
    borderTopRightRadius: 0,
    borderBottomRightRadius: 0,
  },
});
