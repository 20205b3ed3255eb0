/*
 * Draws held coupons as tickets, with one card for unused and one for used. Both share `Face` for
 * the kind, validity and figure, and differ in the stub: the shop for an unused coupon, the
 * struck-out code for a used one. Only the unused card takes a tap, which passes the whole coupon
 * to the detail page as JSON text.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { Ticket } from '../components/Ticket';
import { couponWording } from '../couponWording';
import type { UserStoreCoupon } from '../types';
import { BigFigure, ShopLines, Validity } from './couponParts';

type Props = { item: UserStoreCoupon };

/**
 * `used` changes colours only. Otherwise `color` is passed as `undefined`, which makes the default
 * red of `BigFigure` apply.
 */
function Face({ item, used }: Props & { used?: boolean }) {
  return (
    <>
      <View style={styles.kind}>
        <Text style={[styles.label, used && styles.grey]}>{couponWording(item).label}</Text>
        <Validity item={item} />
      </View>
      <BigFigure item={item} color={used ? colors.placeholder : undefined} />
    </>
  );
}

/**
 * The pill looks like a button but is plain text; the Touchable around the whole ticket takes the
 * tap.
 */
export function NotUsedCouponCard({ item }: Props) {
  const stub = (
    <>
      <ShopLines item={item} lead="仅限" fontSize={13} />
      <Text style={styles.pill}>优惠详情</Text>
    </>
  );
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => navigation.push('CouponsDetail', { item: JSON.stringify(item) })}
    >
      <Ticket stub={stub}>
        <Face item={item} />
      </Ticket>
    </Touchable>
  );
}

/**
 * The code is shown as it came, without the gap that the code dialog puts into 8 characters.
 */
export function UsedCouponCard({ item }: Props) {
  const stub = (
    <View style={styles.kind}>
      <Text style={[styles.small, styles.grey]}>卷码信息</Text>
      <View style={[commonStyles.row, styles.codeLine]}>
        <Text style={styles.grey}>·</Text>
        <Text style={[styles.code, styles.grey]}>{item.number}</Text>
      </View>
    </View>
  );
  return (
    <Ticket stub={stub} stamp={<ReviewStamp kind="used" style={styles.stamp} />}>
      <Face used item={item} />
    </Ticket>
  );
}

const styles = StyleSheet.create({
  kind: { flex: 1, gap: 6 },
  label: { fontSize: 17, fontWeight: 'bold', color: colors.ink },
  grey: { color: colors.muted },
  small: { fontSize: 12 },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 26,
    color: colors.white,
    backgroundColor: colors.red,
  },
  codeLine: { gap: 6 },
  code: { fontSize: 14, letterSpacing: 1, textDecorationLine: 'line-through' },
  stamp: { position: 'absolute', right: 8, bottom: -4 },
});
