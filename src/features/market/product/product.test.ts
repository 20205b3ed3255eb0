/*
 * Drives both product pages through their screens, from opening to the cart request or the
 * checkout. The shared cases run once for each shop against the same small page, and `isSticker`
 * marks where the shops differ. The cases at the end open the market's own page, mostly with
 * seeded goods. Answers are held back with `server.hold` where the order of events matters.
 */
import { ids } from '@sandbox/seed/ids';
import {
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  screen,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

/**
 * The id doubles as the title, so the expected texts and requests name the SKU directly.
 */
const sku = (_id: string, colour: string, size: string, stock: number) => ({
  _id,
  spu_id: 'spu',
  title: _id,
  price: 100,
  stock,
  specs: [
    { spec_id: 'colour', specvalue_id: colour, specvalue_name: colour },
    { spec_id: 'size', specvalue_id: size, specvalue_name: size },
  ],
});

/**
 * There are three SKUs and no "红大", which gives the tests a combination that cannot be bought.
 * `select` is absent from `skus`, as the server sends it, and `getProductPage` appends it.
 */
const PAGE = {
  select: sku('黑小', '黑', '小', 5),
  skus: [sku('黑大', '黑', '大', 2), sku('红小', '红', '小', 9)],
  relative: [
    { _id: 'colour', name: '颜色' },
    { _id: 'size', name: '尺寸' },
  ],
  comments: [{ content: '好' }],
};

const isPickerOpen = () => screen.queryByTestId('sheet') !== null;

describe.each([
  {
    route: 'MarketProductDetail',
    page: '/mall/commoditypage',
    add: '/cart/add',
    checkout: 'MarketToOrder',
    isSticker: false,
  },
  {
    route: 'CommodityDetail',
    page: '/mall/sticker/commoditypage',
    add: '/mall/sticker/cart/add',
    checkout: 'FanMarketToOrder',
    isSticker: true,
  },
] as const)('$route', ({ route, page, add, checkout, isSticker }) => {
  beforeEach(() => server.reply(`GET ${page}`, PAGE));

  test('the picker follows the stock and the SKUs that there are', async () => {
    await open(route);
    expect(texts()).toContain('小 x1');
    // Three taps on "+" make 4 of "黑小", within its stock of 5. "大" then leads to "黑大" with a stock
    // of 2, so 4 are too many.
    await pressAll('立即购买', '+', '+', '+', '大');
    expect(texts()).toEqual(expect.arrayContaining(['大 x4', '库存不够']));
    expect(texts().includes('数量')).toBe(!isSticker);

    // "红" with "大" still held matches no SKU, which reads as sold out.
    await press('红');
    expect(texts()).toContain('已售罄');
    // "红小" has 9, so the quantity of 4 that was kept all along fits again.
    await press('小');
    // With the picker open the footer and the sheet both bear this label, and `-1` takes the last
    // match. Two presses must still give a single push.
    await pressTwice('立即购买', -1);
    expect(pushes()).toMatchObject([{ name: checkout, params: { skus: '{"红小":4}' } }]);
  });

  test('an add goes out once', async () => {
    const heard = hear('cartCount');
    server.reply(`POST ${add}`, { count: 7 });
    await open(route);
    await press('加入购物车');
    // Holding the answer keeps the first request under way while the second press arrives.
    const release = server.hold(`POST ${add}`);
    await pressTwice('加入购物车', -1);
    release();
    await settle();
    expect(server.requests(`POST ${add}`)).toMatchObject([{ query: { sku_id: '黑小', quantity: '1' } }]);
    // The event carries the 7 from the server's answer, not the quantity of 1 that was added.
    expect(heard.mock.calls).toEqual([[7]]);
    expect([toasts(), isPickerOpen()]).toEqual([['加入购物车！'], false]);
  });

  test('a late add holds up no purchase, and leaves a reopened picker open', async () => {
    server.reply(`POST ${add}`, { count: 1 });
    await open(route);
    // Keeps the product page in front after the push to the checkout, so that its picker can be
    // opened again.
    host.followNavigation = false;
    await press('加入购物车');
    const release = server.hold(`POST ${add}`);
    await press('加入购物车', -1);
    await pressAll('关闭', '立即购买');
    await press('立即购买', -1);
    expect(lastPush()?.name).toBe(checkout);
    // This opening has a new `picker` object, so the answer to the earlier add shows its toast but
    // must not close it.
    await press('立即购买');
    release();
    await settle();
    expect([toasts(), isPickerOpen()]).toEqual([['加入购物车！'], true]);
  });

  test('a refused add says why, and a lost session signs out', async () => {
    server.fail(`POST ${add}`, { msg: '库存不足' });
    await open(route);
    await press('加入购物车');
    await press('加入购物车', -1);
    // After a refusal the sticker shop closes its picker, and the other keeps it open for another
    // try.
    expect([toasts(), isPickerOpen()]).toEqual([['库存不足'], !isSticker]);

    server.fail(`POST ${add}`, { status: 403 });
    // The refusal above has closed the sticker shop's picker, so it has to be opened anew before
    // the second add.
    if (isSticker) await press('加入购物车');
    await press('加入购物车', -1);
    expect(hostCalls('Logout.logout')).toHaveLength(1);
  });

  test('a tourist cannot get round the login through the "已选" row', async () => {
    await open(route, { user: 'tourist' });
    await press('已选');
    // In the sticker shop the row opens the picker for a tourist, and the login is asked for on
    // confirming. The other shop already asks at the row.
    if (isSticker) await press('加入购物车', -1);
    expect(lastPush()?.name).toBe('TouristLogin');
    expect(server.requests(`POST ${add}`)).toEqual([]);
  });

  test('a page keeps its own choice, and finds its product without being told', async () => {
    // Two pages lie on top of each other. The changes are made on the upper one, and after going
    // back the lower one must still read "小 x1".
    await open(route, { params: { _id: 'a' } });
    await open(route);
    await pressAll('已选', '大', '+', '关闭', '返回');
    expect([texts().includes('小 x1'), isPickerOpen()]).toEqual([true, false]);
    await press('查看全部评价');
    // No `spu_id` was passed to the route, so it comes from the loaded SKU.
    expect(lastPush()).toMatchObject({ name: 'HotComment', params: { spu_id: 'spu' } });
  });
});

test('"-" brings a quantity down to a short stock', async () => {
  server.reply('GET /mall/commoditypage', PAGE);
  await open('MarketProductDetail');
  // The fifth "+" has no effect, as the stock of "黑小" is 5. "大" then has 2, and a single "-" goes
  // from 5 straight to 2, not to 4.
  await pressAll('加入购物车', '+', '+', '+', '+', '+', '大', '-');
  expect(texts()).toContain('大 x2');
});

test('a group picks its first value, at the price of a super member', async () => {
  await open('MarketProductDetail', { user: 'owner', params: { _id: ids.goods.needles } });
  // Pressing the group's name selects its first child, 9RM, while its sibling 13RM shows up as a
  // chip. The member price of 68 stands beside the usual 77.
  await pressAll('已选', '弧形排针');
  for (const text of ['弧形排针 x1', /^已选：.*9RM$/, '13RM', '¥68', '¥77'])
    expect(screen.getByText(text)).toBeTruthy();
});

test('goods that never go through the cart are bought at once', async () => {
  await open('MarketProductDetail', { params: { _id: ids.goods.buyNow } });
  // For these goods the cart button of the bar opens the picker as a purchase, so the sheet's
  // button leads to the checkout.
  await press('加入购物车');
  await press('立即购买', -1);
  expect(lastPush()?.name).toBe('MarketToOrder');
});

// The path of the shared link depends on who shares: a tourist's goes to the fan pages.
test.each([
  ['tattooist', '/web/mall/#!/product/0/goods-1-1'],
  ['tourist', '/web/mall/fan/#!/product/0/goods-1-1'],
] as const)('a %s shares %s', async (user, link) => {
  await open('MarketProductDetail', { user });
  await press('分享');
  expect(hostCalls('UMSocial.shareWeb')).toMatchObject([[{ link_url: expect.stringContaining(link) }]]);
});
