import dayjs from 'dayjs';
import type { Fields } from './fields';

const DEFAULT_LIMIT = 20;

/** The page that the fields `index` and `limit` ask for. */
export function page<Item>(items: readonly Item[], { index, limit }: Fields) {
  const start = Number(index) || 0;
  return items.slice(start, start + (Number(limit) || DEFAULT_LIMIT));
}

const toMillis = (time: string | number | undefined) => Number(time) || dayjs(time).valueOf();

/** The page, newest first, of the items created before the cursor, which is empty or "0" for the first. */
export function pageByTime<Item extends { created?: string | number }>(
  items: readonly Item[],
  fields: Fields,
  cursorName = 'time',
) {
  const cursor = fields[cursorName];
  const before = !cursor || cursor === '0' ? Infinity : toMillis(cursor);
  const older = items.filter(({ created }) => toMillis(created) < before);
  older.sort((a, b) => toMillis(b.created) - toMillis(a.created));
  return page(older, { limit: fields.limit });
}
