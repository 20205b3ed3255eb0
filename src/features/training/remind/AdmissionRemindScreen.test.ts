import { ids } from '@sandbox/seed/ids';
import { open, press, screen, server, settle, texts, toasts, watchForeground } from '@sandbox/testing';

const READ = 'GET /new/users/cultivation/notices/setting';
const SAVE = 'POST /new/users/cultivation/notices/setting';

const switchOf = (name: string) => screen.getByRole('switch', { name });

test.each(['求学推送提醒', '微信提醒'])('a refused save puts %s back on', async (name) => {
  server.reply(READ, { cultivationPushTip: true, cultivationWxTip: true });
  server.fail(SAVE, { msg: '保存失败' });
  await open('AdmissionRemind');
  const release = server.hold(SAVE);
  await press(switchOf(name));
  expect(switchOf(name)).not.toBeChecked();
  release();
  await settle();
  expect(switchOf(name)).toBeChecked();
  expect(toasts()).toEqual(['保存失败']);
});

test('after a save the switch shows what the server reads back, or what it took if that fails', async () => {
  server.reply(READ, { cultivationPushTip: true });
  await open('AdmissionRemind');
  await press(switchOf('求学推送提醒'));
  expect(switchOf('求学推送提醒')).toBeChecked();
  server.fail(READ);
  await press(switchOf('求学推送提醒'));
  expect(switchOf('求学推送提醒')).not.toBeChecked();
});

test('a read that answers during a save sets only the other switch', async () => {
  server.reply(READ, { cultivationPushTip: false, cultivationWxTip: true });
  const answerRead = server.hold(READ);
  await open('AdmissionRemind');
  server.hold(SAVE);
  await press(switchOf('求学推送提醒'));
  answerRead();
  await settle();
  expect(switchOf('求学推送提醒')).toBeChecked();
  expect(switchOf('微信提醒')).toBeChecked();
});

test('the WeChat switch waits for both steps, and then for the read-back', async () => {
  const leaveAndReturn = watchForeground();
  await open('AdmissionRemind');
  await press(switchOf('微信提醒'));
  await press('开通提醒');
  expect(server.requests(SAVE)).toEqual([]);

  server.world.weChatLinks.bound.add(ids.users.tattooist);
  server.world.weChatLinks.following.add(ids.users.tattooist);
  await leaveAndReturn(1000);
  expect(server.requests(READ)).toHaveLength(2);
  const release = server.hold(READ);
  await press('开通提醒');
  expect(switchOf('微信提醒')).not.toBeChecked();
  release();
  await settle();
  expect(switchOf('微信提醒')).toBeChecked();
  expect(server.bodies(SAVE)).toEqual([{ cultivationWxTip: 'true' }]);
  expect(texts()).not.toContain('两步解锁');
});
