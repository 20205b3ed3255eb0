import { createContext, useContext } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '@/platform/os';
import { isBeingCovered, withoutOpening } from '../host/openings';
import { oneAtATime } from '../oneAtATime';
import { Watched } from '../Watched';
import { navigation } from './navigation';

/**
 * Where the host shows a route. It never closes a main tab, and does not tell a root of the kind `either` whether it
 * was pushed. Such a root goes on working as a tab must.
 */
export type RootPlace = 'stack' | 'mainTab' | 'either';

/** By then the host has opened or closed whatever it was asked to. */
const MOVED_MS = 1000;

/**
 * Screens that close together are unmounted one after another, all within this time. An iPhone is quicker, and must be:
 * whoever swipes back again must not meet a screen that closes by itself.
 */
const UNMOUNTING_MS = isIOS ? 100 : 500;

/**
 * Navigation bound to one root. The host closes whatever is on top, and only some time after it is asked. So a screen
 * asks once, and not before it is on top: what it would close or open beneath another page waits for the user's return.
 */
export class ScreenNav {
  /** That of the root whose button the user pressed last. */
  static lastTapped?: ScreenNav;

  /** The time of `performance.now` until which a page may be opening that has not mounted. One of the host's own never does. */
  private static opensUntil = 0;

  /** Those of the mounted roots, in the order in which they opened or were tapped last. */
  private static readonly mounted = new Set<ScreenNav>();

  /** Of these, the one on top. */
  static topmostOf(navs: ScreenNav[]) {
    return [...ScreenNav.mounted].filter((nav) => navs.includes(nav)).at(-1);
  }

  /**
   * For a press of Android's back key that no screen takes: the host closes what is on top, be it mounted or not. One
   * that waits to do something does that instead, as this answers.
   */
  static readonly hearBackKey = () => {
    const isOpening = performance.now() < ScreenNav.opensUntil;
    ScreenNav.opensUntil = 0;
    if (isOpening) return false;
    const top = [...ScreenNav.mounted].findLast((nav) => nav.isStaying);
    const isTaken = !!top?.waiting;
    if (isTaken) top.resume();
    else if (top?.place === 'stack') top.leave(() => {});
    return isTaken;
  };

  static {
    isBeingCovered.watch(() => {
      ScreenNav.opensUntil = isBeingCovered.get() ? performance.now() + MOVED_MS : 0;
    });
  }

  private isUnmounted = false;
  private hasLeft = false;
  /** It has left at the end of a write, which must not go out again even if the host keeps the screen. */
  private isSpent = false;
  /** The time of `performance.now` from which a tap shows that the host has kept the screen. */
  private staysFrom = 0;
  /** What the screen does once it is on top again. */
  private waiting?: () => void;
  /** How many writes whose success closes the screen are under way. */
  readonly sends = new Watched(0);

  constructor(
    readonly params: object = {},
    private readonly place: RootPlace = 'stack',
  ) {}

  /** The screen has asked to leave, or the host has closed it. */
  get isGone() {
    return this.isUnmounted || ((this.hasLeft || this.isSpent) && this.place === 'stack');
  }

  /** The host has not been asked to close it. Some hosts unmount a closed screen only seconds later. */
  get isStaying() {
    return !this.hasLeft || !!this.waiting;
  }

  /** It is to open or to close something once it is on top again. */
  get isWaiting() {
    return !!this.waiting;
  }

  /** Another page lies on top. Main tabs do not cover each other. */
  get isCovered() {
    const navs = [...ScreenNav.mounted];
    const later = navs.includes(this) ? navs.slice(navs.indexOf(this) + 1) : [];
    return later.some(
      ({ place, isStaying }) =>
        isStaying && (place === 'stack' || (place === 'either' && this.place === 'stack')),
    );
  }

  /** For any other host call that closes this screen, which the host may find closed already, or keep. */
  readonly leave = (askHost: () => void) => {
    if (this.isUnmounted || this.hasLeft) return;
    if (this.place !== 'mainTab') this.hasLeft = true;
    this.isSpent ||= this.sends.get() > 0;
    this.onceOnTop(() => {
      this.staysFrom = performance.now() + MOVED_MS;
      askHost();
    });
  };

  /** `next` opens what takes the screen's place. As a handler it may be given an event, which must not pass for the flag. */
  readonly close = (animated?: boolean, next?: () => unknown) =>
    this.leave(() => {
      navigation.goBack(animated !== false);
      next?.();
    });

  /** -1 returns to the home tabs. */
  readonly closeScreens = (count: number, animated?: boolean, next?: () => unknown) =>
    this.leave(() => {
      navigation.goBackTime(count, animated);
      next?.();
    });

  /**
   * For a push that follows an `await` or a timer. What only answers a tap on a link checks `isCovered` before: it would
   * open much later, when nobody waits for it any more.
   */
  readonly push: typeof navigation.push = (name, ...rest) => {
    if (!this.isGone) this.onceOnTop(() => navigation.push(name, ...rest));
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
    // Whatever is tapped is on top.
    if (ScreenNav.mounted.delete(this)) ScreenNav.mounted.add(this);
    if (this.waiting) return this.resume();
    if (performance.now() >= this.staysFrom) this.hasLeft = false;
    return this.sends.get() > 0 || this.hasLeft ? withoutOpening(handler) : handler();
  }

  /** For the root itself. */
  setMounted(isMounted: boolean) {
    this.isUnmounted = !isMounted;
    if (isMounted) {
      ScreenNav.opensUntil = 0;
      ScreenNav.mounted.add(this);
      return;
    }
    ScreenNav.mounted.delete(this);
    for (const nav of ScreenNav.mounted) if (nav.waiting) setTimeout(() => nav.resume(), UNMOUNTING_MS);
  }

  private onceOnTop(action: () => void) {
    this.waiting = this.isCovered ? action : undefined;
    if (!this.waiting) action();
  }

  private resume() {
    if (this.waiting && !this.isUnmounted) this.onceOnTop(this.waiting);
  }
}

/** Outside any root there is no screen to leave. */
export const ScreenNavContext = createContext(new ScreenNav({}, 'mainTab'));

/** The navigation of the root that a component is drawn in, whatever has opened since. */
export const useNav = () => useContext(ScreenNavContext);
