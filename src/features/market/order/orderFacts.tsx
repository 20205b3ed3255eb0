/*
 * Draws the facts of an order that the buyer can no longer edit, as white blocks under each other:
 * the receiver with the delivery address, then the number, the time and the remark. Both
 * components keep no state and render straight from the order they are given.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { deliveryLine, replaceLineBreak } from '../address/addressRules';
import type { MallOrder } from './types';

export function Receiver({ address }: Pick<MallOrder, 'address'>) {
  // An order with no address, or with an empty object for one, gets no block at all instead of
  // bare labels.
  if (!address?.receiver_name) return null;
  return (
    <View style={[commonStyles.row, styles.block, styles.receiver]}>
      <MapPin size={20} color={colors.accent} />
      <View style={styles.lines}>
        <View style={[commonStyles.row, styles.person]}>
          <Text numberOfLines={1} style={[styles.name, commonStyles.fill]}>
            收货人：{address.receiver_name}
          </Text>
          <Text style={styles.name}>{address.phone}</Text>
        </View>
        <Text style={styles.fact}>地址: {replaceLineBreak(deliveryLine(address))}</Text>
      </View>
    </View>
  );
}

/**
 * Only the order number is selectable, so that it can be copied. Without a remark its label still
 * stands, alone.
 */
export function OrderFacts({ order: { _id, created, remark } }: { order: MallOrder }) {
  return (
    <>
      <View style={styles.block}>
        <Text selectable style={styles.fact}>
          订单编号：{_id}
        </Text>
        <Text style={styles.fact}>下单时间：{dateStrFormat(created, 'YYYY-MM-DD  HH:mm:ss')}</Text>
      </View>
      <View style={styles.block}>
        <Text style={styles.fact}>备注：{remark}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 6, marginBottom: 10, padding: pageMargin2, backgroundColor: colors.white },
  receiver: { gap: 10 },
  lines: { flex: 1, gap: 6 },
  person: { gap: 10 },
  name: { fontSize: 15, color: colors.ink },
  fact: { fontSize: 13, lineHeight: 19, color: colors.secondary },
});
