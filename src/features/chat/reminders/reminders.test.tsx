import { ids } from '@sandbox/seed/ids';
import { open, press, screen, server, settle, texts, watchForeground } from '@sandbox/testing';

const WRITE = 'POST /new/users/question/notices/setting';

const switchOf = (name: string) => screen.getByRole('switch', { name });

test('a reminder moves at once, and back when the write fails', async () => {
  await open('RemindSetting');
  server.fail(WRITE);
  const release = server.hold(WRITE);
  await press(switchOf('咨询推送提醒'));
  expect(switchOf('咨询推送提醒')).not.toBeChecked();
  release();
  await settle();
  expect(switchOf('咨询推送提醒')).toBeChecked();
  expect(server.bodies(WRITE)).toEqual([{ openPushTip: 'false' }]);
});

test.each([
  ['RemindSetting', '咨询推送提醒', WRITE],
  ['AdmissionRemind', '求学推送提醒', 'POST /new/users/cultivation/notices/setting'],
] as const)('two refused taps leave %s as it was', async (route, name, write) => {
  await open(route);
  const isOn = () => switchOf(name).props.accessibilityState.checked;
  const before = isOn();
  server.fail(write);
  const release = server.hold(write);
  await press(switchOf(name));
  await press(switchOf(name));
  release();
  await settle();
  expect([server.requests(write).length, isOn()]).toEqual([2, before]);
});

test('WeChat reminders wait for both steps, which are read again on returning to the app', async () => {
  const leaveAndReturn = watchForeground();
  await open('RemindSetting');
  await press(switchOf('微信提醒'));
  await press('开通提醒');
  expect(server.requests(WRITE)).toEqual([]);

  server.world.weChatLinks.bound.add(ids.users.tattooist);
  server.world.weChatLinks.following.add(ids.users.tattooist);
  await leaveAndReturn(1000);
  await press('开通提醒');
  expect(server.bodies(WRITE)).toEqual([{ openWxTip: 'true' }]);
  expect(switchOf('微信提醒')).toBeChecked();
  expect(texts()).not.toContain('两步解锁');
});

test('the like switch moves only after the server has agreed', async () => {
  const LIKES = 'POST /new/users/notices/like/setting';
  server.reply('GET /new/users/notices/setting', {});
  await open('FeedLikedRemindSet');
  const mend = server.fail(LIKES);
  await press(switchOf('点赞推送提醒'));
  expect(switchOf('点赞推送提醒')).toBeChecked();
  mend();
  await press(switchOf('点赞推送提醒'));
  expect(switchOf('点赞推送提醒')).not.toBeChecked();
  expect(server.bodies(LIKES).at(-1)).toEqual({ unLikePush: 'false' });
});
