/*
 * Draws one order as a card in a list: who sells it, its state, its lines and its total. A press
 * on the upper part opens the order's page by the route that `shop` names. The action buttons lie
 * outside that pressable part, so they don't open the page as well, and they get the card's props
 * unchanged, dialog callbacks included.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { marketColors } from '@/assets/market/marketColors';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Divider, Text, Touchable } from '@/components/uiKit';
import { unitCount } from '../skuMap';
import { OrderCardActions, type OrderCardProps } from './actionRows';
import { LineAmount, LineFrame, lineStyles } from './lineParts';
import { getStatusStr } from './marketOrderUtils';
import { TotalLine } from './priceRows';

/**
 * The order number is cut to its last ten characters: "order-1234567890" shows as "1234567890". A
 * shorter id shows whole, and a missing one as nothing.
 */
const SHOWN_DIGITS = 10;

/**
 * Being memoized, the card redraws only when a prop changes identity. An order must therefore be
 * replaced by a new object, not changed in place. Each line shows the price of one unit here,
 * while the order's own page multiplies by the quantity.
 */
export const MarketOrderCard = memo(function MarketOrderCard(props: OrderCardProps) {
  const { _id, status, cancel, skus = [], supplier, created, needPay } = props.data;
  // Built once and placed in one of two spots. With a supplier it stands beside the name, and the
  // number row ends in the date. Without one it takes the date's place, and the date isn't shown.
  const statusText = <Text style={styles.status}>{getStatusStr(status, skus, cancel)}</Text>;
  return (
    <View style={styles.card}>
      <Touchable activeOpacity={0.8} onPress={() => navigation.push(props.shop.routes.detail, { _id })}>
        {supplier && (
          <>
            <View style={[commonStyles.row, styles.head]}>
              <Text numberOfLines={1} style={styles.supplier}>
                {supplier.name}
              </Text>
              {statusText}
            </View>
            <Divider />
          </>
        )}
        <View style={[commonStyles.row, styles.head]}>
          <Text style={styles.fact}>订单号：{String(_id ?? '').slice(-SHOWN_DIGITS)}</Text>
          {supplier ? <Text style={styles.fact}>{dateStrFormat(created, 'YYYY-MM-DD')}</Text> : statusText}
        </View>
        <View style={styles.lines}>
          {skus.map((line, index) => (
            <LineFrame key={index} pic={line.pic} style={styles.line}>
              <Text numberOfLines={3} style={[lineStyles.title, commonStyles.fill]}>
                {line.title}
              </Text>
              <LineAmount amount={line.price} line={line} />
            </LineFrame>
          ))}
        </View>
        <TotalLine label={`共${unitCount(skus)}件商品 合计：`} sign="¥" amount={needPay} />
      </Touchable>
      <OrderCardActions {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 10, backgroundColor: colors.white },
  head: { height: 42, justifyContent: 'space-between', gap: 12, paddingHorizontal: pageMargin2 },
  supplier: { flexShrink: 1, fontSize: 14, fontWeight: '600', color: colors.ink },
  status: { fontSize: 13, color: marketColors.price },
  fact: { fontSize: 12, color: colors.muted },
  lines: { gap: 2 },
  line: { backgroundColor: colors.ground },
});
