import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { NumberWheel } from './NumberWheel';
import { WheelSheet } from './WheelSheet';

interface Props {
  visible?: boolean;
  /** Where each opening starts, in milliseconds. Without one it is today, and later where the wheels were left. */
  value?: number;
  /** The last day on offer; the end of the year after next by default. */
  latest?: number;
  /** Three large rows show on each wheel. */
  large?: boolean;
  /** A turn sends the wheels after it back to 1, instead of keeping them as far as the month and the last day allow. */
  restarts?: boolean;
  onCancel: () => unknown;
  /** Gets the day's local midnight. The dialog never hides itself. */
  onConfirm: (day: number) => unknown;
}

const FIRST_YEAR = 1970;
const BAND_WIDTHS = { year: 113, month: 71, day: 71 };

export function DatePickerDialog({ visible, value, ...dialog }: Props) {
  const [left, setLeft] = useState<Dayjs>();
  if (!visible) return null;
  return <DateWheels {...dialog} start={dayjs(value ?? left)} onTurn={setLeft} />;
}

type WheelsProps = Omit<Props, 'visible' | 'value'> & { start: Dayjs; onTurn: (day: Dayjs) => void };

function DateWheels({ start, latest, large, restarts, onTurn, onCancel, onConfirm }: WheelsProps) {
  const [last] = useState(() => {
    if (latest !== undefined) return dayjs(latest);
    const usual = dayjs().add(2, 'year');
    return (start.isAfter(usual) ? start : usual).endOf('year');
  });
  const [day, setDay] = useState(start.isAfter(last) ? last : start);
  const bands = large ? BAND_WIDTHS : undefined;

  function turnTo(year: number, month = restarts ? 1 : day.month() + 1, date = restarts ? 1 : day.date()) {
    const inMonth = dayjs(new Date(year, month - 1));
    const chosen = inMonth.date(Math.min(date, inMonth.daysInMonth()));
    const next = chosen.isAfter(last) ? last : chosen;
    setDay(next);
    onTurn(next);
  }

  return (
    <WheelSheet large={large} onCancel={onCancel} onConfirm={() => onConfirm(day.startOf('day').valueOf())}>
      <NumberWheel
        label="年份"
        unit="年"
        selectedWidth={bands?.year}
        first={FIRST_YEAR}
        last={last.year()}
        value={day.year()}
        onChange={turnTo}
      />
      <NumberWheel
        key={day.year()}
        label="月份"
        unit="月"
        selectedWidth={bands?.month}
        first={1}
        last={day.isSame(last, 'year') ? last.month() + 1 : 12}
        value={day.month() + 1}
        onChange={(month) => turnTo(day.year(), month)}
      />
      <NumberWheel
        key={day.format('YYYY-MM')}
        label="日期"
        unit="日"
        selectedWidth={bands?.day}
        first={1}
        last={day.isSame(last, 'month') ? last.date() : day.daysInMonth()}
        value={day.date()}
        onChange={(date) => turnTo(day.year(), day.month() + 1, date)}
      />
    </WheelSheet>
  );
}
