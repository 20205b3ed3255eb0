import type { ComponentType } from 'react';
import type { RouteName } from './routeParams';

/** Each entry is a function, so that a screen's module is evaluated only when the route first opens. */
export type RouteTable = { [Name in RouteName]?: () => ComponentType<object> };
