import type { RouteName, RouteParams } from '@/app/navigation/routeParams';
import type { SandboxUser } from '../seed/personas';

/** Parameters that hold addresses are a function of the sandbox's origin. */
type Params<Name extends RouteName> = RouteParams[Name] | ((origin: string) => RouteParams[Name]);

export interface ExampleHead {
  /** What the screen is called in the sandbox's lists. */
  title: string;
  user: SandboxUser;
  /** No screen of the layer leads a persona here, so the stand-in host offers it on a page of its own. */
  hostOnly?: boolean;
}

type Example<Name extends RouteName> = ExampleHead &
  (undefined extends RouteParams[Name] ? { params?: Params<Name> } : { params: Params<Name> });

/** Who opens each route of a table, and with what. A route without an example is a type error. */
export type Examples<Table> = { [Name in keyof Table & RouteName]: Example<Name> };

export type AnyExample = ExampleHead & { params?: object };
