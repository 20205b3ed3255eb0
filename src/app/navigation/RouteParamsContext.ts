import { createContext, useContext } from 'react';
import type { ParamsOf, RouteName } from './routeParams';

/** The parameters of the root that a component is drawn in, whatever has opened since. */
export const RouteParamsContext = createContext<object>({});

export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return useContext(RouteParamsContext) as ParamsOf<Name>;
}
