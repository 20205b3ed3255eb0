import { createContext, useContext } from 'react';
import { Keyboard } from 'react-native';
import { withoutOpening } from '../host/openings';
import { oneAtATime } from '../oneAtATime';
import { Watched } from '../Watched';
import { navigation } from './navigation';

/**
 * Where the host shows a route. It never closes a main tab, and does not tell a root of the kind `either` whether it
 * was pushed. Such a root goes on working as a tab must, and may ask to leave again when it is still there.
 */
export type RootPlace = 'stack' | 'mainTab' | 'either';

/** By then the host has closed whatever it closes. */
const CLOSED_MS = 1000;

/**
 * Navigation bound to one root. The host closes whatever is on top, and only some time after it is asked: so a screen
 * may ask once, and neither opens nor closes anything afterwards.
 */
export class ScreenNav {
  /** That of the root whose button the user pressed last. */
  static lastTapped?: ScreenNav;

  /** Those of the mounted roots, in the order in which they opened. */
  private static readonly mounted = new Set<ScreenNav>();

  private isUnmounted = false;
  private hasLeft = false;
  /** The time of `performance.now` from which a screen that is still there may ask to leave again. */
  private staysFrom = 0;
  /** How many writes whose success closes the screen are under way. */
  readonly sends = new Watched(0);

  constructor(
    readonly params: object = {},
    private readonly place: RootPlace = 'stack',
  ) {}

  /** The screen has asked to leave, or the host has closed it. */
  get isGone() {
    return this.isUnmounted || (this.hasLeft && this.place === 'stack');
  }

  /** A root that opened later is mounted. */
  get isCovered() {
    const top = [...ScreenNav.mounted].at(-1);
    return top !== undefined && top !== this;
  }

  private get isLeaving() {
    return performance.now() < this.staysFrom;
  }

  /**
   * For any other host call that closes this screen, which the host may find closed already, or keep. Like `close` and
   * `closeScreens`, it answers whether the request counted.
   */
  readonly leave = (askHost: () => void) => this.ask(askHost, true);

  // As a handler it may be given an event, which must not pass for the flag.
  readonly close = (animated?: boolean) =>
    this.ask(() => navigation.goBack(animated !== false), this.place !== 'stack');

  /** -1 returns to the home tabs. */
  readonly closeScreens = (count: number, animated?: boolean) =>
    this.ask(() => navigation.goBackTime(count, animated), this.place !== 'stack' || count === -1);

  /** For a push that follows an `await` or a timer. */
  readonly push: typeof navigation.push = (name, ...rest) => {
    if (!this.isGone) navigation.push(name, ...rest);
  };

  /**
   * Wraps a write whose success closes the screen. It runs one at a time, and never again once the screen has left.
   * While it runs, no tap on the screen opens another one, which the close would hit in its place, and its body takes no
   * tap at all: what the user changed there by now would not be sent.
   */
  sendAndLeave<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
    return oneAtATime(async (...args: Args) => {
      if (this.isGone) return;
      this.sends.set(this.sends.get() + 1);
      Keyboard.dismiss();
      try {
        await action(...args);
      } finally {
        this.sends.set(this.sends.get() - 1);
      }
    });
  }

  /** Every button runs its handler through this. */
  tap(handler: () => unknown) {
    ScreenNav.lastTapped = this;
    return this.sends.get() > 0 || this.isLeaving ? withoutOpening(handler) : handler();
  }

  /** For the root itself. */
  setMounted(isMounted: boolean) {
    this.isUnmounted = !isMounted;
    if (isMounted) ScreenNav.mounted.add(this);
    else ScreenNav.mounted.delete(this);
  }

  private ask(askHost: () => void, mayStay: boolean): boolean {
    if (this.isLeaving || this.isUnmounted) return false;
    if (this.place !== 'mainTab') {
      this.hasLeft = true;
      this.staysFrom = mayStay ? performance.now() + CLOSED_MS : Infinity;
    }
    askHost();
    return true;
  }
}

/** Outside any root there is no screen to leave. */
export const ScreenNavContext = createContext(new ScreenNav({}, 'mainTab'));

/** The navigation of the root that a component is drawn in, whatever has opened since. */
export const useNav = () => useContext(ScreenNavContext);
