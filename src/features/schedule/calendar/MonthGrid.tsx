/*
 * Lays the month's cells out in rows of seven under a weekday header, and works out for each cell
 * whether it is selected, marked, in the month or today. It keeps no state: the selection and the
 * counts come from the screen.
 */
import { StyleSheet, View } from 'react-native';
import { colors, commonStyles } from '@/components/styles';
import { Divider, Text } from '@/components/uiKit';
import { CalendarDayCell, CELL_SIDE } from './CalendarDayCell';
import { dayKey, isInMonth, WEEK, type CalendarCell, type Month } from './monthCells';

interface Props {
  month: Month;
  cells: CalendarCell[];
  selected: number;
  /** By the key of each day that has entries. */
  counts: Record<string, number>;
  onSelect: (index: number) => void;
}

/**
 * Monday comes first to match `monthCells`, where a cell's index modulo 7 is its column.
 */
const WEEKDAYS = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];
const SATURDAY = 5;

function CalendarWeekHeader() {
  return (
    <View style={[commonStyles.row, styles.week]}>
      {WEEKDAYS.map((name, day) => (
        <Text key={name} style={[styles.weekday, day >= SATURDAY && styles.weekend]}>
          {name}
        </Text>
      ))}
    </View>
  );
}

export function MonthGrid({ month, cells, selected, counts, onSelect }: Props) {
  // Read at each render, so today's ring moves to a new date only when the grid renders again.
  const today = dayKey();
  return (
    <View style={styles.sheet}>
      <CalendarWeekHeader />
      <Divider />
      <View style={styles.grid}>
        {cells.map((cell, index) => (
          <CalendarDayCell
            key={cell.key}
            cell={cell}
            index={index}
            isSelected={index === selected}
            isMarked={counts[cell.key] !== undefined}
            isInMonth={isInMonth(cell, month)}
            isToday={cell.key === today}
            onPress={onSelect}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The grid is exactly seven cells wide, so wrapping starts a new row after Sunday; centring splits
 * the width that rounding left over.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.white },
  week: { height: 40, justifyContent: 'center' },
  weekday: { width: CELL_SIDE, fontSize: 12, color: colors.muted, textAlign: 'center' },
  weekend: { color: colors.red },
  grid: { width: CELL_SIDE * WEEK, alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap' },
});
