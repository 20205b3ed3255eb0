/*
 * A form that binds a bank card to the wallet. The number and name are typed, the bank is picked
 * in a dialog, and all of it lives in the screen's state until the header button sends it. The
 * bank is held as its code and looked up again for display. After a success the user's own record
 * is renewed and as many screens close as the opener asked for; after a failure the form stays as
 * it was.
 */
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { renewOwnRecord } from '@/app/ownRecord';
import { toast, toastError, toastFailure } from '@/app/toast';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import {
  Arrow,
  CommonWithoutBottomLineNavBar,
  Divider,
  Input,
  Text,
  Touchable,
  WhiteScreen,
} from '@/components/uiKit';
import { postWalletBindCardAPI } from '../walletApi';
import { BankListDialog } from './BankListDialog';
import { findBank } from './banks';

interface State {
  /**
   * Sent just as typed, spaces included; nothing here trims or regroups it.
   */
  cardNum: string;
  name: string;
  /** The chosen bank's code. */
  bank: string;
  showBanks: boolean;
}

const RULES =
  '1.银行卡开户人信息必须用填写的姓名一致，才能提现。\n2.开户银行、卡号必须准确无误，否则无法提现。\n3.银行卡仅支持储蓄卡，请不要填写信用卡。\n4.绑定62开头，有银联标识的储蓄卡，提现更及时。';

export class BandingBankCardScreen extends WhiteScreen<'BandingBankCard', State> {
  override getInitState(): State {
    return { cardNum: '', name: '', bank: '', showBanks: false };
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        bottomLine
        title="绑定银行卡"
        rightTitle="绑定"
        rightTitleStyle={styles.confirm}
        rightEvent={this._bind}
      />
    );
  }

  override renderBody() {
    // Undefined until a listed code is chosen; the row then shows the prompt in the placeholder
    // colour.
    const bank = findBank(this.state.bank);
    // With "handled", a tap on the bank row works while the keyboard is up. By default the first
    // tap would only put the keyboard away.
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Text style={styles.lead}>请填写银行卡信息，用于收取定金</Text>
        <View style={styles.frame}>
          <Touchable style={[commonStyles.row, styles.bankLine]} onPress={this._showBanks}>
            <Text style={[styles.bank, !bank && styles.unset]}>{bank?.name ?? '选择银行'}</Text>
            <Arrow />
          </Touchable>
          <Divider />
          <Input
            multiline
            placeholder="请输入银行卡号"
            value={this.state.cardNum}
            style={styles.input}
            onChangeText={(cardNum) => this.setState({ cardNum })}
          />
          <Divider />
          <Input
            multiline
            placeholder="请输入姓名"
            value={this.state.name}
            style={styles.input}
            onChangeText={(name) => this.setState({ name })}
          />
        </View>
        <Text style={styles.notice}>注意</Text>
        <Text style={styles.rules}>{RULES}</Text>
      </ScrollView>
    );
  }

  /**
   * Choosing stores the code and closes the list in one update. Cancelling touches only
   * `showBanks`, so an earlier choice survives.
   */
  override renderFloatViews() {
    return (
      <BankListDialog
        visible={this.state.showBanks}
        onChoose={(bank) => this.setState({ bank, showBanks: false })}
        onCancel={() => this.setState({ showBanks: false })}
      />
    );
  }

  /**
   * The keyboard goes first, or it would stay up together with the bank list.
   */
  private readonly _showBanks = () => {
    Keyboard.dismiss();
    this.setState({ showBanks: true });
  };

  /**
   * A field initialiser, so `this.nav` has to be usable as soon as the base constructor is done.
   * The tests expect this wrapper to turn a double press into one request, and the form to take no
   * taps while that runs.
   */
  private readonly _bind = this.nav.sendAndLeave(async () => {
    // Read once before the request, so what was checked is also what is sent.
    const { cardNum, name, bank } = this.state;
    // The checks follow the form from number to name to bank and stop at the first gap, so one
    // press gives one message.
    if (!cardNum) return toastError('输入银行卡号');
    if (!name) return toastError('请输入姓名');
    if (!bank) return toastError('请选择银行');

    const res = await postWalletBindCardAPI(cardNum, name, bank);
    if (!res.isOk) return toastFailure(res);
    toast('绑定成功');
    // Not awaited, so the screen closes without waiting for the renewal.
    void renewOwnRecord();
    // A `backTime` of 2 closes this form and the screen below it. A missing one becomes NaN and,
    // like 0, falls back to 1.
    this.closeScreens(Number(this.navigationParams.backTime) || 1);
  });
}

const styles = StyleSheet.create({
  confirm: { fontSize: 15, fontWeight: '600', color: colors.accent },
  page: { padding: pageMargin2 },
  lead: { marginVertical: 6, fontSize: 14, color: colors.secondary },
  frame: { marginTop: 10, borderWidth: 1, borderColor: colors.mist, borderRadius: 8 },
  bankLine: { height: 50, paddingHorizontal: 12 },
  bank: { flex: 1, fontSize: 15 },
  unset: { color: colors.placeholder },
  input: { height: 50, paddingHorizontal: 12, paddingVertical: 14, fontSize: 15, lineHeight: 22 },
  notice: { marginTop: 26, fontSize: 14, fontWeight: '600', color: colors.ink },
  rules: { marginTop: 6, fontSize: 12, lineHeight: 22, color: colors.muted },
});
