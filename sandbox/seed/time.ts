import dayjs from 'dayjs';

const serverTime = (millis: number) => dayjs(millis).format('YYYY-MM-DD HH:mm:ss');

/** The present, as the server writes times. */
export const now = () => serverTime(Date.now());

export const hoursAgo = (hours: number) => serverTime(Date.now() - hours * 3_600_000);

export const daysAgo = (days: number) => hoursAgo(days * 24);

/** The time at which this fraction of the way from `then` to now had passed. */
export function sinceThen(then: string, fraction: number) {
  const start = dayjs(then).valueOf();
  return serverTime(start + (Date.now() - start) * fraction);
}
