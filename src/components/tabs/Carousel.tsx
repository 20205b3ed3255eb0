import {
  Children,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { windowWidth } from '../metrics';
import type { ScrollEvent } from '../screens/PagedScreen';
import { colors } from '../styles';

export interface CarouselHandle {
  scrollTo(index: number, animated?: boolean): void;
  scrollBy(pages: number, animated?: boolean): void;
}

interface Props {
  /** The size of one page. The width is the window's by default. */
  height: number;
  width?: number;
  vertical?: boolean;
  loop?: boolean;
  /** Moves on by itself after this many milliseconds on a page. */
  autoplayMs?: number;
  dots?: boolean;
  swipeEnabled?: boolean;
  initialIndex?: number;
  /** Called for every change of page, whoever made it. */
  onIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CarouselHandle>;
  children: ReactNode;
}

export function Carousel(props: Props) {
  const { height, width = windowWidth, vertical, autoplayMs, initialIndex = 0, onIndexChange } = props;
  const pages = Children.toArray(props.children);
  const count = pages.length;
  const length = vertical ? height : width;
  // A loop has a copy of its last page before the first, and one of the first after the last.
  const lead = props.loop && count > 1 ? 1 : 0;
  const slots = lead ? [pages.at(-1), ...pages, pages[0]] : pages;

  const strip = useRef<ScrollView>(null);
  const [held, setHeld] = useState(false);
  const [chosen, setChosen] = useState(initialIndex);
  const index = Math.max(0, Math.min(chosen, count - 1));

  const offsetOf = (page: number) => ({ x: 0, y: 0, [vertical ? 'y' : 'x']: (page + lead) * length });
  const pageAt = ({ nativeEvent: { contentOffset } }: ScrollEvent) =>
    contentOffset[vertical ? 'y' : 'x'] / length - lead;
  const [firstOffset] = useState(() => offsetOf(index));

  function choose(page: number) {
    const next = lead ? (page + count) % count : Math.max(0, Math.min(page, count - 1));
    if (next === index) return;
    setChosen(next);
    onIndexChange?.(next);
  }

  function scrollTo(wanted: number, animated = true) {
    const page = Math.max(-lead, Math.min(wanted, count - 1 + lead));
    strip.current?.scrollTo({ ...offsetOf(page), animated });
    choose(page);
  }

  /** Swaps a copy for its original, unseen. */
  function leaveCopy(event: ScrollEvent) {
    const page = pageAt(event);
    const copy = [-1, count].find((edge) => Math.abs(page - edge) * length < 1);
    if (copy !== undefined) strip.current?.scrollTo({ ...offsetOf((copy + count) % count), animated: false });
  }

  useImperativeHandle(props.ref, () => ({
    scrollTo,
    scrollBy: (by, animated) => scrollTo(index + by, animated),
  }));

  const advance = useEffectEvent(() => scrollTo(index + 1));
  useEffect(() => {
    if (!autoplayMs || held || count < 2) return undefined;
    const timer = setTimeout(advance, autoplayMs);
    return () => clearTimeout(timer);
  }, [autoplayMs, held, count, index]);

  return (
    <View style={[styles.frame, { width, height }, props.style]}>
      <ScrollView
        ref={strip}
        testID="carousel"
        horizontal={!vertical}
        pagingEnabled
        nestedScrollEnabled
        bounces={false}
        scrollsToTop={false}
        scrollEnabled={props.swipeEnabled}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={firstOffset}
        onContentSizeChange={() => scrollTo(index, false)}
        onScroll={lead ? leaveCopy : undefined}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
        onMomentumScrollEnd={(event) => choose(Math.round(pageAt(event)))}
      >
        {slots.map((page, slot) => (
          <View key={slot - lead} aria-hidden={slot < lead || slot >= count + lead} style={{ width, height }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {props.dots && count > 1 && (
        <View style={styles.dots}>
          {pages.map((_, page) => (
            <View key={page} style={[styles.dot, page === index && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  dots: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  dot: { width: 5, height: 5, borderRadius: 2.5, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  activeDot: { width: 12, backgroundColor: colors.white },
});
