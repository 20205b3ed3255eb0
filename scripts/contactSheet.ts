// Screenshots routes side by side, and lists the faults that they log.
// Usage: npm run shots -- [--platform android] [--user fan] [--small] [--scroll 600] [--out sheet.png] [Route | Route@user ...]
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import { parseArgs } from 'node:util';
import { chromium, type Browser } from '@playwright/test';
import { examples } from '@sandbox/examples/examples';
import { serveSandbox } from '@sandbox/serveSandbox';
import { launchOptions, PHONE_WINDOW } from '../e2e/support/chromium';
import { Phone, type OpenOptions } from '../e2e/support/Phone';

const COLUMNS = 5;
/**
 * Two full rows of `COLUMNS`.
 */
const PER_SHEET = 10;
/**
 * Replaces the viewport and keeps the other settings of the usual window.
 */
const SMALL_WINDOW = { ...PHONE_WINDOW, viewport: { width: 320, height: 568 } };

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    platform: { type: 'string' },
    user: { type: 'string' },
    small: { type: 'boolean' },
    scroll: { type: 'string' },
    out: { type: 'string', default: 'dist/shots/sheet.png' },
  },
});

async function shoot(phone: Phone, subject: string) {
  // "OrderPay@fan" opens OrderPay as the fan. Plain "OrderPay" takes `--user`, and without that
  // the user is left undefined for `open`.
  const [route = '', user = options.user] = subject.split('@');
  await phone.open(route, { platform: options.platform, user } as OpenOptions);
  await phone.settle();
  if (options.scroll) {
    await phone.scroll(Number(options.scroll));
    // Scrolling may set off further loading or drawing, so the page has to settle a second time
    // before the picture.
    await phone.settle();
  }
  // `splice(0)` empties the list while reading it. The phone is shared by all subjects, so faults
  // left there would be printed again under the next one.
  for (const fault of phone.faults.splice(0)) console.error(`${subject}: ${fault.slice(0, 500)}`);
  // Embedded as a data URL, so the sheet's page can show the picture without a file or a server.
  const picture = (await phone.page.screenshot()).toString('base64');
  return `<figure><figcaption>${subject}</figcaption><img src="data:image/png;base64,${picture}"></figure>`;
}

/**
 * Lays the figures out on a page of their own and photographs that. A sheet with 3 figures gets 3
 * columns and not 5, and so no empty space at the side.
 */
async function saveSheet(browser: Browser, figures: string[], file: string) {
  const page = await browser.newPage();
  await page.setContent(`<style>
    body { display: inline-grid; grid-template-columns: repeat(${Math.min(COLUMNS, figures.length)}, auto); gap: 10px;
           margin: 0; padding: 10px; background: #333; color: #fff; font: 16px sans-serif }
    figure { margin: 0 } img { display: block }
  </style>${figures.join('')}`);
  mkdirSync(path.dirname(file), { recursive: true });
  // The body is an inline grid, as wide as its content, so the picture ends where the figures do,
  // whatever the window's size.
  await page.locator('body').screenshot({ path: file });
  console.log(file);
}

async function main() {
  // Without any routes on the command line, every example is taken.
  const subjects = positionals.length > 0 ? positionals : Object.keys(examples);
  const sandbox = await serveSandbox();
  const browser = await chromium.launch(launchOptions());
  try {
    const page = await browser.newPage(options.small ? SMALL_WINDOW : PHONE_WINDOW);
    // One page serves for all subjects, which is why they are shot one after another and not in
    // parallel.
    const phone = await Phone.create(page, sandbox.origin);
    for (let first = 0; first < subjects.length; first += PER_SHEET) {
      const figures = [];
      for (const subject of subjects.slice(first, first + PER_SHEET))
        figures.push(await shoot(phone, subject));
      // With 23 subjects, `first` is 0, 10 and 20, and "sheet.png" becomes "sheet-1.png",
      // "sheet-2.png" and "sheet-3.png". Up to 10 subjects fit on one sheet, which keeps the plain
      // name.
      const suffix = subjects.length > PER_SHEET ? `-${first / PER_SHEET + 1}.png` : '.png';
      await saveSheet(browser, figures, options.out.replace(/\.png$/, suffix));
    }
  } finally {
    // Runs after a failed shot too, so neither the browser nor the server is left open.
    await browser.close();
    sandbox.close();
  }
}

void main();
