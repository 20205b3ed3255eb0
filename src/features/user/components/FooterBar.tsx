import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isIphoneX } from '@/components/metrics';
import { colors, commonStyles, pageMargin2 } from '@/components/styles';

const HOME_INDICATOR = 24;

/** A row of buttons at the foot of a screen, clear of the home indicator. */
export function FooterBar({ children }: { children: ReactNode }) {
  return (
    <View style={[styles.bar, isIphoneX() && { paddingBottom: HOME_INDICATOR }]}>
      <View style={[commonStyles.row, styles.row]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  row: { height: 58, justifyContent: 'center', gap: 10, paddingHorizontal: pageMargin2 },
});
