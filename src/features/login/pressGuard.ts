const GUARD_MS = 1000;

/** One for the whole app: a press accepted on any screen drops the guarded presses of the next second. */
export const pressGuard = {
  lastPressTime: 1,

  onPress(action: () => unknown) {
    const now = Date.now();
    if (now - pressGuard.lastPressTime <= GUARD_MS) return;
    pressGuard.lastPressTime = now;
    action();
  },
};
