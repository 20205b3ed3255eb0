/*
 * Hands the host to the views beneath a provider, and makes a missing provider throw instead of
 * yielding undefined.
 */
import { createContext, useContext } from 'react';
import type { StandInHost } from './createHost';

export const HostContext = createContext<StandInHost | undefined>(undefined);

export function useHost(): StandInHost {
  const host = useContext(HostContext);
  if (!host) throw new Error('The host’s views are drawn inside a HostView.');
  return host;
}
