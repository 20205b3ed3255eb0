import { getOwnerInfo } from '@/app/store/store';
import {
  advance,
  hear,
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
import { pressGuard } from '../pressGuard';

const BIND = 'POST /new/users/third/bind/phone';
const ACCOUNT = 'GET /new/users/account/info/byUVerify';
const FREE = { type: '0', token: 'onekey-13900005678' };

beforeEach(() => {
  pressGuard.lastPressTime = 1;
});

test('a free one-key number is bound at once, and is in the record when the event fires', async () => {
  const heard = hear('bindPhoneSuccess', () => getOwnerInfo().phonenum);
  await open('BindPhoneInput', { params: FREE });

  expect(server.requests(BIND)[0]?.body).toMatchObject({ token: FREE.token, countryCode: '86', use: '2' });
  expect(heard).toHaveReturnedWith('13900005678');
  expect(stack()).toEqual([]);
});

test('a taken number is bound only when the user says so, and its account takes over', async () => {
  await open('BindPhoneInput', { params: { type: '0', token: 'onekey-13800010002' } });
  expect(server.requests(BIND)).toEqual([]);
  const release = server.hold(BIND);
  await pressAll('继续绑定', '继续绑定');
  release();
  await settle();
  expect(server.requests(BIND)).toMatchObject([{ body: { use: '1' } }]);
  expect([getOwnerInfo().userId, stack()]).toEqual(['10002', ['MainTattooer']]);
});

test.each([
  ['there is no token', { type: '0' }, () => {}],
  ['the account request fails', FREE, () => server.fail(ACCOUNT)],
  ['the account reply is empty', FREE, () => server.reply(ACCOUNT)],
  ['the binding fails', FREE, () => server.fail(BIND)],
])('the one-key road falls back to the form when %s', async (_case, params, arrange) => {
  arrange();
  await open('BindPhoneInput', { params });
  expect(texts()).toContain('绑定手机号');
  expect(screen.getByLabelText('返回')).toBeTruthy();
});

test('the form sends nothing without a whole captcha, and stays when the account check fails', async () => {
  server.fail('GET /new/users/account/info');
  await open('BindPhoneInput');
  await type('输入手机号码', '13900005678');
  await type('验证码', '12345');
  await press('提 交');
  expect(server.sent).toEqual([]);

  await advance(1001);
  await type('验证码', '123456');
  await press('提 交');
  expect([toasts(), stack()]).toEqual([['请输入手机号验证码！', '操作失败，请重试！'], ['BindPhoneInput']]);
});
