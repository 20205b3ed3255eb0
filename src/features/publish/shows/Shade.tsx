/*
 * Two gradients that darken the top and bottom edges of a screen and let touches through to the
 * content below.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { NavBarWithoutBottomLine } from '@/components/uiKit';

const DARK = 'rgba(23, 26, 34, 0.85)';
/**
 * The same colour as `DARK` at zero opacity, so the gradient changes in strength but not in hue.
 */
const CLEAR = 'rgba(23, 26, 34, 0)';

export const TopShade = () => <LinearGradient colors={[DARK, CLEAR]} style={[styles.shade, styles.top]} />;

export const BottomShade = () => (
  <LinearGradient colors={[CLEAR, DARK]} style={[styles.shade, styles.bottom]} />
);

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  top: { top: 0, height: 110 + NavBarWithoutBottomLine.newStatusBarHeight },
  bottom: { bottom: 0, height: 113 },
});
