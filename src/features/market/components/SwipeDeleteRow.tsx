import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';

interface Props {
  onRemovePress: () => unknown;
  children: ReactNode;
}

/** Goes around the whole list: inside a root of its own, a row would lose its swipe to the list on Android. */
export function SwipeDeleteArea({ children }: { children: ReactNode }) {
  return <GestureHandlerRootView>{children}</GestureHandlerRootView>;
}

/** Slides left under the finger to show a delete button. Key it by its record's id, or the next row inherits its state. */
export function SwipeDeleteRow({ onRemovePress, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);

  function remove() {
    row.current?.close();
    onRemovePress();
  }

  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      childrenContainerStyle={[styles.content, isOpen && styles.untouchable]}
      renderRightActions={() => (
        <Touchable style={[commonStyles.center, styles.button]} onPress={remove}>
          <Text style={styles.label}>删除</Text>
        </Touchable>
      )}
      onSwipeableOpenStartDrag={() => setIsOpen(true)}
      onSwipeableClose={() => setIsOpen(false)}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  content: { backgroundColor: colors.white },
  // The end of a swipe is not a tap on the row.
  untouchable: { pointerEvents: 'box-only' },
  button: { width: 75, backgroundColor: colors.red },
  label: { fontSize: 15, color: colors.white },
});
