import type { HostRouteParams } from './hostRoutes';

/** Every route of this layer with its parameters (`undefined` for none). A feature adds its own in its `routes.ts`. */
export interface RouteParams {}

export type RouteName = keyof RouteParams;

/** Everything that `push` can open. */
export interface Destinations extends RouteParams, HostRouteParams {}

/** The parameters as a screen reads them: a route opened without any gets an empty record. */
export type ParamsOf<Name extends RouteName> = [RouteParams[Name]] extends [undefined]
  ? object
  : NonNullable<RouteParams[Name]>;
