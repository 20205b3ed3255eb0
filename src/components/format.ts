import dayjs from 'dayjs';
import { wholeNumber } from './countFormat';
import { dateStrFormat, type DateInput } from './dateFormat';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;

function relativeTime(time: DateInput, layout: string) {
  const seconds = dayjs().diff(time ?? null, 'second');
  if (seconds < 5 * MINUTE) return '刚刚';
  if (seconds < HOUR) return `${Math.floor(seconds / MINUTE)}分钟以前`;
  if (seconds < DAY) return `${Math.floor(seconds / HOUR)}小时前`;
  return dateStrFormat(time, layout);
}

export const feedShowCreateTime = (time: DateInput) => relativeTime(time, 'M月D日 H点');

export const feedShowCreateTimeWithoutHour = (time: DateInput, layout = 'MM-DD') =>
  relativeTime(time, layout);

export const feedArticleShowCreateTime = (time: DateInput) => relativeTime(time, 'M-D');

export const feedMessageCreateTime = (time: DateInput) => relativeTime(time, 'YYYY-MM-DD HH:mm');

export const feedMessageCreateDD = (time: DateInput) => relativeTime(time, 'YYYY-MM-DD');

export const chatArticleTime = (timestamp: DateInput) => dateStrFormat(timestamp, 'MM月DD日-HH:mm');

/** The address of a copy that the CDN resizes for this layout size. An address with a query stays as it is. */
export function imageCut(
  url: string,
  size: { width?: unknown; height?: unknown },
  quality?: number,
  mode = 1,
) {
  if (url.includes('?')) return url;
  const factor = 2 * (quality || 1);
  const width = wholeNumber(size.width) * factor;
  const height = wholeNumber(size.height) * factor;
  if (width && height) return `${url}?imageView2/${mode}/w/${Math.trunc(width)}/h/${Math.trunc(height)}`;
  if (width) return `${url}?imageView2/1/w/${width}`;
  return height ? `${url}?imageView2/1/h/${height}` : `${url}?imageView2/1`;
}

/** Which edges of the grid a cell touches. */
export function gridHelper(count: number, columns: number, index: number) {
  const row = Math.floor(index / columns);
  const column = index % columns;
  return {
    isTop: row === 0,
    isBottom: row === Math.ceil(count / columns) - 1,
    isLeft: column === 0,
    isRight: column === columns - 1,
  };
}

const isPlainRecord = (value: unknown): value is object =>
  Object.prototype.toString.call(value) === '[object Object]';

/** Deletes, in place and at every depth, the members that are absent, null, "" or an empty record. */
export function delUndefined<Fields extends object>(record: Fields): Partial<Fields> {
  for (const [key, value] of Object.entries(record)) {
    const isEmpty = isPlainRecord(value) ? Object.keys(value).length === 0 : (value ?? '') === '';
    if (isEmpty) Reflect.deleteProperty(record, key);
    else [value].flat().filter(isPlainRecord).forEach(delUndefined);
  }
  return record;
}
