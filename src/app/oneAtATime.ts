interface Run<Args> {
  wish: unknown;
  /** The newest call that asked for something else meanwhile. */
  next?: Args;
}

/**
 * Wraps an action so that calls made while it is still running do nothing. With `keyOf`, each row's id has a lock of its own.
 * With `wishOf`, a call that asks for something else than the one under way waits for its answer, and only the newest does.
 * That is for what is set, such as a switch. Of what is sent, such as messages, all but the newest would be lost.
 * It may start before the screen is redrawn, so what the user chose must come as an argument.
 */
export function oneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  keyOf?: NoInfer<(...args: Args) => unknown>,
  wishOf?: NoInfer<(...args: Args) => unknown>,
) {
  const running = new Map<unknown, Run<Args>>();
  return async function run(...args: Args): Promise<void> {
    const key = keyOf?.(...args);
    const wish = wishOf?.(...args);
    const current = running.get(key);
    if (current) {
      current.next = wish === current.wish ? undefined : args;
      return;
    }
    const own: Run<Args> = { wish };
    running.set(key, own);
    try {
      await action(...args);
    } finally {
      running.delete(key);
      if (own.next) await run(...own.next);
    }
  };
}
