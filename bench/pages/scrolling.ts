/*
 * Scrolls whichever list lies under the middle of the window by raising its `scrollTop` in steps,
 * with a `nextFrame` between them; `jumpTo` sets the offset in one go. Paging ends as soon as
 * `requests.hotPages` changes, without waiting for the page to load.
 */
import { nextFrame, requests, rest } from './activity';

/** Points a frame: a hard fling. */
const PAGING_SPEED = 400;
/** Points a frame: a brisk swipe. */
const READING_SPEED = 100;
const PATIENCE_MS = 60_000;

function listInView(): Element {
  // `elementsFromPoint` answers the topmost element first, so of stacked scrollers the front one
  // wins.
  const list = document
    .elementsFromPoint(innerWidth / 2, innerHeight / 2)
    .find((view) => getComputedStyle(view).overflowY === 'auto');
  if (!list) throw new Error('No list lies in the middle of the screen.');
  return list;
}

/** Scrolls down until the hot list asks for another page. */
export async function scrollToNextPage() {
  const list = listInView();
  const asked = requests.hotPages;
  const deadline = Date.now() + PATIENCE_MS;
  while (requests.hotPages === asked) {
    if (Date.now() > deadline) throw new Error('The hot list asks for no further page.');
    list.scrollTop += PAGING_SPEED;
    await nextFrame();
  }
}

export async function scrollBy(distance: number) {
  const list = listInView();
  const end = list.scrollTop + distance;
  const deadline = Date.now() + PATIENCE_MS;
  // Steps are whole, so a distance of 250 scrolls 300. The browser clamps `scrollTop`, so a list
  // that is too short stays here until the deadline.
  while (list.scrollTop < end) {
    if (Date.now() > deadline) throw new Error('The list ends too soon.');
    list.scrollTop += READING_SPEED;
    await nextFrame();
  }
  await rest();
}

/** Scrolls down until the list grows no longer. */
export async function scrollToEnd() {
  const list = listInView();
  const isAtEnd = () => list.scrollHeight - list.scrollTop - list.clientHeight < 1;
  while (!isAtEnd()) {
    list.scrollTop += PAGING_SPEED;
    await nextFrame();
    // Rows loaded during the rest move the end away, and the loop goes on.
    if (isAtEnd()) await rest();
  }
}

export async function jumpTo(offset: number) {
  listInView().scrollTop = offset;
  await rest();
}
