import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { navBarMetrics } from '@/components/metrics';
import { Body } from '@/components/uiKit';

export const PAGE_BOTTOM = navBarMetrics.IphoneXTH + 20;

interface Props {
  /** Stands above the column, across the window. */
  top?: ReactNode;
  /** Of the column. By default it takes the window, less its margins. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands at the foot of the window. */
  bottom?: ReactNode;
  children: ReactNode;
}

/** The centred column of an account screen. A touch beside its inputs closes the keyboard. */
export function AccountPage({ top, width, style, bottom, children }: Props) {
  return (
    <Body
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
    >
      {top}
      <View style={[styles.column, width ? { width, alignSelf: 'center' } : styles.margins, style]}>
        {children}
      </View>
      {bottom}
    </Body>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: PAGE_BOTTOM },
  column: { flexGrow: 1, paddingBottom: 24 },
  margins: { marginHorizontal: 36 },
});
