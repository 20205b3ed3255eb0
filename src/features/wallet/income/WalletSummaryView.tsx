/*
 * Shows the four amounts of the user's wallet, each leading to its own page, and below them links
 * to the bank card and the account details. The base screen drives it: the initial state gives
 * zeros, `getDataByApi` fetches, and one of the two refresh handlers returns the state to merge. A
 * `withdrawCashSuccess` event runs the same load again. The bank card is looked up separately at
 * the time of the press.
 */
import CreditCard from 'lucide-react-native/icons/credit-card';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastFailure } from '@/app/toast';
import { InitScreen } from '@/components/uiKit';
import type { UserWallet } from '../types';
import { getUsersInfoAPI, getUsersWalletAPI } from '../walletApi';
import { AmountRow, LinkRow } from './summaryRows';

interface Props {
  hasBank?: boolean;
}

interface State {
  wallet: UserWallet;
}

/** The income page of the orders hub. */
export class WalletSummaryView extends InitScreen<never, State, Props> {
  /**
   * Zeros rather than an empty wallet, so that the rows have figures before the first reply.
   */
  override getInitState(): State {
    return { wallet: { unconfirmedAmount: 0, waitDrawAmount: 0, drawingAmount: 0, drawDoneAmount: 0 } };
  }

  override onMount() {
    this.listen('withdrawCashSuccess', this.reInit);
  }

  override getDataByApi() {
    return getUsersWalletAPI();
  }

  /**
   * The reply replaces the whole wallet instead of being merged into the zeros. An amount it
   * leaves out becomes undefined, and its row then shows no figure.
   */
  override onRefreshSuccess({ data: wallet = {} }: Envelope<UserWallet>) {
    return { wallet };
  }

  /**
   * The empty object changes no state, so after a failed reload the earlier amounts stay on show
   * beneath the toast.
   */
  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override renderHeader() {
    return null;
  }

  override renderBody() {
    const { unconfirmedAmount, waitDrawAmount, drawingAmount, drawDoneAmount } = this.state.wallet;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.group}>
          <AmountRow
            title="交易中"
            hint="交易7日后可提现"
            amount={unconfirmedAmount}
            onPress={() => navigation.push('InTrade')}
          />
          <AmountRow
            stressed
            title="交易完成"
            hint="满100元可提现"
            amount={waitDrawAmount}
            onPress={() => navigation.push('CanWithdrawCash', { waitDrawAmount })}
          />
          <AmountRow
            title="提现中"
            hint="提现后3日内到账"
            amount={drawingAmount}
            onPress={() => navigation.push('InWithdraw')}
          />
          <AmountRow
            title="已提现"
            amount={drawDoneAmount}
            onPress={() => navigation.push('HasWithdrawCash')}
          />
        </View>
        <View style={styles.group}>
          <LinkRow
            icon={CreditCard}
            title="我的银行卡"
            note={this.props.hasBank ? '已绑定' : '未绑定'}
            onPress={this._openBankCard}
          />
          <LinkRow icon={ReceiptText} title="账户明细" onPress={() => navigation.push('AccountDetails')} />
        </View>
      </ScrollView>
    );
  }

  /**
   * The press asks the server for the card instead of relying on `hasBank`, which only words the
   * note on the row. A failed request shows a toast and opens nothing.
   */
  private readonly _openBankCard = oneAtATime(async () => {
    const res = await getUsersInfoAPI();
    if (!res.isOk) return toastFailure(res);
    // Whoever has gone on to another page no longer waits for this one.
    if (this.nav.isCovered) return;
    // Each step may be missing, and a missing card leads to the page for binding one.
    const bankcard = res.data.data?.userInfo?.bankcard;
    if (bankcard) this.nav.push('MyBankCard', { bankcard });
    else this.nav.push('BandingBankCard', { backTime: 1 });
  });
}

const styles = StyleSheet.create({
  page: { gap: 12, padding: 12 },
  group: { gap: StyleSheet.hairlineWidth, borderRadius: 10, overflow: 'hidden' },
});
