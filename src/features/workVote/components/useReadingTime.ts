import { useImperativeHandle, useState, type Ref } from 'react';
import { SECOND_MS, useTimeLeft } from '@/components/useTimeLeft';

export interface CountdownHandle {
  /** Counts down from the top, also when a count is running. */
  start(): void;
}

/** The seconds for which a dialog must still be read: all of them until its owner starts the count. */
export function useReadingTime(seconds: number, ref?: Ref<CountdownHandle>) {
  const [starts, setStarts] = useState(0);
  const timeLeft = useTimeLeft(starts > 0 ? seconds * SECOND_MS : 0, { restartKey: starts });
  useImperativeHandle(ref, () => ({ start: () => setStarts((count) => count + 1) }), []);
  return starts > 0 ? timeLeft / SECOND_MS : seconds;
}
