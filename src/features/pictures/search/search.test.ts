/*
 * Opens the tag list and the category page against a fake server. The tests check which tag is
 * requested, which pictures are drawn after a further page, and what is pushed for a chip, a typed
 * word or an empty field.
 */
import { screen } from '@testing-library/react-native/pure';
import { Image } from 'expo-image';
import { host, lastPush, open, press, reachEnd, server, toasts, type } from '@sandbox/testing';

const LIST = 'GET /new/galleryList';

test.each([
  ['水墨', '水墨'],
  [undefined, '胸部'],
])('the keyword %p lists the tag %s', async (keyword, tag) => {
  await open('GallerySearchRN', { params: { keyword } });
  expect(server.requests(LIST)[0]?.query.tag).toBe(tag);
});

test("a tag's further page adds no picture twice", async () => {
  const pages = [
    ['one', 'two'],
    ['one', 'two', 'three'],
  ];
  // Each request takes the next entry of `pages`. The second one repeats the first two pictures,
  // so only the filter in `onLoadMoreSuccess` keeps them from being drawn again.
  server.respond(LIST, () =>
    Response.json({
      hasMore: true,
      data: pages.shift()?.map((key) => ({ image_urls: [`http://x/${key}`] })),
    }),
  );
  await open('GallerySearchRN');
  await reachEnd();
  const drawn = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.recyclingKey);
  expect(drawn).toEqual(['http://x/one', 'http://x/two', 'http://x/three']);
});

test('the category page searches for a chip or a typed word, but not for nothing', async () => {
  await open('GalleryCate');
  host.followNavigation = false;
  await press('搜索');
  expect([toasts(), lastPush()]).toEqual([['请输入内容'], undefined]);

  await press('锁骨');
  expect(lastPush()).toEqual({ name: 'GallerySearchResult', params: { searchContent: '锁骨' } });
  // The leading space is deliberate: the word must reach the result screen untrimmed.
  await type('搜索你感兴趣的纹身', ' 鹤');
  await press('搜索');
  expect(lastPush()?.params).toEqual({ searchContent: ' 鹤' });
});
