/*
 * Checks the category screens of both shops: opening straight at a sub-category, quick changes of
 * row, and repeated presses.
 */
import { hostCalls, lastPush, open, press, pushes, server, settle, shownTab, texts } from '@sandbox/testing';

test("a sub-category's goods open at once, over its parent", async () => {
  await open('Cate', { params: { item: { _id: 'cate-3-2', name: '彩色套装', parent_id: 'cate-3' } } });
  expect(pushes()).toEqual([
    expect.objectContaining({
      name: 'ProductSearchAndCate',
      params: { _id: 'cate-3-2', title: '彩色套装', type: 'SPUs' },
    }),
  ]);
  await press('返回');
  expect(shownTab()).toBe('色料');
  expect(texts()).toContain('黑灰色料');
});

test("the right column shows only the selected row's answer", async () => {
  await open('Cate');
  // Held after opening, so the answers for both rows pressed next are still due when the second is
  // selected.
  const release = server.hold('GET /new/mall/category/info');
  await press('针嘴');
  await press('电源');
  release();
  await settle();
  await press('电源');
  expect(texts()).toContain('无线电源');
  // Opening, 针嘴 and 电源 make three; the repeated press on 电源 adds none.
  expect(server.requests('GET /new/mall/category/info')).toHaveLength(3);
});

test('the sticker shop reloads at a repeated press, and hands its banners to the host', async () => {
  server.reply('GET /mall/sticker/category/info', {
    banner: [{ type: 3, url: 'page', params: '{"a":1}' }],
    subCategory: [{ _id: 'x', name: '手背' }],
  });
  await open('FanMarketAllCate', { params: { item: { _id: 'x', parent_id: 'sticker-cate-2' } } });
  await press('部位');
  // Opening goes to the parent's row, and pressing that same row asks again, unlike in the
  // equipment shop.
  expect(server.requests('GET /mall/sticker/category/info').map(({ query }) => query._id)).toEqual([
    'sticker-cate-2',
    'sticker-cate-2',
  ]);
  await press('手背');
  expect(lastPush()).toMatchObject({ name: 'FanMarketSkuList', params: { category_id: 'x', title: '手背' } });
  await press('返回');
  await press('活动1');
  // The banner's `params` text reaches the host as a parsed object.
  expect(hostCalls('JSActivity.go')).toEqual([[3, 'page', { a: 1 }]]);
});
