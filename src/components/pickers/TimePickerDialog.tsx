/*
 * Lets the user change the hour and minute of a timestamp on two wheels. The wheels are mounted
 * only while the dialog is visible, so each opening takes its start from `value` again and forgets
 * turns that were not confirmed.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { NumberWheel } from './NumberWheel';
import { WheelSheet } from './WheelSheet';

interface Props {
  visible?: boolean;
  /** Where each opening starts, in milliseconds. */
  value: number;
  onCancel: () => unknown;
  /** Gets `value` with the chosen hour and minute. The dialog never hides itself. */
  onConfirm: (time: number) => unknown;
}

export function TimePickerDialog(props: Props) {
  return props.visible ? <TimeWheels {...props} /> : null;
}

function TimeWheels({ value, onCancel, onConfirm }: Props) {
  // Date, seconds and milliseconds come from here: 08:15:30 with the wheels on 9 and 40 is
  // confirmed as 09:40:30 on the same day.
  const start = dayjs(value);
  const [hour, setHour] = useState(start.hour());
  const [minute, setMinute] = useState(start.minute());
  return (
    <WheelSheet onCancel={onCancel} onConfirm={() => onConfirm(start.hour(hour).minute(minute).valueOf())}>
      <NumberWheel label="小时" unit="时" first={0} last={23} value={hour} onChange={setHour} />
      <NumberWheel label="分钟" unit="分" first={0} last={59} value={minute} onChange={setMinute} />
    </WheelSheet>
  );
}
