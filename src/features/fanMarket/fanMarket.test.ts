/*
 * Drives the sticker shop's screens against a fake server and checks what a user would notice:
 * requests, pushed routes, visible texts and host calls. Each case sets up its answers before it
 * opens the screen, since opening may already send requests.
 */
import {
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  reachEnd,
  screen,
  server,
  texts,
} from '@sandbox/testing';

test('the home asks until a page comes empty', async () => {
  await open('FanMarketHome');
  // Three turns are one more than the two further requests expected, which proves that the empty
  // page at offset 14 stops the asking.
  for (let turn = 0; turn < 3; turn++) await reachEnd();
  expect(server.requests('GET /mall/sticker/homepage').map(({ query }) => query.index)).toEqual([
    '0',
    '10',
    '14',
  ]);
});

test('a whole product lacks its own id on the home, and the id of a product among the favourites', async () => {
  server.reply('GET /mall/sticker/homepage', { select: [{ spu_id: 'p', title: '整款' }] });
  // The product `p` comes as `_id` here and as `spu_id` on the home, yet both must open the same
  // SKU list. The empty favourite checks that an item without fields does no harm.
  server.reply('GET /mall/sticker/commoditypage', {
    select: { _id: 's' },
    favorites: [{ _id: 'p', title: '整款' }, {}],
  });
  for (const route of ['FanMarketHome', 'CommodityDetail'] as const) {
    await open(route, { user: 'fan' });
    await press('整款');
    expect(lastPush()).toMatchObject({ name: 'FanMarketSkuList', params: { _id: 'p', title: '整款' } });
  }
});

test('the floating buttons send a tourist to the login', async () => {
  await open('FanMarketHome', { user: 'tourist' });
  await press('购物车');
  expect(lastPush()?.name).toBe('TouristLogin');
});

describe('customer service', () => {
  const SERVICE = 'GET /mall/sticker/customer/service';

  test.each([
    ['on duty', () => server.reply(SERVICE, { type: 1, fanShopKefuWX: 'other' })],
    ['out of reach', () => server.fail(SERVICE)],
  ])("%s shows the settings' id, to be copied afresh each time", async (_, answer) => {
    answer();
    await open('FanMarketAccount');
    // The last press opens the dialog again after a copy and a cancel. The label must then read
    // 复制微信 once more, and the id must be the settings' one, not the `other` of the answer.
    await pressAll('客服', '复制微信', '取消', '客服');
    expect(texts()).toEqual(expect.arrayContaining(['微信：quorlin_tiezhi', '复制微信']));
  });

  test('off duty shows the notice, and opens WeChat after the copy', async () => {
    server.reply(SERVICE, {
      type: 0,
      fanShopKefuWX: 'night',
      list: [{ title: '时间：', content: '九点起' }],
    });
    await open('FanMarketAccount');
    await press('客服');
    expect(screen.getByText('时间：九点起')).toBeTruthy();
    // The first press changes the button's label, so the second has to look for the new one.
    await pressAll('复制客服微信', '已复制，打开微信');
    expect(hostCalls('NativeUtils.openWeixin')).toHaveLength(1);
    expect(texts()).not.toContain('温馨提示，客服已下班');
  });
});
