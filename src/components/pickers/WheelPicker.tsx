import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';
import { useLifetime } from '../hooks';
import type { ScrollEvent } from '../screens/PagedScreen';
import { colors } from '../styles';
import { LARGE_WHEEL, SMALL_WHEEL, wheelRow } from './wheelRow';

type WheelItem = string | number | { name: string };

type Props = {
  /** Another list sends the wheel back to its first row, without a report. */
  data: readonly WheelItem[];
  /** The row that is centred at first. */
  selectTo?: number;
  /** Called each time the wheel settles. */
  onRowChange: (row: number) => void;
  /** Makes it the large wheel, whose band is a grey pill of this width. */
  selectedWidth?: number;
  accessibilityLabel?: string;
};

/** A scroll view cannot jump before it is laid out. */
const FIRST_JUMP_DELAY_MS = 50;
/** A drag that no scrolling follows within this time was let go without a flick. */
const FLICK_WAIT_MS = 200;

export function WheelPicker({ data, selectTo = 0, onRowChange, selectedWidth, accessibilityLabel }: Props) {
  const isLarge = selectedWidth !== undefined;
  const { rowHeight, bandTop } = isLarge ? LARGE_WHEEL : SMALL_WHEEL;
  const lifetime = useLifetime();
  const scroller = useRef<ScrollView>(null);
  const cancelSettling = useRef<() => void>(undefined);
  const [bandShift] = useState(() => new Animated.Value(0));
  const [first] = useState({ data, row: selectTo });
  const shownData = useRef(first.data);
  /** Where the last jump left the wheel, until a finger moves it. */
  const restingOffset = useRef<number>(undefined);

  function jumpTo(row: number) {
    cancelSettling.current?.();
    restingOffset.current = row * rowHeight;
    scroller.current?.scrollTo({ y: row * rowHeight, animated: false });
    bandShift.setValue(-row * rowHeight);
  }

  function settleAt(offsetY: number) {
    const row = wheelRow(offsetY, data.length, rowHeight);
    jumpTo(row);
    onRowChange(row);
  }

  function onScroll({ nativeEvent }: ScrollEvent) {
    cancelSettling.current?.();
    bandShift.setValue(-nativeEvent.contentOffset.y);
  }

  function onDragEnd({ nativeEvent }: ScrollEvent) {
    const offsetY = nativeEvent.contentOffset.y;
    cancelSettling.current?.();
    cancelSettling.current = lifetime.after(FLICK_WAIT_MS, () => settleAt(offsetY));
  }

  function onMomentumEnd({ nativeEvent }: ScrollEvent) {
    const offsetY = nativeEvent.contentOffset.y;
    // iOS also sends this event after a jump, which is no choice of the user's.
    const isEcho = restingOffset.current !== undefined && Math.abs(offsetY - restingOffset.current) < 1;
    if (!isEcho) settleAt(offsetY);
  }

  const jumpFromEffect = useEffectEvent(jumpTo);

  useEffect(() => {
    if (first.row) return lifetime.after(FIRST_JUMP_DELAY_MS, () => jumpFromEffect(first.row));
  }, [first, lifetime]);

  useEffect(() => {
    if (shownData.current !== data) jumpFromEffect(0);
    shownData.current = data;
  }, [data]);

  return (
    <View style={[styles.wheel, { height: 2 * bandTop + rowHeight }]}>
      <ScrollView
        ref={scroller}
        accessibilityLabel={accessibilityLabel}
        contentContainerStyle={{ paddingVertical: bandTop }}
        // Until the wheel rests, what was chosen before counts.
        decelerationRate="fast"
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={() => (restingOffset.current = undefined)}
        onScrollEndDrag={onDragEnd}
        onMomentumScrollEnd={onMomentumEnd}
      >
        <Rows data={data} height={rowHeight} textStyle={isLarge ? styles.largeRow : styles.smallRow} />
      </ScrollView>
      <View
        aria-hidden
        style={[
          styles.band,
          { top: bandTop, height: rowHeight },
          isLarge ? [styles.pill, { width: selectedWidth }] : styles.ruled,
        ]}
      >
        <Animated.View style={{ transform: [{ translateY: bandShift }] }}>
          <Rows
            data={data}
            height={rowHeight}
            textStyle={isLarge ? styles.largeChosen : styles.smallChosen}
          />
        </Animated.View>
      </View>
    </View>
  );
}

const Rows = memo(function Rows({
  data,
  height,
  textStyle,
}: Pick<Props, 'data'> & { height: number; textStyle: StyleProp<TextStyle> }) {
  return data.map((item, row) => (
    <Text
      key={row}
      numberOfLines={1}
      allowFontScaling={false}
      style={[styles.row, { height, lineHeight: height }, textStyle]}
    >
      {typeof item === 'object' ? item.name : item}
    </Text>
  ));
});

const styles = StyleSheet.create({
  wheel: { flex: 1, backgroundColor: colors.white },
  row: { textAlign: 'center' },
  smallRow: { fontSize: 12, color: '#aaa' },
  smallChosen: { fontSize: 15, color: '#1a1a1a' },
  largeRow: { fontSize: 15, color: '#aaa' },
  largeChosen: { fontSize: 18, color: '#1a1a1a' },
  band: { position: 'absolute', overflow: 'hidden', pointerEvents: 'none' },
  ruled: {
    left: 0,
    right: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
    backgroundColor: colors.white,
  },
  pill: { maxWidth: '100%', alignSelf: 'center', borderRadius: 8, backgroundColor: colors.ground },
});
