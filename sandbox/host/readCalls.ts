/**
 * Picks toasts and screen pushes out of a recorded list of host calls, in the order they were
 * made.
 */
export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

export function toastsIn(calls: HostCall[]): unknown[] {
  return calls.filter(({ module }) => module === 'Toast').map(({ args }) => args[0]);
}

/** The screens that the layer asked for, by either kind of push. */
export function pushesIn(calls: HostCall[]): { name: unknown; params?: unknown }[] {
  // Parses the JSON of a jsonPush so both kinds compare alike; null params of a plain push become
  // undefined.
  return calls
    .filter(({ module, method }) => module === 'navigator' && (method === 'push' || method === 'jsonPush'))
    .map(({ method, args: [name, params] }) => ({
      name,
      params: method === 'jsonPush' ? JSON.parse(String(params)) : (params ?? undefined),
    }));
}
