import { BackHandler } from 'react-native';
import { isIOS } from '@/platform/os';
import { ScreenNav } from './navigation/ScreenNav';

/** Must come before any screen: the key is offered to the newest listener first. */
export const watchBackKey = () => BackHandler.addEventListener('hardwareBackPress', ScreenNav.hearBackKey);

/** Undefined or null for what the key does not close: a busy overlay, a countdown, a choice that must be made. */
export type WayOut = (() => unknown) | null | undefined;

/** What lies over the pages, the topmost last. */
const overlays = new Set<{ nav: ScreenNav }>();

/** Main tabs do not cover each other: of those, the one tapped last is in front. */
function isBehindTab(nav: ScreenNav) {
  const { lastTapped } = ScreenNav;
  return (
    lastTapped !== nav && !!lastTapped?.isStaying && ScreenNav.topmostOf([nav, lastTapped]) === lastTapped
  );
}

/**
 * Takes Android's back key away from the host while this root is on top, until the answered function is called. A page
 * whose arrow does more than go back has the key do the same.
 */
export function takeBackKey(nav: ScreenNav, onPress?: () => unknown, mayTake = () => true): () => void {
  if (isIOS) return () => {};
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    // Some hosts unmount a closed page only seconds later.
    if (!nav.isStaying || nav.isCovered || !mayTake()) return false;
    if (onPress) nav.tap(onPress);
    return true;
  });
  return () => listener.remove();
}

/**
 * Has the key close what lies over the page, until the answered function is called. Where that has no way out, the page
 * gets the key, and never another overlay in between.
 */
export function takeBackKeyOver(nav: ScreenNav, getWayOut: () => WayOut): () => void {
  const overlay = { nav };
  const isOnTop = () => !isBehindTab(nav) && [...overlays].findLast((other) => other.nav === nav) === overlay;
  overlays.add(overlay);
  const stop = takeBackKey(
    nav,
    () => getWayOut()?.(),
    () => isOnTop() && !!getWayOut(),
  );
  return () => {
    overlays.delete(overlay);
    stop();
  };
}
