import { hostCalls, open, press, server, texts } from '@sandbox/testing';

const QUOTA = 'GET /new/users/picture/download/auth';
const REPORT = 'POST /new/pictureSet/save/download/picture';

test.each([
  [
    { _id: 'f', pictureSetPicId: 'p' },
    { type: '1', feedId: 'f', productId: 'f', pictureSetPicId: 'p' },
  ],
  [{ _id: 'f' }, { type: '2', feedId: 'f', productId: 'f' }],
  [
    { _id: 'w', isProduct: true },
    { type: '3', feedId: 'w', productId: 'w' },
  ],
  [{}, { type: '1' }],
])('a picture from %j is reported as %j', async (source, report) => {
  await open('PicturesBrowser', { params: { imageUrls: '["a","b"]', index: 1, ...source } });
  await press('保存至本地');
  expect(server.bodies(REPORT)).toEqual([{ image_url: 'b', ...report }]);
});

test.each([
  ['ios', 'ImageDownloadModule.urlToPictures', 'a_W_500X1000', '?imageView2/1/w/600/h/1200'],
  ['android', 'ImagePreview.downLoadImage', 'a_W_1000X500', '?imageView2/1/w/3000/h/1500'],
  // Its shape is unknown, so nothing may be cropped.
  ['ios', 'ImageDownloadModule.urlToPictures', 'a', '?imageView2/3/w/600/h/600'],
  ['ios', 'ImageDownloadModule.urlToPictures', 'a?a=_W_1X2', ''],
] as const)(
  '%s saves through %s a copy of %s, also when the quota is unknown',
  async (platform, call, url, query) => {
    server.fail(QUOTA);
    await open('PicturesBrowser', { platform, params: { imageUrls: [url] } });
    await press('保存至本地');
    expect(hostCalls(call)).toEqual([[url + query]]);
  },
);

test('a deleted picture can only go to the phone, and unreadable addresses give an empty browser', async () => {
  await open('PicturesBrowser', { params: { imageUrls: '[', deleted: true } });
  expect(texts()).toEqual(['0/0', '保存至本地']);
});
