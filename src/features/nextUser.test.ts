/*
 * Checks that work begun for one user has no effect once the host has switched to another. The
 * tests share one pattern: hold back an answer from the server or the host, act on a screen,
 * change the user, let the answer through, and look at what was sent or which host call was made.
 * The test on several ways to sign in and the one on reported posts vary it, the former with no
 * change of user and the latter with nothing held back.
 */
import { globals } from '@/app/globals';
import type { RouteName } from '@/app/navigation/routeParams';
import { store } from '@/app/store/store';
import type { SandboxUser } from '@sandbox/seed/personas';
import { host, hostCalls, launch, open, press, pressAll, server, settle, type } from '@sandbox/testing';

/** The host clears the screens and holds another user, while the layer runs on. */
async function changeUser() {
  // The screens go first, then the record changes. Module state such as `globals` and pending
  // promises outlive both steps, which is what these tests depend on.
  host.closeAll();
  await host.setState({ userInfo: { userId: '7', sector: 0 } });
  await settle();
}

test.each<[string, RouteName, SandboxUser, string[], string, string]>([
  ['WeChat', 'Cover', 'tourist', ['勾选同意协议', '微信登录'], 'UMSocial.weixinAuth', '{"uid":"wx-1"}'],
  ['the carrier', 'Cover', 'tourist', ['手机号登录'], 'UMOneKeyLogin.oneKeyLogin', '0###onekey-13800010001'],
  ['WeChat', 'Calendar', 'tattooist', ['去绑定'], 'UMSocial.weixinAuth', '{"openid":"wx-1"}'],
])(
  'what %s answers late to %s is not sent for the next user',
  async (_, route, user, way, method, answer) => {
    // The placeholder gives the variable a value for the type checker; the promise's executor runs
    // synchronously and puts the real resolver in its place.
    let release = (_answer: string) => {};
    await launch({ user, platform: 'android' });
    host.answer(method, new Promise((resolve) => (release = resolve)));
    await open(route);
    await pressAll(...way);
    await changeUser();
    // Counted after the change of user, so requests that the change itself causes are left out.
    const before = server.sent.length;
    release(answer);
    await settle();
    expect(server.sent.slice(before)).toEqual([]);
  },
);

test('only the latest way to sign in counts', async () => {
  let answerWeChat = (_answer: string) => {};
  await launch({ user: 'tourist', platform: 'android' });
  host.answer('UMSocial.weixinAuth', new Promise((resolve) => (answerWeChat = resolve)));
  // This promise stays pending, so QQ remains the latest attempt while the WeChat answer arrives.
  host.answer('UMSocial.qqAuth', new Promise(() => {}));
  await open('Cover');
  await pressAll('勾选同意协议', '微信登录', 'QQ登录');
  answerWeChat('{"uid":"wx-1"}');
  await settle();
  expect(server.requests('POST /new/thirdLogin')).toEqual([]);
});

test.each<[RouteName, string[], string]>([
  ['PersonalSet', ['我的身份', '确定'], 'POST /new/users/sector/change'],
  ['RNShopApproveNew', ['立即支付'], 'POST /mall/order'],
  ['MarketToOrder', ['立即付款'], 'POST /mall/order'],
  ['MarketProductDetail', ['加入购物车', '加入购物车'], 'POST /cart/add'],
])('a late answer to %s signs nobody else out', async (route, way, path) => {
  await open(route);
  // The three buying routes get a late 403, while PersonalSet gets its ordinary answer; neither
  // may log the next user out.
  if (route !== 'PersonalSet') server.fail(path, { status: 403 });
  const release = server.hold(path);
  for (const text of way) await press(text, -1);
  // Proves that the request is out before the user changes. Without it the test would also pass if
  // nothing had been sent.
  expect(server.requests(path)).toHaveLength(1);
  await changeUser();
  release();
  await settle();
  expect(hostCalls('Logout.logout')).toEqual([]);
});

test('the steps that a cart has yet to send are not taken in the next user’s cart', async () => {
  await open('MarketCart');
  const release = server.hold('POST /cart/plus');
  await press('增加数量');
  await press('增加数量');
  await changeUser();
  release();
  await settle();
  // The first step is held at the server and the second waits in the app. Once released, the count
  // must stay at 1 instead of reaching 2.
  expect(server.requests('POST /cart/plus')).toHaveLength(1);
});

test('a chat message that waits for the one before it does not go out as the next user’s', async () => {
  const SEND = 'PUT /new/chat/data/send';
  await open('Chat');
  const release = server.hold(SEND);
  for (const text of ['一', '二']) {
    await type('请输入消息...', text);
    await press('发送');
  }
  await changeUser();
  release();
  await settle();
  // Of the two messages, '一' was out before the change and '二' was still waiting, so one request
  // is right.
  expect(server.requests(SEND)).toHaveLength(1);
});

test('the posts that one user saw are not reported as the next one’s', async () => {
  await launch();
  globals.feedIds.push('a');
  // A new nickname under the same user must leave the list alone; the change of user below is what
  // empties it.
  await host.setState({ userInfo: { ...store.state.app.userInfo, nickname: '新名字' } });
  expect(globals.feedIds).toEqual(['a']);
  await changeUser();
  expect(globals.feedIds).toEqual([]);
});
