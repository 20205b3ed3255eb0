import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HXUtils } from '@/app/host/HXUtils';
import type { Envelope } from '@/app/http/response';
import { PLATFORM_AVATAR } from '@/app/links';
import { isOne } from '@/app/records/common';
import { dateStrFormat, type DateInput } from '@/components/dateFormat';
import { colors } from '@/components/styles';
import { Avatar, Divider, InitScreen, NavBar, PillButton, Text } from '@/components/uiKit';
import { getOrderDetailAPI } from '../chatApi';
import { RECEIPT_PAID, type ReceiptOrder } from '../types';
import { OrderFact, OrderHead } from './orderParts';
import { ChatPaySheet, isMeant } from './paySheets';

const fullTime = (time: DateInput) => dateStrFormat(time, 'YYYY年MM月DD日 HH:mm:ss');

/** A request for money, as either side sees it. The one who was asked can pay it here. */
export class ChatReceiptDetailScreen extends InitScreen<'ChatReceiptDetail', { order?: ReceiptOrder }> {
  private readonly paySheet = createRef<ChatPaySheet>();

  override onMount() {
    this.listen('chatPay', ({ success }) => {
      if (success === '1' && isMeant(this.nav)) this.finish();
    });
  }

  override rootStyle() {
    return styles.root;
  }

  override getHeaderProps() {
    return { back: true };
  }

  override getDataByApi() {
    return getOrderDetailAPI(this.navigationParams.orderId);
  }

  override onRefreshSuccess({ data }: Envelope<ReceiptOrder>) {
    return { order: data };
  }

  override renderSuccessBody() {
    const { status, amount, remark, createdTime, payTime } = this.state.order ?? {};
    const isPaid = Number(status) === RECEIPT_PAID;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <OrderHead
          picture={<Avatar diameter={52} source={PLATFORM_AVATAR} />}
          caption="收款方 Quorlin"
          amount={amount}
        >
          <Text style={[styles.status, !isPaid && styles.waiting]}>{isPaid ? '支付成功' : '等待付款'}</Text>
        </OrderHead>
        <Divider />
        <OrderFact label="收款时间：" value={fullTime(createdTime)} />
        <OrderFact label="收款理由：" value={remark} />
        {isPaid && !!payTime && <OrderFact label="支付时间：" value={fullTime(payTime)} />}
      </ScrollView>
    );
  }

  override renderFooter() {
    return (
      <View style={styles.footer}>
        <Text style={styles.tip}>*支付如有问题，请联系Quorlin客服</Text>
        {isOne(this.state.order?.pay) && (
          <PillButton text="立即付款" height={46} onPress={() => this.paySheet.current?.show()} />
        )}
      </View>
    );
  }

  override renderFloatViews() {
    const { orderId } = this.navigationParams;
    return (
      <ChatPaySheet
        ref={this.paySheet}
        order_id={orderId}
        bill_id={this.state.order?.bill_id}
        onOtherOutcome={(_order, success) => success === '1' && this.finish()}
      />
    );
  }

  /** Once the screen has gone, it only tells the chat. */
  private finish() {
    HXUtils.changeReceiptMessage(this.navigationParams.orderId);
    this.close();
  }
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.white },
  page: { paddingHorizontal: 20 },
  status: { fontSize: 14 },
  waiting: { color: colors.accent },
  footer: { gap: 12, padding: 20, paddingBottom: 16 + NavBar.IphoneXTH },
  tip: { fontSize: 12, color: colors.muted, textAlign: 'center' },
});
