/*
 * Turns a page's query into the platform, user, route and params to start the phone with. The
 * workbench and the phone's page both read their address through it, so they agree on the
 * defaults.
 */
import { exampleOf } from '../examples/examples';
import { personas, type SandboxUser } from '../seed/personas';

export interface PhoneQuery {
  /**
   * Anything but "android" reads as "ios", a missing value included.
   */
  platform: 'ios' | 'android';
  user: SandboxUser;
  /** "none" opens nothing. */
  route: string;
  /**
   * Written in the address as JSON, such as {"edit":true}.
   */
  params?: unknown;
}

/**
 * `Object.hasOwn` looks at the object's own keys alone, so a name like "toString", which objects
 * inherit, is no user.
 */
const isSandboxUser = (name: string | null): name is SandboxUser =>
  name === 'tourist' || (name !== null && Object.hasOwn(personas, name));

/** What the address asks for. `user` and `params` default to the route's example. */
export function readPhoneQuery(query: URLSearchParams): PhoneQuery {
  // `||` gives the default for "route=" with nothing after it as well as for a missing route.
  const route = query.get('route') || 'First';
  const example = exampleOf(route, location.origin);
  const user = query.get('user');
  const params = query.get('params');
  return {
    platform: query.get('platform') === 'android' ? 'android' : 'ios',
    user: isSandboxUser(user) ? user : example.user,
    route,
    params: params ? JSON.parse(params) : example.params,
  };
}
