/*
 * Drives the page through the sandbox: a test picks a user and platform, sets server replies and
 * host answers, presses by visible text, then checks texts, pushes, requests and usage events.
 * What the first load reads has to be set before the screen opens. The cases run from loading and
 * reloading through the entries and prompt cards to scans, the banner and the assistant's screen.
 */
import { screen } from '@testing-library/react-native/pure';
import {
  advance,
  emit,
  fire,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pushes,
  server,
  settle,
  texts,
  toasts,
  usageEvents,
} from '@sandbox/testing';
import type { UserInfo } from '@/app/records/user';

const INFO = 'GET /new/user/info';
const CONFIRM_PHONE = 'PUT /new/users/account/effective';
const WRITE_OFF = 'POST /new/companyActivity/writeOffDiscount';

/**
 * The tests vary these records by spreading them, and a change to the fan reaches the tattooist
 * too. `isBindWx` is true to keep the WeChat card away unless a test clears it.
 */
const fan: UserInfo = { userId: 7, nickname: '小满', sector: 0, gender: 0, isBindWx: true };
const tattooist: UserInfo = { ...fan, sector: 30, smartAssistant: { list: [{ type: 1, status: 0 }] } };

/**
 * The signed-in user is a tattooist unless the options say otherwise, even when the page's record
 * is a fan's, so the two sources can be told apart. Once navigation is no longer followed, pushes
 * are still recorded while the page stays up, and several entries can be pressed in turn.
 */
async function openMine(userInfo: UserInfo, options: Parameters<typeof launch>[0] = {}) {
  server.reply(INFO, { userInfo });
  await open('RNMine', { user: 'tattooist', ...options });
  host.followNavigation = false;
}

// The server's message belongs to the toast, so it is filtered out of the page's own texts, which
// must be just the failure line and the retry button.
test('a failed first load says so until a reload, and a failed reload keeps it', async () => {
  const mend = server.fail(INFO, { msg: '稍后再试' });
  await open('RNMine', { platform: 'android' });
  expect([texts().filter((text) => text !== '稍后再试'), toasts()]).toEqual([
    ['加载失败', '重试'],
    ['稍后再试'],
  ]);

  // The page first gets a record through `userInfoChange`. The next failure then meets a filled
  // page, and the name must survive it.
  mend();
  await fire('userInfoChange');
  server.fail(INFO);
  await fire('MineReload');
  expect(texts()).toContain('阿澈');
});

// The count is taken right after the press, so the difference tells when the load runs: iOS sends
// its request within the next 500 ms, while Android has already sent it.
test.each(['ios', 'android'] as const)('the tab loads once at its first opening on %s', async (platform) => {
  await launch({ platform });
  host.open('MainFans');
  await settle();
  await press('我的');
  const loaded = server.requests(INFO).length;
  await advance(500);
  expect(texts()).toContain('我的咨询');
  expect(server.requests(INFO).length - loaded).toBe(platform === 'ios' ? 1 : 0);
});

// Holding the reply keeps the first request open while `MineReload` arrives.
test('a host that asks for the first load while it runs starts no second one', async () => {
  const release = server.hold(INFO);
  await open('RNMine', { platform: 'android' });
  await fire('MineReload');
  release();
  await settle();
  expect(texts()).toContain('阿澈');
  expect(server.requests(INFO)).toHaveLength(1);
});

// The columns are the record, the text to press, the usage events in order, and the pushed screen
// with its params. The two shop rows differ only in `companyRole`: 2 leads to the manager's screen
// and 3 to the shop's.
test.each([
  [fan, '我的咨询', ['mine_publish_fan', 'mine_publish'], 'MyFeeds', undefined],
  [fan, '我的关注', [], 'FollowingList', { userId: '7', isMine: true }],
  [fan, '我的主页', ['mine_user'], 'User', { userId: '7', isMine: '1' }],
  [tattooist, '订单管理', ['mine_income'], 'OrderAndIncome', undefined],
  [
    { ...tattooist, companyId: 3, companyRole: 2 },
    '店铺管理',
    ['mine_shop'],
    'CompanyManager',
    { companyId: 3 },
  ],
  [{ ...tattooist, companyId: 3, companyRole: 3 }, '店铺管理', ['mine_shop'], 'RNShop', { companyId: 3 }],
  [
    { ...tattooist, smartAssistant: { list: [{ type: 2, status: 0 }] } },
    '未完成',
    ['mine_complete_data'],
    'UserSettingRN',
    { showEnd: true },
  ],
])('entry %# counts its usage and opens its target', async (user, entry, events, name, params) => {
  await openMine(user);
  await press(entry);
  expect([usageEvents(), lastPush()]).toEqual([events, { name, params }]);
});

