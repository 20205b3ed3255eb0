// Prints the figures of docs/performance.md. Usage: npm run bench -- [start] [feed] [leaks] [size]
import { chromium } from '@playwright/test';
import { serveSandbox } from '@sandbox/serveSandbox';
import { launchOptions } from '../e2e/support/chromium';
import { printFigures } from './figures';
import { leaks } from './leaks';
import { prepareLongFeed } from './longFeed';
import { PAGES, SLOWDOWN } from './Probe';
import { typingRedraws } from './redraws';
import { size } from './size';
import { startUpTime } from './startUp';
import { startUpModules } from './startUpModules';

const asked = process.argv.slice(2);
const wants = (group: string) => asked.length === 0 || asked.includes(group);

const GIVE_UP_MINUTES = 15;

function giveUp() {
  console.error(`No end after ${GIVE_UP_MINUTES} minutes: a page has stalled. Run the missing groups again.`);
  process.exit(1);
}

async function main() {
  setTimeout(giveUp, GIVE_UP_MINUTES * 60_000).unref();
  const browser = await chromium.launch(launchOptions());
  // The long feed replaces the posts, so it has servers of its own.
  const [seeded, feedServers] = [await serveSandbox(0, PAGES), await serveSandbox(0, PAGES)];
  const rig = { ...seeded, browser };
  console.log(
    `Chromium ${browser.version()}, CPU slowed ${SLOWDOWN} times. Times are medians; limits are in brackets.`,
  );
  try {
    if (wants('start')) printFigures([...(await startUpModules(rig)), ...(await startUpTime(rig))]);
    // Neither of these is timed, so they may run side by side.
    const [measureFeed, leakFigures] = await Promise.all([
      wants('feed') && prepareLongFeed({ ...feedServers, browser }),
      wants('leaks') && leaks(seeded),
    ]);
    if (measureFeed) printFigures([...(await measureFeed()), await typingRedraws(rig)]);
    if (leakFigures) printFigures(leakFigures);
    if (wants('size')) printFigures(size());
  } finally {
    await browser.close();
    seeded.close();
    feedServers.close();
  }
}

void main();
