/*
 * Counts the mounted rows that draw again while something happens in the page. Both figures hand
 * their action to `redrawsDuring`, which waits for rest before and after it, so that late redraws
 * count too and earlier ones do not. The figure for likes uses a tab that its caller has opened,
 * while the one for typing opens and closes a page of its own.
 */
import { ids } from '@sandbox/seed/ids';
import type { Figure } from './figures';
import type { RowKind } from './pages/sandbox';
import { Probe, type Rig } from './Probe';

const FIELD = '写下你的评论...';

async function redrawsDuring({ page }: Probe, kind: RowKind, action: () => Promise<unknown>) {
  await page.evaluate(() => window.bench.rest());
  const mounted = await page.evaluate((rows) => window.bench.countMounted(rows), kind);
  // With no row mounted the count would be 0 and would meet the limit without showing anything.
  if (mounted === 0) throw new Error(`No ${kind} is mounted.`);
  const watch = await page.evaluateHandle((rows) => window.bench.watchRedrawn(rows), kind);
  await action();
  await page.evaluate(() => window.bench.rest());
  return { value: await watch.evaluate((end) => end()), detail: `of ${mounted} mounted` };
}

/** Likes a card in the middle of those that the hot tab has mounted. */
export async function likeRedraws(hotTab: Probe): Promise<Figure> {
  const buttons = hotTab.page.getByLabel('点赞', { exact: true });
  // Of 7 buttons this takes index 3. The handle stays with that element, whereas the locator would
  // no longer match it once its label has changed.
  const button = await buttons.nth(Math.floor((await buttons.count()) / 2)).elementHandle();
  const redraws = await redrawsDuring(hotTab, 'card', async () => {
    // A real click might scroll, and so mount other cards.
    await button?.dispatchEvent('click');
    await hotTab.page.waitForFunction((liked) => liked?.ariaLabel === '取消点赞', button);
  });
  return { name: 'Cards redrawn by a like', limit: 1, ...redraws };
}

export async function typingRedraws(rig: Rig): Promise<Figure> {
  const probe = await Probe.inSandbox(rig);
  const { page } = probe;
  await page.evaluate((_id) => window.bench.open('FeedDetail', { _id }), ids.feeds.rich);
  await page.getByText(FIELD).click();
  const redraws = await redrawsDuring(probe, 'comment', () =>
    page
      .getByPlaceholder(FIELD)
      .pressSequentially('线条很干净，配色也好看，请问这样一个半臂大概要做几次，恢复期有多久？'),
  );
  await page.close();
  return { name: 'Comment rows redrawn by typing', limit: 0, ...redraws };
}
