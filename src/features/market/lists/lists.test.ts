/*
 * Drives the market's list pages through the sandbox: each test opens a page by its route name,
 * presses visible labels, then reads the recorded requests, pushes, texts or host calls. Replies
 * are set before the page that needs them is opened. What is checked is what leaves the page or
 * shows on it, not its state.
 */
import { hostCalls, lastPush, open, press, pressAll, reachEnd, server, texts, type } from '@sandbox/testing';

const queries = (request: string) => server.requests(request).map(({ query }) => query);

test('a category keeps the brand filter, and "显示全部" clears it', async () => {
  await open('MarketProducts');
  await pressAll('品牌', '墨鹰', '纹身机', '色料', '全部');
  await pressAll('墨鹰', '显示全部');
  // Seven presses yield these four requests and no more; the exact match fails on a press that
  // loads needlessly.
  expect(queries('GET /commodity/list').map(({ category_id, brand_id }) => [category_id, brand_id])).toEqual([
    ['cate-1', undefined],
    ['cate-1', 'brand-1'],
    ['cate-3', 'brand-1'],
    ['cate-3', undefined],
  ]);
  expect(texts()).toEqual(expect.arrayContaining(['商品', '色料', '品牌']));
});

// In "100%纯黑" the percent sign starts no valid escape, so plain decoding would throw; such a title
// must show as it came.
test.each([
  ['%E8%89%B2%E6%96%99', '色料'],
  ['100%纯黑', '100%纯黑'],
])('the title %s shows as %s', async (title, shown) => {
  await open('MarketProducts', { params: { type: 'SKUs', _id: 'goods-3', title } });
  expect(texts()).toContain(shown);
});

// A product opens its SKUs, whether it is marked by its type or has only a `spu_id`. A row with
// both ids is one SKU and opens its detail page.
test.each([
  [{ _id: 'p', type: 'spu' }, 'MarketSpus', { _id: 'p', title: '货', type: 'SKUs' }],
  [{ spu_id: 'p' }, 'MarketSpus', { _id: 'p', title: '货', type: 'SKUs' }],
  [{ _id: 's', spu_id: 'p' }, 'MarketProductDetail', { _id: 's', spu_id: 'p' }],
])('the row %j opens %s', async (item, name, params) => {
  server.reply('GET /commodity/list', { list: [{ ...item, title: '货' }] });
  await open('ProductSearchAndCate');
  await press('货');
  expect(lastPush()).toMatchObject({ name, params });
});

test('further pages go by the word that was searched for, and the chip brings back the history', async () => {
  await open('MarketSearchProducts');
  await press('搜索');
  await type('搜索内容', '公司');
  await press('搜索');
  await type('搜索内容', '别的');
  await reachEnd();
  // By now the box holds "别的", but both pages, at offsets 0 and 10, must still ask for "公司".
  expect(queries('GET /mall/search/commodity/list')).toMatchObject(
    ['0', '10'].map((index) => ({ search: encodeURI('公司'), index, limit: '10' })),
  );

  await press('搜索');
  expect(texts()).toContain('没有对应商品');
  await press('清除搜索词');
  expect(texts().slice(-3)).toEqual(['最近搜索', '别的', '公司']);
});

test('the seckill page shares its first goods, and nothing without any', async () => {
  // The empty list comes first. Its press must add no call, so the single call expected at the end
  // belongs to the second opening.
  const stop = server.reply('GET /mall/seckill/list', []);
  await open('SecKill');
  await press('分享');
  stop();
  await open('SecKill');
  await press('分享');
  expect(hostCalls('UMSocial.shareWeb')).toEqual([
    [expect.objectContaining({ title: '限时秒杀', link_url: expect.stringMatching(/\/#!\/seckills$/) })],
  ]);
});
