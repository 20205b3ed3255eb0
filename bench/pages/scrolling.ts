import { nextFrame, requests, rest } from './activity';

/** Points a frame: a hard fling. */
const PAGING_SPEED = 400;
/** Points a frame: a brisk swipe. */
const READING_SPEED = 100;

function listInView(): Element {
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
  const deadline = Date.now() + 60_000;
  while (requests.hotPages === asked) {
    if (Date.now() > deadline) throw new Error('The hot list asks for no further page.');
    list.scrollTop += PAGING_SPEED;
    await nextFrame();
  }
}

export async function scrollBy(distance: number) {
  const list = listInView();
  const end = list.scrollTop + distance;
  while (list.scrollTop < end) {
    list.scrollTop += READING_SPEED;
    await nextFrame();
  }
  await rest();
}

export async function jumpTo(offset: number) {
  listInView().scrollTop = offset;
  await rest();
}
