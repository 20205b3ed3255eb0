import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles, pageMargin2 } from '../styles';
import { PillButton, type PillButtonProps } from '../widgets/PillButton';
import { NavBar } from './NavBar';

/** A row of buttons at the foot of a screen, clear of the home indicator. */
export function FooterBar({ children }: { children: ReactNode }) {
  return (
    <View style={[commonStyles.footerEdge, styles.bar]}>
      <View style={[commonStyles.row, styles.row]}>{children}</View>
    </View>
  );
}

/** A screen's one main button, on the page's own ground. */
export function FooterAction(props: Pick<PillButtonProps, 'text' | 'icon' | 'color' | 'onPress'>) {
  return <PillButton color={colors.ink} {...props} height={46} style={styles.action} />;
}

const styles = StyleSheet.create({
  bar: {
    paddingBottom: NavBar.IphoneXTH,
    backgroundColor: colors.white,
  },
  row: { minHeight: 56, justifyContent: 'center', gap: 10, paddingHorizontal: pageMargin2 },
  action: { marginTop: 10, marginHorizontal: 24, marginBottom: 14 + NavBar.IphoneXTH },
});
