/*
 * Keeps a record of timers and subscriptions that have begun and not yet ended, each labelled with
 * the route open at its start. Tracking replaces the global timer functions and the subscribe
 * methods with wrappers that add an entry, and ending a timer or subscription removes it again.
 * Whatever began before tracking is not recorded.
 */
import { AppState, BackHandler, Dimensions, Keyboard } from 'react-native';
import { EventBus } from '@/app/eventBus';
import { store } from '@/app/store/store';

type Start = (action: () => void, ...rest: unknown[]) => number;
type Subscribe = (...args: unknown[]) => { remove(): void } | undefined;

const TIMERS = [
  { start: 'setTimeout', stop: 'clearTimeout', repeats: false },
  { start: 'setInterval', stop: 'clearInterval', repeats: true },
  { start: 'requestAnimationFrame', stop: 'cancelAnimationFrame', repeats: false },
] as const;

/** The route that was open when each began, by the timer's kind and id, or by the subscription. */
const timers = new Map<string, string>();
const subscriptions = new Map<object, string>();

/** Registered at the start, and for good. */
let lastingContainers = 0;

const openRoute = () => window.host.stack.at(-1)?.name ?? 'no route';

function wrapTimer({ start, stop, repeats }: (typeof TIMERS)[number]) {
  const startTimer = window[start] as Start;
  const stopTimer: (id: number) => void = window[stop];
  const wrappedStart: Start = (action, ...rest) => {
    const run = (...args: []) => {
      // A one-off timer is struck off before its action, so that one which throws is not reported
      // as pending. An interval stays until it is cleared.
      if (!repeats) timers.delete(start + id);
      action(...args);
    };
    const id = startTimer(run, ...rest);
    // The kind is part of the key because frames and timeouts are numbered separately:
    // `setTimeout7` and `requestAnimationFrame7` can be open together.
    timers.set(start + id, `${start} of ${openRoute()}`);
    return id;
  };
  const wrappedStop = (id: number) => {
    timers.delete(start + id);
    stopTimer(id);
  };
  Object.assign(window, { [start]: wrappedStart, [stop]: wrappedStop });
}

function wrapSubscriptions<Method extends string>(source: Record<Method, unknown>, method: Method) {
  // Bound, since a method called apart from its object would lose its `this`.
  const subscribe = (source[method] as Subscribe).bind(source);
  source[method] = (...args: unknown[]) => {
    const original = subscribe(...args);
    // The wrapper itself is the key, so two subscriptions to the same event count as two, and
    // removing one leaves the other listed.
    const subscription = {
      remove() {
        subscriptions.delete(subscription);
        original?.remove();
      },
    };
    subscriptions.set(subscription, `${String(args[0])} of ${openRoute()}`);
    return subscription;
  };
}

/** To be called while no screen is open. */
export function trackLeftovers() {
  lastingContainers = store.registeredComponents.size;
  TIMERS.forEach(wrapTimer);
  wrapSubscriptions(Keyboard, 'addListener');
  for (const source of [AppState, BackHandler, Dimensions]) wrapSubscriptions(source, 'addEventListener');
}

export const leftovers = () => ({
  containers: store.registeredComponents.size - lastingContainers,
  busEvents: EventBus.heardEvents(),
  hostListeners: window.host.listenerCount(),
  systemListeners: [...subscriptions.values()],
  timers: [...timers.values()],
});
