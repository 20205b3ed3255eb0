import type { KeyboardEvent, KeyboardEventName, KeyboardMetrics } from 'react-native';
import { isIOS } from '../os';
import { isTextField } from './isTextField';

const FOCUS_CHECK_MS = 100;

const subscriptions = new Set<{ name: KeyboardEventName; listener: (event: KeyboardEvent) => void }>();
let shown = false;
let focusCheck: ReturnType<typeof setInterval> | undefined;

/** The keyboard is a physical one, so it covers nothing of the window. */
function frame(): KeyboardMetrics {
  return { screenX: 0, screenY: window.innerHeight, width: window.innerWidth, height: 0 };
}

function emit(name: KeyboardEventName) {
  const event: KeyboardEvent = { duration: 0, easing: 'keyboard', endCoordinates: frame() };
  for (const subscription of Array.from(subscriptions)) {
    if (subscription.name === name && subscriptions.has(subscription)) subscription.listener(event);
  }
}

function followFocus() {
  if (shown === isTextField(document.activeElement)) return;
  shown = !shown;
  // A field that is removed or covered loses the focus without an event.
  if (shown) focusCheck = setInterval(followFocus, FOCUS_CHECK_MS);
  else clearInterval(focusCheck);
  if (isIOS) emit(shown ? 'keyboardWillShow' : 'keyboardWillHide');
  emit(shown ? 'keyboardDidShow' : 'keyboardDidHide');
}

/** Later, as on a device: the keyboard stays up between two fields, and a screen that focuses as it mounts hears it. */
function followFocusSoon() {
  setTimeout(followFocus);
}

function dismiss() {
  if (isTextField(document.activeElement)) document.activeElement.blur();
}

document.addEventListener('focusin', followFocusSoon);
document.addEventListener('focusout', followFocusSoon);
followFocusSoon();

// A browser blurs the field as the press begins; the layout would then move the button from under the pointer.
document.addEventListener('mousedown', (event) => {
  if (isTextField(document.activeElement) && !isTextField(event.target)) event.preventDefault();
});

// Touchables stop their clicks, so only a tap on nothing arrives here.
document.addEventListener('click', ({ target }) => {
  if (!isTextField(target)) dismiss();
});

// Text inputs stop their key events, hence the capture.
document.addEventListener(
  'keydown',
  ({ key, isComposing }) => key === 'Escape' && !isComposing && dismiss(),
  true,
);

export default {
  addListener(name: KeyboardEventName, listener: (event: KeyboardEvent) => void) {
    const subscription = { name, listener };
    subscriptions.add(subscription);
    return { remove: () => void subscriptions.delete(subscription) };
  },

  dismiss,
  isVisible: () => shown,
  metrics: () => (shown ? frame() : undefined),
};
