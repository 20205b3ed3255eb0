import type { Context } from 'hono';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import type { LoginInfo } from '@/app/records/user';
import type { World } from '../seed/createWorld';
import { SESSION_COOKIE } from '../seed/personas';
import type { User } from '../seed/users';
import type { Fields } from './fields';
import { refuse } from './refuse';
import { viewsFor, type Views } from './views';

/** What a handler is given. Made to be destructured. */
export interface Call {
  fields: Fields;
  /** The signed-in user. Taking it refuses a tourist with 403. */
  readonly user: User;
  /** The signed-in user, for handlers that serve tourists too. */
  viewer: User | undefined;
  /** Records as this viewer sees them. */
  show: Views;
  /** Starts the user's session and gives the payload of a login. */
  signIn: (user: User) => LoginInfo;
  signOut: () => void;
}

export function createCall(context: Context, fields: Fields, world: World): Call {
  const viewer = world.users.find(getCookie(context, SESSION_COOKIE));
  return {
    fields,
    viewer,
    get user() {
      return viewer ?? refuse(403, '请先登录');
    },
    show: viewsFor(viewer, world),
    signIn(user) {
      setCookie(context, SESSION_COOKIE, user.userId);
      return { userInfo: user };
    },
    signOut() {
      deleteCookie(context, SESSION_COOKIE);
    },
  };
}
