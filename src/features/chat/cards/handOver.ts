import type { ScreenNav } from '@/app/navigation/ScreenNav';

/** Gives a choice to the host's chat and returns to it, once however often it is asked. */
export function handOver(nav: ScreenNav, send: () => void) {
  if (nav.isGone) return;
  send();
  nav.close();
}
