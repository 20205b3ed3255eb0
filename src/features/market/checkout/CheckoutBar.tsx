/*
 * Draws the bottom bar of the checkout: the amount to pay, a note on postage and the pay button.
 * It keeps no state, so the amount and the button follow what the caller passes in.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { FooterBar, PillButton, Text } from '@/components/uiKit';
import { Price } from '../components/Price';
import type { OrderCheck } from '../order/types';
import { postageGap } from './checkoutRules';

interface Props {
  check: OrderCheck;
  /** False while the goods are being priced. */
  canSubmit: boolean;
  /**
   * Not called while `canSubmit` is false, as the button is then disabled as well as faint.
   */
  onSubmit: () => unknown;
}

export function CheckoutBar({ check, canSubmit, onSubmit }: Props) {
  // A gap is shown as it is; without one the bar says that postage is included.
  const gap = postageGap(check.postage);
  return (
    <FooterBar>
      <View style={styles.sum}>
        <Text style={styles.label}>合计：</Text>
        <Price amount={check.needPay} size={18} />
        <Text style={styles.postage}>{gap ? ` ${gap}` : ' 已包邮'}</Text>
      </View>
      <PillButton
        text="立即付款"
        height={40}
        color={canSubmit ? undefined : colors.faint}
        disabled={!canSubmit}
        style={styles.submit}
        onPress={onSubmit}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  sum: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  label: { fontSize: 14 },
  postage: { fontSize: 11, color: colors.muted },
  submit: { width: 108 },
});
