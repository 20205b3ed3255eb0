/*
 * Checks how binding a phone number behaves when the number is free or taken, and when replies or
 * look-ups are lost. The screen is reached by two roads: with a one-key token in the parameters,
 * or with a number and captcha typed into the form. Many tests let the server act and then lose
 * its answer; the screen stack and the stored record then have to follow what the server's session
 * says. The order of the sandbox calls matters, since a rule set after a press does not touch
 * requests already answered.
 */
import { LOGOUT } from '@/app/store/actions';
import { getOwnerInfo, store } from '@/app/store/store';
import {
  advance,
  hear,
  host,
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
/**
 * The two tokens differ in the number at their end: this one is free, while 13800010002 belongs to
 * account 10002.
 */
const FREE = { type: '0', token: 'onekey-13900005678' };
const TAKEN = { type: '0', token: 'onekey-13800010002' };

// `pressGuard` is shared between tests, so the time of the last press is put back before each one.
beforeEach(() => {
  pressGuard.lastPressTime = 1;
});

test('a free one-key number is bound at once, and is in the record when the event fires', async () => {
  // Reads the number inside the listener, so the test fails if the event fires before the record
  // is updated.
  const heard = hear('bindPhoneSuccess', () => getOwnerInfo().phonenum);
  await open('BindPhoneInput', { params: FREE });

  expect(server.requests(BIND)[0]?.body).toMatchObject({ token: FREE.token, countryCode: '86', use: '2' });
  expect(heard).toHaveReturnedWith('13900005678');
  expect(stack()).toEqual([]);
});

test('a taken number is bound only when the user says so, and its account takes over', async () => {
  await open('BindPhoneInput', { params: TAKEN });
  expect(server.requests(BIND)).toEqual([]);
  const release = server.hold(BIND);
  await pressAll('继续绑定', '继续绑定');
  release();
  await settle();
  // `use` is `1` when a taken number is bound after all, and `2` for a free one. The second press
  // adds no request while the first is held.
  expect(server.requests(BIND)).toMatchObject([{ body: { use: '1' } }]);
  expect([getOwnerInfo().userId, stack()]).toEqual(['10002', ['MainTattooer']]);
});

// Losing the record leaves the user unknown, which leads to `Cover`; losing the answer to the
// binding is made good by the look-up, which finds 10002.
test.each([
  ['the record that was asked for afterwards', 'GET /new/login', ['Cover'], undefined],
  ['the answer to the binding', BIND, ['MainTattooer'], '10002'],
])('without %s the app never shows one account while it works as the other', async (_, lost, screens, id) => {
  server.respond(lost, async (_request, passOn) => {
    await passOn();
    // From here on the session belongs to 10002, although the client gets no answer.
    server.signIn('10002');
    throw new TypeError('Network request failed');
  });
  await open('BindPhoneInput', { params: TAKEN });
  await press('继续绑定');
  expect([stack(), getOwnerInfo().userId]).toEqual([screens, id]);
});

test.each([
  ['leaves', () => press('返回')],
  [
    'tries another number',
    async () => {
      await type('输入手机号码', '13900005678');
      await type('验证码', '123456');
      await press('提 交');
    },
  ],
])('after lost answers the app follows the session when the user %s', async (_, goOn) => {
  server.respond(BIND, () => {
    server.signIn('10002');
    throw new TypeError('Network request failed');
  });
  // With the look-up failing as well, the screen cannot tell what happened and stays open. Once
  // `mend` has run, leaving or trying another number has to find the new session, without a second
  // binding request.
  const mend = server.goOffline('GET /new/login');
  await open('BindPhoneInput', { params: TAKEN });
  await press('继续绑定');
  expect(stack()).toEqual(['BindPhoneInput']);
  mend();
  await goOn();
  await advance(200);
  expect([stack(), getOwnerInfo().userId]).toEqual([['MainTattooer'], '10002']);
  expect(server.requests(BIND)).toHaveLength(1);
});

test.each([
  ['a binding', () => []],
  ['lost answers', () => [server.goOffline(BIND), server.goOffline('GET /new/login')]],
])('whoever signs out during the look-up after %s is not taken back into the app', async (_, arrange) => {
  const mends = arrange();
  await open('BindPhoneInput', { params: TAKEN });
  if (mends.length > 0) await press('继续绑定');
  for (const mend of mends) mend();
  // Set after the mends, so that the look-up works again but its reply waits until the user has
  // signed out.
  const release = server.hold('GET /new/login');
  if (mends.length === 0) await press('继续绑定');
  host.closeAll();
  await advance(200);
  await store.dispatch({ type: LOGOUT });
  await open('Cover');
  // The late answer must change neither the stack nor the record.
  release();
  await settle();
  expect([stack(), getOwnerInfo().userId]).toEqual([['Cover'], undefined]);
});

test('a number that was free counts as bound, even when the answer is lost', async () => {
  server.respond(BIND, async (_request, passOn) => {
    await passOn();
    throw new TypeError('Network request failed');
  });
  await open('BindPhoneInput', { params: FREE });
  expect([stack(), getOwnerInfo().phonenum]).toEqual([[], '13900005678']);
});

/** Types the free number and its captcha into the form, and sends them. */
async function submitForm() {
  // Lets more than a second pass since any earlier press.
  await advance(1001);
  await type('输入手机号码', '13900005678');
  await type('验证码', '123456');
  await press('提 交');
}

test.each([
  ['again on the form', submitForm],
  [
    'later, when no look-up has worked in between',
    async () => {
      await press('返回');
      await advance(200);
      return () => open('BindPhoneInput', { params: FREE });
    },
  ],
])('a number that was bound without an answer is found bound %s', async (_case, goOn) => {
  const heard = hear('bindPhoneSuccess');
  const mends = [
    server.respond(BIND, async (_request, passOn) => {
      await passOn();
      return new Response('<h1>Bad Gateway</h1>', { status: 502 });
    }),
    server.goOffline('GET /new/login'),
  ];
  await open('BindPhoneInput', { userInfo: { phonenum: undefined, noBindPhone: true } });
  await submitForm();
  expect(toasts()).toContain('操作失败请重试！！！');
  // `goOn` gives back either nothing, so that the form is sent once more, or a function that opens
  // the screen with the one-key token.
  const retry = (await goOn()) ?? submitForm;
  for (const mend of mends) mend();
  await retry();
  expect([stack(), getOwnerInfo().phonenum]).toEqual([[], '13900005678']);
  // One request in all shows that the retries looked the binding up instead of repeating it, and
  // the event still fires once.
  expect([server.requests(BIND).length, heard.mock.calls.length]).toEqual([1, 1]);
});

test('a number that a slow server binds only after the look-up is found bound too', async () => {
  let bindLate = () => Promise.resolve<unknown>(undefined);
  const mend = server.respond(BIND, (_request, passOn) => {
    // Keeps the server's handling for later: the client sees a failure while nothing has been
    // bound yet, and the binding happens when `bindLate` is called.
    bindLate = passOn;
    throw new TypeError('Network request failed');
  });
  await open('BindPhoneInput', { userInfo: { phonenum: undefined, noBindPhone: true } });
  await submitForm();
  mend();
  await bindLate();
  await submitForm();
  expect([stack(), getOwnerInfo().phonenum]).toEqual([[], '13900005678']);
});

test('a number that was free counts as bound, even when the record cannot be read again', async () => {
  server.goOffline('GET /new/login');
  await open('BindPhoneInput', { params: FREE, userInfo: { noBindPhone: true } });
  // The record gets the new number without a look-up here, and `noBindPhone` is cleared with it.
  expect([stack(), getOwnerInfo()]).toMatchObject([[], { phonenum: '13900005678', noBindPhone: false }]);
});

// Each row breaks a later step of the one-key road: the token, the account request, its reply, the
// binding.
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
  // Five digits are one short, so not even the account check, which is set to fail, goes out.
  expect(server.sent).toEqual([]);

  await advance(1001);
  await type('验证码', '123456');
  await press('提 交');
  expect([toasts(), stack()]).toEqual([['请输入手机号验证码！', '操作失败，请重试！'], ['BindPhoneInput']]);
});
