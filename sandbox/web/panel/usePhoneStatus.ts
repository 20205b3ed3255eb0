/*
 * Polls the iframe's window for its host and turns what it finds into React state. A reading is
 * published just when it differs from the last one, so an idle phone causes no renders. The timer
 * lives as long as the component that uses the hook.
 */
import { useEffect, useState, type RefObject } from 'react';
import type { HostCall } from '../../host/readCalls';

const POLL_MS = 250;

interface PhoneStatus {
  stack: string[];
  calls: HostCall[];
}

/** Follows the host inside the frame. It keeps its last reading while the frame loads afresh. */
export function usePhoneStatus(frame: RefObject<HTMLIFrameElement | null>): PhoneStatus {
  const [status, setStatus] = useState<PhoneStatus>({ stack: [], calls: [] });

  useEffect(() => {
    // Empty at first, so the first reading of a host always counts as new.
    let last: unknown[] = [];
    const timer = setInterval(() => {
      // Read through the ref at each tick, since a restart puts another iframe there. `host` is
      // unset until the phone has started.
      const host = frame.current?.contentWindow?.host;
      if (!host) return;
      const stack = host.stack.map(({ name }) => name);
      // The host itself is compared too: after a restart a new one may have the same count of
      // calls and the same stack, yet its calls are others.
      const reading = [host, host.calls.length, stack.join()];
      if (reading.every((value, index) => value === last[index])) return;
      last = reading;
      // A copy gives React a new array, and later changes to the host's own list do not reach into
      // the state.
      setStatus({ stack, calls: [...host.calls] });
    }, POLL_MS);
    return () => clearInterval(timer);
  }, [frame]);

  return status;
}
