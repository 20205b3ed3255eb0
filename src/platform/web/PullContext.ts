import { createContext, type Ref } from 'react';
import type { Drag } from './drags';

export interface Pullable {
  startPull(): Drag | undefined;
}

/** Where a refresh control makes itself known to its scroll view. */
export const PullContext = createContext<Ref<Pullable>>(null);
