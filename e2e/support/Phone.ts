import { expect, type Locator, type Page, type Request } from '@playwright/test';
import { pushesIn, toastsIn, type HostCall } from '@sandbox/host/readCalls';
import type { SandboxUser } from '@sandbox/seed/personas';

export interface OpenOptions {
  platform?: 'ios' | 'android';
  /** `user` and `params` default to the route's example. */
  user?: SandboxUser;
  params?: object;
}

/** The sandbox's phone in a browser page, driven as a user would. Texts and labels match whole, and only what shows. */
export class Phone {
  /** Exceptions, logged errors and requests to unknown paths. */
  readonly faults: string[] = [];

  private openRequests = new Set<Request>();

  private constructor(
    readonly page: Page,
    readonly origin: string,
  ) {
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (message) => {
      // The browser itself logs every reply with an error status.
      if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
        this.faults.push(message.text());
    });
    // A video keeps its request open for as long as it plays.
    page.on('request', (request) => request.resourceType() !== 'media' && this.openRequests.add(request));
    page.on('requestfinished', (request) => this.openRequests.delete(request));
    page.on('requestfailed', (request) => this.openRequests.delete(request));
    page.on('response', (response) => {
      if (response.headers()['x-unknown-path']) this.faults.push(`Unknown path: ${response.url()}`);
    });
  }

  static async create(page: Page, origin: string) {
    // On the bundler's pages, fast refresh would reload the page under a running test.
    await page.routeWebSocket(/./, () => {});
    // Until the host has opened what it was asked for, the old screen may show what the test is about to look for on the new one.
    await page.addLocatorHandler(
      page.getByTestId('tap-shield').filter({ visible: true }).first(),
      async () => {},
    );
    return new Phone(page, origin);
  }

  /** Loads the page afresh. The servers keep what earlier steps of the test changed. */
  async open(route: string, { platform = 'ios', user, params }: OpenOptions = {}) {
    const query = new URLSearchParams({ platform, route });
    if (user) query.set('user', user);
    if (params) query.set('params', JSON.stringify(params));
    this.openRequests.clear();
    await this.page.goto(`${this.origin}/phone?${query}`);
    await this.page
      .waitForFunction(() => 'host' in window, undefined, { timeout: 20_000 })
      .catch((cause) =>
        Promise.reject(new Error(`The layer did not start.\n${this.faults.join('\n')}`, { cause })),
      );
  }

  /** Waits until the page has made no request for a moment. Tests wait for what they expect to see instead. */
  async settle() {
    for (let quiet = 0, turn = 0; quiet < 4 && turn < 100; turn++) {
      await this.page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 80)));
      quiet = this.openRequests.size === 0 ? quiet + 1 : 0;
    }
  }

  text(text: string | RegExp): Locator {
    return this.page.getByText(text, { exact: true }).filter({ visible: true });
  }

  /** A control by its accessibility label. */
  label(label: string | RegExp): Locator {
    return this.page.getByLabel(label, { exact: true }).filter({ visible: true });
  }

  field(placeholderOrLabel: string | RegExp): Locator {
    const byPlaceholder = this.page.getByPlaceholder(placeholderOrLabel, { exact: true });
    return byPlaceholder.filter({ visible: true }).or(this.label(placeholderOrLabel)).first();
  }

  /** Taps the first thing with this text or label, or the one at `index` (-1 is the last). */
  async tap(textOrLabel: string | RegExp, index = 0) {
    // Which match is the last is only known once a menu or dialog that is opening has been drawn.
    if (index < 0) await this.settle();
    await this.text(textOrLabel).or(this.label(textOrLabel)).nth(index).click();
  }

  async tapAll(...targets: (string | RegExp)[]) {
    for (const target of targets) await this.tap(target);
  }

  /** Taps a control, and the same place again while the host is opening the page that it was asked for. */
  async tapAgainWhenOpening(text: string) {
    const { x = 0, y = 0, width = 0, height = 0 } = (await this.text(text).boundingBox()) ?? {};
    const secondTap = this.page.evaluate(
      ([left, top]) =>
        new Promise<void>((resolve) => {
          const tapAgain = () => {
            const hit = document.elementFromPoint(left, top);
            hit?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
            resolve();
          };
          // The shield's own time begins with the same call, so on a slow page it still ends after this.
          window.host.answer('navigator.push', () => void setTimeout(tapAgain, 300));
        }),
      [x + width / 2, y + height / 2] as const,
    );
    await this.tap(text);
    await secondTap;
  }

  /** Has the host mount a route on top of the stack. */
  async openOver(route: string, params?: object) {
    await this.page.evaluate((opened) => window.host.open(opened.route, opened.params), { route, params });
  }

  /** From now on the host opens and closes nothing. */
  async onlyRecordNavigation() {
    await this.page.evaluate(() => (window.host.followNavigation = false));
  }

  async hold(target: Locator, ms = 800) {
    await target.click({ delay: ms });
  }

  async drag(from: [x: number, y: number], to: [x: number, y: number]) {
    await this.untilTouchable();
    await this.page.mouse.move(...from);
    await this.page.mouse.down();
    await this.page.mouse.move(...to, { steps: 12 });
    await this.page.mouse.up();
  }

  /** Moves two fingers around the middle of the screen, from one distance apart to another. */
  async pinch(from: number, to: number) {
    await this.untilTouchable();
    const steps = 15;
    const session = await this.page.context().newCDPSession(this.page);
    for (let step = 0; step <= steps; step++) {
      const reach = (from + ((to - from) * step) / steps) / 2;
      const touchPoints = [187 - reach, 187 + reach].map((x, id) => ({ id, x, y: 380 }));
      await session.send('Input.dispatchTouchEvent', {
        type: step ? 'touchMove' : 'touchStart',
        touchPoints,
      });
    }
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  }

  /** Scrolls whatever lies in the middle of the screen. */
  async scroll(distance: number) {
    await this.untilTouchable();
    await this.page.mouse.move(187, 500);
    await this.page.mouse.wheel(0, distance);
  }

  /** A gesture at a place would miss a screen that the host is about to cover; a click at a control waits by itself. */
  async untilTouchable() {
    await expect(this.page.getByTestId('tap-shield')).toHaveCount(0);
  }

  async see(text: string | RegExp) {
    await expect(this.text(text).first()).toBeVisible();
  }

  async seeNo(text: string | RegExp) {
    await expect(this.text(text)).toHaveCount(0);
  }

  /** The arguments of every call of a host method, such as "SelectImages.select". */
  async calls(name: string): Promise<unknown[][]> {
    return (await this.allCalls())
      .filter(({ module, method }) => `${module}.${method}` === name)
      .map(({ args }) => args);
  }

  async expectToast(text: string) {
    await expect.poll(async () => toastsIn(await this.allCalls())).toContain(text);
  }

  /** Waits until the last push is of this screen, with at least these parameters. */
  async expectPush(name: string, params?: object) {
    await expect
      .poll(async () => pushesIn(await this.allCalls()).at(-1))
      .toMatchObject(params ? { name, params } : { name });
  }

  /** Waits until this screen is on top of the host's stack. */
  async expectScreen(name: string) {
    await expect.poll(() => this.page.evaluate(() => window.host.stack.at(-1)?.name)).toBe(name);
  }

  /** From now on the host method answers this value at once, and shows nothing. */
  async answer(name: string, value: unknown) {
    await this.page.evaluate((given) => window.host.answer(given.name, given.value), { name, value });
  }

  private allCalls(): Promise<HostCall[]> {
    return this.page.evaluate(() => window.host.calls);
  }
}
