/*
 * Checks the home page of the special offers: recovery after a failed load, who sees the
 * disclaimer, and that its acknowledgement is stored under a key of its own.
 */
import { fire, lastPush, open, press, screen, server, texts, toasts } from '@sandbox/testing';
import { FIRST_ALERT_WORK_VOTE } from '@/app/storage/keys';
import { hasSeen } from '@/app/storage/seenMarks';

const HOME = 'GET /new/specialtattoo/homepage';

test('a failed first load is told once and frees the screen; a later change loads it', async () => {
  const mend = server.goOffline(HOME);
  await open('SalesListPage', { user: 'owner' });
  expect(toasts()).toHaveLength(1);
  expect(screen.queryByTestId('loading')).toBeNull();

  mend();
  server.reply(HOME, { onePicture: { count: 12, list: [{ _id: 'a' }] } });
  await fire('changeSpecialTattoo');
  // The answer holds only `onePicture`, so the first and last strips show 0. The single 更多秒杀
  // belongs to the middle strip, the only one with cards.
  expect(texts().filter((text) => /全部|更多/.test(text))).toEqual(['全部0', '全部12', '更多秒杀', '全部0']);
  await press('更多秒杀');
  expect(lastPush()).toEqual({ name: 'SalesTattooList', params: { specialType: '3' } });
});

test('the disclaimer shows until it is acknowledged, and never to a tattooist', async () => {
  await open('SalesListPage', { user: 'tattooist' });
  expect(texts()).not.toContain('免责声明');
  await open('SalesListPage', { user: 'fan' });
  await press('知道了');
  await open('SalesListPage');
  expect(texts()).not.toContain('免责声明');
});

test("a tourist's acknowledgement does not pass for the contest's rules", async () => {
  await open('SalesListPage', { user: 'tourist' });
  await press('知道了');
  // The contest's key is the same text without the ending, so it must stay unmarked.
  expect(await hasSeen(FIRST_ALERT_WORK_VOTE)).toBe(false);
});
