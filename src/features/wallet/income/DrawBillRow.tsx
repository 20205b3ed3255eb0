/*
 * Shows one withdrawal bill as a card of three lines: an order number, the amount and the time.
 * The rows of the withdrawal lists build it through their `renderItem`, and it keeps no state.
 * Layout comes from the shared `rowStyles`; the amount's red is its own.
 */
import { StyleSheet, View } from 'react-native';
import { dateStrFormat } from '@/components/dateFormat';
import { colors } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import type { DrawBillItem } from '../types';
import { rowStyles } from './rowStyles';

/**
 * A bill can cover several orders, but the card shows the first id alone: `['A1', 'A2']` reads
 * "订单号：A1". With a missing or empty `billIds` the label stays and nothing follows it.
 */
export function DrawBillRow({ bill: { billIds, amount, createdTime } }: { bill: DrawBillItem }) {
  return (
    <View style={[rowStyles.card, rowStyles.band]}>
      <View style={rowStyles.line}>
        <Text style={rowStyles.text}>{`订单号：${billIds?.[0] ?? ''}`}</Text>
      </View>
      <Divider />
      <View style={rowStyles.line}>
        <Text style={rowStyles.text}>
          {'金    额：'}
          <Text style={styles.amount}>{amount}</Text>元
        </Text>
      </View>
      <Divider />
      <View style={rowStyles.line}>
        <Text style={rowStyles.small}>交易时间</Text>
        <Text style={rowStyles.small}>{dateStrFormat(createdTime, 'YYYY-MM-DD HH:mm')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { fontSize: 16, fontWeight: '600', color: colors.red },
});
