import { AppState } from 'react-native';

/** Calls back each time the user returns from another app. Answers the way to stop listening. */
export function addForegroundListener(onReturn: () => unknown) {
  let last = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    const wasAway = last === 'inactive' || last === 'background';
    last = next;
    if (wasAway && next === 'active') onReturn();
  });
  // A page without a visibility state gives no subscription.
  return () => subscription?.remove();
}
