import type { Feed } from '@/app/records/feed';
import { ratio, type Figure } from './figures';
import { FIRST_PAGE, FURTHER_PAGE, seedHotPosts } from './hotPosts';
import { Probe, type Rig } from './Probe';
import { likeRedraws } from './redraws';

const POSTS = 2000;
const LAST_PAGE = 1 + Math.ceil((POSTS - FIRST_PAGE) / FURTHER_PAGE);
const EARLY_PAGE = 5;
const PAGE_RUNS = 5;
const SCROLL_RUNS = 9;
/** Points: past the first page, whose recommend blocks the bare list does not have. */
const SCROLL_FROM = 12_000;
/** Longer than the stretch that either list draws ahead, which would otherwise decide the figure. */
const SCROLL_DISTANCE = 8000;

const openHotTab = ({ page }: Probe) => page.evaluate(() => window.bench.open('RNCircle'));

/** Scrolls on until that many pages have been fetched and drawn. */
const pageTo = ({ page }: Probe, pages: number) =>
  page.evaluate(async (wanted) => {
    const { requests, scrollToNextPage, rest } = window.bench;
    while (requests.hotPages < wanted) await scrollToNextPage();
    await rest();
  }, pages);

async function mostMountedCards(deep: Probe) {
  const watch = await deep.page.evaluateHandle(() => window.bench.watchMounted('card'));
  await pageTo(deep, LAST_PAGE - 2);
  return watch.evaluate((end) => end());
}

/** A page is the last one only once, so the long list goes on by two pages for each further run. */
async function pageCosts(rig: Rig, deep: Probe): Promise<Figure[]> {
  const shallow = await Probe.inSandbox(rig);
  const early = [];
  const last = [];
  for (let run = 0; run < PAGE_RUNS; run++) {
    await openHotTab(shallow);
    await pageTo(shallow, EARLY_PAGE - 1);
    early.push(await shallow.measure(() => pageTo(shallow, EARLY_PAGE)));
    // Both have a run-up: a page that has stood idle has to decode its pictures again.
    await pageTo(deep, LAST_PAGE + 2 * run - 1);
    last.push(await deep.measure(() => pageTo(deep, LAST_PAGE + 2 * run)));
  }
  await shallow.page.close();
  return [
    { name: 'Long feed: last page to the fifth: main thread', limit: 1.3, ...ratio('thread', last, early) },
    { name: '  script', ...ratio('script', last, early) },
  ];
}

async function scrollOnce(probe: Probe) {
  await probe.page.evaluate((offset) => window.bench.jumpTo(offset), SCROLL_FROM);
  return probe.measure(() => probe.page.evaluate((far) => window.bench.scrollBy(far), SCROLL_DISTANCE));
}

async function scrollCosts(rig: Rig, deep: Probe, posts: Feed[]): Promise<Figure[]> {
  const bare = await Probe.inSandbox(rig);
  await bare.page.evaluate((json) => window.bench.openBareList(JSON.parse(json)), JSON.stringify(posts));
  // Like the hot tab, it has then laid out all its rows, and the engine knows its code as well.
  await bare.page.evaluate(() => window.bench.scrollToEnd());
  const baseline = [];
  const hot = [];
  for (let run = 0; run < SCROLL_RUNS; run++) {
    baseline.push(await scrollOnce(bare));
    hot.push(await scrollOnce(deep));
  }
  await bare.page.close();
  return [
    {
      name: 'Long feed: scrolling, to a bare FlatList: main thread',
      limit: 1.2,
      ...ratio('thread', hot, baseline),
    },
    { name: '  script', ...ratio('script', hot, baseline) },
  ];
}

export async function longFeed(rig: Rig): Promise<Figure[]> {
  const posts = await seedHotPosts(rig, POSTS + 2 * PAGE_RUNS * FURTHER_PAGE);
  const deep = await Probe.inSandbox(rig);
  await openHotTab(deep);
  const mounted = await mostMountedCards(deep);
  const paging = await pageCosts(rig, deep);
  const cards = await deep.page.evaluate(() => window.bench.countMounted('card'));
  return [
    {
      name: 'Long feed: most cards mounted',
      value: Math.max(mounted, cards),
      limit: 60,
      detail: `${cards} at the end`,
    },
    ...paging,
    ...(await scrollCosts(rig, deep, posts)),
    await likeRedraws(deep),
  ];
}
