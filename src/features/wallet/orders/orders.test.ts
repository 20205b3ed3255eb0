/*
 * Opens the order screens as different users and checks what they show, what they send to the
 * server and what they ask of the native host. Request counts are read before and after a press,
 * to tell loading at opening from loading on demand.
 */
import type { AppState } from '@/app/store/appState';
import {
  hostCalls,
  open,
  press,
  pressAll,
  screen,
  server,
  shownTab,
  texts,
  usageEvents,
} from '@sandbox/testing';

const WALLET = 'GET /new/users/wallet';
const tabs = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);

// The fan's hub keeps only the last two of the tattooist's five tabs.
test.each<['OrderAndIncome' | 'OrderManage', 'tattooist' | 'fan', AppState, string[]]>([
  ['OrderAndIncome', 'tattooist', {}, ['订单管理', '订单收入', '卡劵核销', '特价纹身', '手稿订单']],
  ['OrderAndIncome', 'fan', { setting: {}, companyActivity: 1 }, ['特价纹身', '手稿订单']],
  ['OrderManage', 'tattooist', { setting: {} }, ['订单管理', '特价纹身']],
  [
    'OrderManage',
    'tattooist',
    { setting: undefined, companyActivity: 1 },
    ['订单管理', '卡劵核销', '特价纹身'],
  ],
])('%s for a %s with %j has the tabs %j', async (route, user, app, titles) => {
  await open(route, { user, app, platform: 'ios' });
  expect(tabs()).toEqual(titles);
});

// The second count is a running total: on Android the one request came at opening and the press
// adds none, while on iOS the press causes it.
test.each([
  ['android', 1],
  ['ios', 0],
] as const)('on %s the hub opens with %i wallet requests', async (platform, count) => {
  await open('OrderAndIncome', { platform });
  expect(server.requests(WALLET)).toHaveLength(count);
  await press('订单收入');
  expect(shownTab()).toBe('订单收入');
  expect(server.requests(WALLET)).toHaveLength(1);
});

// The numeric 77 must reach the host as the string '77'; without a number no call is made.
test.each([
  [{ kefuNumber: 77 }, [['1', 'kefu', { userId: '77', userName: '客服' }]]],
  [{}, []],
])('with the setting %j "联系客服" asks the host for %j, uncounted', async (setting, calls) => {
  await open('OrderManage', { platform: 'android', app: { setting } });
  await press('联系客服');
  expect(hostCalls('JSActivity.go')).toEqual(calls);
  expect(usageEvents()).toEqual([]);
});

test('anybody but a tattooist gets a WeChat id in place of the chat', async () => {
  await open('OrderAndIncome', { user: 'fan' });
  await press('联系客服');
  expect(texts()).toEqual(expect.arrayContaining(['订单', '微信：quorlin_tejia']));
  expect(hostCalls('JSActivity.go')).toEqual([]);
});

test("a fan's service button follows the tab, and remembers that the id was copied", async () => {
  await open('FanMyOrdersWrapper', { platform: 'android' });
  // Taken after opening, so that the screen's own loading does not count.
  const before = server.sent.length;
  await pressAll('手稿订单', '客服');
  expect(texts()).toContain('quorlin_tejia');
  await pressAll('复制微信', '关闭', '客服', '已复制，打开微信 >');
  expect(hostCalls('NativeUtils.openWeixin')).toHaveLength(1);
  expect(server.sent).toHaveLength(before);

  // The baseline still holds, since the steps above sent nothing.
  await pressAll('纹身贴', '客服');
  expect(server.sent).toHaveLength(before + 1);
  expect(texts()).not.toContain('quorlin_tejia');
});
