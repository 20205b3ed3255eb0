import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { isTattoo } from '@/app/roles';
import { CloseTipDialog } from '@/components/dialogs/TipDialog';
import { whiteGridStyles } from '@/components/screens/WhiteGridScreen';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { copyThenOpenWeixin } from '@/components/weixinCopy';
import { getAccountInfoAPI, type MarketAccountInfo } from '@/features/wallet/membership/api';
import { SuperMemberTipBar } from '../components/SuperMemberTipBar';
import { membershipLinkText } from '../membership';
import { equipmentStore } from '../storefront';
import { AccountRows } from './AccountRows';

interface State {
  info: MarketAccountInfo;
  showWxDialog: boolean;
  /** Stays set for the life of the screen. */
  isCopy: boolean;
}

export class AccountScreen extends InitScreen<'Account', State> {
  override getInitState(): State {
    return { info: {}, showWxDialog: false, isCopy: false };
  }

  override getDataByApi() {
    return getAccountInfoAPI();
  }

  override onRefreshSuccess({ data = {} }: Envelope<MarketAccountInfo>) {
    return { info: data };
  }

  override rootStyle() {
    return whiteGridStyles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar title="个人账户" back />;
  }

  override renderSuccessBody() {
    const { cartCount, membership, saveMoney = 0 } = this.state.info;
    return (
      <>
        <AccountRows
          shop={equipmentStore}
          cartCount={cartCount}
          onKeFuPress={() => this.setState({ showWxDialog: true })}
        />
        {isTattoo(this.ownerInfo) && (
          <View style={styles.tip}>
            <SuperMemberTipBar price={saveMoney} rightTitle={membershipLinkText(membership)} />
          </View>
        )}
      </>
    );
  }

  override renderFloatViews() {
    const { info, showWxDialog, isCopy } = this.state;
    return (
      <CloseTipDialog
        visible={showWxDialog}
        title="微信号"
        content={info.wxNum}
        rightTitle={isCopy ? '已复制，打开微信 >' : '复制微信'}
        onCancel={this._hideDialog}
        onConfirm={this._copy}
      />
    );
  }

  private readonly _hideDialog = () => this.setState({ showWxDialog: false });

  private readonly _copy = () =>
    copyThenOpenWeixin({
      wxNum: this.state.info.wxNum,
      isCopy: this.state.isCopy,
      onCopied: () => this.setState({ isCopy: true }),
      onOpen: this._hideDialog,
    });
}

const styles = StyleSheet.create({
  tip: { marginTop: 20, marginHorizontal: pageMargin2, borderRadius: 6, overflow: 'hidden' },
});
