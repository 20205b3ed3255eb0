/*
 * Draws tasks as rows of one fixed height, each with a marker, two texts and a button. Dashed
 * lines join the markers, and their position is calculated from the row height, so rows must not
 * grow with their content. Presses are reported for finished tasks too; the caller decides what
 * they do.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import type { AssistantTask } from '@/app/records/user';
import { colors, commonStyles } from '@/components/styles';
import { PillButton, Text } from '@/components/uiKit';
import { isFinished } from './tasks';

interface Props {
  tasks: AssistantTask[];
  rowHeight: number;
  onTaskPress: (task: AssistantTask) => unknown;
}

/**
 * Spread evenly over the line: in a row of 80, 16 dashes of 1.5 fill 24 of 62, leaving 15 gaps of
 * about 2.5.
 */
const DASH_COUNT = 16;
const MARKER = 18;

/** Runs from one row's marker down to the next row's. */
function TaskDashLine({ rowHeight }: Pick<Props, 'rowHeight'>) {
  // The marker is centred in its row. With a height of 80 it covers 31 to 49, so the line starts
  // at 49 and, 62 long, ends at 111, where the next row's marker begins (80 + 31).
  const span = { top: (rowHeight + MARKER) / 2, height: rowHeight - MARKER };
  return (
    <View testID="task-dash-line" style={[styles.dashLine, span]}>
      {Array.from({ length: DASH_COUNT }, (_, index) => (
        <View key={index} style={styles.dash} />
      ))}
    </View>
  );
}

/** The assistant's tasks in a column, joined by a dashed line. */
export function TaskTimeline({ tasks, rowHeight, onTaskPress }: Props) {
  // The last task gets no line, as there is no marker below it to reach.
  return tasks.map((task, index) => {
    const finished = isFinished(task);
    return (
      <View key={index} style={[commonStyles.row, styles.row, { height: rowHeight }]}>
        {index < tasks.length - 1 && <TaskDashLine rowHeight={rowHeight} />}
        <View style={[commonStyles.center, styles.marker, finished && styles.tick]}>
          {finished ? <Check size={12} color={colors.white} strokeWidth={3} /> : <View style={styles.dot} />}
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {task.title}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {task.description}
          </Text>
        </View>
        <PillButton
          text={finished ? '已完成' : '未完成'}
          quiet={finished}
          color={finished ? colors.muted : colors.red}
          onPress={() => onTaskPress(task)}
        />
      </View>
    );
  });
}

/**
 * `dashLine` sits at (18 - 1) / 2 = 8.5, which centres the dash, 1 wide, under the marker.
 */
const styles = StyleSheet.create({
  row: { gap: 10 },
  dashLine: { position: 'absolute', left: (MARKER - 1) / 2, justifyContent: 'space-between' },
  dash: { width: 1, height: 1.5, backgroundColor: colors.faint },
  marker: { width: MARKER, height: MARKER, borderRadius: MARKER / 2 },
  tick: { backgroundColor: colors.green },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.faint },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: 14, fontWeight: '500', color: colors.ink },
  description: { fontSize: 11, lineHeight: 15, color: colors.muted },
});
