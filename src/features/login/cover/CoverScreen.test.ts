/*
 * Runs the cover screen against a simulated host and server. The tests follow the agreements, the
 * back button and the two kinds of login, judging by host calls, pushed screens, toasts and the
 * final stack. Host answers are set before the press that needs them.
 */
import {
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  screen,
  server,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const SERVICE_AGREEMENT = '服务协议和隐私政策';

async function openCover(answers: Record<string, unknown> = {}) {
  // On Android the cover shows no service agreement, which would otherwise stand before the
  // buttons under test.
  await launch({ user: 'tourist', platform: 'android' });
  for (const [method, answer] of Object.entries(answers)) host.answer(method, answer);
  await open('Cover');
}

test('iOS asks for the service agreement until it has been accepted', async () => {
  await open('Cover', { platform: 'ios' });
  await press('拒绝');
  // Each `[[]]` means one call without arguments, so the refusal is reported once to each of the
  // two host methods.
  expect([hostCalls('NativeUserAgreemen.cancelUserAgreement'), hostCalls('Logout.notAgree')]).toEqual([
    [[]],
    [[]],
  ]);

  // Opened again after a refusal, the screen still asks; only acceptance ends that.
  await open('Cover', { platform: 'ios' });
  await press('同意');
  // The order matters here: the tracking permission is requested before the acceptance is
  // recorded.
  expect(host.calls.slice(-2).map(({ method }) => method)).toEqual(['requestIDFA', 'agreeUserAgreement']);

  await open('Cover', { platform: 'ios' });
  expect(texts()).not.toContain(SERVICE_AGREEMENT);
  expect(hostCalls('NativeUserAgreemen.checkNoticePermission')).toHaveLength(1);
});

// Only '1' hides the back button on iOS; a missing parameter and '0' both show it.
test.each([
  ['ios', undefined, true],
  ['ios', { notShowBackBtn: '0' }, true],
  ['ios', { notShowBackBtn: '1' }, false],
  ['android', undefined, false],
] as const)('on %s with %j the back button shows: %s', async (platform, params, shows) => {
  await open('Cover', { platform, params });
  expect(screen.queryByLabelText('返回') !== null).toBe(shows);
  expect(screen.queryByLabelText('Apple登录') !== null).toBe(platform === 'ios');
  expect(texts().includes(SERVICE_AGREEMENT)).toBe(platform === 'ios');
});

test('an outside account waits for the agreement, which then starts it and leaves the row unticked', async () => {
  await openCover({ 'UMSocial.weixinAuth': JSON.stringify({ uid: 'weixin-new', name: '小满' }) });
  host.followNavigation = false;
  await press('微信登录');
  await press('不同意');
  // Refusing must not reach WeChat at all, so no authorisation call may exist yet.
  expect(hostCalls('UMSocial.weixinAuth')).toEqual([]);

  await press('微信登录');
  await press('同意');
  // The host gave only a uid and a name, so the uid also serves as `openId` and the gender becomes
  // '-1'.
  const info = { type: 1, uid: 'weixin-new', openId: 'weixin-new', nickname: '小满', gender: '-1' };
  expect(lastPush()).toEqual({ name: 'Guide', params: { isThird: true, info } });
  expect(screen.getByRole('checkbox', { checked: false })).toBeTruthy();
});

test.each([
  ['qq-10001', 'MainFans'],
  ['qq-10002', 'MainTattooer'],
])('the bound account %s lands on %s', async (uid, home) => {
  await openCover({ 'UMSocial.qqAuth': JSON.stringify({ uid }) });
  // Ticked first, so that the press on QQ starts the login without the agreement dialog.
  await press('勾选同意协议');
  await press('QQ登录');
  expect([toasts(), stack()]).toEqual([['登录成功！'], [home]]);
});

test('the phone button needs no agreement, and goes by what the carrier answers', async () => {
  const ONE_KEY = 'UMOneKeyLogin.oneKeyLogin';
  const token = 'onekey-13900005678';
  // Stands for a carrier page that stays silent. The first press hangs on it, and the second must
  // work all the same.
  const neverAnswered = new Promise(() => {});
  await openCover({ [ONE_KEY]: () => neverAnswered });
  host.followNavigation = false;
  await press('手机号登录');
  // An answer without a token must lead to the number input.
  host.answer(ONE_KEY, '1');
  await press('手机号登录');
  expect(lastPush()?.name).toBe('LoginPhoneInput');

  // Here the token follows '0###', and the number comes from the server, which knows it as a new
  // one.
  host.answer(ONE_KEY, `0###${token}`);
  await press('手机号登录');
  const info = { token, captcha: token, phone: '13900005678', phoneNum: '13900005678', countryCode: '86' };
  expect(lastPush()).toEqual({ name: 'Guide', params: { isThird: false, info } });

  await openCover({ [ONE_KEY]: '0###onekey-13800010001' });
  // The server's failure leaves the cover open without a toast. Once `mend` has lifted it, the
  // same button must log in, so a failed attempt may not leave the button locked.
  const mend = server.fail('POST /new/users/third/uVerify/login');
  await press('手机号登录');
  expect([toasts(), stack()]).toEqual([[], ['Cover']]);
  mend();
  await press('手机号登录');
  expect(stack()).toEqual(['MainFans']);
});
