/*
 * Checks the notch test and the bar heights derived from it, feeding the expected notch result
 * into barMetricsFor.
 */
import { barMetricsFor, isNotchedWindow } from './windowRules';

// The first bar is status bar + 44 + 1: 89 with a notch, 65 without, 45 on Android, where the
// status bar counts as 0.
it.each([
  { ios: true, width: 414, height: 896, notched: true, bars: [89, 44, 34, 93, 44] },
  { ios: true, width: 812, height: 375, notched: true, bars: [89, 44, 34, 93, 44] },
  { ios: true, width: 402, height: 874, notched: true, bars: [89, 44, 34, 93, 44] },
  { ios: true, width: 320, height: 693, notched: true, bars: [89, 44, 34, 93, 44] },
  { ios: true, width: 375, height: 667, notched: false, bars: [65, 20, 0, 69, 20] },
  { ios: false, width: 375, height: 812, notched: false, bars: [45, 0, 0, 49, 24] },
  { ios: false, width: 360, height: 780, notched: true, bars: [45, 0, 0, 49, 24] },
])(
  'measures the bars of a window of $width by $height (iOS: $ios)',
  ({ ios, width, height, notched, bars }) => {
    expect(isNotchedWindow(ios, width, height)).toBe(notched);
    // The 24 comes back only on Android, as the last bar; a notch there changes nothing.
    const { navBarMetrics: bar, linelessBarMetrics: lineless } = barMetricsFor(ios, notched, 24);
    expect([
      bar.totalHeight,
      bar.statusBarH,
      bar.IphoneXTH,
      lineless.totalHeight,
      lineless.newStatusBarHeight,
    ]).toEqual(bars);
  },
);
