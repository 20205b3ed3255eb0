import { hostModule } from './host/hostModule';

/** Every event with its payload (`void` for none). A feature adds its own in its `routes.ts`. */
export interface Events {}

export type EventName = keyof Events;
export type EventHandler<Name extends EventName> = (payload: Events[Name]) => unknown;
type PayloadArgs<Payload> = undefined extends Payload ? [payload?: Payload] : [payload: Payload];

const registerEventMap = new Map<string, Set<(payload: never) => unknown>>();

function deliver(name: string, payload: unknown) {
  // A copy, so that a handler registered meanwhile waits for the next event.
  for (const handler of Array.from(registerEventMap.get(name) ?? [])) handler(payload as never);
}

/** Keeps the separately mounted screens in step. Events fired here never reach the host. */
export const EventBus = {
  register<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
    registerEventMap.set(name, (registerEventMap.get(name) ?? new Set()).add(handler));
  },

  unregister<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
    registerEventMap.get(name)?.delete(handler);
  },

  fire<Name extends EventName>(name: Name, ...[payload]: PayloadArgs<Events[Name]>) {
    deliver(name, payload);
  },

  /** The events that somebody is listening to. */
  heardEvents: () => [...registerEventMap].filter(([, handlers]) => handlers.size > 0).map(([name]) => name),
};

/** Lets the host fire events into the bus. Its callback is one-shot, so it is re-armed before any handler runs. */
export function armEventBus() {
  hostModule('EventBusModule').setFireCallback((name, payload) => {
    armEventBus();
    deliver(name, payload);
  });
}
