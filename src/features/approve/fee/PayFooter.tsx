/*
 * Draws the payment bar of the fee steps: the caller's own content, an optional link asking about
 * the fee, then the pay button. A screen without a reason dialog, such as RNShopApproveScreen,
 * omits `onWhy` and gets no link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { NavBar, PillButton, Text, Touchable } from '@/components/uiKit';
import { WHY_A_FEE } from './feeDialogs';

interface Props {
  /** Drawn above the link. */
  children?: ReactNode;
  /** Adds the link that asks why there is a fee. */
  onWhy?: () => unknown;
  /**
   * The bar holds no busy state of its own; whatever stops a second order has to sit behind this
   * callback.
   */
  onPay: () => unknown;
}

export function PayFooter({ children, onWhy, onPay }: Props) {
  return (
    <View style={[commonStyles.footerEdge, styles.footer]}>
      {children}
      {onWhy && (
        <Touchable hitSlop={8} style={styles.why} onPress={onWhy}>
          <Text style={styles.link}>{WHY_A_FEE}</Text>
        </Touchable>
      )}
      <PillButton text="立即支付" height={46} color={colors.blue} onPress={onPay} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 10, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 14 + NavBar.IphoneXTH },
  why: { alignSelf: 'center' },
  link: { fontSize: 12, color: colors.muted, textDecorationLine: 'underline' },
});
