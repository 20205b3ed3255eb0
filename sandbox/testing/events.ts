import { EventBus, type EventHandler, type EventName } from '@/app/eventBus';
import { host, settle } from './session';

/** The host fires an event into the bus. */
export async function fire(name: string, payload?: unknown) {
  host.fire(name, payload);
  await settle();
}

/** The host sends an event on its emitters. */
export async function emit(name: string, payload?: unknown) {
  host.emit(name, payload);
  await settle();
}

const stops: (() => void)[] = [];

/** A mock that hears a bus event until the test ends. Its results are what `read` saw at each firing. */
export function hear<Name extends EventName>(name: Name, read?: EventHandler<Name>) {
  const heard = jest.fn(read);
  EventBus.register(name, heard);
  stops.push(() => EventBus.unregister(name, heard));
  return heard;
}

export function stopHearing() {
  for (const stop of stops.splice(0)) stop();
}
