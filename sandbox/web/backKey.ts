import { pressBackKey } from '@/platform/web/BackHandler';
import type { StandInHost } from '../host/createHost';

/**
 * Escape is Android's back key, and on iOS the swipe from the edge. The first of these takes it: a sheet of the
 * host, an open modal (which hears the key itself), a screen's back handler, the stack.
 */
export function listenForBackKey({ core }: StandInHost) {
  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    if (core.overlays.cancelTopSheet()) return event.stopPropagation();
    if (document.querySelector('[aria-modal="true"]')) return;
    if (core.os === 'ios' || !pressBackKey()) core.screens.back();
  };
  // Capturing, so that it runs before a modal has closed itself.
  window.addEventListener('keyup', onKeyUp, true);
}

export function sendBackKey(phone: Document) {
  phone.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}
