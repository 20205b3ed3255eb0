import { isDragTarget } from './drags';
import { isTextField } from './isTextField';

/** A scroll view that only code moves hides its overflow too, but takes drags like any other. */
const onlyClips = (view: HTMLElement) => getComputedStyle(view).overflow === 'hidden' && !isDragTarget(view);

function scrollBack({ target }: Event) {
  const field = document.activeElement;
  if (!isTextField(field) || target === field) return;
  if (target === document) window.scroll(0, 0);
  else if (target instanceof HTMLElement && target.contains(field) && onlyClips(target)) target.scroll(0, 0);
}

/**
 * To show a focused field, a browser scrolls even the views that merely clip it, such as a tab view whose page lies
 * off the screen. A device does not, so they are put back before the next paint.
 */
export function holdClippedViews() {
  window.addEventListener('scroll', scrollBack, true);
}
