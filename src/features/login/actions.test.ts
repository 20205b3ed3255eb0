import { host, hostCalls, launch, server, settle } from '@sandbox/testing';
import { refreshUserInfo } from '@/app/ownRecord';
import type { UserInfo } from '@/app/records/user';
import { getOwnerInfo, store } from '@/app/store/store';
import { logout, oneKeyLogin, refresh, thirdLogin, updateInfo } from './actions';

const MARKET_LOGIN = 'POST /mall/user/loginByApp';
const userInfo = { userId: 7, phonenum: '13800000000', nickname: '阿木', avatar: 'a.jpg', sector: 0 };

const actionsSent = () => hostCalls('state.update').map(([text]): unknown => JSON.parse(String(text)));

beforeEach(() => launch({ user: 'tourist' }));

test('a login reaches the market, then the host, and resolves with the user in the state', async () => {
  server.reply('GET /new/login', { userInfo, extra: 1 });
  const release = server.hold(MARKET_LOGIN);
  const ownerAfterwards = store.asyncDispatch(refresh()).then(getOwnerInfo);
  await settle();
  expect(server.requests(MARKET_LOGIN)).toHaveLength(1);
  expect(actionsSent()).toEqual([]);

  release();
  expect(await ownerAfterwards).toEqual(userInfo);
  expect(actionsSent()).toEqual([{ type: 'LOGIN', info: { userInfo, extra: 1 } }]);
});

test.each<[string, UserInfo | undefined, string[]]>([
  ['a whole record', userInfo, ['13800000000#%E9%98%BF%E6%9C%A8#a.jpg#0']],
  ['a nickname alone', { nickname: 'mu' }, ['#mu##']],
  ['none of the four fields', { userId: 7, sector: 0 }, []],
  ['a nickname cut off inside an emoji', { nickname: '\ud83d' }, []],
])('with %s the host gets the login, though the market refuses it', async (_case, user, tokens) => {
  server.reply('GET /new/login', { userInfo: user });
  server.fail(MARKET_LOGIN);
  expect((await store.asyncDispatch(refresh())).isOk).toBe(true);
  expect(server.requests(MARKET_LOGIN).map(({ query }) => query.token)).toEqual(tokens);
  expect(actionsSent()).toMatchObject([{ type: 'LOGIN' }]);
});

test('a success without a user record is a failure, and signs nobody in or out', async () => {
  server.respond('GET /new/login', () => new Response('<h1>Gateway</h1>'));
  expect(await store.asyncDispatch(refresh())).toMatchObject({
    isOk: false,
    data: { msg: '登录失败，请重试！' },
  });
  expect(actionsSent()).toEqual([]);
});

test('of two logins that cross, the later one is signed in, on the server and in the state', async () => {
  const release = server.hold('POST /new/users/third/uVerify/login');
  const logins = [oneKeyLogin('onekey-13800010001'), thirdLogin({ openId: 'weixin-10002' })].map(
    store.asyncDispatch,
  );
  await settle();
  release();
  await Promise.all(logins);
  expect(getOwnerInfo().userId).toBe('10002');
  await store.asyncDispatch(refresh());
  expect(getOwnerInfo().userId).toBe('10002');
});

test('refused requests tell neither the market nor the host', async () => {
  server.fail('*', { status: 401 });
  for (const action of [refresh(), logout(), refreshUserInfo()]) {
    expect((await action(store.dispatch)).data.code).toBe(401);
  }
  expect(server.requests(MARKET_LOGIN)).toEqual([]);
  expect(actionsSent()).toEqual([]);
});

test.each([
  [1, 1],
  [undefined, 0],
])('a one-key reply with register %p signs in %p times', async (register, logins) => {
  server.reply('POST /new/users/third/uVerify/login', { register, phone: '13800000000', userInfo });
  const res = await store.asyncDispatch(oneKeyLogin('carrier-token'));
  expect(res.data.data).toMatchObject({ phone: '13800000000' });
  expect(actionsSent()).toHaveLength(logins);
});

test('the other actions leave the market alone, and an empty reply replaces no user', async () => {
  server.reply('*');
  await store.asyncDispatch(updateInfo({ userInfo }));
  await store.asyncDispatch(refreshUserInfo());
  server.reply('GET /new/user/info', { userInfo });
  await store.asyncDispatch(refreshUserInfo());
  await store.asyncDispatch(logout());

  expect(server.requests(MARKET_LOGIN)).toEqual([]);
  expect(actionsSent()).toEqual([
    { type: 'LOGIN', info: { userInfo } },
    { type: 'REFRESHUSERINFO', userInfo },
    { type: 'LOGOUT' },
  ]);
});

test.each([
  ['refresh', refresh, 'GET /new/login'],
  ['refreshUserInfo', refreshUserInfo, 'GET /new/user/info'],
] as const)("a late answer to %s does not replace another user's login", async (_name, action, path) => {
  for (const [begunBy, tells] of [
    [userInfo, false],
    [undefined, true],
  ] as const) {
    await launch({ user: 'tourist', app: { userInfo: begunBy } });
    server.reply(path, { userInfo });
    const release = server.hold(path);
    void store.asyncDispatch<Promise<unknown>>(action());
    await host.setState({ userInfo: { ...userInfo, userId: 8 } });
    release();
    await settle();
    expect(actionsSent()).toHaveLength(Number(tells));
  }
  expect(server.requests(MARKET_LOGIN)).toHaveLength(Number(action === refresh));
});
