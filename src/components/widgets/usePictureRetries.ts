import { useEffect, useState } from 'react';

/**
 * How long after each failure in a row a picture is asked for again: soon, beside how long the network has been gone.
 * A broken address then stays blank.
 */
const RETRY_AFTER_SECONDS = [2, 4, 6, 10, 15, 20, 30, 45, 60, 90, 120, 180, 240];

/** A native picture view asks for its address only once. Another key makes a new one, which asks again. */
export function usePictureRetries(uri: string | undefined) {
  const [last, setLast] = useState({ uri, tries: 0, hasFailed: false });
  const isCurrent = last.uri === uri;
  const tries = isCurrent ? last.tries : 0;
  const hasFailed = isCurrent && last.hasFailed;

  useEffect(() => {
    const seconds = RETRY_AFTER_SECONDS[tries];
    if (!hasFailed || !seconds) return;
    const timer = setTimeout(() => setLast({ uri, tries: tries + 1, hasFailed: false }), 1000 * seconds);
    return () => clearTimeout(timer);
  }, [uri, tries, hasFailed]);

  return {
    key: tries,
    fail: () => setLast({ uri, tries, hasFailed: true }),
    /** A view that is laid out anew asks again by itself, and may succeed before its turn. */
    succeed: () => hasFailed && setLast({ uri, tries, hasFailed: false }),
  };
}
