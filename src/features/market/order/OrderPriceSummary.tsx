/*
 * Draws the price part of an order page: coupon, postage and used coupon, then a rule and a total.
 * `Summary` holds the rows that don't vary, and the two exported forms differ only in the total
 * they pass as its children. Amounts stay in tenths of a yuan until they are formatted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, pageMargin2 } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { postageGap } from '../checkout/checkoutRules';
import { money } from '../money';
import { unitCount } from '../skuMap';
import { Membership } from '../types';
import { CouponRow, PriceRow, TotalLine, UsedCouponRow, type PriceSummaryProps } from './priceRows';
import type { Postage } from './types';

/**
 * A level with no entry here falls back on the plain "优惠".
 */
const DISCOUNT_LABELS: Record<number, string> = {
  [Membership.common]: '普通会员优惠',
  [Membership.super]: '超级会员优惠',
};

function PostageRow({ postage }: { postage?: Postage }) {
  // A gap means that postage is charged: a cost of 120 shows as "¥12", with the gap in brackets.
  // Without one the row shows "¥0" with "¥12" struck through, and the note tells a postal coupon
  // from free postage.
  const gap = postageGap(postage);
  const cost = money(postage?.cost, '¥');
  if (gap) return <PriceRow label="邮费" note={`（${gap}）`} value={cost} />;
  const note = postage?.usePostal ? '（已使用会员包邮券）' : '（已包邮）';
  return <PriceRow label="邮费" note={note} struck={postage && cost} value="¥0" />;
}

/**
 * `children` is split off, so the remaining props can be spread on the coupon row without it.
 */
function Summary({ children, ...props }: PriceSummaryProps & { children: ReactNode }) {
  return (
    <View style={styles.summary}>
      <CouponRow {...props} />
      <PostageRow postage={props.data.postage} />
      <UsedCouponRow coupon={props.data.coupon} />
      <Divider inset={pageMargin2} style={styles.rule} />
      {children}
    </View>
  );
}

/** The price rows of an equipment order. */
export function OrderPriceSummary(props: PriceSummaryProps) {
  const { skus, needPay } = props.data;
  return (
    <Summary {...props}>
      <TotalLine label={`共${unitCount(skus)}件商品 合计：`} amount={needPay} />
    </Summary>
  );
}

/** The same rows, with a total that shows what membership saves. */
export function MemberDiscountSummary(props: PriceSummaryProps) {
  // The defaults let an order without savings or level still add up. With 1800 to pay and 200
  // saved, the rows read ￥180 paid, ￥200 in total and ￥20 saved. Both are made numbers before
  // adding, or text amounts would be joined to "1800200".
  const { needPay = 0, totalSaveMoney = 0, membership = 0 } = props.data;
  return (
    <Summary {...props}>
      <TotalLine label="实付：" amount={needPay}>
        <View style={styles.before}>
          <Text style={styles.sum}>总计 {money(Number(needPay) + Number(totalSaveMoney))}</Text>
          <Text style={styles.saving}>
            （{DISCOUNT_LABELS[membership] ?? '优惠'}
            {money(totalSaveMoney)}）
          </Text>
        </View>
      </TotalLine>
    </Summary>
  );
}

const styles = StyleSheet.create({
  summary: { paddingTop: 11, backgroundColor: colors.white },
  rule: { marginTop: 6 },
  before: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  sum: { fontSize: 13 },
  saving: { fontSize: 12, color: colors.muted },
});
