/*
 * Shows the amount handed over in the navigation params and asks the server to pay it out. Less
 * than one yuan opens a dialog instead of sending anything. The request names no amount. If a
 * reply is lost, the wallet is read to find out whether the withdrawal was taken, and only then is
 * success or failure told. Success closes the screen and fires an event for listeners elsewhere.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { isReplyLost } from '@/app/http/response';
import { toast, toastError, toastFailure } from '@/app/toast';
import { WalletPicture } from '@/assets/wallet/WalletPicture';
import { colors } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, PillButton, Text, WhiteScreen } from '@/components/uiKit';
import { getUsersWalletAPI, postUsersDrawBillAPI } from '../walletApi';
import { WithdrawMinimumDialog } from './WithdrawMinimumDialog';

const MINIMUM_YUAN = 1;

/**
 * Judges by the balance: a request goes out only from 1 yuan up, so less than that afterwards
 * means the money has left. A failed read or a missing amount gives false, since NaN is not below
 * 1.
 */
async function isWithdrawn() {
  const res = await getUsersWalletAPI({ isQuiet: true });
  return res.isOk && Number(res.data.data?.waitDrawAmount) < MINIMUM_YUAN;
}

export class CanWithdrawCashScreen extends WhiteScreen<'CanWithdrawCash', { showMinimum?: boolean }> {
  /** A withdrawal went out without an answer. */
  private isUnsure = false;

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back bottomLine title="可提现" />;
  }

  override renderBody() {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <WalletPicture />
        <Text style={styles.label}>成交金额</Text>
        <Text style={styles.unit}>
          <Text style={styles.amount}>{this.navigationParams.waitDrawAmount}</Text>元
        </Text>
        <Text style={styles.hint}>(满1元可提现)</Text>
        <PillButton text="提现" height={48} style={styles.button} onPress={this._withdraw} />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return (
      <WithdrawMinimumDialog
        visible={this.state.showMinimum}
        onCancel={() => this.setState({ showMinimum: false })}
      />
    );
  }

  private readonly _withdraw = this.nav.sendAndLeave(async () => {
    const amount = Number(this.navigationParams.waitDrawAmount);
    // Has to come before the comparison: NaN < 1 is false, so a missing amount would otherwise go
    // on to the request.
    if (Number.isNaN(amount)) return toastError('您的可提现金额为0');
    if (amount < MINIMUM_YUAN) return this.setState({ showMinimum: true });

    const res = await postUsersDrawBillAPI();
    // Once true it stays true for the life of the screen. If the first press loses its reply and
    // the second is refused, the second still consults the wallet instead of reporting the
    // refusal.
    this.isUnsure ||= isReplyLost(res);
    // After a lost reply the money may be on its way all the same, and each further attempt is refused.
    if (!res.isOk && !(this.isUnsure && (await isWithdrawn()))) return toastFailure(res);
    toast('提现成功，提现后3日内到账');
    this.close();
    EventBus.fire('withdrawCashSuccess');
  });
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: 44, paddingHorizontal: 24 },
  label: { marginTop: 22, fontSize: 15, color: colors.secondary },
  unit: { marginTop: 6, fontSize: 16, color: colors.ink },
  amount: { fontSize: 40, fontWeight: '700', color: colors.ink },
  hint: { marginTop: 4, fontSize: 12, color: colors.muted },
  button: { alignSelf: 'stretch', marginTop: 40 },
});