// Usage is counted only after the phone gate, so a press that ends at the binding screen must
// leave no event.
test.each([
  [fan, ['我的订单', '我的优惠券']],
  [tattooist, ['购物记录', '订单管理', '认证管理', '未完成']],
])('a user without a phone is only sent to bind one (%#)', async (user, guarded) => {
  await openMine(user, { userInfo: { noBindPhone: true } });
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  for (const entry of guarded) await press(entry);
  expect(pushes().map(({ name }) => name)).toEqual(guarded.map(() => 'BindPhoneInput'));
  expect(usageEvents()).toEqual([]);
});

// The page's record says `v: 1` and the host's user says `v: 0`; the 未认证 tag proves that the
// host's value decides.
test('the conditional entries follow the host state, not the page record', async () => {
  await openMine({ ...tattooist, v: 1 }, { userInfo: { v: 0, role: 110 } });
  expect(texts()).toEqual(expect.arrayContaining(['未认证', '去除广告', '管理操作']));

  // With `setting` undefined, `companyActivity` has to be found on the app state itself.
  await openMine(fan, { app: { setting: undefined, companyActivity: '1' as never } });
  expect(texts()).toContain('我的优惠券');
  expect(texts()).not.toContain('免广告卡');
});

// The numeric account 42 must reach the host as text. With an empty `setting` the press makes no
// host call.
test('the service chat opens only when its account is known', async () => {
  await openMine(fan, { app: { setting: { kefuNumber: 42 } } });
  await press('在线客服');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'kefu', { userId: '42', userName: '客服' }]]);

  await openMine(fan, { app: { setting: {} } });
  await press('在线客服');
  expect(hostCalls('JSActivity.go')).toEqual([]);
});

// The 42 is asked for while the page opens; the later counts are pushed to it, through `emit` on
// iOS and `fire` on Android. A count of '120' is capped at 99+.
test('iOS reads the counts and then hears its emitter; Android hears the bus', async () => {
  const counts = { messageCount: '120', orderCount: 0, pictureSetCount: 1 };
  await launch({ platform: 'ios' });
  host.answer('sales.getMessageCount', 42);
  await open('RNMine');
  expect(screen.getByTestId('count-badge')).toHaveTextContent('42');
  await emit('sendCount', counts);
  expect(texts()).toEqual(expect.arrayContaining(['99+', '图集有更新']));

  await openMine(tattooist, { platform: 'android' });
  await fire('sendCount', counts);
  expect(texts()).toContain('99+');
  expect(screen.getAllByTestId('red-dot')).toHaveLength(1);
});

// iOS answers in words, so 'NO' would pass a mere truth check. Android answers with a boolean.
test.each([
  ['ios', 'YES', true],
  ['ios', 'NO', false],
  ['android', true, true],
] as const)('on %s the answer %p decides the notice banner', async (platform, answer, shows) => {
  await launch({ platform });
  host.answer('ReVoravaduz.isShowNoticePermission', answer);
  await open('RNMine');
  expect(texts().includes('开启消息通知')).toBe(shows);
});

// An undefined `isBindWx` counts as not bound and brings the card up.
test.each([
  ['ios', true],
  ['android', false],
] as const)('the WeChat card after a tap on %s', async (platform, stays) => {
  await openMine({ ...fan, isBindWx: undefined }, { platform });
  await press('去绑定');
  expect([lastPush()?.name, texts().includes('绑定微信')]).toEqual(['bindThird', stays]);
});

