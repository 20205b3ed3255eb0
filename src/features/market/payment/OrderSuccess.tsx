/*
 * Shows what follows a paid order: the notice in the header's place and two welfare cards below
 * it. The page draws at once with a default limit, while a request started on mount fetches the
 * real one. Both cards build their links from the order id in `navigationParams`, one for a WeChat
 * share and one for a web view.
 */
import { StyleSheet, View } from 'react-native';
import { UMSocial } from '@/app/host/UMSocial';
import { navigation } from '@/app/navigation/navigation';
import { imageUrl } from '@/app/upload/pictures';
import { pageBgColor, pageMargin2 } from '@/components/styles';
import { Screen } from '@/components/uiKit';
import { getPaySuccessWelfareAPI } from '../order/orderApi';
import { lotteryLink, redPacketLink } from '../order/orderLinks';
import { equipmentOrders } from '../order/OrderShop';
import type { PayWelfare } from '../order/types';
import { PaidNotice } from './PaidNotice';
import { WELFARE_GAP, WelfareCard } from './WelfareCard';

interface State {
  welfare: PayWelfare;
}

export class OrderSuccess extends Screen<'OrderSuccess', State> {
  override getInitState(): State {
    // This stands until the request succeeds, and for good if it fails: the first card then reads
    // 最高可得300元.
    return { welfare: { shareWelfareTopLimit: 300 } };
  }

  override onMount() {
    void this.loadWelfare();
  }

  override rootStyle() {
    return styles.page;
  }

  override renderHeader() {
    return <PaidNotice shop={equipmentOrders} orderId={this.navigationParams.orderId} />;
  }

  override renderBody() {
    return (
      <View style={styles.cards}>
        <WelfareCard
          title="分享红包"
          offer={{ before: '最高可得', prize: this.state.welfare.shareWelfareTopLimit, after: '元' }}
          hint="分享朋友后获得"
          action="发红包"
          onPress={this._redPacket}
        />
        <WelfareCard
          title="转盘抽奖"
          offer={{ prize: '100%', after: '中奖' }}
          hint="订单越大，奖品越大"
          action="去抽奖"
          onPress={this._draw}
        />
      </View>
    );
  }

  private async loadWelfare() {
    const res = await getPaySuccessWelfareAPI(this.navigationParams.orderId);
    // A failure is passed over without a message. On success the whole object is replaced, so the
    // default limit does not fill in for a missing field.
    if (res.isOk && res.data.data) this.setState({ welfare: res.data.data });
  }

  /**
   * The order id is encoded in the link: `a&b` becomes `_id=a%26b`.
   */
  private readonly _redPacket = () =>
    UMSocial.shareWeiXin({
      title: '器材红包领不停，最高可得800。',
      desc: 'Quorlin正品器材商城，特价秒杀进行中~',
      img_url: imageUrl('wx_share_icon/hongbao.jpg'),
      link_url: redPacketLink(this.navigationParams.orderId),
    });

  private readonly _draw = () =>
    navigation.push('WebView', { uri: lotteryLink(this.navigationParams.orderId), title: '转盘抽奖' });
}

const styles = StyleSheet.create({
  page: { backgroundColor: pageBgColor },
  cards: { flexDirection: 'row', gap: WELFARE_GAP, padding: pageMargin2 },
});
