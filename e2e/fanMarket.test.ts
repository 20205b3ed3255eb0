import { expect, test } from './support/test';

test('a sticker found through the categories goes into the cart, and the badges follow', async ({
  phone,
  page,
}) => {
  const badge = page.getByTestId('count-badge').filter({ visible: true });
  await phone.open('FanMarketHome');
  await expect(badge).toHaveText('3');
  await phone.tapAll('全部分类', '部位', '手臂', /^浮世浪花/, '加入购物车', '大号', '5张', '增加数量');
  await phone.tap('加入购物车', -1);
  await phone.see('5张 x2');
  await expect(badge).toHaveText('4');

  await phone.tap('购物车');
  await phone.see('合计：￥95.5');
  await phone.tap(/^选择浮世浪花/);
  await phone.see('合计：￥32.7');
  for (const beneath of ['CommodityDetail', 'FanMarketSkuList', 'FanMarketAllCate', 'FanMarketHome']) {
    await phone.tap('返回', -1);
    await phone.expectScreen(beneath);
  }
  await expect(badge).toHaveText('4');
});

test('the account leads to the coupons and to customer service', async ({ phone, page }) => {
  await phone.open('FanMarketHome', { platform: 'android' });
  await phone.tapAll('个人账户', '我的优惠券');
  await phone.expectScreen('FanMarketCouponsWrapper');
  await phone.tap('返回', -1);

  for (const [type, title, close] of [
    [1, '客服微信号', '取消'],
    [0, '温馨提示，客服已下班', '关闭'],
  ] as const) {
    await page.route(/customer\/service/, (route) => route.fulfill({ json: { data: { type } } }));
    await phone.tap('客服');
    await phone.see(title);
    await phone.tap(close);
  }
});
