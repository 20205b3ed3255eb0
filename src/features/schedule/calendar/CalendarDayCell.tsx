/*
 * Draws one day of the month grid: its number in a round disc, with a dot if the day has entries.
 * What it shows comes in as flags, and a press hands back only the cell's index.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { windowWidth } from '@/components/metrics';
import { colors, commonStyles } from '@/components/styles';
import { Text, Touchable } from '@/components/uiKit';
import { WEEK, type CalendarCell } from './monthCells';

interface Props {
  cell: CalendarCell;
  index: number;
  isSelected: boolean;
  isMarked: boolean;
  isInMonth: boolean;
  isToday: boolean;
  onPress: (index: number) => void;
}

/**
 * Rounded down so that seven cells fit in a row: a width of 390 gives 55, and 7 × 55 = 385, while
 * 56 would need 392.
 */
export const CELL_SIDE = Math.floor(windowWidth / WEEK);

/**
 * The order settles overlaps: today turns white once selected, as red would vanish on the red
 * disc, and a neighbouring month's day stays faint even when selected.
 */
function numberColor({ isInMonth, isSelected, isToday }: Props) {
  if (!isInMonth) return colors.faint;
  if (isSelected) return colors.white;
  return isToday ? colors.red : colors.ink;
}

/**
 * `onPress` takes the index, so the grid can pass one function to all cells and memo can skip
 * those whose props are unchanged.
 */
export const CalendarDayCell = memo(function CalendarDayCell(props: Props) {
  const { cell, index, isSelected, isMarked, isInMonth, isToday, onPress } = props;
  return (
    <Touchable
      accessibilityLabel={cell.key}
      aria-selected={isSelected}
      disabled={!isInMonth}
      style={[commonStyles.center, styles.cell]}
      onPress={() => onPress(index)}
    >
      <View
        style={[commonStyles.center, styles.disc, isToday && styles.today, isSelected && styles.selected]}
      >
        <Text style={[styles.number, { color: numberColor(props) }]}>{cell.show}</Text>
        {isMarked && isInMonth && (
          <View testID="day-mark" style={[styles.dot, isSelected && styles.whiteDot]} />
        )}
      </View>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  cell: { width: CELL_SIDE, height: CELL_SIDE },
  disc: { width: 39, height: 39, borderRadius: 20, borderWidth: 1, borderColor: 'transparent' },
  today: { borderColor: colors.red },
  selected: { backgroundColor: colors.red },
  number: { fontSize: 16 },
  dot: { position: 'absolute', bottom: 3, width: 5, height: 5, borderRadius: 3, backgroundColor: colors.red },
  whiteDot: { backgroundColor: colors.white },
});
