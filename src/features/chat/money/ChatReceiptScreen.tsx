import CircleX from 'lucide-react-native/icons/circle-x';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HXUtils } from '@/app/host/HXUtils';
import type { ReceiptMessage } from '@/app/host/modules/messaging';
import { ACTION_FAILED, toastError, toastFailure } from '@/app/toast';
import { colors, commonStyles } from '@/components/styles';
import { Avatar, IconButton, Input, MoneyInput, PillButton, Text, WhiteScreen } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { createOrderAPI } from '../chatApi';

interface State {
  /** Yuan, as typed. */
  amount: string;
  remark: string;
}

const isValid = ({ amount, remark }: State) => Number(amount) > 0 && remark !== '';

/** Asks the other side of a conversation of the host's chat for money. */
export class ChatReceiptScreen extends WhiteScreen<'ChatReceipt', State> {
  override getInitState() {
    return { amount: '', remark: '' };
  }

  override getHeaderProps() {
    return { back: true };
  }

  override renderBody() {
    const { avatar, nickname = '' } = this.navigationParams;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={[commonStyles.center, styles.payer]}>
          <Avatar diameter={54} source={avatar} />
          <Text style={styles.payerLine}>{`向 ${nickname} 收款`}</Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.label}>收款金额</Text>
          <MoneyInput
            placeholder="输入金额（元）"
            value={this.state.amount}
            style={styles.input}
            onChangeText={(amount) => this.setState({ amount })}
          />
          <IconButton
            icon={CircleX}
            label="清空金额"
            size={20}
            color={colors.white}
            fill={colors.faint}
            style={styles.clear}
            onPress={() => this.setState({ amount: '' })}
          />
        </View>
        <View style={styles.row}>
          <Text style={styles.label}>说明理由</Text>
          <Input
            multiline={isAndroid}
            placeholder="填写信息"
            value={this.state.remark}
            style={styles.input}
            onChangeText={(remark) => this.setState({ remark })}
          />
        </View>
        <PillButton
          text="确认收款"
          height={46}
          style={[styles.confirm, !isValid(this.state) && styles.faded]}
          onPress={this._request}
        />
      </ScrollView>
    );
  }

  private readonly _request = this.nav.sendAndLeave(async () => {
    if (!isValid(this.state)) return;
    const { userId } = this.navigationParams;
    const { amount, remark } = this.state;
    const res = await createOrderAPI(userId, amount, remark);
    if (!res.isOk) return toastFailure(res);
    const { order_id, status } = res.data.data ?? {};
    if (!order_id) return toastError(ACTION_FAILED);

    const message: ReceiptMessage = { userId, amount, remark, order_id, status };
    HXUtils.sendReceiptMessage(JSON.stringify(message));
    this.close();
  });
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  payer: { gap: 12, paddingVertical: 30 },
  payerLine: { fontSize: 15, color: colors.ink, textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingVertical: 12,
    gap: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 15, lineHeight: 32, color: colors.ink },
  input: { flex: 1, minHeight: 32, maxHeight: 120, padding: 0, paddingVertical: 6, fontSize: 15 },
  clear: { height: 32 },
  confirm: { marginVertical: 36 },
  faded: { opacity: 0.4 },
});
