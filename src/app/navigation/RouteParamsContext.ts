import type { ParamsOf, RouteName } from './routeParams';
import { useNav } from './ScreenNav';

/** The parameters of the root that a component is drawn in, whatever has opened since. */
export function useRouteParams<Name extends RouteName>(): ParamsOf<Name> {
  return useNav().params as ParamsOf<Name>;
}
