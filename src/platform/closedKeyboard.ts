import { AppState, Keyboard } from 'react-native';
import { isIOS } from './os';

/** A keyboard that goes before the app hears that the user leaves goes this shortly before. */
const BEFORE_LEAVING_MS = 300;
/** One whose going is only told after the return is told by then. */
const AFTER_RETURN_MS = 1000;

/**
 * Calls back when the user has closed Android's keyboard with the back key, which leaves the focus in the field.
 * It also goes when they leave for another page or app, and that does not count. Answers the way to stop listening.
 */
export function addClosedKeyboardListener(onClosed: () => unknown): () => void {
  if (isIOS) return () => {};
  let isAway = false;
  let movedAt = -Infinity;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function move(away: boolean) {
    isAway = away;
    movedAt = performance.now();
    clearTimeout(timer);
  }

  const subscriptions = [
    AppState.addEventListener('change', (state) => move(state !== 'active')),
    AppState.addEventListener('blur', () => move(true)),
    AppState.addEventListener('focus', () => move(false)),
    Keyboard.addListener('keyboardDidShow', () => clearTimeout(timer)),
    Keyboard.addListener('keyboardDidHide', () => {
      // Every open screen in the window tells of it.
      clearTimeout(timer);
      if (!isAway && performance.now() - movedAt > AFTER_RETURN_MS)
        timer = setTimeout(onClosed, BEFORE_LEAVING_MS);
    }),
  ];
  return () => {
    clearTimeout(timer);
    for (const subscription of subscriptions) subscription.remove();
  };
}
