/*
 * Draws the two kinds of coupon record: a write-off as a stamped ticket, and a claim as a plain
 * row with the customer's avatar. Both take their words from `couponWording` and show their time
 * to the minute. Neither holds state, so a card depends on its props alone.
 */
import { StyleSheet, View } from 'react-native';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { dateStrFormat } from '@/components/dateFormat';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { Avatar, Text } from '@/components/uiKit';
import { Ticket } from '../components/Ticket';
import { couponWording } from '../couponWording';
import type { CouponRecord } from '../types';

type Props = { data: CouponRecord };

const TO_THE_MINUTE = 'YYYY-MM-DD HH:mm';

/**
 * `withoutCode` passes `false` as the stub in place of the code. A voucher of 50 off 500 reads 代金券
 * above 满500减50.
 */
export function WriteOffRecordCard({ data, withoutCode }: Props & { withoutCode?: boolean }) {
  const { label, short } = couponWording(data);
  const code = (
    <>
      <Text style={styles.quiet}>卷码信息</Text>
      <Text style={styles.code}>{data.number}</Text>
    </>
  );
  return (
    <Ticket stub={!withoutCode && code} stamp={<ReviewStamp kind="writtenOff" style={styles.stamp} />}>
      <View style={styles.texts}>
        <Text style={styles.quiet}>{label}</Text>
        <Text style={styles.content}>{short}</Text>
      </View>
      <Text style={[styles.quiet, styles.time]}>{dateStrFormat(data.writeOffTime, TO_THE_MINUTE)}</Text>
    </Ticket>
  );
}

/**
 * For such a voucher the line is the nickname, then 领取了  （满500减50）  代金券. The spaces sit inside
 * template strings because JSX drops plain ones at the ends of lines. A missing nickname leaves
 * the rest of the line intact.
 */
export function ClaimRecordCard({ data }: Props) {
  const { label, bracketed } = couponWording(data);
  return (
    <View style={[commonStyles.row, styles.claim]}>
      <Avatar source={data.userInfo?.avatar} diameter={31} />
      <View style={styles.texts}>
        <Text style={styles.line}>
          {`${data.userInfo?.nickname ?? ''}  领取了  `}
          <Text style={styles.red}>{bracketed}</Text>
          {`  ${label}`}
        </Text>
        <Text style={styles.quiet}>{dateStrFormat(data.receiveTime, TO_THE_MINUTE)}</Text>
      </View>
    </View>
  );
}

/**
 * The stamp is positioned absolutely, so it takes no room from the texts, and its negative offsets
 * push it past the corner.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 5 },
  quiet: { fontSize: 12, color: colors.muted },
  content: { fontSize: 19, fontWeight: '600', color: '#f9766c' },
  time: { alignSelf: 'flex-end' },
  code: { fontSize: 14, letterSpacing: 1 },
  stamp: { position: 'absolute', top: -8, right: -4, transform: [{ rotate: '-18deg' }, { scale: 0.68 }] },
  claim: {
    gap: 11,
    padding: pageMargin2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { fontSize: 14, lineHeight: 20 },
  red: { color: colors.red },
});
