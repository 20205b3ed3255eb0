import type { RouteName, RouteParams } from '@/app/navigation/routeParams';
import type { SandboxUser } from '../seed/personas';

/** Parameters that hold addresses are a function of the sandbox's origin. */
type Params<Name extends RouteName> = RouteParams[Name] | ((origin: string) => RouteParams[Name]);

type Example<Name extends RouteName> = { user: SandboxUser } & (undefined extends RouteParams[Name]
  ? { params?: Params<Name> }
  : { params: Params<Name> });

/** Who opens each route of a table, and with what. A route without an example is a type error. */
export type Examples<Table> = { [Name in keyof Table & RouteName]: Example<Name> };
