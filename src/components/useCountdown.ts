import { useCallback, useRef, useState } from 'react';
import { useLifetime } from './hooks';

const TICK_MS = 1000;

/** Counts whole seconds down to 0. `start` is ignored while a count runs; `onEnd` runs when it is over. */
export function useCountdown() {
  const lifetime = useLifetime();
  const [secondsLeft, setSecondsLeft] = useState(0);
  const left = useRef(0);

  const start = useCallback(
    (seconds: number, onEnd?: () => void) => {
      if (left.current > 0 || seconds <= 0) return;
      left.current = seconds;
      setSecondsLeft(seconds);
      const stop = lifetime.every(TICK_MS, () => {
        left.current -= 1;
        setSecondsLeft(left.current);
        if (left.current > 0) return;
        stop();
        onEnd?.();
      });
    },
    [lifetime],
  );

  return { secondsLeft, start };
}
