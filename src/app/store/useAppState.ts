import { useLayoutEffect, useRef, useState } from 'react';
import type { UserInfo } from '../records/user';
import type { AppState } from './appState';
import { getOwnerInfo, store } from './store';

/** The host's state, or what `select` takes from it. With a selector, the component redraws only when that value changes. */
export function useAppState(): AppState;
export function useAppState<Value>(select: (app: AppState) => Value): Value;
export function useAppState(select = (app: AppState): unknown => app) {
  const value = select(store.state.app);
  const [awaitedDraws, setAwaitedDraws] = useState<(() => void)[]>([]);
  const hasChanged = useRef((): boolean => true);

  useLayoutEffect(() => {
    hasChanged.current = () => !Object.is(select(store.state.app), value);
  });

  useLayoutEffect(() => {
    const key = store.registerComponent({
      forceUpdate: (drawn) => (hasChanged.current() ? setAwaitedDraws((held) => [...held, drawn]) : drawn()),
    });
    return () => store.unregisterComponent(key);
  }, []);

  useLayoutEffect(() => {
    for (const drawn of awaitedDraws.splice(0)) drawn();
  }, [awaitedDraws]);

  return value;
}

/** The signed-in user's record, or an empty one for a tourist. */
export function useOwnerInfo(): UserInfo {
  return useAppState(getOwnerInfo);
}
