import { ScreenNav } from '../navigation/ScreenNav';

let lastPick: { nav?: ScreenNav; grid?: unknown } = {};

/** Notes where the user has pressed a picture picker: on which screen and, where it has several, in which of its grids. */
export function notePick(grid?: unknown) {
  lastPick = { nav: ScreenNav.lastTapped, grid };
}

/**
 * Every open form hears `imagePicker`, but only the picker pressed last takes the pictures, and nobody where that one
 * hears no event. While none was pressed, and once its screen has gone, all take them.
 */
export function isPickedFor(nav: ScreenNav, grid?: unknown) {
  if (!lastPick.nav || lastPick.nav.isGone) return true;
  return lastPick.nav === nav && (lastPick.grid === undefined || lastPick.grid === grid);
}