// A promise that never settles must not hold the page back either. Advancing 3000 ms lets the wait
// in `answerInTime` run out, after which both prompts are left out. The null gender checks that
// this value does not bring up the gender card.
test.each([
  ['fails', () => Promise.reject(new Error('unavailable'))],
  ['never answers', () => new Promise(() => {})],
])('the page shows, without those prompts, when the host %s', async (_what, answer) => {
  server.reply(INFO, { userInfo: { nickname: '小满', gender: null } });
  await launch({ platform: 'ios' });
  for (const method of ['ReVoravaduz.isShowNoticePermission', 'UMSocial.isWechatInstall'])
    host.answer(method, answer);
  await open('RNMine');
  await advance(3000);
  expect(texts().filter((text) => /小满|消息通知|绑定微信|选择性别/.test(text))).toEqual(['小满']);
});

// The failed attempt leaves the question standing. While the second reply is held, two taps send a
// single request, which makes two in all.
test('the phone card goes only once the server has confirmed the number', async () => {
  const question = '你绑定的手机是 138****0002 吗？';
  await openMine(fan, { app: { showConformPhone: 1 } });
  const mend = server.fail(CONFIRM_PHONE);
  await press('继续使用此手机号');
  expect(texts()).toContain(question);

  mend();
  const release = server.hold(CONFIRM_PHONE);
  await press('继续使用此手机号');
  await press('继续使用此手机号');
  release();
  await settle();
  expect(server.requests(CONFIRM_PHONE)).toHaveLength(2);
  expect(texts()).toContain('已验证');
  // The toast lasts 500 ms, so after 700 both it and the question must be gone.
  await advance(700);
  expect(texts().filter((text) => [question, '已验证'].includes(text))).toEqual([]);
});

// The guide repeats the scan label, so finding 扫码核销 just once at the second opening shows that
// only the header's own label is left.
test("an owner's guide and invitation show once on a device", async () => {
  await open('RNMine', { user: 'owner' });
  await press('我知道了');
  await press('关闭');
  await open('RNMine', { user: 'owner' });
  expect(texts().filter((text) => /我知道了|邀请成员|扫码核销/.test(text))).toEqual(['扫码核销']);
});

// `from` names the screen that asked for the scan, and this page must leave another screen's
// result alone.
test("empty scans and other screens' scans are not written off", async () => {
  await openMine(tattooist);
  host.fire('ScanResults', { data: null, from: 'RNMine' });
  await fire('ScanResults', { data: '12345678', from: 'CompanyManager' });
  expect(server.requests(WRITE_OFF)).toEqual([]);
});

// Both rounds count mine_ad and reach the host, but the request log read after them holds one
// report, the fan's.
test('only a signed-in tap on the banner is reported', async () => {
  for (const route of ['RNMine', 'RNTouristMine'] as const) {
    await open(route, { user: route === 'RNMine' ? 'fan' : 'tourist' });
    host.followNavigation = false;
    await press('推广活动');
    expect([usageEvents(), hostCalls('JSActivity.go')[0]?.[0]]).toEqual([['mine_ad'], '2']);
  }
  expect(server.requests('POST /new/users/advertise/statistics').map(({ body }) => body.type)).toEqual(['4']);
});

// Three tasks give two lines between them. The finished one ignores its press, and the first
// unfinished one opens the name approval although no phone is bound.
test("the assistant's screen acts on unfinished tasks only, and has no phone gate", async () => {
  const list = [
    { type: 3, status: 1 },
    { type: 1, status: 0 },
    { type: 4, status: 0 },
  ];
  server.reply('GET /new/users/smartAssistant/info', { list });
  await open('CuteHand', { userInfo: { noBindPhone: true, v: 0 } });
  host.followNavigation = false;
  expect(screen.getAllByTestId('task-dash-line')).toHaveLength(2);

  await press('已完成');
  await press('未完成');
  expect(pushes()).toEqual([{ name: 'NameApprove' }]);

  await press('未完成', 1);
  await press('创建店铺');
  expect(texts()).toContain('为保证交易安全\n通过实名认证才可创建店铺');
});
