/** For a call that only shows in the log of calls. */
export const ignore = () => undefined;

/** A method that always gives the same answer. */
export const always =
  <Value>(value: Value) =>
  () =>
    Promise.resolve(value);

/** A failure as a native module reports it. */
export function hostFailure(code: string, message: string) {
  return Object.assign(new Error(message), { code });
}
