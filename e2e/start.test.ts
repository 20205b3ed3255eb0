/*
 * Checks where the app lands for each kind of user, and that the host covers and uncovers screens
 * in order.
 */
import { expect, test } from './support/test';

for (const [user, platform, home] of [
  ['fan', 'android', 'MainFans'],
  ['tattooist', 'ios', 'MainTattooer'],
  ['tourist', 'ios', 'Cover'],
] as const) {
  test(`a ${user} who opens the app on ${platform} lands on ${home}`, async ({ phone }) => {
    await phone.open('First', { user, platform });
    // Compares the whole list of calls: exactly one reset, with the home screen as its only
    // argument. A second reset would fail.
    await expect.poll(() => phone.calls('navigator.reset')).toEqual([[home]]);
  });
}

test('the host opens routes above one another, and back uncovers the one beneath', async ({
  phone,
  page,
}) => {
  await phone.open('Test');
  await page.evaluate(() => window.host.open('BlackList'));
  await phone.see('黑名单');
  await phone.seeNo('日常a');
  await phone.tap('返回');
  await phone.see('日常a');
});
