import { useMemo } from 'react';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';

/** When the records that brought a seckill's time were received. */
const arrivals = new WeakMap<object, number>();

/** Call it as a reply comes in: a card is only mounted once it is scrolled to, and counts from here. */
export function noteArrival(records: object[]) {
  for (const record of records) arrivals.set(record, Date.now());
}

function timeSinceArrival(source: object) {
  const arrival = arrivals.get(source);
  if (arrival === undefined) noteArrival([source]);
  return Math.round((Date.now() - (arrival ?? Date.now())) / SECOND_MS) * SECOND_MS;
}

/** What is left of `time` milliseconds that came with the record `source`, however late or often its view is mounted. */
export function useSeckillTime(time: number, source: object) {
  const left = useMemo(() => time - timeSinceArrival(source), [time, source]);
  return useTimeLeft(left, { restartKey: source });
}
