/*
 * Draws a scrolling side bar with one tab for each class and reports a press by the class's index.
 * It keeps no selection of its own: the parent passes the current index back, and the tab at that
 * index gets the white row and the bold red name.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TopicClassify } from '@/app/records/topic';
import { colors } from '@/components/styles';
import { TabButton } from '@/components/tabs/TabButton';

type Props = {
  classes: TopicClassify[];
  /**
   * A position in classes, not an _id, so it must be moved along when the order of the array
   * changes.
   */
  current: number;
  width: number;
  onSelect: (index: number) => unknown;
};

/** The side bar of circle classes. */
export function ClassColumn({ classes, current, width, onSelect }: Props) {
  return (
    <View accessibilityRole="tablist" style={[styles.column, { width }]}>
      <ScrollView showsVerticalScrollIndicator={false}>
        {classes.map(({ name = '' }, index) => (
          <TabButton
            key={index}
            title={name}
            active={index === current}
            style={[styles.row, index === current && styles.currentRow]}
            textStyle={[styles.name, index === current && styles.currentName]}
            onPress={() => onSelect(index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { backgroundColor: colors.ground },
  row: { height: 55, paddingHorizontal: 4 },
  currentRow: { backgroundColor: colors.white },
  name: { fontSize: 13, color: colors.secondary },
  currentName: { fontWeight: '600', color: colors.red },
});
