import { useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ScrollEvent } from '../screens/PagedScreen';
import { colors, layers } from '../styles';

/** A list's vertical offset, kept outside the screen's state so that scrolling redraws only what follows it. */
export class ScrollOffset {
  private listeners = new Set<() => void>();
  y = 0;

  readonly onScroll = ({ nativeEvent }: ScrollEvent) => this.set(nativeEvent.contentOffset.y);

  set(y: number) {
    this.y = y;
    for (const listener of this.listeners) listener();
  }

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };
}

/** 0 up to the offset `from`, 1 from `to` on, rising evenly between them. Without `from` it switches at `to`. */
export function useScrollFade(offset: ScrollOffset, to: number, from = to): number {
  return useSyncExternalStore(offset.subscribe, () => {
    if (offset.y >= to) return 1;
    return offset.y <= from ? 0 : (offset.y - from) / (to - from);
  });
}

interface Props {
  offset: ScrollOffset;
  /** The offset at which the bar is opaque. */
  to: number;
  /** The offset at which it begins to fade in. Without it, the bar switches at once. */
  from?: number;
  /** What fades in behind the content; plain white by default. */
  backdrop?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The bar counts as filled from half opacity on. */
  children: (filled: boolean) => ReactNode;
}

/** A bar that floats over the top of a list and fills in as the list scrolls. */
export function FadingTopBar({ offset, to, from, backdrop, style, children }: Props) {
  const opacity = useScrollFade(offset, to, from);
  const filled = opacity >= 0.5;

  return (
    <View style={[styles.bar, !filled && styles.seeThrough, style]}>
      <View testID="top-bar-backdrop" style={[styles.backdrop, !backdrop && styles.white, { opacity }]}>
        {backdrop}
      </View>
      {children(filled)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: layers.floatingBar },
  seeThrough: { pointerEvents: 'box-none' },
  backdrop: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  white: { backgroundColor: colors.white },
});
