/*
 * Tests the sandbox itself: how its host stacks and uncovers screens, how the panel around the
 * phone steers it, and whether routes and examples agree. Some steps call `window.host` directly,
 * others use the panel's own controls.
 */
import { examples } from '@sandbox/examples/examples';
import { expect, test } from './support/test';

test('a covered screen keeps its scroll position, and Escape uncovers it', async ({ phone, page }) => {
  // Eighty entries give the screen enough height to be scrolled.
  const lines = Array.from({ length: 80 }, (_, index) => index);
  await phone.open('Beneath', { platform: 'android', params: { lines } });
  // The top edge of a note on the screen, measured from the window: it sinks below zero as the
  // screen is scrolled up.
  const scrolled = () =>
    page
      .getByText('当前版本不包含此页面')
      .first()
      .evaluate((note) => note.getBoundingClientRect().top);
  await phone.scroll(400);
  await expect.poll(scrolled).toBeLessThan(-200);

  await page.evaluate(() => window.host.open('Test'));
  await phone.see('日常a');
  await phone.seeNo('Beneath');
  await page.keyboard.press('Escape');
  await phone.see('Beneath');
  // Read once and not polled: the position must be there as soon as the screen is uncovered.
  expect(await scrolled()).toBeLessThan(-200);
});

test('the panel opens a route on either platform, and logs what the host is asked', async ({
  phone,
  page,
}) => {
  await phone.open('none');
  await page.setViewportSize({ width: 1440, height: 940 });
  await page.goto(`${phone.origin}/?route=none`);
  // On this page the phone sits in a frame, which the helpers of `phone` do not search, so its
  // controls are reached through here.
  const frame = page.frameLocator('iframe');

  await page.getByRole('button', { name: 'Android', exact: true }).click();
  await page.getByRole('searchbox').fill('测试页');
  await page.keyboard.press('Enter');
  await frame.getByLabel('返回').click();
  await expect(page.getByRole('list', { name: 'Host calls' })).toContainText('navigator.getBack');

  await page.getByRole('button', { name: 'Restart' }).click();
  await expect(page.locator('.stack')).toHaveText('Test');
  await page.getByRole('button', { name: 'Back key' }).click();
  await expect(frame.getByText('日常a')).toHaveCount(0);
});

test('every route has an example, and the tabs lead to those that only a host opens', async ({
  phone,
  page,
}) => {
  await phone.open('MainFans');
  // Compared as sets, so order does not matter, but a route without an example fails as surely as
  // an example without a route.
  expect(new Set(await page.evaluate(() => window.host.routes))).toEqual(new Set(Object.keys(examples)));

  await page.getByRole('button', { name: '宿主入口' }).click();
  await page.getByText('测试页').click();
  await phone.see('日常a');
});
