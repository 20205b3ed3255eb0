/*
 * Drives the older login, registration, password, phone and identity screens through the sandbox's
 * host and server, by the placeholders and button texts that a user sees. Tests open a route, type
 * and press, then compare toasts, the screen stack, events or recorded requests. Some hold a
 * reply, or let the server act and then throw, to show that double presses and lost replies do not
 * repeat work. Where `host.followNavigation` is false, a push is recorded for `lastPush()` while
 * the screen under test stays in place.
 */
import {
  advance,
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const NUMBER = '输入手机号码';
const PASSWORD = '在这里输入密码';
const KNOWN = '13800010001';
const FRESH = '13900005678';

async function fillIn(fields: Record<string, string>) {
  for (const [placeholder, text] of Object.entries(fields)) await type(placeholder, text);
}

describe('Login', () => {
  const openRegisterTab = () => open('Login', { platform: 'ios', params: { tabIndex: '1' } });

  test('a reset password hands the number back to the login tab, which then signs in', async () => {
    await open('Login', { platform: 'ios' });
    await press(screen.getByRole('button', { name: '登录' }));
    await press('忘记密码？');
    await fillIn({ [NUMBER]: KNOWN, 验证码: '123456', 输入新密码: 'abcdef' });
    await press('完成');
    // Only the password is typed here: the number has to come back from the reset screen through
    // its success handle.
    await type(PASSWORD, 'abcdef');
    await press(screen.getByRole('button', { name: '登录' }));
    expect(toasts()).toEqual(['密码不能为空！', '修改成功，重新登录试试！', '登录成功']);
    expect(stack()).toEqual(['MainFans']);
  });

  test('a number that is registered already moves to the login tab', async () => {
    await openRegisterTab();
    await type(NUMBER, KNOWN);
    await press('获取验证码');
    await press('确定');
    await advance(30);
    expect(texts()).toContain('忘记密码？');
    // The placeholder can match inputs on more than one tab, so the first match is taken.
    expect(screen.getAllByPlaceholderText(NUMBER)[0]?.props.value).toBe(KNOWN);
  });

  test('a registration has its password checked after its captcha, and goes to the guide', async () => {
    await openRegisterTab();
    host.followNavigation = false;
    await press('+86');
    await press('日本 +81');
    await fillIn({ [NUMBER]: FRESH, 验证码: '000000', [PASSWORD]: 'ab\u2006cde' });
    await press('提交');
    await type('验证码', '123456');
    await press('提交');
    expect(toasts()).toEqual(['验证码错误', '密码长度不能小于6位']);

    await type(PASSWORD, 'abcdef');
    await press('提交');
    const info = { token: `checked-${FRESH}`, countryCode: 81, phone: FRESH, password: 'abcdef' };
    expect(lastPush()).toEqual({ name: 'Guide', params: { isThird: false, info } });
  });
});

test('the captcha button counts down only after a sent captcha, and a voice captcha ignores it', async () => {
  await open('ForgetPassword');
  await type(NUMBER, FRESH);
  await press('获取验证码');
  expect(toasts()).toEqual(['该手机号未注册']);

  await type(NUMBER, KNOWN);
  await press('获取验证码');
  await press('等待60秒');
  await press('收不到验证码？');
  await press('确定');
  // The first request, for the unregistered number, is skipped. The two that remain show that
  // pressing the button during the countdown sent nothing, whereas the voice captcha went out
  // while it was running.
  expect(server.sent.slice(1).map(({ path }) => path)).toEqual([
    '/new/users/password/captcha',
    '/new/users/password/yuyin/captcha',
  ]);
  await advance(60_000);
  expect(texts()).toContain('重新获取');
});

test('a password changed outside the login offers to unbind the outside accounts', async () => {
  await open('ForgetPassword', { user: 'fan', params: { phone: KNOWN } });
  host.followNavigation = false;
  await fillIn({ 验证码: '123456', 输入新密码: 'abcdef' });
  await press('完成');
  await press('解除绑定');
  await press('继续使用');
  expect(lastPush()).toEqual({ name: 'bindThird', params: { from: 'ForgetPassword' } });
  // No toast appears, since this road does not go through `finish`, and `[[]]` means one logout
  // call without arguments.
  expect([toasts(), hostCalls('Logout.logout')]).toEqual([[], [[]]]);
});

test.each([
  ['is', () => {}],
  [
    'that lost its reply is',
    () =>
      server.respond('PUT /new/users/changeUserPhonenum', async (_request, passOn) => {
        // The server makes the change before the reply is lost, so the screen can learn of its
        // success only from the renewed record.
        await passOn();
        throw new TypeError('Network request failed');
      }),
  ],
])('a changed number %s announced once', async (_case, arrange) => {
  const heard = hear('ConformPhone');
  await open('ChangePhone');
  arrange();
  await fillIn({ 请输入新手机号: FRESH, 验证新手机号: '123456', 输入密码验证您的身份: 'quorlin123' });
  await press('完 成');
  expect(heard).toHaveBeenCalledTimes(1);
  expect(stack()).toEqual([]);
});

test('an outside account takes its proven number and password to the guide', async () => {
  await open('BindPhone');
  host.followNavigation = false;
  await fillIn({ [NUMBER]: FRESH, 验证码: '123456', [PASSWORD]: 'abcdef' });
  await press('提 交');
  await press('提 交');
  const info = { openId: 'weixin-new', token: `checked-${FRESH}`, phone: FRESH, password: 'abcdef' };
  expect(lastPush()).toMatchObject({ name: 'Guide', params: { isThird: true, info } });
  // The second press adds no request to the first.
  expect(server.sent).toHaveLength(1);
});

test('an unusual login is confirmed with the whole number, of which it shows only the ends', async () => {
  await open('AccountUnusual', { platform: 'android', userInfo: { phonenum: '' } });
  await press('获取验证码');
  expect([toasts(), server.sent]).toEqual([['手机号不能为空！'], []]);

  await open('AccountUnusual', { platform: 'android' });
  // Three digits at either end and five stars stand for the 11 digits of 13800010001; the request
  // below still carries them all.
  expect(screen.getByDisplayValue('138*****001')).toBeTruthy();
  await type('输入验证码', '123456');
  await press('登 录');
  expect(server.sent[0]?.body).toEqual({ phonenum: KNOWN, countryCode: '86', captcha: '123456' });
  expect([hostCalls('ReVoravaduz.verifyPhoneSuccess'), stack()]).toEqual([[[]], []]);
});

test.each([
  ['我是爱好者', '0', 'MainFans'],
  ['我是纹身师', '1', 'MainTattooer'],
])('%s registers as %s, once', async (choice, tattooer, home) => {
  await open('SelectSector');
  host.followNavigation = false;
  const release = server.hold('POST /new/users/register');
  // Both presses of the button fall while the first request is held, so a second registration
  // would show up in the list of requests.
  await pressAll(choice, '完 成', '完 成');
  release();
  await settle();
  expect(server.requests('POST /new/users/register')).toMatchObject([{ body: { tattooer } }]);
  expect([toasts(), hostCalls('navigator.reset')]).toEqual([['注册成功！'], [[home]]]);
});

test.each([
  ['SelectSector', 'POST /new/users/register', '我是纹身师', '完 成'],
  ['AdditionalInfo', 'POST /new/users/captcha/register', '纹身师', '下一步'],
] as const)(
  'a number whose registration lost its reply signs in instead (%s)',
  async (route, path, identity, button) => {
    const info = {
      countryCode: 86,
      phone: FRESH,
      phoneNum: FRESH,
      captcha: '123456',
      token: `checked-${FRESH}`,
    };
    const mend = server.respond(path, async (_request, passOn) => {
      // The account exists after the first press although the client saw an error. The second
      // press, with the server answering again, therefore has to lead to a captcha login for that
      // number.
      await passOn();
      throw new TypeError('Network request failed');
    });
    await open(route, { user: 'tourist', params: { info } });
    await pressAll(identity, button);
    mend();
    await press(button);
    expect(lastPush()).toEqual({ name: 'LoginCaptchaInput', params: { countryCode: 86, phoneNum: FRESH } });
  },
);
