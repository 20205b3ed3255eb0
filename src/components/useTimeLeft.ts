import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { addForegroundListener } from '@/app/foreground';
import { Lifetime } from '@/app/Lifetime';
import { startStopwatch } from '@/app/stopwatch';

export const SECOND_MS = 1000;

interface Options {
  /** The count starts again when this changes, as it does for another `totalMs`. */
  restartKey?: unknown;
  tickMs?: number;
  /** Runs once for each count that runs out. A total of 0 is no count. */
  onEnd?: () => unknown;
}

/** The milliseconds left of `totalMs`, falling by whole seconds to 0. Time in the background counts. */
export function useTimeLeft(totalMs: number, { restartKey, tickMs = SECOND_MS, onEnd }: Options = {}) {
  const count = useMemo(() => ({ total: Math.max(0, totalMs) || 0, restartKey }), [totalMs, restartKey]);
  const [last, setLast] = useState({ count, left: count.total });
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (count.total === 0) return;
    const readElapsed = startStopwatch();
    const running = new Lifetime();
    function tick() {
      // Timers fire a little early or late.
      const elapsed = Math.round(readElapsed() / SECOND_MS) * SECOND_MS;
      const left = Math.max(0, count.total - elapsed);
      setLast({ count, left });
      if (left > 0) return;
      running.end();
      end();
    }
    running.every(tickMs, tick);
    running.add(addForegroundListener(tick));
    return () => running.end();
  }, [count, tickMs]);

  return last.count === count ? last.left : count.total;
}
