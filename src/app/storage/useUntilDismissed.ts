import { useEffect, useState } from 'react';
import { hasSeen, markSeen } from './seenMarks';

/** For a tip that shows until the user dismisses it. It stays hidden while its mark is being read. */
export function useUntilDismissed(key: string) {
  // A key and not a flag, so that one user's tip never shows under the next user's key.
  const [unseenKey, setUnseenKey] = useState<string>();

  useEffect(() => {
    let current = true;
    void hasSeen(key).then((seen) => {
      if (current) setUnseenKey(seen ? undefined : key);
    });
    return () => {
      current = false;
    };
  }, [key]);

  const dismiss = () => {
    markSeen(key);
    setUnseenKey(undefined);
  };

  return { visible: unseenKey === key, dismiss };
}
