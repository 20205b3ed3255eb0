import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { navBarMetrics } from '@/components/metrics';
import { colors } from '@/components/styles';
import { Body, Text } from '@/components/uiKit';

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
    <Body contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
      {top}
      <View style={[styles.column, width ? { width, alignSelf: 'center' } : styles.margins, style]}>
        {children}
      </View>
      {bottom}
    </Body>
  );
}

export function PageTitle({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Note>{subtitle}</Note> : null}
    </View>
  );
}

/** What a page whose title is in its header asks for. */
export function Prompt({ children }: { children: string }) {
  return <Text style={styles.prompt}>{children}</Text>;
}

export function Note({ children, style }: { children: string; style?: StyleProp<TextStyle> }) {
  return <Text style={[styles.note, style]}>{children}</Text>;
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: PAGE_BOTTOM },
  column: { flexGrow: 1, paddingBottom: 24 },
  margins: { marginHorizontal: 36 },
  heading: { gap: 10, marginTop: 32, marginBottom: 36 },
  title: { fontSize: 25, fontWeight: 'bold', color: colors.ink, textAlign: 'center' },
  prompt: {
    marginTop: 40,
    marginBottom: 24,
    fontSize: 17,
    fontWeight: '600',
    color: colors.ink,
    textAlign: 'center',
  },
  note: { fontSize: 13, lineHeight: 20, color: colors.muted, textAlign: 'center' },
});
