import { Dimensions, PixelRatio, StatusBar } from 'react-native';
import { isIOS } from '@/platform/os';
import { barMetricsFor, isNotchedWindow } from './windowRules';

const DESIGN_WIDTH = 375;

// Read once: the app does not turn, and style sheets are built from these.
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');

const pixelWidth = windowWidth * PixelRatio.get();
const notched = isNotchedWindow(isIOS, windowWidth, windowHeight);

/** Also true for Android windows of a notched iPhone's size: add `isIOS` where that matters. */
export const isIphoneX = () => notched;

/** @public */
export const is3P = () => pixelWidth === 1242;

/** What a floating button adds below itself on notched devices. */
export const getIphoneXBottomHeight = () => 24;

/** A length of the 375-wide design, in points of this window. */
export const scaled = (designLength: number) => (designLength * windowWidth) / DESIGN_WIDTH;

/** Screens read these as `NavBar.totalHeight`, `NavBarWithoutBottomLine.height` and so on. */
export const { navBarMetrics, linelessBarMetrics } = barMetricsFor(
  isIOS,
  notched,
  StatusBar.currentHeight ?? 0,
);
