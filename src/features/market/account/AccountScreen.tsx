/*
 * Shows the user's account page for the equipment shop. `getDataByApi` fetches the account data,
 * `onRefreshSuccess` puts it into `info`, and the rows, the membership bar and the WeChat dialog
 * all read from there. Changes to the user, the cart or the orders start the loading again.
 * Whether the dialog is open is kept apart from the loaded data.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { isTattoo } from '@/app/roles';
import { WeixinIdDialog } from '@/components/contact/WeixinIdDialog';
import { whiteGridStyles } from '@/components/screens/WhiteGridScreen';
import { pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, InitScreen } from '@/components/uiKit';
import { getAccountInfoAPI, type MarketAccountInfo } from '../api';
import { SuperMemberTipBar } from '../components/SuperMemberTipBar';
import { membershipLinkText } from '../membership';
import { equipmentStore } from '../storefront';
import { AccountRows } from './AccountRows';

interface State {
  info: MarketAccountInfo;
  showWxDialog: boolean;
}

export class AccountScreen extends InitScreen<'Account', State> {
  override getInitState(): State {
    // `info` starts as an empty object, so its fields can be read before the first reply.
    return { info: {}, showWxDialog: false };
  }

  override onMount() {
    this.listen('userInfoChange', this.reInit);
    // The cart count is not taken from the event; the page loads its data again, so the badge
    // follows the server's figure.
    this.listen('cartCount', this.reInit);
    this.listen('orderChanged', this.reInit);
  }

  override getDataByApi() {
    return getAccountInfoAPI();
  }

  /**
   * A reply without `data` becomes an empty object, since `renderSuccessBody` takes fields out of
   * `info` directly.
   */
  override onRefreshSuccess({ data = {} }: Envelope<MarketAccountInfo>) {
    return { info: data };
  }

  override rootStyle() {
    return whiteGridStyles.white;
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar title="个人账户" back />;
  }

  /**
   * The membership bar appears only for users whom `isTattoo` accepts, and a missing saving is
   * passed on as 0.
   */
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

  /**
   * The number comes from the same `info` as the rows, so it is undefined until a reply has
   * brought it.
   */
  override renderFloatViews() {
    const { info, showWxDialog } = this.state;
    return (
      <WeixinIdDialog remembersCopy visible={showWxDialog} wxNum={info.wxNum} onClose={this._hideDialog} />
    );
  }

  /**
   * An arrow function in a field keeps `this` bound when the dialog calls it, and stays the same
   * function on each render.
   */
  private readonly _hideDialog = () => this.setState({ showWxDialog: false });
}

const styles = StyleSheet.create({
  tip: { marginTop: 20, marginHorizontal: pageMargin2, borderRadius: 6, overflow: 'hidden' },
});
