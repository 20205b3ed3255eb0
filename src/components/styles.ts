import { StyleSheet } from 'react-native';
import { colors } from '@/assets/colors';

export { colors };

export const pageBgColor = '#f4f4f4';
export const pageMargin = 10;
export const pageMargin2 = 15;
export const dividerColor = '#aaa';
/** Letter spacing of spaced-out button texts. @public */
export const commonSpaces = 5;
/** What a screen with a header of its own adds above it on Android. */
export const androidNavBarMarginTop = 4;

/** How far a large system font enlarges any text: as far as accessibility guidelines ask. An iPhone's goes to 3.57. */
export const maxTextScale = 2;
/** How far it enlarges the labels of pills and tabs: as far as they still fit. */
export const maxLabelScale = 1.15;

/** Stacking orders among a screen's own children. */
export const layers = { floatingBar: 10, overlay: 50 } as const;

export const commonStyles = StyleSheet.create({
  fill: { flex: 1 },
  /** For a scroll view's content: at least as high as the view. */
  grow: { flexGrow: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  /** A row whose children share one centre line. */
  row: { flexDirection: 'row', alignItems: 'center' },
  /** The line over a footer, beneath which the page goes on. */
  footerEdge: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  /** A grey, centred notice. A list's own loading, failed and empty texts are `StateText`. */
  stateText: { fontSize: 14, color: colors.muted, textAlign: 'center' },
});
