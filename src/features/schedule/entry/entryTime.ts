import dayjs from 'dayjs';
import { dateStrFormat, type DateInput } from '@/components/dateFormat';

export const dayText = (time: DateInput) => dateStrFormat(time, 'YYYY年MM月DD日');

export const clockText = (time: DateInput) =>
  dateStrFormat(time, 'Ahh:mm').replace('AM', '上午').replace('PM', '下午');

/** In milliseconds; the present for a missing or unreadable date. */
export const instantOrNow = (date: DateInput) => (date && dayjs(date).valueOf()) || Date.now();

/** The day of `date` at the time of day of `time`, to the second. */
export function startTime(date: number, time: number) {
  const clock = dayjs(time);
  return dayjs(date)
    .hour(clock.hour())
    .minute(clock.minute())
    .second(clock.second())
    .millisecond(0)
    .valueOf();
}

/** A server time without its seconds. */
export const publishedText = (created?: string) => (created ? `${created.replace(/:[^:]*$/, '')}发布` : '');
