import dayjs from 'dayjs';

export interface Month {
  year: number;
  /** 1 to 12. */
  month: number;
}

export interface CalendarCell {
  /** The day's number. */
  show: number;
  /** Its date, as "YYYY-MM-DD". */
  key: string;
}

type Range = [startTime: number, endTime: number];

export const WEEK = 7;

export const dayKey = (time?: number) => dayjs(time).format('YYYY-MM-DD');

const firstDayOf = ({ year, month }: Month) => dayjs(new Date(year, month - 1, 1));

const monthOf = (day: dayjs.Dayjs): Month => ({ year: day.year(), month: day.month() + 1 });

// Weeks begin on Monday.
const leadingCells = (month: Month) => (firstDayOf(month).day() + WEEK - 1) % WEEK;

export const currentMonth = () => monthOf(dayjs());

export const todayIndex = () => leadingCells(currentMonth()) + dayjs().date() - 1;

export const shiftMonth = (month: Month, by: number) => monthOf(firstDayOf(month).add(by, 'month'));

export const isInMonth = ({ key }: CalendarCell, month: Month) =>
  key.startsWith(firstDayOf(month).format('YYYY-MM'));

/** Five weeks, or six where those do not hold the month, filled up from its neighbours. */
export function monthCells(month: Month): CalendarCell[] {
  const first = firstDayOf(month);
  const leading = leadingCells(month);
  const weeks = leading + first.daysInMonth() <= 5 * WEEK ? 5 : 6;
  return Array.from({ length: weeks * WEEK }, (_, index) => {
    const day = first.add(index - leading, 'day');
    return { show: day.date(), key: dayKey(day.valueOf()) };
  });
}

/** Up to 23:59 of the last day. */
export function monthRange(month: Month): Range {
  const first = firstDayOf(month);
  return [first.valueOf(), first.endOf('month').startOf('minute').valueOf()];
}

/** Up to the next midnight. */
export const dayRange = (key: string): Range => [dayjs(key).valueOf(), dayjs(key).add(1, 'day').valueOf()];
