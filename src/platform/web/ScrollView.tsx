/*
 * Renders the browser's scroll view and wires its extra behaviour around one element ref. Each
 * commit stores the newest props in a ref, which the gestures, attached once on mount, read
 * through a callback. A pull goes from the gestures through a shared ref that the refresh control
 * reaches by context. When the content changes size, its children's places are reported before the
 * caller hears of the new size.
 */
import { Children, useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import { StyleSheet, type ScrollViewProps, type ViewStyle } from 'react-native';
import BrowserScrollView from 'react-native-web/dist/exports/ScrollView';
import { PullContext, type Pullable } from './PullContext';
import { reportMovedChildren } from './reportMovedChildren';
import { ScrollGestures } from './ScrollGestures';
import { measuredAtRest } from './stickyCells';

type Props = ScrollViewProps & { ref?: Ref<HTMLElement | null> };

/** The browser's scroll view with what a device adds: drag events, snapping, a first offset and pull-to-refresh. */
export default function ScrollView({ ref, ...props }: Props) {
  const { children, refreshControl, scrollEnabled, style, contentOffset, onContentSizeChange, ...rest } =
    props;
  const node = useRef<HTMLElement>(null);
  const latest = useRef(props);
  const pullable = useRef<Pullable>(null);

  // Has no dependency list, so it runs after every commit and the gestures need not be attached
  // again when props change.
  useLayoutEffect(() => {
    latest.current = props;
  });
  useLayoutEffect(() => {
    if (!node.current) return undefined;
    return new ScrollGestures(
      node.current,
      () => latest.current,
      () => pullable.current?.startPull(),
    ).attach();
  }, []);
  useImperativeHandle<HTMLElement | null, HTMLElement | null>(ref, () => node.current, []);

  const { x = 0, y = 0 } = contentOffset ?? {};
  // Depends on the two numbers, not on the object: a caller that passes a fresh { x: 0, y: 120 }
  // on each render causes one scroll, and later scrolling by the user is kept.
  useLayoutEffect(() => {
    if (x || y) node.current?.scroll(x, y);
  }, [x, y]);

  const onContentResized = (width: number, height: number) => {
    reportMovedChildren(node.current?.firstElementChild);
    onContentSizeChange?.(width, height);
  };

  return (
    <BrowserScrollView
      {...rest}
      ref={node}
      onContentSizeChange={onContentSizeChange && onContentResized}
      // The original would also dismiss on a scroll made by code, and would keep a finger from the lists further out.
      keyboardDismissMode="none"
      style={[style, scrollEnabled === false && styles.locked]}
    >
      {Children.toArray(children).map((child, index) =>
        props.stickyHeaderIndices?.includes(index) ? measuredAtRest(child) : child,
      )}
      {refreshControl && <PullContext value={pullable}>{refreshControl}</PullContext>}
    </BrowserScrollView>
  );
}

const styles = StyleSheet.create({
  locked: { overflowX: 'hidden', overflowY: 'hidden' } as ViewStyle,
});
