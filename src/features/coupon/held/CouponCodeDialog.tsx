/*
 * Shows a held coupon's code above the page: the number as text, and below it the QR picture or,
 * once the coupon is used, a stamp in its place. The parent owns the visibility. The back key and
 * the ring below the card both call `closeAction`, which has to set `visible` to false.
 */
import { StyleSheet, View } from 'react-native';
import { ReviewStamp } from '@/assets/marks/ReviewStamp';
import { CloseRing } from '@/components/dialogs/CloseRing';
import { Overlay } from '@/components/dialogs/Overlay';
import { colors, commonStyles } from '@/components/styles';
import { Divider, NetImage, Text } from '@/components/uiKit';
import { CouponStatus, type UserStoreCoupon } from '../types';

interface Props {
  /**
   * May be an empty object: the number is then blank, and a missing status counts as not used.
   */
  item: UserStoreCoupon;
  visible: boolean;
  closeAction: () => unknown;
}

/**
 * Splits only codes of exactly 8 characters, so 12345678 reads 1234  5678. Codes of another length
 * stay whole.
 */
const grouped = (code: string) => (code.length === 8 ? `${code.slice(0, 4)}  ${code.slice(4)}` : code);

/** What the customer shows in the shop. */
export function CouponCodeDialog({ item, visible, closeAction }: Props) {
  // The conversion lets a status that arrives as a numeric string match too.
  const isUsed = Number(item.status) === CouponStatus.used;
  return (
    <Overlay visible={visible} dim={0.6} onBackKey={closeAction}>
      <View role="dialog" testID="dialog" style={styles.card}>
        <Text style={styles.title}>向商家展示优惠码</Text>
        <Text style={styles.code}>{grouped(String(item.number ?? ''))}</Text>
        {isUsed ? (
          <View style={[commonStyles.center, styles.picture]}>
            <ReviewStamp kind="writtenOff" style={styles.stamp} />
          </View>
        ) : (
          <NetImage source={item.QR_code} accessibilityLabel="优惠码二维码" style={styles.picture} />
        )}
        <Text style={styles.state}>{isUsed ? '代金劵已使用' : '代金劵未使用'}</Text>
        <Divider inset={20} />
        <Text style={styles.hint}>{'提示：优惠码仅用于核销时对纹身师展示\n请勿泄露'}</Text>
      </View>
      <CloseRing onPress={closeAction} />
    </Overlay>
  );
}

/**
 * `picture` sizes both the QR code and the frame around the stamp, so the card keeps its height in
 * either state.
 */
const styles = StyleSheet.create({
  card: {
    width: 284,
    alignItems: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  title: {
    alignSelf: 'stretch',
    fontSize: 16,
    lineHeight: 48,
    fontWeight: '600',
    color: colors.white,
    textAlign: 'center',
    backgroundColor: colors.red,
  },
  code: {
    marginTop: 18,
    marginBottom: 6,
    fontSize: 24,
    fontWeight: 'bold',
    letterSpacing: 4,
    color: colors.ink,
  },
  picture: { width: 200, height: 200 },
  stamp: { transform: [{ rotate: '-18deg' }, { scale: 2.3 }] },
  state: { marginTop: 4, marginBottom: 14, fontSize: 14 },
  hint: { margin: 14, fontSize: 12, lineHeight: 18, color: colors.muted, textAlign: 'center' },
});
