import type { Browser, CDPSession, Page } from '@playwright/test';
import type { World } from '@sandbox/seed/createWorld';
import { PHONE_WINDOW } from '../e2e/support/chromium';
import { serveBitmaps } from './bitmaps';
import { within } from './within';

export const PAGES = 'dist/bench/web';
export const SLOWDOWN = 4;
const VISIT_MINUTES = 1;

export interface Rig {
  browser: Browser;
  origin: string;
  /** The data of the servers at `origin`. */
  world: World;
}

/** Milliseconds of the main thread's own CPU time, which other programs on the machine hardly change. */
export interface Cost {
  script: number;
  /** Script, promise jobs, style, layout, paint and garbage collection. */
  thread: number;
}

// An inspected console is slow and keeps whatever was logged. `__name` is what tsx wraps functions in.
const PRELUDE = 'console.log = () => {}; window.__name = (named) => named;';

/** A phone-sized page in a process of its own, with the browser's instruments attached. */
export class Probe {
  private constructor(
    readonly page: Page,
    private readonly session: CDPSession,
  ) {}

  static async create(browser: Browser) {
    const page = await browser.newPage(PHONE_WINDOW);
    page.on('pageerror', (error) => {
      console.error(error);
      process.exitCode = 1;
    });
    await page.addInitScript(PRELUDE);
    const session = await page.context().newCDPSession(page);
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    return new Probe(page, session);
  }

  /** The sandbox with a fan signed in and no screen open. */
  static async inSandbox({ browser, origin }: Rig) {
    const probe = await Probe.create(browser);
    await serveBitmaps(probe.session);
    await probe.page.goto(`${origin}/phone?platform=android&user=fan&route=none`);
    await probe.page.waitForFunction(() => 'host' in window);
    return probe;
  }

  routes() {
    return this.page.evaluate(() => window.host.routes);
  }

  /** Opens every route with its example, lets it load, and closes it. */
  async visitAll() {
    for (const route of await this.routes()) {
      const visit = this.page.evaluate((name) => window.bench.visit(name), route);
      await within(VISIT_MINUTES, `The route ${route}`, visit);
    }
  }

  /** Runs `action` with the CPU slowed. What only prepares a measurement runs at full speed. */
  async measure(action: () => Promise<unknown>, rate = SLOWDOWN): Promise<Cost> {
    await this.session.send('Emulation.setCPUThrottlingRate', { rate });
    const before = await this.metrics();
    await action();
    const after = await this.metrics();
    await this.session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    const spent = (name: string) => (after(name) - before(name)) * 1000;
    return { script: spent('ScriptDuration'), thread: spent('TaskDuration') };
  }

  async collectGarbage() {
    await this.session.send('HeapProfiler.collectGarbage');
  }

  /** What is left after a full garbage collection. */
  async memory() {
    // What a collected DOM node held is only freed by the next collection.
    for (let pass = 0; pass < 3; pass++) await this.collectGarbage();
    const metric = await this.metrics();
    const pageListeners = (await this.listenersOn('window')) + (await this.listenersOn('document'));
    return { heap: metric('JSHeapUsedSize'), domListeners: metric('JSEventListeners'), pageListeners };
  }

  private async listenersOn(expression: string) {
    const { objectId = '' } = (await this.session.send('Runtime.evaluate', { expression })).result;
    return (await this.session.send('DOMDebugger.getEventListeners', { objectId })).listeners.length;
  }

  private async metrics() {
    const { metrics } = await this.session.send('Performance.getMetrics');
    return (name: string) => metrics.find((metric) => metric.name === name)?.value ?? NaN;
  }
}
