/** Wraps an action so that each call waits until the one before it has ended. */
export function inTurn<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  let last: Promise<unknown> = Promise.resolve();
  return (...args: Args): Promise<Result> => {
    const result = last.then(() => action(...args));
    last = result.catch(() => undefined);
    return result;
  };
}
