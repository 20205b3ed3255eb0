import { ScrollView, StyleSheet, View } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import { collectMoneyLink } from '@/app/links';
import { ACTION_FAILED, toastError, toastFailure } from '@/app/toast';
import { RowTextArea } from '@/components/forms/rows';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, PillButton, Screen } from '@/components/uiKit';
import { postTransferAccountCreateAPI } from '../cardApi';

interface State {
  money: string;
  reason: string;
}

const isAmount = (text: string) => /^[\d.]+$/.test(text) && Number(text) > 0;

/** Shares a page on which a customer outside the app can pay. */
export class CollectMoneyScreen extends Screen<'CollectMoney', State> {
  override getInitState() {
    return { money: '', reason: '' };
  }

  override getHeaderProps() {
    return { back: true, title: '向客户收款' };
  }

  override renderBody() {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          <RowTextArea
            label="填写收款金额"
            placeholder="输入金额（元）"
            value={this.state.money}
            style={styles.money}
            onChangeText={(money) => this.setState({ money })}
          />
          <Divider inset={pageMargin2} />
          <RowTextArea
            label="添加收款理由"
            placeholder="输入收款理由"
            value={this.state.reason}
            onChangeText={(reason) => this.setState({ reason })}
          />
        </View>
        <PillButton text="发起收款" height={46} style={styles.button} onPress={this._collect} />
      </ScrollView>
    );
  }

  private readonly _collect = this.nav.sendAndLeave(async () => {
    const { reason } = this.state;
    const money = this.state.money.trim();
    if (!isAmount(money)) return toastError('请输入金额');
    if (!reason) return toastError('请输入收款理由');

    const res = await postTransferAccountCreateAPI(money, reason);
    if (!res.isOk) return toastFailure(res);
    const orderId = res.data.data?._id;
    if (!orderId) return toastError(ACTION_FAILED);
    if (this.nav.isGone) return;
    void UMSocial.shareWeiXin({
      title: 'Quorlin正在向您收款',
      desc: `您需要支付${money}元`,
      link_url: collectMoneyLink(orderId),
    });
  });
}

const styles = StyleSheet.create({
  form: { marginTop: 10, backgroundColor: colors.white },
  money: { height: 40, fontSize: 22, lineHeight: 32 },
  button: { margin: 24 },
});
