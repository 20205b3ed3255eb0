import { asData } from './asData';

/** Stands for all of the host's emitters at once: no two of them share an event name. */
export class Emitter {
  private readonly subscriptions = new Set<{ event: string; listener: (payload: unknown) => void }>();

  get listenerCount() {
    return this.subscriptions.size;
  }

  addListener = (event: string, listener: (payload: unknown) => void) => {
    const subscription = { event, listener };
    this.subscriptions.add(subscription);
    return () => void this.subscriptions.delete(subscription);
  };

  emit = (event: string, payload?: unknown) => {
    for (const subscription of Array.from(this.subscriptions)) {
      if (subscription.event === event) subscription.listener(asData(payload));
    }
  };
}
