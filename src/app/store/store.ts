import { hostModule } from '../host/hostModule';
import { blankNulls } from '../http/encoding';
import { log } from '../log';
import type { UserInfo } from '../records/user';
import type { Action } from './actions';
import type { State } from './appState';

export type Dispatch = (action: Action) => Promise<void>;
export type ActionFunction<Result> = (dispatch: Dispatch, getState: () => State) => Result;
export type AsyncDispatch = <Result>(action: ActionFunction<Result>) => Result;

/** Something drawn from the state. It calls `drawn` once it shows the new one. */
export interface Container {
  forceUpdate(drawn: () => void): void;
}

/** A user's field that the server sends as null has been answered, so it must not go missing on its way to the host. */
const keepEmptyFields = (_name: string, value: unknown) => value ?? null;

/** A read-only mirror of the state that the host owns. */
class Store {
  state: State = { app: {} };
  readonly registeredComponents = new Map<string, Container>();
  private _unique = 0;
  private awaitedDraws = new Set<{ key: string; drawn: () => void }>();

  getState = () => this.state;

  /** Resolves once the host has applied the action and every container has drawn the result. */
  dispatch: Dispatch = async (action) => {
    await hostModule('state').update(JSON.stringify(action, keepEmptyFields));
    await this._notifyChange();
  };

  asyncDispatch: AsyncDispatch = (action) => action(this.dispatch, this.getState);

  /** Arms the host's one-shot change callback. */
  init() {
    log('======== init ========');
    this.arm();
  }

  /** Reads the whole state again and redraws the containers. The state stays out of the log: it holds the login. */
  async sync() {
    log('======== sync ========');
    const text = await hostModule('state').sync();
    log('======== sync ======== end');
    const read: Partial<State> = blankNulls(JSON.parse(text));
    this.state = { ...read, app: read.app ?? {} };
    await Promise.all(
      Array.from(this.registeredComponents, ([key, container]) => this.redraw(key, container)),
    );
  }

  registerComponent(container: Container): string {
    const key = this.getKey();
    this.registeredComponents.set(key, container);
    return key;
  }

  unregisterComponent(key: string) {
    this.registeredComponents.delete(key);
    // React never reports the draw of a component that was removed first.
    for (const draw of this.awaitedDraws) if (draw.key === key) draw.drawn();
  }

  private getKey() {
    this._unique += 1;
    return `${Date.now()}_${this._unique}`;
  }

  private arm() {
    hostModule('state').setNotifyHandler(this.onHostChange);
  }

  private _notifyChange() {
    this.arm();
    return this.sync();
  }

  // Nobody waits for a change that the host made by itself, so a failed read is dropped.
  private onHostChange = () => void this._notifyChange().catch(() => undefined);

  private redraw(key: string, container: Container) {
    return new Promise<void>((resolve) => {
      const draw = {
        key,
        drawn: () => {
          this.awaitedDraws.delete(draw);
          resolve();
        },
      };
      this.awaitedDraws.add(draw);
      container.forceUpdate(draw.drawn);
    });
  }
}

export const store = new Store();

const TOURIST: UserInfo = Object.freeze({});

/** The signed-in user's record, or an empty one for a tourist. */
export function getOwnerInfo(): UserInfo {
  return store.state.app.userInfo ?? TOURIST;
}
