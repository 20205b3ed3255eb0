/*
 * Tests the shop page from the outside: each test opens screens as a chosen user, presses labels,
 * then checks toasts, the navigation stack, host calls and requests to a fake server. Responses
 * can be failed, held back or replaced, which is how double taps and lost replies are staged.
 * Coupons, contacts, reporting, sharing, join requests and leaving the shop are covered.
 */
import {
  fire,
  hear,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { ids } from '@sandbox/seed/ids';

const HOME = 'GET /new/company/home';
const CLAIM = 'POST /new/companyActivity/getCoupons';
const ACTION = 'POST /new/users/statistics/company/action';
const companyId = ids.companies.own;

/**
 * Lists the `action` of each statistics request so far, in order; an empty list means nothing was
 * counted.
 */
const actions = () => server.bodies(ACTION).map(({ action }) => action);

test('a page that fails to load still has its way back', async () => {
  // The failure is set before opening, because the page loads its data as it opens.
  server.fail(HOME, { msg: '店铺不存在' });
  await open('RNShop');
  expect(toasts()).toEqual(['店铺不存在']);
  await press('返回');
  expect(stack()).toEqual([]);
});

test('the ninth work leads to them all, and no ordinary member may edit them', async () => {
  await open('RNShop', { user: 'tattooist' });
  await press('查看第1张图片');
  // The viewer gets all 12 loaded works although the page shows nine tiles; the 24 pressed next is
  // the total count on the ninth tile's veil.
  expect(hostCalls('ImagePreview.preview')[0]?.[0]).toHaveLength(12);
  await pressAll('关闭预览', '24 张');
  expect(lastPush()).toMatchObject({ name: 'ShopWorks', params: { companyId, canEdit: false } });
});

describe('coupons', () => {
  test('a claim goes out once, and a refusal shows as plain text', async () => {
    await open('RNShop');
    server.fail(CLAIM, { status: 200, code: 1, msg: '已领完' });
    // Holding the reply keeps the first claim pending while the second press lands, so the test
    // really exercises the guard against repeats.
    const release = server.hold(CLAIM);
    await pressTwice('领取');
    release();
    await settle();
    expect(server.requests(CLAIM)).toHaveLength(1);
    expect(toasts()).toEqual(['已领完']);
  });

  test('only a fan with a phone can claim, and only while the host has them switched on', async () => {
    await open('RNShop', { user: 'tattooist', userInfo: { noBindPhone: true } });
    await press('领取');
    // This user also lacks a phone, so the toast proves that the role is checked before the phone.
    expect(toasts()).toEqual(['优惠红包仅限爱好者领取！']);

    await open('RNShop', { userInfo: { noBindPhone: true } });
    await press('领取');
    // A fan without a phone is sent to the one-key login, and no claim goes out.
    expect(hostCalls('UMOneKeyLogin.oneKeyLogin')).toHaveLength(1);
    expect(server.requests(CLAIM)).toEqual([]);

    // The empty `setting` takes precedence over the outer `companyActivity` of 1, so the coupons
    // stay hidden.
    await open('RNShop', { app: { setting: {}, companyActivity: 1 } });
    expect(texts()).not.toContain('领取');
  });
});

describe('contacts', () => {
  test('a private message goes to the latest contact, without a reload', async () => {
    await open('RNShop');
    // The event alone swaps the contact: the chat opens with 10017, as a string, while the home
    // data has still been requested just once.
    await fire('ChoicePersonNotification', { label: '店经理：白鹭', userId: 10017 });
    await press('私信');
    expect(lastPush()).toMatchObject({ name: 'Chat', params: { userId: '10017', nickname: '墨斋刺青' } });
    expect(actions()).toEqual(['clickHx']);
    expect(server.requests(HOME)).toHaveLength(1);
  });

  test("the preview spares only the shop's own contact the count", async () => {
    const params = { companyId, model: 1 };
    await open('RNShop', { user: 'owner', params });
    // As the shop's contact, the owner is refused a chat with themselves but gets the plain phone
    // and WeChat dialogs, and none of it is counted.
    await pressAll('私信', '查看手机号', '拨打电话', '微信联系', '复制微信');
    expect(toasts()).toEqual(['自己不能和自己私信哦']);
    expect(hostCalls('ReVoravaduz.call')).toEqual([['13900002001']]);
    expect(hostCalls('NativeUtils.openWeixin')).toHaveLength(1);
    expect(actions()).toEqual([]);

    // The same preview opened by someone who is not the contact is counted as usual.
    await open('RNShop', { user: 'tattooist', params });
    await press('查看手机号');
    expect(actions()).toEqual(['clickPhone']);
  });
});

test('a tourist must log in to follow, but may report, once', async () => {
  await open('RNShop', { user: 'tourist' });
  // The first submit has no description and is refused with a toast; after typing, the double
  // press must send a single report.
  await pressAll('更多', '举报', '提交');
  expect(toasts()).toEqual(['请输入违规行为描述']);
  await type(/请详细描述/, '盗图');
  await pressTwice('提交');
  expect(server.bodies('PUT /new/accuse')).toEqual([{ companyId, accuseType: '9', description: '盗图' }]);
  expect(stack()).toEqual(['RNShop']);
  await press('关注店铺');
  expect(lastPush()?.name).toBe('TouristLogin');
});

test('friends get the mini program', async () => {
  await open('RNShop');
  await pressAll('更多', '分享', '微信');
  expect(hostCalls('UMSocial.shareMinWeiXin')).toMatchObject([
    [{ title: '墨斋刺青', link_url: 'pages/index/index?type=shop&_id=2001' }],
  ]);
});

test('the owner answers each request once, and is asked again on every load that finds one', async () => {
  await open('RNShop', { user: 'owner' });
  // The join requests wait until the follow guide is closed, so they must be absent at first.
  expect(texts()).not.toContain('店铺申请列表');
  const release = server.hold('PUT /new/company/join/pass');
  // After closing the guide, three answers are pressed while the first reply is held back, so the
  // later ones meet a request still in progress.
  await pressAll('我知道了', '通过', '通过', '拒绝');
  release();
  await settle();
  // The second tap of a double tap falls on the next request.
  await press('通过');
  expect(server.sent.filter(({ path }) => path.endsWith('join/pass'))).toHaveLength(1);

  await pressAll('关闭', '关闭提醒');
  expect(texts()).not.toContain('店铺申请列表');
  // This event makes the page load again. The request list returns because one is still waiting,
  // but the renewal notice closed above stays closed.
  await fire('changeCompanyFaith');
  expect(texts()).toContain('店铺申请列表');
  expect(screen.queryByLabelText('关闭提醒')).toBeNull();
});

test.each([
  ['a coupon', undefined, CLAIM, '领取', 'couponClaimed'],
  ['a request to join', 'owner', 'PUT /new/company/join/pass', '通过', 'changeMessage'],
] as const)(
  '%s that was settled without an answer is settled here too',
  async (_, user, request, button, event) => {
    await open('RNShop', { user });
    // The owner's join requests are behind the guide, which has to be closed before the button can
    // be pressed.
    if (user) await press('我知道了');
    const before = texts().filter((text) => text === button).length;
    // The request reaches the server and takes effect, and only then does the reply fail, so the
    // page can't know that it succeeded.
    const reconnect = server.respond(request, async (_request, passOn) => {
      await passOn();
      throw new TypeError('Network request failed');
    });
    await press(button);
    reconnect();
    const heard = hear(event);
    // The second press gets a real answer about the settled item. One button disappears, and the
    // event fires once because listening began after the lost reply.
    await press(button);
    expect(texts().filter((text) => text === button)).toHaveLength(before - 1);
    expect(heard).toHaveBeenCalledTimes(1);
  },
);

test('a member who leaves from the list of tattooists leaves the page too', async () => {
  await open('RNShop', { user: 'tattooist' });
  await pressAll('查看全部纹身师', '管理', '退出本店', '确定');
  expect(server.requests('DELETE /V3.0.0/Company/Admin/deleteClerk')).toMatchObject([
    { query: { companyId, userId: ids.users.tattooist } },
  ]);
  // An empty stack shows that both the list and the shop page beneath it were closed.
  expect(stack()).toEqual([]);
});
