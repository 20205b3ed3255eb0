/*
 * Offers the years from 1980 to the current one on a single wheel. The wheel is mounted only while
 * visible, which is what resets it, and the state holds a row that becomes a year on confirming.
 */
import { useState } from 'react';
import { WheelPicker } from './WheelPicker';
import { WheelSheet, type WheelDialogProps } from './WheelSheet';

type Props = WheelDialogProps<{ year: number }>;

const FIRST_YEAR = 1980;
/**
 * Row 25, as row 0 is 1980.
 */
const PRESELECTED_ROW = 2005 - FIRST_YEAR;

/**
 * The `+ 1` includes the current year itself.
 */
const yearsUntilNow = () =>
  Array.from({ length: new Date().getFullYear() - FIRST_YEAR + 1 }, (_, row) => FIRST_YEAR + row);

/** Every opening starts at 2005. */
export function YearPickerDialog(props: Props) {
  return props.visible ? <YearWheel {...props} /> : null;
}

function YearWheel({ onCancel, custom }: Props) {
  // Held in state because a new array on each render would send the wheel back to its first row.
  const [years] = useState(yearsUntilNow);
  const [row, setRow] = useState(PRESELECTED_ROW);
  return (
    <WheelSheet onCancel={onCancel} onConfirm={() => custom({ year: FIRST_YEAR + row })}>
      <WheelPicker accessibilityLabel="年份" data={years} selectTo={PRESELECTED_ROW} onRowChange={setRow} />
    </WheelSheet>
  );
}
