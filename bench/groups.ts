import { setTimeout } from 'node:timers/promises';
import { chromium, type Browser } from '@playwright/test';
import { serveSandbox } from '@sandbox/serveSandbox';
import { launchOptions } from '../e2e/support/chromium';
import type { Figure } from './figures';
import { leaks, STEADY_CODE } from './leaks';
import { longFeed } from './longFeed';
import { longLists } from './longLists';
import { openings } from './openings';
import { PAGES, type Rig } from './Probe';
import { typingRedraws } from './redraws';
import { size } from './size';
import { startUpTime } from './startUp';
import { startUpModules } from './startUpModules';
import { within } from './within';

interface Group {
  name: string;
  /** What `build.mjs` has to build for it. */
  needs: 'sandbox' | 'startPages' | 'bytecode';
  take: () => Promise<Figure[]> | Figure[];
}

const GIVE_UP_MINUTES = 30;
const WATCH_PAUSE_MS = 20_000;

/** Rejects once a page is silent for a minute: Chromium's main thread can block for good under hard scrolling. */
async function watchPages(browser: Browser): Promise<never> {
  for (;;) {
    await setTimeout(WATCH_PAUSE_MS, undefined, { ref: false });
    const pages = browser.contexts().flatMap((context) => context.pages());
    await within(1, 'A call into a page', Promise.allSettled(pages.map((page) => page.evaluate('0'))));
  }
}

/** With a browser and servers of its own, so that neither its changes to the data nor a stall reach another group. */
const inBrowser =
  (take: (rig: Rig) => Promise<Figure[]>, ...flags: string[]) =>
  async () => {
    const options = launchOptions();
    const browser = await chromium.launch({ ...options, args: [...(options.args ?? []), ...flags] });
    const servers = await serveSandbox(0, PAGES);
    try {
      const figures = Promise.race([take({ ...servers, browser }), watchPages(browser)]);
      return await within(GIVE_UP_MINUTES, 'The group', figures);
    } finally {
      await browser.close();
      servers.close();
    }
  };

const start = async (rig: Rig) => [...(await startUpModules(rig)), ...(await startUpTime(rig))];

// Typing comes first, as the long feed replaces the posts.
const feed = async (rig: Rig) => [await typingRedraws(rig), ...(await longFeed(rig))];

export const GROUPS: Group[] = [
  { name: 'start', needs: 'startPages', take: inBrowser(start) },
  { name: 'feed', needs: 'sandbox', take: inBrowser(feed) },
  { name: 'lists', needs: 'sandbox', take: inBrowser(longLists) },
  { name: 'open', needs: 'sandbox', take: inBrowser(openings) },
  { name: 'leaks', needs: 'sandbox', take: inBrowser(leaks, STEADY_CODE) },
  { name: 'size', needs: 'bytecode', take: size },
];
