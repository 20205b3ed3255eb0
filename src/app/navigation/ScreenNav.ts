import { createContext, useContext } from 'react';
import { oneAtATime } from '../oneAtATime';
import { navigation, withoutOpening } from './navigation';

/**
 * Where the host shows a route. It never closes a main tab, and does not tell a root of the kind `either` whether it
 * was pushed. Such a root asks to leave once, since a tab would ask in vain, but goes on working as a tab must.
 */
export type RootPlace = 'stack' | 'mainTab' | 'either';

/**
 * Navigation bound to one root. The host closes whatever is on top, and only some time after it is asked: so a screen
 * may ask once, and neither opens nor closes anything afterwards.
 */
export class ScreenNav {
  private isUnmounted = false;
  private isLeaving = false;
  private sends = 0;

  constructor(
    readonly params: object = {},
    private readonly place: RootPlace = 'stack',
  ) {}

  /** The screen has asked to leave, or the host has closed it. */
  get isGone() {
    return this.isUnmounted || (this.isLeaving && this.place === 'stack');
  }

  /** For any host call that closes this screen. Like `close` and `closeScreens`, it answers whether the request counted. */
  leave(askHost: () => void): boolean {
    if (this.isLeaving || this.isUnmounted) return false;
    this.isLeaving = this.place !== 'mainTab';
    askHost();
    return true;
  }

  // As a handler it may be given an event, which must not pass for the flag.
  readonly close = (animated?: boolean) => this.leave(() => navigation.goBack(animated !== false));

  /** -1 returns to the home tabs. */
  readonly closeScreens = (count: number, animated?: boolean) =>
    this.leave(() => navigation.goBackTime(count, animated));

  /** For a push that follows an `await` or a timer. */
  readonly push: typeof navigation.push = (name, ...rest) => {
    if (!this.isGone) navigation.push(name, ...rest);
  };

  /**
   * Wraps a write whose success closes the screen. It runs one at a time, and never again once the screen has left.
   * While it runs, no tap on the screen opens another one, which the close would hit in its place.
   */
  sendAndLeave<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
    return oneAtATime(async (...args: Args) => {
      if (this.isGone) return;
      this.sends += 1;
      try {
        await action(...args);
      } finally {
        this.sends -= 1;
      }
    });
  }

  /** Every button runs its handler through this. */
  tap(handler: () => unknown) {
    return this.sends > 0 ? withoutOpening(handler) : handler();
  }

  /** For the root itself. */
  setMounted(isMounted: boolean) {
    this.isUnmounted = !isMounted;
  }
}

/** Outside any root there is no screen to leave. */
export const ScreenNavContext = createContext(new ScreenNav({}, 'mainTab'));

/** The navigation of the root that a component is drawn in, whatever has opened since. */
export const useNav = () => useContext(ScreenNavContext);
