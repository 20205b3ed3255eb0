/** Wraps an action so that calls made while it is still running do nothing. With `keyOf`, each row's id has a lock of its own. */
export function oneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  keyOf?: NoInfer<(...args: Args) => unknown>,
) {
  const running = new Set<unknown>();
  return async (...args: Args): Promise<void> => {
    const key = keyOf?.(...args);
    if (running.has(key)) return;
    running.add(key);
    try {
      await action(...args);
    } finally {
      running.delete(key);
    }
  };
}
