/*
 * Keeps the app state as a JSON copy with a single way in: `apply` reduces the current value, and
 * `replace` stores the copy before it fires the change handler, so a handler that reads at once
 * gets the new state.
 */
import { LOGIN, LOGOUT, REFRESH_USERINFO, type Action } from '@/app/store/actions';
import type { AppState } from '@/app/store/appState';
import { Watched } from '@/app/Watched';
import { asData } from './asData';
import { OneShot } from './OneShot';

function reduce(app: AppState, action: Action): AppState {
  switch (action.type) {
    case LOGIN:
      return { ...app, userInfo: action.info?.userInfo };
    case REFRESH_USERINFO:
      return { ...app, userInfo: action.userInfo };
    case LOGOUT:
      return { ...app, userInfo: undefined };
    default:
      return app;
  }
}

/** The global state, of which the layer holds a mirror. */
export class HostState {
  readonly app: Watched<AppState>;
  readonly changeHandler = new OneShot<[]>();

  constructor(app: AppState) {
    this.app = new Watched(asData(app));
  }

  replace(app: AppState) {
    this.app.set(asData(app));
    // The handler is spent by this call; later changes go unannounced until it is armed again.
    this.changeHandler.call();
  }

  apply(action: Action) {
    this.replace(reduce(this.app.get(), action));
  }

  toText() {
    return JSON.stringify({ app: this.app.get() });
  }
}
