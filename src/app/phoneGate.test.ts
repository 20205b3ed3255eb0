import { host, hostCalls, launch, pushes } from '@sandbox/testing';
import { ScreenNav } from './navigation/ScreenNav';
import { isFirstPublishFeed, passesPhoneGate, setNotFirstPublishFeed } from './phoneGate';

const ONE_KEY = 'UMOneKeyLogin.oneKeyLogin';

test('a user with a phone goes on without the host being asked', async () => {
  await launch();
  expect(await passesPhoneGate(new ScreenNav())).toBe(true);
  expect(hostCalls(ONE_KEY)).toEqual([]);
});

test.each([
  ['a type and a token', () => '0###abc', [{ type: '0', token: 'abc' }]],
  ['a type alone', () => '1', [{ type: '1' }]],
  ['three parts', () => '0###abc###x', []],
  ['a failure', () => Promise.reject(new Error('no carrier')), []],
])('a user without a phone is stopped when the host answers %s', async (_case, answer, opened) => {
  await launch({ userInfo: { noBindPhone: true } });
  host.followNavigation = false;
  host.answer(ONE_KEY, answer);

  expect(await passesPhoneGate(new ScreenNav())).toBe(false);
  expect(hostCalls(ONE_KEY)).toEqual([[1]]);
  expect(pushes()).toEqual(opened.map((params) => ({ name: 'BindPhoneInput', params })));
});

test('a screen that has gone while the carrier was asked opens no binding', async () => {
  await launch({ userInfo: { noBindPhone: true } });
  host.answer(ONE_KEY, '0###abc');
  const nav = new ScreenNav();
  const passes = passesPhoneGate(nav);
  nav.setMounted(false);
  expect([await passes, pushes()]).toEqual([false, []]);
});

test('the post allowed without a phone can be used up', async () => {
  expect(await isFirstPublishFeed()).toBe(true);
  setNotFirstPublishFeed();
  expect(await isFirstPublishFeed()).toBe(false);
});
