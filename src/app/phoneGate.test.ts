/*
 * Drives the phone gate against a simulated host, checking both the immediate yes or no and the
 * binding screen that opens later. The gate does not wait for the carrier, so the tests settle
 * before they look at the pushes.
 */
import { host, hostCalls, launch, pushes, settle } from '@sandbox/testing';
import { ScreenNav } from './navigation/ScreenNav';
import { isFirstPublishFeed, passesPhoneGate, setNotFirstPublishFeed } from './phoneGate';

const ONE_KEY = 'UMOneKeyLogin.oneKeyLogin';

test('a user with a phone goes on without the host being asked', async () => {
  await launch();
  expect(await passesPhoneGate(new ScreenNav())).toBe(true);
  expect(hostCalls(ONE_KEY)).toEqual([]);
});

// The last column lists the parameters of the expected pushes; an empty list means that the user
// is stopped but no screen opens. A third part makes the answer unreadable, and a rejection is
// treated likewise.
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
  await settle();
  expect(hostCalls(ONE_KEY)).toEqual([[1]]);
  expect(pushes()).toEqual(opened.map((params) => ({ name: 'BindPhoneInput', params })));
});

test('nobody waits for the carrier, whose answer counts for the newest question and while its screen is open', async () => {
  await launch({ userInfo: { noBindPhone: true } });
  host.followNavigation = false;
  const answers: ((answer: string) => void)[] = [];
  host.answer(ONE_KEY, () => new Promise((resolve) => answers.push(resolve)));
  const nav = new ScreenNav();
  for (let press = 0; press < 3; press += 1) expect(await passesPhoneGate(nav)).toBe(false);

  // All three answers arrive, but each carries its index as token and only the last question is
  // still the newest, so just token "2" is pushed.
  for (const answer of answers) answer(`0###${answers.indexOf(answer)}`);
  await settle();
  expect(pushes()).toEqual([{ name: 'BindPhoneInput', params: { type: '0', token: '2' } }]);

  await passesPhoneGate(nav);
  // This answer belongs to the newest question, so only the closed screen can hold it back. The
  // one push counted below is the earlier one.
  nav.setMounted(false);
  answers.at(-1)?.('0###late');
  await settle();
  expect(pushes()).toHaveLength(1);
});

test('the post allowed without a phone can be used up', async () => {
  expect(await isFirstPublishFeed()).toBe(true);
  setNotFirstPublishFeed();
  expect(await isFirstPublishFeed()).toBe(false);
});
