/*
 * Walks the shop from its home page through choosing goods to the cart, and checks a flash sale,
 * the host's parameters, picture sizes and list loading. Each test opens its own start screen, and
 * the expected sums and counts rest on the seeded goods and cart. Steps build on each other: the
 * cart test can go back through five screens because its taps opened them in that order.
 */
import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

test('goods found through the categories go into the cart, and every badge follows', async ({
  phone,
  page,
}) => {
  // The filter matters because toHaveText with one string accepts a single element. The locator is
  // looked up afresh on each screen.
  const badge = page.getByTestId('count-badge').filter({ visible: true });
  await phone.open('MarketHome');
  await expect(badge).toHaveText('4');
  await phone.tapAll('分类', '马达笔', '墨鹰 Power-V 无线纹身笔');
  await phone.expectScreen('MarketSpus');
  await phone.tapAll(/曜石黑 3.5mm$/, '已选', '中国红', '4.0mm', '增加数量');
  await phone.see('¥1494');
  await phone.tap('加入购物车', -1);
  await phone.expectToast('加入购物车！');
  await phone.see('4.0mm x2');
  // Two pieces of one kind raise the badge by one, from 4 to 5, so it counts entries and not
  // pieces.
  await expect(badge).toHaveText('5');

  await phone.tap('购物车');
  await phone.see('合计：￥3223');
  await phone.drag([330, 150], [150, 150]);
  await phone.tap('删除');
  await phone.see('合计：￥235');
  for (const beneath of ['MarketProductDetail', 'MarketSpus', 'ProductSearchAndCate', 'Cate', 'MarketHome']) {
    await phone.tap('返回', -1);
    await phone.expectScreen(beneath);
  }
  await expect(badge).toHaveText('4');
});

for (const [route, way] of [
  ['MarketSearchProducts', ['色料', /纯黑割线色料 30ml$/]],
  ['MarketHome', ['限时秒杀', /纯黑割线色料/]],
] as const) {
  test(`from ${route} a running seckill stops a non-member`, async ({ phone }) => {
    await phone.open(route, { platform: 'android' });
    await phone.tapAll(...way, '立即购买');
    await phone.see(/限时秒杀商品只对/);
    await phone.tap('开通会员');
    await phone.expectPush('SelectMembership');
    await phone.tap('普通会员');
    await phone.expectScreen('CommonMember');
  });
}

test("a section leads to the host's list, and the host can name a channel", async ({ phone }) => {
  await phone.open('MarketHome');
  await phone.tap('查看更多');
  await phone.expectScreen('MarketProducts');
  await phone.see('热卖专区');

  await phone.open('MarketHome', { params: { thenIndex: 'rivuv_channel_tab_3' } });
  await expect(phone.text(/安全回弹一体针/).last()).toBeInViewport();
});

test('a long review unfolds, and description pictures take their own proportions', async ({
  phone,
  page,
}) => {
  await phone.open('MarketProductDetail', { params: { _id: ids.goods.machine } });
  await phone.tap('全文');
  await phone.see('收起');
  await expect
    .poll(async () => (await page.getByAltText('商品详情图').first().boundingBox())?.height)
    .toBe(280);
});

test('on a tall tablet, goods that fill an empty list load on', async ({ phone, page }) => {
  const asked: string[] = [];
  await page.setViewportSize({ width: 1024, height: 1366 });
  await page.route('**/commodity/list?*', (route) => {
    const index = new URL(route.request().url()).searchParams.get('index') ?? '';
    // While the first answer is built, asked is still empty, so that list has no rows and later
    // ones have ten. Pushing the index first would fill the first list too.
    const list = Array.from({ length: asked.length ? 10 : 0 }, (_, row) => ({ _id: `${index}-${row}` }));
    asked.push(index);
    return route.fulfill({ json: { data: { list } } });
  });
  await phone.open('MarketProducts', { params: { type: 'SPUs', _id: 'c' } });
  await phone.see('没有找到更多产品');
  await phone.drag([500, 400], [500, 900]);
  // The first '0' is the empty load and the second the pull downwards. '10' follows once ten rows
  // are there, with no further scroll from the test.
  await expect.poll(() => asked).toEqual(['0', '0', '10']);
});
