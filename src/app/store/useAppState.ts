import { useLayoutEffect, useState } from 'react';
import type { UserInfo } from '../records/user';
import type { AppState } from './appState';
import { getOwnerInfo, store } from './store';

/** The host's state. The component redraws whenever it changes. */
export function useAppState(): AppState {
  const [awaitedDraws, setAwaitedDraws] = useState<(() => void)[]>([]);

  useLayoutEffect(() => {
    const key = store.registerComponent({
      forceUpdate: (drawn) => setAwaitedDraws((held) => [...held, drawn]),
    });
    return () => store.unregisterComponent(key);
  }, []);

  useLayoutEffect(() => {
    for (const drawn of awaitedDraws.splice(0)) drawn();
  }, [awaitedDraws]);

  return store.state.app;
}

/** The signed-in user's record, or an empty one for a tourist. */
export function useOwnerInfo(): UserInfo {
  useAppState();
  return getOwnerInfo();
}
