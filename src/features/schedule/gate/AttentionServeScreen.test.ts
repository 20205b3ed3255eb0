/*
 * Presses the save button on Android under five outcomes and compares the toasts. Success and a
 * failed download or album each give one message, while a refused or broken question for the
 * storage gives none.
 */
import { host, hostCalls, open, press, server, toasts } from '@sandbox/testing';

test.each<[string, () => unknown, string[]]>([
  ['all goes well', () => {}, ['保存成功']],
  ['the storage is refused', () => host.answer('PhotoLibrary.requestStorage', false), []],
  [
    'the question for the storage breaks',
    () => host.answer('PhotoLibrary.requestStorage', () => Promise.reject(new Error('no activity'))),
    [],
  ],
  ['the download fails', () => server.fail('GET /qrcode_for_public_fuwu_account.jpg'), ['保存失败']],
  [
    'the album fails',
    () => host.answer('PhotoLibrary.save', () => Promise.reject(new Error('full'))),
    ['保存失败'],
  ],
])('saving the code on Android when %s', async (name, arrange, expected) => {
  // Stored files outlive a test, and are named by the time.
  jest.setSystemTime(Date.now() + name.length);
  await open('AttentionServe', { platform: 'android' });
  arrange();
  await press('保存二维码到相册');
  expect(toasts()).toEqual(expected);
  // Saving must not go through the host's other download call.
  expect(hostCalls('ImagePreview.downLoadImage')).toEqual([]);
});
