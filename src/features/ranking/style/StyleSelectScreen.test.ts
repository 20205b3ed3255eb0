/*
 * Checks that styles saved in the wizard are there at the next edit even when the request for the
 * user record fails.
 */
import { advance, lastPush, open, press, pressAll, server } from '@sandbox/testing';

test('a second edit of the styles starts from the first, though the record could not be renewed', async () => {
  await open('StyleSelect', { user: 'tattooist' });
  server.goOffline('GET /new/user/info');
  await pressAll('申请加入', '几何', '保存');
  await advance(1000);
  await press('申请加入');
  expect(lastPush()).toMatchObject({ params: { user: { tattooStyle: '水墨#新传统#几何' } } });
});
