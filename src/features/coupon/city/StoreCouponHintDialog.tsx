/*
 * Reminds the user of the coupon rules in a dialog whose visibility is kept under a storage key,
 * so the caller only has to mount it.
 */
import { StyleSheet } from 'react-native';
import { STORE_COUPON_HINT_KEY } from '@/app/storage/keys';
import { useUntilDismissed } from '@/app/storage/useUntilDismissed';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import { NumberedLines } from '../components/NumberedLines';
import { CAUTIONS } from '../couponWording';

/** Shows until somebody on this device has acknowledged it. */
export function StoreCouponHintDialog() {
  // The button and the back key share dismiss, so either one counts as the acknowledgement. The
  // extra line is appended to a copy of CAUTIONS and therefore takes the last number.
  const { visible, dismiss } = useUntilDismissed(STORE_COUPON_HINT_KEY);
  return (
    <DialogFrame visible={visible} dim={0.6} style={styles.box} onBackKey={dismiss}>
      <Text style={styles.title}>活动温馨提示</Text>
      <NumberedLines lines={[...CAUTIONS, '优惠券每次只能使用一张']} />
      <PillButton text="我知道了" height={40} color={colors.red} onPress={dismiss} />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  box: { gap: 18, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
});
