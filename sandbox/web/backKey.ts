import { pressBackKey } from '@/platform/web/BackHandler';
import type { StandInHost } from '../host/createHost';
import type { HostCore } from '../host/HostCore';
import { isMainScreen } from '../host/screens/mainTabTable';

/** Pages that iOS users can leave by the arrow alone. */
const WITHOUT_SWIPE = [
  'AccountUnusual',
  'AdditionalInfo',
  'AdmissionsSuccess',
  'Chapter',
  'CheckPayWay',
  'GirlTattooApply',
  'OrderPay',
  'Questions',
  'ReleaseSuccess',
  'RNNameApprove',
  'WorkVoteUpload',
  'WorkVoteUploadEnd',
  'WorkVoteUploadNext',
  'WrongQuestions',
];

function refusesSwipe({ screens }: HostCore) {
  const { name = '', params } = screens.top ?? {};
  // Where it changes a single answer, its arrow just goes back.
  const isEdit = name === 'AdditionalInfo' && Boolean((params as { edit?: boolean } | undefined)?.edit);
  return WITHOUT_SWIPE.includes(name) && !isEdit;
}

/** The layer's handlers know nothing of the host's own pages, and would take the key from those too. */
function layerTakesKey({ screens }: HostCore) {
  const name = screens.top?.name ?? '';
  return screens.isTopDrawn && (isMainScreen(name) || screens.roots.has(name)) && pressBackKey();
}

/**
 * Escape is Android's back key, and on iOS the swipe from the edge. The first of these takes it: a sheet of the
 * host, an open modal (which hears the key itself), a screen's back handler, the stack.
 */
export function listenForBackKey({ core }: StandInHost) {
  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    if (core.overlays.cancelTopSheet()) return event.stopPropagation();
    if (document.querySelector('[aria-modal="true"]')) return;
    const isTaken = core.os === 'ios' ? refusesSwipe(core) : layerTakesKey(core);
    if (isTaken) return;
    if (core.os === 'ios') core.screens.swipeBack();
    else core.screens.back();
  };
  // Capturing, so that it runs before a modal has closed itself.
  window.addEventListener('keyup', onKeyUp, true);
}

export function sendBackKey(phone: Document) {
  phone.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}
