import { screen } from '@testing-library/react-native/pure';
import { ScrollView, StyleSheet, type ViewProps } from 'react-native';
import { pushesIn, toastsIn } from '../host/readCalls';
import { host } from './session';

/** The arguments of every call of a host method, such as "SelectImages.select". */
export function hostCalls(name: string): unknown[][] {
  return host.calls.filter(({ module, method }) => `${module}.${method}` === name).map(({ args }) => args);
}

export const toasts = () => toastsIn(host.calls);

/** The events reported to the host's analytics. */
export const usageEvents = () => hostCalls('UMAnalytics.statisticsEvent').flat();

export const shownTab = () => screen.getAllByRole('tab', { selected: true })[0]?.props.accessibilityLabel;

export const pushes = () => pushesIn(host.calls);

export const lastPush = () => pushes().at(-1);

/** The names of the open screens, bottom first. */
export const stack = () => host.stack.map(({ name }) => name);

/** What the layer has logged in this test, and the errors and warnings that will fail it unless it takes them out. */
export const consoleOutput = { logs: [] as unknown[][], errors: [] as string[] };

type Drawn = ReturnType<typeof screen.toJSON> | string;

/** Text that a device would refuse to draw, or that gives away a missing value or an emoji's code. */
export function badTexts(node: Drawn = screen.toJSON(), insideText = false): string[] {
  if (!node) return [];
  if (Array.isArray(node)) return node.flatMap((child) => badTexts(child));
  if (typeof node !== 'string')
    return (node.children ?? []).flatMap((child) => badTexts(child, /Text|TSpan/.test(node.type)));
  if (!insideText) return [`"${node}" lies outside a Text`];
  return /undefined|NaN|\[object Object\]|Invalid Date|\/\{[a-zA-Z_]{1,14}\}/.test(node)
    ? [`"${node}" shows`]
    : [];
}

/** Sideways scroll views that want an iPhone's tap on the clock too. It then scrolls neither them nor the page. */
export const clockTapRivals = () =>
  screen
    .UNSAFE_queryAllByType(ScrollView)
    .filter(({ props }) => props.horizontal && props.scrollsToTop !== false)
    .map(() => 'A sideways scroll view lacks scrollsToTop={false}');

const TOUCH_HANDLER = /^on(Touch|Pointer|Click|Responder|(Start|Move)ShouldSet)/;

/** Whether a phone sorts what is inside this view by itself. In a browser every view does. */
function formsStackingContext(type: string, props: ViewProps) {
  const { opacity, transform, zIndex, overflow = 'visible', display } = StyleSheet.flatten(props.style) ?? {};
  return (
    type !== 'View' ||
    props.collapsable === false ||
    props.accessible ||
    !!props.nativeID ||
    /none|box-only/.test(props.pointerEvents ?? '') ||
    [opacity, transform, zIndex].some((value) => value !== undefined) ||
    overflow !== 'visible' ||
    display === 'none' ||
    Object.keys(props).some((name) => TOUCH_HANDLER.test(name))
  );
}

/** Views that are to lie beneath their siblings, but that a phone would mount beneath their parent too, where nobody sees them. */
export function sunkenViews(node: Drawn = screen.toJSON(), parent = 'Screen', isSorted = true): string[] {
  if (!node || typeof node === 'string') return [];
  if (Array.isArray(node)) return node.flatMap((child) => sunkenViews(child, parent, isSorted));
  const { zIndex = 0 } = StyleSheet.flatten(node.props.style as ViewProps['style']) ?? {};
  // The view around what a scroll view holds is never flattened.
  const sortsChildren = parent === 'RCTScrollView' || formsStackingContext(node.type, node.props);
  const inside = (node.children ?? []).flatMap((child) => sunkenViews(child, node.type, sortsChildren));
  return zIndex < 0 && !isSorted
    ? [`A view with zIndex ${zIndex} lies beneath its parent`, ...inside]
    : inside;
}
