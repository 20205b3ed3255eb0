import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { windowWidth } from '@/components/metrics';
import { commonStyles } from '@/components/styles';
import { Body } from '@/components/uiKit';

interface Props {
  /** Stays at the bottom, above the keyboard. */
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const PAGE_MARGIN = 28;

const TILE_GAP = 10;

/** Lays out tiles of `THIRD_WIDTH` three to a row. */
export const thirdsGrid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: TILE_GAP };
export const THIRD_WIDTH = Math.floor((windowWidth - 2 * PAGE_MARGIN - 2 * TILE_GAP) / 3);

/** A page that scrolls on a small screen. A tap beside its controls hides the keyboard. */
export function FormPage({ footer, style, children }: Props) {
  return (
    <View style={[commonStyles.fill, style]}>
      <Body contentContainerStyle={styles.content}>{children}</Body>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
      <KeyboardSpacer color="transparent" />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: PAGE_MARGIN, paddingBottom: 16 },
  footer: { gap: 12, paddingHorizontal: PAGE_MARGIN, paddingTop: 10, paddingBottom: 24 },
});
