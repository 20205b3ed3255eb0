/*
 * Loads one order by the id it was opened with and shows it in the block that the order lists use
 * too. The order's number and its time are passed in as children, which places them above the
 * buttons. A submitted review loads the record again, and a failed load is reported in a toast.
 */
import { StyleSheet, View } from 'react-native';
import { getSpecialOrderDetail, type SpecialTattooOrder } from '@/app/api/specialOrders';
import { copyText } from '@/app/clipboard';
import type { ApiResponse, Envelope } from '@/app/http/response';
import { toast, toastFailure } from '@/app/toast';
import { RecordScreen } from '@/components/screens/RecordScreen';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { BlackCommonNavBar, Body, Divider, PillButton, Text } from '@/components/uiKit';
import { OrderBlock } from './OrderBlock';

export class SpecialTattooOrderDetailScreen extends RecordScreen<
  'SpecialTattooOrderDetail',
  SpecialTattooOrder
> {
  override onMount() {
    this.listen('specialTattooCommentSubmitSuccess', this.reInit);
  }

  override renderHeader() {
    return <BlackCommonNavBar back title="订单详情" />;
  }

  override getDataByApi() {
    // The user's own sector goes into the request and into the block below, so the record and its
    // buttons belong to the same side. The lists take the side from their tab instead.
    return getSpecialOrderDetail(this.navigationParams._id, this.ownerInfo.sector);
  }

  override onRefreshFailed(_envelope: Envelope, res: ApiResponse) {
    toastFailure(res);
    return {};
  }

  override renderRecord(order: SpecialTattooOrder) {
    return (
      <Body>
        <OrderBlock order={order} sector={this.ownerInfo.sector}>
          <Divider />
          <View style={styles.facts}>
            <View style={[commonStyles.row, styles.fact]}>
              <Text style={styles.label}>订单编号</Text>
              <Text style={styles.value}>{order._id}</Text>
              <PillButton quiet text="复制" height={24} onPress={this._copyOrderNum} />
            </View>
            <View style={[commonStyles.row, styles.fact]}>
              <Text style={styles.label}>下单时间</Text>
              <Text style={styles.value}>{order.created}</Text>
            </View>
          </View>
        </OrderBlock>
      </Body>
    );
  }

  private readonly _copyOrderNum = () => {
    // Copies the id that the screen was opened with, so the handler doesn't depend on the loaded
    // record.
    copyText(this.navigationParams._id);
    toast('复制成功！');
  };
}

const styles = StyleSheet.create({
  facts: { paddingVertical: 8, paddingHorizontal: pageMargin2 },
  fact: { minHeight: 32, gap: 12 },
  label: { fontSize: 13, color: colors.muted },
  value: { flex: 1, fontSize: 13 },
});
