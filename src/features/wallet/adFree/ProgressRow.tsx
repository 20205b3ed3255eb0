import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Text } from '@/components/uiKit';

interface Props {
  done?: number;
  target?: number;
  emptyColor: string;
}

/** One segment for each view of a task. */
export function ProgressRow({ done = 0, target = 0, emptyColor }: Props) {
  return (
    <View style={[commonStyles.row, styles.row]}>
      {Array.from({ length: Math.max(done, target) }, (_, place) => (
        <View
          key={place}
          testID={place < done ? 'view-done' : 'view-open'}
          style={[
            styles.segment,
            place === 0 && styles.first,
            place === target - 1 && styles.last,
            { backgroundColor: place < done ? colors.white : emptyColor },
          ]}
        />
      ))}
      <Text style={styles.count}>{`已完成${done}/${target}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 2 },
  // A long task's segments shrink, so that its count stays clear of the button.
  segment: { width: 21, height: 6, flexShrink: 1 },
  first: { borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  last: { borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  count: { flexShrink: 0, marginHorizontal: 4, fontSize: 10, color: colors.white },
});
