/*
 * Drives the captcha screens through a fake server, host and clock. The cases follow a captcha
 * from the request on opening, through the countdown and the voice variant, to the check of the
 * typed digits and the next screen. Many depend on exact times, because the countdown and the
 * press guard each hold actions back for a while.
 */
import { Keyboard, TextInput } from 'react-native';
import { getOwnerInfo } from '@/app/store/store';
import {
  advance,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { pressGuard } from '../pressGuard';

const SEND = 'GET /new/users/auth/captcha';
const CHECK = 'POST /new/users/auth/captcha/check';
const WRONG = '验证码不匹配 请重新输入';

/**
 * Lists one query field over all captcha requests in the order sent, so a comparison also proves
 * how many there were.
 */
const sent = (name: string) => server.requests(SEND).map(({ query }) => query[name]);
const field = () => screen.UNSAFE_getByType(TextInput);

beforeEach(() => {
  // The guard is one object shared by all tests, so a time left by an earlier test could hold back
  // the first submit of the next.
  pressGuard.lastPressTime = 1;
});

// The second column is the `type` expected in the query, the third the line with the number, whole
// or masked. The 60 on the button shows that the countdown has started.
test.each([
  ['RegisterCaptchaInput', '1', '已发送验证码至13900005678'],
  ['LoginCaptchaInput', '2', '已发送验证码至13800010001'],
  ['ThirdCaptchaInput', '2', '已发送验证码至13800010001'],
  ['NewPhoneCaptchaInput', '3', '已发送验证码至 139****5678'],
  ['ForgetPasswordCaptchaInput', '4', '已发送验证码至138****0001'],
  ['AppealCaptchaInput', '6', '已发送验证码至139****5678'],
] as const)('%s sends a captcha of use %s as it opens', async (route, use, line) => {
  await open(route);
  expect(sent('type')).toEqual([use]);
  expect(texts()).toEqual(expect.arrayContaining([line, '重新发送（60）']));
  expect(field().props).toMatchObject({
    autoFocus: true,
    maxLength: 6,
    textContentType: 'oneTimeCode',
    autoComplete: 'sms-otp',
  });
});

test('the countdown holds back both kinds of captcha, through its last second', async () => {
  await open('RegisterCaptchaInput');
  await press('试试语音验证码');
  expect(texts()).toContain('您操作太频繁，请稍后再试');

  await advance(59_000);
  // One second is left, so this press must send nothing.
  await press('重新发送');
  expect(sent('captchaType')).toEqual(['1']);

  await advance(1000);
  const hideKeyboard = jest.spyOn(Keyboard, 'dismiss');
  await press('试试语音验证码');
  expect(hideKeyboard).toHaveBeenCalled();
  // This confirms the voice dialog. The new request is of captcha type 2 and starts the countdown
  // afresh.
  await press('确定');
  expect(sent('captchaType')).toEqual(['1', '2']);
  expect(texts()).toContain('重新发送（60）');
  expect(texts()).not.toContain('语音验证码');
});

// A refusal leaves `waitTime` at 0, so the next press passes the check in `getCaptcha` without a
// wait.
test('a refused request can be repeated at once', async () => {
  const mend = server.fail(SEND, { msg: '今日次数已用完' });
  await open('LoginCaptchaInput');
  expect(toasts()).toEqual(['今日次数已用完']);
  mend();
  await press('重新发送');
  expect(texts()).toContain('重新发送（60）');
});

test('the sixth digit submits, but not within a second of the last time', async () => {
  await open('ForgetPasswordCaptchaInput');
  // Without the space these are five digits, so nothing is submitted and the press guard is not
  // touched.
  await type('验证码', '11 111');
  await type('验证码', '111111');
  expect(texts()).toContain(WRONG);

  // Exactly 1000 ms after the last submit is still too soon, so the count of checks stays at one.
  // The single millisecond added below lets the same text through.
  await advance(1000);
  await type('验证码', '123456');
  expect(server.requests(CHECK)).toHaveLength(1);

  await advance(1);
  await type('验证码', '123456');
  const params = { countryCode: 86, phoneNum: '13800010001', captcha: '123456', backTime: 2 };
  expect(lastPush()).toEqual({ name: 'SetPassword', params });
});

test('a whole captcha is checked though the clock was set back since the last press', async () => {
  await open('ForgetPasswordCaptchaInput');
  // The last press now lies an hour ahead. A guard that merely waited for enough time to pass
  // would block until the clock caught up.
  pressGuard.lastPressTime = Date.now() + 3_600_000;
  await type('验证码', '123456');
  expect(server.requests(CHECK)).toHaveLength(1);
});

// `checked` lists the captchas that should reach the server. In the first row 111111 is refused,
// so the waiting 123456 follows and makes two checks. In the second 123456 is accepted, so the
// waiting 222222 is dropped and one check remains.
test.each([
  [['111111', '123456'], 'is checked next'],
  [['123456'], 'is not, as the first has led on'],
])('a captcha typed while another is being checked: after %j it %s', async (checked) => {
  await open('ForgetPasswordCaptchaInput');
  const release = server.hold(CHECK);
  await type('验证码', checked[0] ?? '');
  // Gets past the press guard, so that what decides the outcome is the queue behind the running
  // check.
  await advance(1001);
  await type('验证码', checked[1] ?? '222222');
  release();
  await settle();
  expect(server.requests(CHECK)).toHaveLength(checked.length);
  expect(stack()).toEqual(['ForgetPasswordCaptchaInput', 'SetPassword']);
});

test('a screen of the settings sends and submits only by its buttons', async () => {
  await open('UpdatePasswordCaptchaInput');
  expect(field().props.autoFocus).toBe(false);
  await type('请输入验证码', '12345');
  await press('确定');
  await type('请输入验证码', '123456');
  // Neither opening the screen, confirming five digits nor typing the sixth has sent a request.
  expect(server.sent).toEqual([]);

  await press('获取验证码');
  await press('确定');
  expect(sent('type')).toEqual(['4']);
  expect(lastPush()).toMatchObject({ name: 'SetPassword', params: { backTime: 1 } });
});

test('a failed encryption is a failure toast, not a wrong captcha', async () => {
  await open('RegisterCaptchaInput', { platform: 'ios' });
  // The host starts failing after the screen has opened, so the first captcha request is
  // unaffected and the failure hits the check.
  host.answer('ModelUtils.encrypt', '');
  await type('验证码', '123456');
  expect(hostCalls('Toast.show')).toEqual([['数据加密失败，请稍后重试', false]]);
  expect(texts()).not.toContain(WRONG);
  expect([server.requests(CHECK), stack()]).toEqual([[], ['RegisterCaptchaInput']]);
});

test.each([
  ['kefu_01', true],
  ['', false],
])('with the id "%s" the problems sheet reaches the customer service: %s', async (id, reaches) => {
  await launch({ user: 'tourist' });
  host.answer('NativeUtils.getAppealKefuWX', id);
  await open('LoginCaptchaInput');
  await press('遇到问题？');
  await press('手机号换了，无法接收短信');
  expect(texts().includes(`微信：${id}`)).toBe(reaches);
  expect(texts()).not.toContain('未收到验证码');
});

test('a number whose change lost its reply counts as changed', async () => {
  await open('NewPhoneCaptchaInput');
  server.respond('PUT /new/users/captcha/changeUserPhonenum', async (_request, passOn) => {
    // The change reaches the server before the reply is lost. Throwing first would stand for a
    // change that never took place.
    await passOn();
    throw new TypeError('Network request failed');
  });
  await type('请输入验证码', '123456');
  await press('确定');
  // The flow has closed and the stored number is the new one, although the request itself failed.
  expect([stack(), getOwnerInfo().phonenum]).toEqual([[], '13900005678']);
});
