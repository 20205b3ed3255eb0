import { useCallback, useRef, useState } from 'react';
import { SECOND_MS, useTimeLeft } from './useTimeLeft';

/** Counts whole seconds down to 0 on demand. `start` is ignored while a count runs, `restart` is not; `onEnd` runs when it is over. */
export function useCountdown() {
  const [count, setCount] = useState<{ seconds: number; onEnd?: () => void }>({ seconds: 0 });
  const isRunning = useRef(false);

  const timeLeft = useTimeLeft(count.seconds * SECOND_MS, {
    restartKey: count,
    onEnd() {
      isRunning.current = false;
      count.onEnd?.();
    },
  });

  const restart = useCallback((seconds: number, onEnd?: () => void) => {
    isRunning.current = seconds > 0;
    setCount({ seconds, onEnd });
  }, []);

  const start = useCallback(
    (seconds: number, onEnd?: () => void) => {
      if (!isRunning.current) restart(seconds, onEnd);
    },
    [restart],
  );

  return { secondsLeft: timeLeft / SECOND_MS, start, restart };
}
