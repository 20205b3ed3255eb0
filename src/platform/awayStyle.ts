import type { ViewStyle } from 'react-native';

/** Hides a view that must keep what is in it. iOS would drop its native views if it were not displayed. */
export const awayStyle: ViewStyle = { opacity: 0, pointerEvents: 'none' };
