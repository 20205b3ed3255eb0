/*
 * Holds the parts of a coupon that the list cards and the detail page share: validity, large
 * figure and shop. They take the raw coupon and format it themselves, so both places word it
 * alike, while callers vary separators, sizes and colours.
 */
import { StyleSheet, View } from 'react-native';
import { knownRegionNames } from '@/app/regions';
import { dateStrFormat } from '@/components/dateFormat';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { couponWording } from '../couponWording';
import type { UserStoreCoupon } from '../types';

type Props = { item: UserStoreCoupon };

/**
 * `until` joins the dates as it stands, so a caller that wants spaces around it must include them.
 */
export function Validity({ item: { receiveTime, overdueTime }, until = '至' }: Props & { until?: string }) {
  const dates = [receiveTime, overdueTime].map((time) => dateStrFormat(time, 'YYYY-MM-DD'));
  return <Text style={styles.quiet}>{`有效期：${dates.join(until)}`}</Text>;
}

/**
 * A voucher of 50 off 500 shows 50元 above 满500减. An unknown kind leaves all three texts empty.
 */
export function BigFigure({ item, color = colors.red }: Props & { color?: string }) {
  const { figure, unit, condition } = couponWording(item);
  return (
    <View style={styles.amount}>
      <Text style={[styles.figure, { color }]}>
        {figure}
        <Text style={[styles.unit, { color }]}>{unit}</Text>
      </Text>
      <Text style={styles.quiet}>{condition}</Text>
    </View>
  );
}

/** Where the coupon can be used. `lead` goes before the shop's name. */
export function ShopLines({ item, lead, fontSize }: Props & { lead: string; fontSize: number }) {
  // The defaults let a coupon without shop data still draw, and keep a missing address from being
  // printed as undefined.
  const { name, province, city, address = '' } = item.companyInfo ?? {};
  return (
    <View style={styles.shop}>
      <Text style={{ fontSize }}>
        {lead} <Text style={styles.name}>{name}</Text> 使用
      </Text>
      <Text style={styles.quiet}>{` ${knownRegionNames(province, city).join('')}${address}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  quiet: { fontSize: 11, lineHeight: 16, color: colors.muted },
  amount: { alignItems: 'center' },
  figure: { fontSize: 28, fontWeight: 'bold' },
  unit: { fontSize: 13, fontWeight: '500' },
  shop: { flex: 1, gap: 4 },
  name: { fontWeight: '600', color: colors.accent },
});
