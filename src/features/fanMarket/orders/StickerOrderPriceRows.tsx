/*
 * Draws the price block that the sticker shop's checkout and order page share: goods, coupon, full
 * reduction, postage and total. It calculates no totals; the amounts come ready in `props.data`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider } from '@/components/uiKit';
import { postageGap } from '@/features/market/checkout/checkoutRules';
import { money } from '@/features/market/money';
import {
  CouponRow,
  PriceRow,
  TotalLine,
  UsedCouponRow,
  type PriceSummaryProps,
} from '@/features/market/order/priceRows';
import type { Postage } from '@/features/market/order/types';

function PostageRow({ postage }: { postage?: Postage }) {
  // A gap that is not empty means that postage is due, so the row shows the gap and the cost.
  // Otherwise it reads 包邮, with a note if a postage coupon brought that about.
  const gap = postageGap(postage);
  if (gap) return <PriceRow label="邮费" note={`（${gap}）`} value={money(postage?.cost, '¥')} />;
  return <PriceRow label="邮费" note={postage?.usePostal ? '（已使用包邮券）' : ''} value="包邮" />;
}

export function StickerOrderPriceRows(props: PriceSummaryProps) {
  // The defaults stand in for undefined but not for null. A reduction of 20 reads -￥20, and one of
  // 0 reads ￥0 without the minus; a lack of 5 adds the note （差5元满减）.
  const { amount, coupon, postage, needPay, cashBackAmount = 0, cashBackAmountLack = 0 } = props.data;
  return (
    <View style={styles.rows}>
      <PriceRow label="商品金额" value={money(amount)} />
      <CouponRow {...props} />
      <PriceRow
        label="满减"
        note={cashBackAmountLack > 0 ? `（差${cashBackAmountLack}元满减）` : ''}
        value={`${cashBackAmount > 0 ? '-￥' : '￥'}${cashBackAmount}`}
      />
      <PostageRow postage={postage} />
      <UsedCouponRow coupon={coupon} />
      <Divider inset={pageMargin2} style={styles.rule} />
      <TotalLine label="合计：" amount={needPay} />
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 11, backgroundColor: colors.white },
  rule: { marginTop: 6 },
});
