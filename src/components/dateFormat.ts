import dayjs from 'dayjs';

/** Milliseconds, a date, or server text such as "2024-03-05 09:07:00", read as local time. */
export type DateInput = string | number | Date | null | undefined;

const DAY_MS = 86_400_000;
const DAY_PATTERN = 'YYYY年MM月DD日';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** HH:MM:SS, with uncapped hours. A countdown that has run out reads zero. */
export function secondsFormat(count: number) {
  const seconds = Math.max(0, Math.floor(count) || 0);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}

/** The empty text for a missing or unreadable date. */
export function dateStrFormat(date: DateInput, pattern: string) {
  const moment = dayjs(date ?? null);
  return moment.isValid() ? moment.format(pattern) : '';
}

export const todayDate = (pattern: string) => dateStrFormat(Date.now(), pattern);

export const yesterdayDate = (pattern: string) => dateStrFormat(Date.now() - DAY_MS, pattern);

export const isTodayDate = (date: DateInput) => dateStrFormat(date, DAY_PATTERN) === todayDate(DAY_PATTERN);

export const isYesterdayDate = (date: DateInput) =>
  dateStrFormat(date, DAY_PATTERN) === yesterdayDate(DAY_PATTERN);

export const isSameDate = (first: DateInput, second: DateInput) =>
  dateStrFormat(first, DAY_PATTERN) === dateStrFormat(second, DAY_PATTERN);

/** Formats by runs of the letters y, M, d, h, m, s, q and S. A mixed run counts as its last letter. */
export function dateFormat(date: DateInput, format: string) {
  const moment = dayjs(date ?? null);
  if (!moment.isValid()) return '';
  const fields: Record<string, number> = {
    M: moment.month() + 1,
    d: moment.date(),
    h: moment.hour(),
    m: moment.minute(),
    s: moment.second(),
    q: Math.floor(moment.month() / 3) + 1,
    S: moment.millisecond(),
  };
  return format.replace(/[yMdhmsqS]+/g, (run) => {
    const value = fields[run.slice(-1)];
    if (value === undefined) return String(moment.year()).slice(-run.length);
    return run.length > 1 ? twoDigits(value).slice(-2) : String(value);
  });
}
