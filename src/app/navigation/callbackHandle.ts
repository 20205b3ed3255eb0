import type { Lifetime } from '../Lifetime';

/** Stands for a function in route parameters, which pass through the host and so can hold only data. */
export type CallbackHandle<Args extends unknown[]> = string & { readonly args?: Args };

const callbacks = new Map<string, (...args: never) => unknown>();
let lastId = 0;

/** The handle is good for as long as `owner` lives. */
export function createHandle<Args extends unknown[]>(
  owner: Lifetime,
  callback: (...args: Args) => unknown,
): CallbackHandle<Args> {
  const handle = `callback-${++lastId}`;
  callbacks.set(handle, callback);
  owner.add(() => callbacks.delete(handle));
  return handle;
}

/** Does nothing for a handle that is missing or whose owner is gone. */
export function callHandle<Args extends unknown[]>(handle: CallbackHandle<Args> | undefined, ...args: Args) {
  if (handle) callbacks.get(handle)?.(...(args as never));
}
