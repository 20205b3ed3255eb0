import type { ComponentType } from 'react';
import type { State } from './appState';
import type { AsyncDispatch } from './store';

/** Wraps a component so that it is given, beside its own properties, those computed from the store. */
export type ContainerFactory = <
  Props extends object,
  FromState extends object = object,
  FromDispatch extends object = object,
>(
  Component: ComponentType<Props>,
  mapState?: (state: State) => FromState,
  mapDispatch?: (asyncDispatch: AsyncDispatch, state: State) => FromDispatch,
) => ComponentType<Omit<Props, keyof FromState | keyof FromDispatch>>;

let factory: ContainerFactory | undefined;

export function setContainerCreator(creator: ContainerFactory) {
  factory = creator;
}

/** Screens on the kit's bases need no container: they have `app` and `ownerInfo`, and redraw by themselves. */
export const createContainer: ContainerFactory = (Component, mapState, mapDispatch) => {
  if (!factory) throw new Error('The entry installs the container factory before any screen loads.');
  return factory(Component, mapState, mapDispatch);
};
