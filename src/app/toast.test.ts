/*
 * Checks which replies and texts reach the host's toast on iOS, where the second argument of
 * `show` picks the look.
 */
import { hostCalls, launch, server } from '@sandbox/testing';
import { appHttp } from './http/clients';
import { toastError, toastFailure, toastMessage, toastOutcome } from './toast';

beforeEach(() => launch({ platform: 'ios' }));

test('only a success has the success look, an empty text shows nothing, and a gateway’s failure is told', () => {
  toastOutcome(true);
  toastOutcome(false);
  toastError('');
  toastFailure({ isToast: false, data: {} });
  toastFailure({ isToast: false, data: {} }, '搜索失败');
  // The default text needs a status above 500, so 500 without a message stays silent while 502
  // shows it.
  toastFailure({ isToast: false, status: 500, data: {} });
  toastFailure({ isToast: false, status: 502, data: {} });
  expect(hostCalls('Toast.show')).toEqual([
    ['操作成功', true],
    ['操作失败请重试！！！', false],
    ['搜索失败', false],
    ['操作失败请重试！！！', false],
  ]);
});

test('a network failure is shown by the client, and again only by `toastMessage`', async () => {
  server.goOffline();
  const res = await appHttp.get('/new/login');
  const shown = [res.data.msg, false];
  // The client has already set `isToast` on this reply, so `toastFailure` adds nothing;
  // `toastMessage` does not look at that flag.
  toastFailure(res);
  expect(hostCalls('Toast.show')).toEqual([shown]);
  toastMessage(res);
  expect(hostCalls('Toast.show')).toEqual([shown, shown]);
});
