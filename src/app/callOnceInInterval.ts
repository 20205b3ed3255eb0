let isResting = false;

/** Runs the action unless any caller's action began within its interval. A refused call does not lengthen the wait. */
export function callOnceInInterval<Result>(action: () => Result, intervalMs = 600): Result | undefined {
  if (isResting) return undefined;
  isResting = true;
  setTimeout(() => (isResting = false), intervalMs);
  return action();
}
