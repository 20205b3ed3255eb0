import CircleCheck from 'lucide-react-native/icons/circle-check';
import { ScrollView, StyleSheet } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import { colors } from '@/components/styles';
import { BlackCommonNavBar, Divider, InitScreen, NavBar, TextButton } from '@/components/uiKit';
import { getOrderAPI } from '../chatApi';
import type { TransferOrder } from '../types';
import { OrderFact, OrderHead } from './orderParts';

export class ChatPayDetailScreen extends InitScreen<'ChatPayDetail', { order?: TransferOrder }> {
  override rootStyle() {
    return styles.root;
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="转账详情" />;
  }

  override getDataByApi() {
    return getOrderAPI(this.navigationParams.orderId);
  }

  override onRefreshSuccess({ data }: Envelope<TransferOrder>) {
    return { order: data };
  }

  override renderSuccessBody() {
    const { toUserId, commodityInfo, created } = this.state.order ?? {};
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <OrderHead
          picture={<CircleCheck size={64} color={colors.white} fill={colors.green} />}
          caption="交易成功"
          amount={commodityInfo?.amount}
        />
        <Divider />
        {sameId(this.ownerInfo.userId, toUserId) ? (
          <OrderFact label="收款方式" value="钱包" onPress={() => navigation.push('AccountDetails')} />
        ) : (
          <OrderFact label="付款方式" />
        )}
        <OrderFact label="转账说明" value={commodityInfo?.remark} />
        <OrderFact label="交易时间" value={created} />
        <OrderFact label="订单编号" value={this.navigationParams.orderId} />
        <Divider style={styles.lastRule} />
        <TextButton
          text="对此订单有疑问？"
          style={styles.help}
          onPress={() => navigation.push('MarketKeFu')}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  root: { backgroundColor: colors.white },
  page: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: NavBar.IphoneXTH },
  lastRule: { marginTop: 16, marginBottom: 'auto' },
  help: { alignSelf: 'center', padding: 20, fontSize: 13, color: colors.blue },
});
