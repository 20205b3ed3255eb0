import { EventBus, type EventHandler, type EventName, type Events } from '../eventBus';
import { ScreenNav } from './ScreenNav';

const hearers = new Set<{ name: EventName; nav: ScreenNav; takes: (payload: never) => boolean }>();

/**
 * Hears what was chosen or made for one screen: of the open ones that hear it so, only the topmost takes it. Where the
 * event names a record, `concerns` leaves out the screens of others. Answers a way to stop.
 */
export function hearOnTop<Name extends EventName>(
  nav: ScreenNav,
  name: Name,
  handler: EventHandler<Name>,
  concerns: (payload: Events[Name]) => boolean = () => true,
) {
  const hearer = { name, nav, takes: (payload: Events[Name]) => !nav.isGone && concerns(payload) };
  const listener: EventHandler<Name> = (payload) => {
    const takers = [...hearers].filter((other) => other.name === name && other.takes(payload as never));
    // Outside any root nothing lies on top.
    const top = ScreenNav.topmostOf(takers.map((taker) => taker.nav)) ?? nav;
    if (top === nav && takers.includes(hearer)) handler(payload);
  };
  hearers.add(hearer);
  EventBus.register(name, listener);
  return () => {
    hearers.delete(hearer);
    EventBus.unregister(name, listener);
  };
}
