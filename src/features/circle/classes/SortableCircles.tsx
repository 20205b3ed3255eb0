import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Sortable from 'react-native-sortables';
import type { Topic } from '@/app/records/topic';
import { CircleGridCell, type CircleGridProps } from './CircleGridCell';
import { CELL, COLUMNS } from './sections';

type Props = CircleGridProps & { onSorted: (circles: Topic[]) => void };

const WOBBLE_MS = 1000;
const WOBBLE_DEGREES = [0, -20, 20, -20, 20, -20, 20, -20, 20, -0.2, 0];

/** A grid whose cells wobble as it appears, and can be picked up by a long press. */
export function SortableCircles({ circles, onOpen, onSorted }: Props) {
  const [wobble] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.timing(wobble, {
      toValue: 1,
      duration: WOBBLE_MS,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    run.start();
    return () => run.stop();
  }, [wobble]);

  const rotate = wobble.interpolate({
    inputRange: WOBBLE_DEGREES.map((_, step) => step / (WOBBLE_DEGREES.length - 1)),
    outputRange: WOBBLE_DEGREES.map((degrees) => `${degrees}deg`),
  });

  return (
    <GestureHandlerRootView
      style={[styles.grid, { height: Math.ceil(circles.length / COLUMNS) * CELL.height }]}
    >
      <Sortable.Grid
        columns={COLUMNS}
        data={circles}
        keyExtractor={({ topicId }) => String(topicId)}
        itemEntering={null}
        itemExiting={null}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          if (fromIndex !== toIndex) onSorted(data);
        }}
        renderItem={({ item }) => (
          <Sortable.Touchable onTap={() => void onOpen(item)}>
            <Animated.View style={{ transform: [{ rotate }] }}>
              <CircleGridCell topic={item} />
            </Animated.View>
          </Sortable.Touchable>
        )}
      />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  grid: { width: CELL.width * COLUMNS },
});
