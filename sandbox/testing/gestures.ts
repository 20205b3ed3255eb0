import { fireEvent, isHiddenFromAccessibility, screen } from '@testing-library/react-native/pure';
import { DeviceEventEmitter } from 'react-native';
import { isIOS } from './os';
import { settle } from './session';

type Element = ReturnType<typeof screen.getByText>;
/** A text, an accessibility label or a placeholder (matched whole), or an element. */
type Target = string | RegExp | Element;

export function locate(target: Target, index = 0): Element {
  if (typeof target !== 'string' && !(target instanceof RegExp)) return target;
  const queries = [screen.queryAllByText, screen.queryAllByLabelText, screen.queryAllByPlaceholderText];
  const found = queries.flatMap((query) => query(target)).at(index);
  if (!found)
    throw new Error(`Nothing on screen is called ${String(target)}. It shows: ${texts().join(' | ')}`);
  return found;
}

/** Every text that shows, in order. */
export function texts(): string[] {
  const read = (node: Element | string): string =>
    typeof node === 'string' ? node : node.children.map(read).join('');
  return screen.queryAllByText(/\S/).map(read);
}

/** Presses the first match, or the one at `index` (-1 is the last), and waits for what follows. */
export async function press(target: Target, index = 0) {
  fireEvent.press(locate(target, index));
  await settle();
}

/** Presses one control again once all is at rest, as a user can while the host is still closing its screen. */
export async function pressTwice(target: Target, index = 0) {
  const control = locate(target, index);
  await pressAll(control, control);
}

export async function pressAll(...targets: Target[]) {
  for (const target of targets) await press(target);
}

export async function longPress(target: Target, index = 0) {
  fireEvent(locate(target, index), 'longPress', { nativeEvent: { pageX: 100, pageY: 300 } });
  await settle();
}

/** Replaces the text of the field with this placeholder or label. A phone cuts it before any handler hears of it. */
export async function type(target: Target, text: string, index = 0) {
  const fields = typeof target === 'string' || target instanceof RegExp ? fieldsCalled(target) : [];
  const field = fields.at(index) ?? locate(target, index);
  fireEvent.changeText(field, text.slice(0, field.props.maxLength));
  await settle();
}

function fieldsCalled(name: string | RegExp) {
  return [...new Set([...screen.queryAllByPlaceholderText(name), ...screen.queryAllByLabelText(name)])];
}

/** The first upright scroll view that shows, or the one at `index`. */
function scrollView(index: number): Element {
  const found = screen.UNSAFE_root.findAll(
    (node) =>
      String(node.type) === 'RCTScrollView' && !node.props.horizontal && !isHiddenFromAccessibility(node),
  ).at(index);
  if (!found) throw new Error('Nothing on screen scrolls.');
  return found;
}

export async function pullToRefresh(index = 0) {
  scrollView(index).props.refreshControl.props.onRefresh();
  await settle();
}

/** Reports the end of a list, which has no layout in a test. */
export async function reachEnd(index = 0) {
  fireEvent(scrollView(index), 'endReached');
  await settle();
}

export async function scrollTo(y: number, { contentHeight = 100_000, index = 0 } = {}) {
  const nativeEvent = {
    contentOffset: { x: 0, y },
    contentSize: { width: 375, height: contentHeight },
    layoutMeasurement: { width: 375, height: 812 },
  };
  fireEvent.scroll(scrollView(index), { nativeEvent });
  await settle();
}

/** Reports how high a list's rows have become. */
export async function resizeContent(height: number, index = 0) {
  fireEvent(scrollView(index), 'contentSizeChange', 375, height);
  await settle();
}

/** Sends the keyboard's events; 0 hides it. */
export async function setKeyboardHeight(height: number) {
  const event = { duration: 0, endCoordinates: { height, width: 375, screenX: 0, screenY: 812 - height } };
  const change = height > 0 ? 'Show' : 'Hide';
  // The second comes after the animation. Android has no other.
  for (const phase of isIOS ? ['Will', 'Did'] : ['Did']) {
    DeviceEventEmitter.emit(`keyboard${phase}${change}`, event);
    await settle();
  }
}
