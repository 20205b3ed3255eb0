/*
 * Measures how many rows each long list keeps mounted at once while it is scrolled from top to
 * end. Every list gets a page of its own, so the three can run together without mixing their
 * replies or counts. The altered reply and the watch have to be in place before the route opens,
 * or the first rows would be loaded and drawn unseen.
 */
import type { Page } from '@playwright/test';
import { cycle, times } from '@sandbox/seed/lists';
import type { Figure } from './figures';
import type { RowKind } from './pages/sandbox';
import { Probe, type Rig } from './Probe';

const HELD = 2000;

type LongList = { name: string; route: string; path: string; row: RowKind };

const LISTS: LongList[] = [
  { name: 'Gallery', route: 'RNGallery', path: '/new/gallery/list', row: 'picture' },
  { name: 'Market list', route: 'MarketProducts', path: '/commodity/list', row: 'goods' },
  { name: 'Chat', route: 'Chat', path: '/new/chat/data/list', row: 'message' },
];

/** The first page holds all the rows, as copies of its own; further pages are empty. */
function lengthen(page: Page, path: string) {
  let pages = 0;
  return page.route(
    ({ pathname }) => pathname.endsWith(path),
    async (route) => {
      // Counted before the first await, so that of two overlapping requests only one gets the 2000
      // rows and the other gets 0.
      const count = pages++ === 0 ? HELD : 0;
      const json = await (await route.fetch()).json();
      const models: object[] = json.data.list;
      json.data.list = times(count, (index) => ({ ...cycle(models, index), _id: `long-${index}` }));
      await route.fulfill({ json });
    },
  );
}

async function mostMounted(rig: Rig, { name, route, path, row }: LongList): Promise<Figure> {
  const { page } = await Probe.inSandbox(rig);
  await lengthen(page, path);
  const watch = await page.evaluateHandle((kind) => window.bench.watchMounted(kind), row);
  await page.evaluate(async (opened) => {
    await window.bench.prepare(opened);
    await window.bench.openExample(opened);
  }, route);
  // An answered request is not enough: the rows must have reached a mounted list before scrolling
  // means anything.
  await page.waitForFunction((rows) => window.bench.rowsHeld() >= rows, HELD);
  await page.evaluate(async () => {
    // A chat goes to its newest message by itself, a moment after it has loaded.
    await window.bench.rest(1000);
    await window.bench.jumpTo(0);
    await window.bench.scrollToEnd();
  });
  const value = await watch.evaluate((end) => end());
  await page.close();
  // Zero would pass the limit of 60, though it only shows that the watch never met this kind of
  // row.
  if (value === 0) throw new Error(`No ${row} was mounted.`);
  return { name: `${name}: most rows mounted, of ${HELD}`, value, limit: 60 };
}

export const longLists = (rig: Rig) => Promise.all(LISTS.map((list) => mostMounted(rig, list)));
