import { useMemo } from 'react';
import { startStopwatch } from '@/app/stopwatch';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';

/** How long ago the records that brought a seckill's time were received. */
const arrivals = new WeakMap<object, () => number>();

/** Call it as a reply comes in: a card is only mounted once it is scrolled to, and counts from here. */
export function noteArrival(records: object[]) {
  for (const record of records) arrivals.set(record, startStopwatch());
}

function timeSinceArrival(source: object) {
  if (!arrivals.has(source)) noteArrival([source]);
  return Math.round((arrivals.get(source)?.() ?? 0) / SECOND_MS) * SECOND_MS;
}

/** What is left of `time` milliseconds that came with the record `source`, however late or often its view is mounted. */
export function useSeckillTime(time: number, source: object) {
  const left = useMemo(() => time - timeSinceArrival(source), [time, source]);
  return useTimeLeft(left, { restartKey: source });
}
