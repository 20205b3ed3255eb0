/*
 * Drives the phone screens from end to end against a sandboxed host and server. The tests act on
 * what the user sees, such as placeholders and button names, and judge by the pushed routes, the
 * toasts and the requests sent.
 */
import {
  advance,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  screen,
  server,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { loadLastPhoneNum } from '../enterApp';
import { pressGuard } from '../pressGuard';

const ACCOUNT = 'GET /new/users/account/info';
const NUMBER = '输入手机号码';
const KNOWN = '13800010001';

/**
 * Looks for a disabled button, so it also answers true when there is no such button at all. Ask it
 * only while the phone form is showing.
 */
const canConfirm = () => screen.queryByRole('button', { name: '确定', disabled: true }) === null;

beforeEach(() => {
  // The guard is a shared object that outlives a test, so a press in one test could otherwise
  // count against the first press of the next.
  pressGuard.lastPressTime = 1;
});

test.each([
  [{ register: 1, password: 1 }, 'LoginPasswordInput'],
  [{ register: 1 }, 'LoginCaptchaInput'],
  [undefined, 'RegisterCaptchaInput'],
])('the account %j leads to %s once the agreements are accepted', async (account, name) => {
  server.reply(ACCOUNT, account);
  await open('LoginPhoneInput');
  await type(NUMBER, '+86 138 0001 0001');
  await press('确定');
  // Not even the account look-up may go out before the agreement, because `submit` asks the gate
  // ahead of the request.
  expect(server.sent).toEqual([]);
  await press('同意');
  expect(lastPush()).toEqual({ name, params: { countryCode: 86, phoneNum: KNOWN } });
});

test('accepting the agreements resumes an outside sign-in', async () => {
  await open('LoginPhoneInput');
  await press('微博登录');
  await press('同意');
  // One call in all: the press that was held back and the agreement together must not start the
  // sign-in twice.
  expect(hostCalls('UMSocial.weiboAuth')).toHaveLength(1);
});

test('another country empties the number, greys the button and brings its own lengths', async () => {
  await open('ThirdPhoneInput');
  await type(NUMBER, KNOWN);
  await press('+86');
  expect(texts()).toContain('中国大陆（当前选择）');
  await press('中国台湾');
  expect(screen.getByPlaceholderText(NUMBER)).toHaveDisplayValue('');
  expect(canConfirm()).toBe(false);

  // Eight digits are too few for this country, while the nine of 912 345 678 pass, with the typed
  // +886 left out of the count.
  await type(NUMBER, '9123 4567');
  expect(canConfirm()).toBe(false);
  await type(NUMBER, '+886 912 345 678');
  expect(canConfirm()).toBe(true);
  // Eleven digits are typed and the field keeps the first ten.
  await type(NUMBER, '91234567890');
  expect(screen.getByPlaceholderText(NUMBER)).toHaveDisplayValue('9123456789');
});

test('a failed encryption of the number is shown, and nothing is sent', async () => {
  await open('NewPhoneInput');
  // The host's answer cannot be parsed as JSON, and the number must not go out in any other form
  // instead.
  host.answer('ModelUtils.encrypt', 'not json');
  await type(NUMBER, KNOWN);
  await press('下一步');
  expect([toasts(), server.sent, stack()]).toEqual([['数据加密失败，请稍后重试'], [], ['NewPhoneInput']]);
});

test("a refused captcha login shows the server's words and still remembers the number", async () => {
  await open('LoginCaptchaInput');
  await type('验证码', '000000');
  expect(texts()).toContain('验证码错误');
  expect(await loadLastPhoneNum()).toBe(KNOWN);

  await advance(1001);
  await type('验证码', '123456');
  expect([toasts(), stack()]).toEqual([['登录成功'], ['MainTattooer']]);
});

describe('an outside account', () => {
  async function enter(phoneNum: string) {
    await type(NUMBER, phoneNum);
    await press('确定');
  }

  test('joins the account that has the number', async () => {
    await open('ThirdPhoneInput');
    await enter(KNOWN);
    await press('继续绑定，并登录旧账号');
    await type('验证码', '123456');
    // The screens hold the country code as the number 86, but it is sent as text. The empty
    // `identityToken` is filled in by the captcha screen.
    expect(server.requests('POST /new/users/bindThird/phoneNum/login')[0]?.body).toEqual({
      type: '1',
      uid: 'weixin-new',
      openId: 'weixin-new',
      identityToken: '',
      countryCode: '86',
      phoneNum: KNOWN,
      captcha: '123456',
    });
    expect(stack()).toEqual(['MainTattooer']);
  });

  test('takes another number to the guide', async () => {
    await open('ThirdPhoneInput');
    await enter(KNOWN);
    await press('更换其他手机号');
    // Asking for another number has emptied the field, so the button is grey until the next one is
    // typed.
    expect(canConfirm()).toBe(false);

    await enter('13900005678');
    host.followNavigation = false;
    await type('验证码', '123456');
    const info = { openId: 'weixin-new', phone: '13900005678', phoneNum: '13900005678', captcha: '123456' };
    // `toMatchObject` lets further fields of the outside account pass. The number is expected
    // under both of its names.
    expect(lastPush()).toMatchObject({ name: 'Guide', params: { isThird: true, info } });
  });
});
