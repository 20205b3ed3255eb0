import { Component } from 'react';
import { EventBus, type EventHandler, type EventName, type Events } from '@/app/eventBus';
import { addForegroundListener } from '@/app/foreground';
import { addHostListener, type HostEmitter, type HostEvents } from '@/app/host/hostEvents';
import { Lifetime } from '@/app/Lifetime';
import { hearOnTop } from '@/app/navigation/hearOnTop';
import type { ParamsOf, RouteName } from '@/app/navigation/routeParams';
import { ScreenNavContext, type ScreenNav } from '@/app/navigation/ScreenNav';
import type { UserInfo } from '@/app/records/user';
import type { AppState } from '@/app/store/appState';
import { getOwnerInfo, store } from '@/app/store/store';
import { isTodayDate } from '../dateFormat';

/** Some fields of a screen's state. The first two forms let a base, which cannot know `State`, name its own fields. */
export type Patch<BaseState, State> = Partial<BaseState> | Partial<State> | Partial<BaseState & State>;

/**
 * What every screen has, whatever its frame: its route's parameters, the host's state, and handlers and timers that end with it.
 *
 * Members that a subclass may replace are methods, `renderItem` aside. A page that is drawn inside another screen and reads
 * no parameters takes `never` for `Route`. `BaseState` is for bases: the fields that they add through `getBaseState`.
 */
export abstract class ScreenBase<
  Route extends RouteName = never,
  State extends object = object,
  Props extends object = object,
  BaseState extends object = object,
> extends Component<Props, BaseState & State> {
  static override contextType = ScreenNavContext;

  /** For subscriptions that the methods below do not cover. */
  protected readonly lifetime = new Lifetime();

  override state = { ...this.getBaseState(), ...this.getInitState() } as BaseState & State;

  /** The parameters of this screen's own root. */
  get navigationParams(): ParamsOf<Route> {
    return this.nav.params as ParamsOf<Route>;
  }

  /** The navigation of this screen's own root. Hand it to a flow that opens or closes something after an `await`. */
  protected get nav(): ScreenNav {
    return this.context as ScreenNav;
  }

  /** The host's state. The screen redraws whenever it changes. */
  protected get app(): AppState {
    return store.state.app;
  }

  /** The signed-in user's record, or an empty one for a tourist. */
  protected get ownerInfo(): UserInfo {
    return getOwnerInfo();
  }

  /** The screen's own state fields. It runs before the subclass's fields exist: read only `props`, parameters and `app`. */
  getInitState(): State {
    return {} as State;
  }

  onMount() {}

  onUnmount() {}

  /** Resolves once the screen has drawn with the patch, or at once when the screen is gone. Null only waits for earlier ones. */
  setAsyncState(patch: Patch<BaseState, State> | null): Promise<void> {
    return new Promise((resolve) => {
      const done = this.lifetime.add(resolve);
      this.setState(patch as BaseState & State, done);
    });
  }

  override componentDidMount() {
    this.lifetime.begin();
    const key = store.registerComponent(this);
    this.lifetime.add(() => store.unregisterComponent(key));
    this.onMount();
  }

  override componentWillUnmount() {
    this.lifetime.end();
    this.onUnmount();
  }

  /** The state fields that a base adds, so that subclasses need not repeat them. */
  protected getBaseState(): object {
    return {};
  }

  protected listen<Name extends EventName>(name: Name, handler: EventHandler<Name>) {
    EventBus.register(name, handler);
    return this.lifetime.add(() => EventBus.unregister(name, handler));
  }

  /** `listen` for what was chosen or made for one screen, as `hearOnTop` has it. */
  protected listenOnTop<Name extends EventName>(
    name: Name,
    handler: EventHandler<Name>,
    concerns?: (payload: Events[Name]) => boolean,
  ) {
    return this.lifetime.add(hearOnTop(this.nav, name, handler, concerns));
  }

  protected listenToHost<Name extends keyof HostEvents>(
    name: Name,
    handler: (payload: HostEvents[Name]) => unknown,
    emitter?: HostEmitter,
  ) {
    return this.lifetime.add(addHostListener(name, handler, emitter));
  }

  /** Only the first request to leave counts. `next` opens what takes the screen's place. */
  protected close(animated = true, next?: () => unknown) {
    return this.nav.close(animated, next);
  }

  /** `close` for several screens; -1 returns to the home tabs. */
  protected closeScreens(count: number, animated = true, next?: () => unknown) {
    return this.nav.closeScreens(count, animated, next);
  }

  /** Hears each return from another app. */
  protected listenToForeground(handler: () => unknown) {
    return this.lifetime.add(addForegroundListener(handler));
  }

  /** Hears the first return on each later day. `before` is when the page opened, or was last returned to. */
  protected listenToNewDay(handler: (before: number) => unknown) {
    let before = Date.now();
    return this.listenToForeground(() => {
      if (!isTodayDate(before)) handler(before);
      before = Date.now();
    });
  }

  protected after(ms: number, action: () => unknown) {
    return this.lifetime.after(ms, action);
  }

  protected every(ms: number, action: () => unknown) {
    return this.lifetime.every(ms, action);
  }
}
