/*
 * Wraps the date picker for an award's date: it picks the day to open at and returns the confirmed
 * day as text.
 */
import dayjs from 'dayjs';
import { dateStrFormat } from '@/components/dateFormat';
import { DatePickerDialog } from '@/components/pickers/DatePickerDialog';
import { isIOS } from '@/platform/os';

interface Props {
  /** The stored date; empty for none. */
  date: string;
  /** Gets "YYYY-MM-DD". */
  onDateChange: (date: string) => unknown;
  onClose: () => unknown;
}

const FIRST_DAY_ON_IOS = '2015-01-01';

export function AwardDateDialog({ date, onDateChange, onClose }: Props) {
  const today = dayjs();
  // An empty string parses as an invalid date, so the picker opens at `unset`: 2015-01-01 on iOS,
  // today elsewhere.
  const stored = dayjs(date);
  const unset = isIOS ? dayjs(FIRST_DAY_ON_IOS) : today;

  function confirm(day: number) {
    onDateChange(dateStrFormat(day, 'YYYY-MM-DD'));
    onClose();
  }

  return (
    <DatePickerDialog
      visible
      value={(stored.isValid() ? stored : unset).valueOf()}
      latest={isIOS ? today.valueOf() : undefined}
      onCancel={onClose}
      onConfirm={confirm}
    />
  );
}
