import {
  fire,
  hear,
  hostCalls,
  lastPush,
  open,
  pressAll,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';
import { shopAddress } from './shopAddress';

const DETAIL = 'GET /new/employment/detail';
const wish = { _id: 'w', type: 6, userInfo: { userId: 10003, nickname: '陈墨', company: { name: '墨斋' } } };

test.each([
  [undefined, ''],
  [850, ' 距您850m'],
  [1500, ' 距您1.50km'],
])('a shop %s metres away', (distance, ending) => {
  expect(shopAddress({ city: 330100, area: 330106, address: '文三路', distance })).toBe(
    `杭州市·西湖区 文三路${ending}`,
  );
});

test('the WeChat dialog remembers the copy, and the call dialog stays open', async () => {
  await open('JobDetail', { platform: 'android', userInfo: { annual: { annual: 1 } } });
  await pressAll('微信', '复制', '取消', '微信', '打开微信', '电话', '呼叫');
  expect(hostCalls('NativeUtils.openWeixin')).toHaveLength(1);
  expect(hostCalls('NativeUtils.callWithPhoneNumber')).toEqual([['13800010003']]);
  expect(texts()).toContain('呼叫');
});

test('the gates come before the complaint about missing details', async () => {
  server.reply(DETAIL, wish);
  await open('JobDetail', { userInfo: { v: -1 } });
  await pressAll('微信', '电话', '私聊');
  expect(hostCalls('NativeDialog.showNameApprove')).toHaveLength(3);
  await open('JobDetail', { user: 'fan' });
  await pressAll('微信', '电话');
  expect(toasts()).toEqual(['对方未留下微信', '对方未留下电话']);
});

test('the poster edits the record as it came, and sees the change', async () => {
  server.reply(DETAIL, wish);
  await open('JobDetail', { user: 'owner', params: { _id: 'w', showManagerBtn: true } });
  expect(texts()).toEqual(expect.arrayContaining(['求职详情', '陈*', '求职中', '代表作品']));
  expect(texts()).not.toContain('私聊');

  server.reply(DETAIL, { ...wish, employmentSalary: '面议' });
  await fire('updateEmployment');
  await pressAll('更多', '编辑');
  expect(lastPush()).toEqual({
    name: 'PublishJob',
    params: { data: JSON.stringify({ ...wish, employmentSalary: '面议' }) },
  });
});

test('a refused delete can be tried again, and an accepted one leaves once', async () => {
  const changed = hear('changeMyJobList');
  const accept = server.fail('DELETE /new/employment', { msg: '稍后再试' });
  await open('JobDetail', { user: 'owner', params: { _id: 'job-1', showManagerBtn: true } });
  await pressAll('更多', '删除', '确定');
  expect(toasts()).toEqual(['稍后再试']);

  accept();
  const release = server.hold('DELETE /new/employment');
  await pressAll('更多', '删除', '确定', '更多', '删除', '确定');
  release();
  await settle();
  expect(server.requests('DELETE /new/employment')).toHaveLength(2);
  expect(hostCalls('navigator.getBack')).toHaveLength(1);
  expect(changed).toHaveBeenCalledTimes(1);
});
