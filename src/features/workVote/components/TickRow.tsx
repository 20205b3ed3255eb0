/*
 * Joins a tick box and its words into one touch target, so that pressing the words works too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { SquareTick } from '@/components/widgets/ticks';

interface Props {
  /**
   * Held by the caller: a press only calls `onPress`, and the box changes once a new value comes
   * in.
   */
  ticked: boolean;
  /** The words beside the box. */
  children: ReactNode;
  onPress: () => unknown;
}

export function TickRow({ ticked, children, onPress }: Props) {
  return (
    <Touchable accessibilityRole="checkbox" aria-checked={ticked} style={styles.row} onPress={onPress}>
      <View>
        <SquareTick ticked={ticked} color={colors.accent} />
      </View>
      <Text style={styles.words}>{children}</Text>
    </Touchable>
  );
}

/**
 * Shrinking lets long words wrap beside the box.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', gap: 6, paddingVertical: 12 },
  words: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.secondary },
});
