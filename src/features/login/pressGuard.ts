const GUARD_MS = 1000;

/** One for the whole app: a press accepted on any screen drops the guarded presses of the next second. */
export const pressGuard = {
  lastPressTime: 1,

  onPress(action: () => unknown) {
    const now = Date.now();
    const sinceLast = now - pressGuard.lastPressTime;
    // A clock that was set back makes it negative.
    if (sinceLast >= 0 && sinceLast <= GUARD_MS) return;
    pressGuard.lastPressTime = now;
    action();
  },
};
