import type { ComponentType } from 'react';
import type { ContainerFactory } from './createContainer';
import { store } from './store';
import { useAppState } from './useAppState';

export const ContainerCreator: ContainerFactory = (Component, mapState, mapDispatch) => {
  // The three sources together make the component's properties, which the types cannot see.
  const Wrapped = Component as ComponentType<object>;

  return function Container(props) {
    useAppState();
    return (
      <Wrapped {...props} {...mapState?.(store.state)} {...mapDispatch?.(store.asyncDispatch, store.state)} />
    );
  };
};
