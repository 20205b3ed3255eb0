/*
 * Draws the money rows that summaries of an order are put together from: a plain price row, the
 * coupon as a choice or as a deduction, and the total. The rows keep no state and add nothing up.
 * `PriceRow` takes finished text, whereas `TotalLine` hands its raw amount on to `Price`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { marketColors } from '@/assets/market/marketColors';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Arrow, Text, Touchable } from '@/components/uiKit';
import { Price } from '../components/Price';
import { getCouponTitle } from '../coupon/couponTexts';
import type { MarketCoupon } from '../coupon/types';
import { money } from '../money';
import type { OrderPrices } from './types';

export interface PriceSummaryProps {
  data: OrderPrices;
  /** Without it the coupon is only shown. */
  onSelectCoupon?: () => unknown;
}

interface RowProps {
  label: string;
  /** In grey, after the label. */
  note?: string;
  /** What the buyer is spared. */
  struck?: string;
  /**
   * Shown as it is, so the caller formats it and adds any sign.
   */
  value: string;
}

/**
 * The note is rendered even when it is missing, because its flexible width is what pushes the
 * amounts to the right edge.
 */
export function PriceRow({ label, note, struck, value }: RowProps) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={1} style={styles.note}>
        {note}
      </Text>
      {!!struck && <Text style={styles.struck}>{struck}</Text>}
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * The handler decides everything: without it the row takes no press and has no arrow.
 */
export function CouponRow({ data, onSelectCoupon }: PriceSummaryProps) {
  return (
    <Touchable disabled={!onSelectCoupon} style={[commonStyles.row, styles.row]} onPress={onSelectCoupon}>
      <Text style={styles.label}>优惠券</Text>
      <Text numberOfLines={1} style={styles.coupon}>
        {getCouponTitle(data.coupon)}
      </Text>
      {onSelectCoupon && <Arrow />}
    </Touchable>
  );
}

/**
 * An order without a coupon, or with one that has no id, gets no row. The minus sign is added
 * here, so `minus` itself is a positive amount.
 */
export function UsedCouponRow({ coupon }: { coupon?: MarketCoupon }) {
  if (!coupon?._id) return null;
  return (
    <PriceRow label="优惠券" note={`（${getCouponTitle(coupon)}）`} value={`-${money(coupon.minus, '¥')}`} />
  );
}

interface TotalProps {
  label: string;
  /**
   * Two different characters, one full-width and one narrow, so they are not interchangeable in a
   * text comparison.
   */
  sign?: '￥' | '¥';
  amount?: number;
  /** At the left end. */
  children?: ReactNode;
}

/**
 * The content is packed to the right, so children reach the left end only if they take up the free
 * width themselves.
 */
export function TotalLine({ label, sign, amount, children }: TotalProps) {
  return (
    <View style={[commonStyles.row, styles.totalRow]}>
      {children}
      <Text style={styles.totalLabel}>{label}</Text>
      <Price amount={amount} sign={sign} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 38, gap: 4, paddingHorizontal: pageMargin2 },
  label: { fontSize: 14 },
  note: { flex: 1, fontSize: 12, color: colors.muted },
  coupon: { flex: 1, fontSize: 13, color: colors.secondary, textAlign: 'right' },
  struck: { marginRight: 4, fontSize: 12, color: colors.muted, textDecorationLine: 'line-through' },
  value: { fontSize: 14, fontWeight: '700', color: marketColors.price },
  totalRow: { minHeight: 46, justifyContent: 'flex-end', paddingHorizontal: pageMargin2 },
  totalLabel: { fontSize: 13 },
});
