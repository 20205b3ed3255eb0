/*
 * Keeps a single value outside React and renders the components that use it again when it is
 * replaced. `set` stores and notifies, and `useWatched` connects a component by way of `watch` and
 * `get`.
 */
import { useSyncExternalStore } from 'react';

/** A value that others change and views follow. */
export class Watched<Value> {
  private readonly watchers = new Set<() => void>();

  constructor(private value: Value) {}

  /**
   * An arrow function, like `watch`, because React calls both without their object. Their identity
   * also stays the same, so a render does not subscribe anew.
   */
  get = () => this.value;

  set(value: Value) {
    // Stored before the watchers run, since they call `get` to compare. React compares by
    // identity, so an object changed in place and set again renders nothing; pass a new one.
    this.value = value;
    for (const watcher of this.watchers) watcher();
  }

  watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    // The answer ends the subscription; React calls it on unmounting.
    return () => void this.watchers.delete(watcher);
  };
}

export function useWatched<Value>(watched: Watched<Value>): Value {
  return useSyncExternalStore(watched.watch, watched.get);
}
