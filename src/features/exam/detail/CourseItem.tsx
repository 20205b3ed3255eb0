/*
 * Draws one lesson of a class as a row of title, facts and an optional label, and hands the whole
 * lesson back on a tap. Whether the lesson may open is decided by the page, not here; the label
 * only informs.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { disposeTenThousand } from '@/components/countFormat';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { ClassLabel } from '../components/ClassLabel';
import { CLASSROOM_MARGIN } from '../components/ClassroomTitle';
import type { Course } from '../types';
import { lessonLabel } from './lessonRules';

interface Props {
  data: Course;
  /** The class's flag. */
  vip?: number;
  onPress: (lesson: Course) => unknown;
}

/**
 * The memo holds only while onPress stays the same function, which is why the page passes a fixed
 * field and not a new arrow. It passes just the vip flag too, so a changed detail with the same
 * lesson objects and flag draws no row again.
 */
export const CourseItem = memo(function CourseItem({ data, vip, onPress }: Props) {
  // Undefined for a lesson that matches no rule; the texts then take the full width.
  const label = lessonLabel(data, vip);
  return (
    <Touchable style={[commonStyles.row, styles.row]} onPress={() => onPress(data)}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {data.title}
        </Text>
        <View style={styles.facts}>
          <Text style={styles.fact}>{data.indexNumStr}</Text>
          <Text style={styles.fact}>{`时长：${data.durationStr ?? ''}`}</Text>
          <Text style={styles.fact}>{`${disposeTenThousand(data.visit ?? 0)}次观看`}</Text>
        </View>
      </View>
      {label && <ClassLabel {...label} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  row: {
    gap: 10,
    marginHorizontal: CLASSROOM_MARGIN,
    paddingVertical: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  texts: { flex: 1, gap: 7 },
  title: { fontSize: 15, color: colors.ink },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  fact: { fontSize: 11, color: colors.muted },
});
