/*
 * Checks the gates in front of the admission forms, and who answers Android's back key. Timers are
 * advanced by hand to run the letter's countdown, and the back key is tested by calling the
 * listener handed to BackHandler.
 */
import { act } from '@testing-library/react-native/pure';
import { BackHandler } from 'react-native';
import { advance, host, launch, open, press, pressAll, pushes, texts, toasts } from '@sandbox/testing';

test('the letter must be read and ticked; the guarantee is asked for only afterwards', async () => {
  await open('AdmissionType', { userInfo: { bao: false } });
  await pressAll('招收学徒', '同意承诺函');
  await advance(5000);
  // Closing after five seconds and finding 30 again shows that the countdown starts over. Pressing
  // the button at that stage has no effect.
  await pressAll('关闭弹窗', '招收学徒', '阅读倒计时（30）');
  await advance(30_000);
  expect(texts()).toContain('阅读倒计时（0）');
  // The text still stands at 0 after 30 seconds, so the button opens one second later, at 31.
  await advance(1000);
  await press('我知道了');
  // The tick was set in the first letter only. The toast proves that it did not survive the
  // reopening.
  expect(toasts()).toEqual(['请同意承诺函']);

  await pressAll('同意承诺函', '我知道了');
  expect(texts()).not.toContain('了解签约');
  // Agreeing to one letter leaves the other unread: the class still shows its countdown, while the
  // apprentice card now goes on to the guarantee dialog.
  await pressAll('培训班招生', '阅读倒计时（30）', '关闭弹窗', '招收学徒', '了解签约');
  expect(pushes().map(({ name }) => name)).toEqual(['SignTattoo']);

  // A second user meets no letter, because the mark set above is still there, and lands on the
  // form.
  await open('AdmissionType', { user: 'owner' });
  await press('招收学徒');
  expect(pushes().map(({ name }) => name)).toEqual(['Admission']);
});

test('Android’s back key closes an open letter, and belongs to the host again afterwards', async () => {
  await open('AdmissionType', { platform: 'android' });
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  await press('招收学徒');
  const [, onKey] = listen.mock.lastCall ?? [];
  await act(async () => expect(onKey?.({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true));
  expect(texts()).not.toContain('阅读倒计时（30）');
  // As many removals as registrations means that no listener is left behind.
  expect(remove).toHaveBeenCalledTimes(listen.mock.calls.length);
  listen.mockRestore();
});

test('a success page keeps Android’s back key only while it is on top', async () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  await open('ReleaseSuccess', { platform: 'android' });
  const takesKey = () => listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 });
  expect(takesKey()).toBe(true);
  await open('RecommendTraining');
  // Returning false passes the key on, since another page now lies on top.
  expect(takesKey()).toBe(false);
  listen.mockRestore();
});

test('the phone comes before the letter', async () => {
  await launch({ user: 'tattooist', userInfo: { noBindPhone: true } });
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  host.followNavigation = false;
  await open('AdmissionType');
  await press('招收学徒');
  expect(pushes().map(({ name }) => name)).toEqual(['BindPhoneInput']);
  expect(texts()).not.toContain('阅读倒计时（30）');
});
