import { open, press, pressAll, server, settle, texts, toasts } from '@sandbox/testing';

const SAVE = 'POST /new/users/schedule/notices/setting';

test('each save carries its one field, and a refused switch goes back', async () => {
  await open('CalendarSetting');
  await pressAll('纹身前叮嘱顾客', '不提醒');
  expect(texts()).toContain('不提醒');

  server.fail(SAVE, { msg: '请稍后再试' });
  const release = server.hold(SAVE);
  await press('日程通知开关');
  expect(texts()).not.toContain('系统消息推送');
  release();
  await settle();
  expect(texts()).toContain('系统消息推送');
  expect(toasts()).toEqual(['请稍后再试']);
  expect(server.bodies(SAVE)).toEqual([{ informTipTime: '-1' }, { openDoubleTip: 'false' }]);
});
