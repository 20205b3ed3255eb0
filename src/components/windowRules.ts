const NOTCHED_HEIGHTS = [780, 844, 852, 926, 932];
const BAR_HEIGHT = 44;
const LINELESS_BAR_HEIGHT = 49;

export function isNotchedWindow(ios: boolean, width: number, height: number) {
  const measures = (short: number, long: number) =>
    (width === short && height === long) || (width === long && height === short);
  // Every upright iPhone with a notch or an island is more than twice as high as wide, and no other one is.
  if (ios && (height === 896 || measures(375, 812) || height > 2 * width)) return true;
  return measures(390, 844) || NOTCHED_HEIGHTS.includes(height);
}

export function barMetricsFor(ios: boolean, notchedWindow: boolean, androidStatusBarHeight: number) {
  const notched = ios && notchedWindow;
  const iosStatusBarH = notched ? 44 : 20;
  const statusBarH = ios ? iosStatusBarH : 0;
  const totalHeight = statusBarH + BAR_HEIGHT + 1;
  return {
    navBarMetrics: {
      /** The content row. */
      height: BAR_HEIGHT,
      /** Status bar, content row and bottom line. */
      totalHeight,
      totalHeightNew: totalHeight,
      /** The inset to leave at the top; Android lays screens out below its status bar. */
      statusBarH,
      iosStatusBarH,
      /** The home indicator's inset. */
      IphoneXTH: notched ? 34 : 0,
      /** Extra spacing at the top or the bottom of notched iPhones. */
      IphoneXHeight: notched ? 22 : 0,
    },
    linelessBarMetrics: {
      height: LINELESS_BAR_HEIGHT,
      totalHeight: statusBarH + LINELESS_BAR_HEIGHT,
      /** The status bar's height on either platform, for screens that draw under it. */
      newStatusBarHeight: ios ? iosStatusBarH : androidStatusBarHeight,
    },
  };
}
