import type { LayoutRectangle } from 'react-native';
import { isStickyWrapper, restingTop } from './stickyCells';

/** Where react-native-web keeps a view's `onLayout`. */
type ViewNode = HTMLElement & {
  __reactLayoutHandler?: (event: { nativeEvent: { layout: LayoutRectangle; target: Element } }) => void;
};

const lastPlaces = new WeakMap<Element, string>();

/**
 * A browser reports a layout only when a view changes its size; a device also when it moves. A list needs both to know
 * where its rows lie after one above them has grown or shrunk.
 */
export function reportMovedChildren(content: Element | null | undefined) {
  for (const child of Array.from(content?.children ?? []) as ViewNode[]) {
    const { offsetLeft: x, offsetWidth: width, offsetHeight: height } = child;
    const y = restingTop(child);
    const place = `${x},${y}`;
    if (lastPlaces.get(child) === place) continue;
    lastPlaces.set(child, place);
    const target = isStickyWrapper(child) ? (child.firstElementChild as ViewNode | null) : child;
    target?.__reactLayoutHandler?.({ nativeEvent: { layout: { x, y, width, height }, target } });
  }
}
