/*
 * Draws one coupon as a ticket: a coloured stub with its value, and beside it the scope, notes,
 * validity and button. Whether it is a free-postage coupon decides the tint, title and notes, and
 * its status decides whether it looks live or spent. The card only reports presses; the list that
 * shows it decides what they do.
 */
import { StyleSheet, View } from 'react-native';
import { isOne } from '@/app/records/common';
import { CouponGround } from '@/assets/marketOrders/CouponGround';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';
import { PillButton, Text, Touchable } from '@/components/uiKit';
import { yuan } from '../money';
import { isDiscount, rateText, scopeText, thresholdText, validityText } from './couponTexts';
import { CouponStatus, type MarketCoupon } from './types';

interface Props {
  coupon: MarketCoupon;
  /** A tap on the card. */
  useCoupon: () => unknown;
  /** A tap on its button. */
  useCouponNow: () => unknown;
}

/**
 * Worked out once, when the module loads: 345 wide at most, or the window less both margins if
 * that is narrower.
 */
const WIDTH = Math.min(345, windowWidth - 2 * pageMargin2);
const HEIGHT = 90;
/**
 * Keeps the stub's share of the width: 107 of 345, so a card 320 wide gets a stub of 99.
 */
const STUB_WIDTH = Math.round((WIDTH * 107) / 345);

/**
 * Free postage is tested first, because such a coupon shows neither a value nor a threshold. For
 * the others, a rate with `zk` 85 reads 8.5折, and an amount off is turned from tenths into yuan.
 */
function Value({ coupon }: Pick<Props, 'coupon'>) {
  if (isOne(coupon.postal)) return <Text style={styles.postal}>包邮卷</Text>;
  return (
    <>
      {isDiscount(coupon) ? (
        <Text style={styles.value}>
          {rateText(coupon)}
          <Text style={styles.unit}>折</Text>
        </Text>
      ) : (
        <Text style={styles.value}>
          <Text style={styles.unit}>¥</Text>
          {yuan(coupon.minus)}
        </Text>
      )}
      <Text style={styles.threshold}>{thresholdText(coupon)}</Text>
    </>
  );
}

export function MarketCouponCard({ coupon, useCoupon, useCouponNow }: Props) {
  // Converted because the comparisons below are strict, and a status that came as the string '0'
  // would match nothing. A missing status becomes NaN, which draws a grey card with no button and
  // no stamp, just like an expired one.
  const status = Number(coupon.status);
  const isUnused = status === CouponStatus.unused;
  const isPostal = isOne(coupon.postal);
  const liveTint = isPostal ? colors.blue : colors.accent;
  // A free-postage coupon has its own title, so its scope moves down to the notes; for the others
  // the scope is the title. Notes also serve as React keys, so those of one card must differ.
  const notes = isPostal ? [scopeText(coupon)] : ['下单立减', '不找零'];

  // The card takes presses at any status, while the button exists only on an unused coupon.
  return (
    <Touchable holdsButtons activeOpacity={1} style={styles.card} onPress={useCoupon}>
      <CouponGround
        width={WIDTH}
        height={HEIGHT}
        stubWidth={STUB_WIDTH}
        tint={isUnused ? liveTint : colors.faint}
      />
      <View style={[commonStyles.center, styles.stub]}>
        <Value coupon={coupon} />
      </View>
      <View style={styles.terms}>
        <Text numberOfLines={1} style={[styles.title, !isUnused && styles.spent]}>
          {isPostal ? coupon.title : scopeText(coupon)}
        </Text>
        <View style={[commonStyles.row, styles.middle]}>
          <View style={[commonStyles.row, styles.notes]}>
            {notes.map((note) => (
              <View key={note} style={[commonStyles.row, styles.note]}>
                <Text style={styles.dot}>⦁</Text>
                <Text numberOfLines={1} style={[styles.small, styles.noteText]}>
                  {note}
                </Text>
              </View>
            ))}
          </View>
          {isUnused && (
            <PillButton
              outlined
              text="立即使用"
              height={24}
              color={liveTint}
              style={styles.use}
              onPress={useCouponNow}
            />
          )}
        </View>
        <Text style={styles.small}>{validityText(coupon)}</Text>
      </View>
      {status === CouponStatus.used && <ReviewStamp kind="used" style={styles.stamp} />}
    </Touchable>
  );
}

/**
 * `middle` is as high as the button, so the lines stay in place on cards without one. The stamp
 * reaches past the corner, and the card's `overflow` cuts it off there.
 */
const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: HEIGHT,
    marginTop: 12,
    alignSelf: 'center',
    flexDirection: 'row',
    overflow: 'hidden',
  },
  stub: { width: STUB_WIDTH },
  postal: { fontSize: 20, fontWeight: '700', color: colors.white },
  value: { fontSize: 28, fontWeight: '700', color: colors.white },
  unit: { fontSize: 14, color: colors.white },
  threshold: { fontSize: 12, color: colors.white },
  terms: { flex: 1, justifyContent: 'center', gap: 3, paddingLeft: 12, paddingRight: 8 },
  title: { fontSize: 14, fontWeight: '600', color: colors.ink },
  spent: { color: colors.muted },
  middle: { height: 24, gap: 4 },
  notes: { flex: 1, gap: 6 },
  note: { flexShrink: 1, gap: 3 },
  // Many fonts lack the character, so its box is what shows.
  dot: {
    width: 3,
    height: 3,
    borderRadius: 1.5,
    overflow: 'hidden',
    color: 'transparent',
    backgroundColor: colors.muted,
  },
  noteText: { flexShrink: 1 },
  small: { fontSize: 11, color: colors.muted },
  use: { paddingHorizontal: 6 },
  stamp: { position: 'absolute', top: -6, right: -4 },
});
