/*
 * Takes orders from the cart or a prepared item through address, coupon and payment, and follows
 * others on to cancelling, tracking, receiving and praising. Each test starts on a screen of its
 * own, and the amounts follow from seeded prices and the ¥30 coupon. Where a native call of the
 * host matters, its answer is set before the tap that needs it.
 */
import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

const cheap = { skus: JSON.stringify({ [ids.goods.cheap]: 1 }) };

test('the cart is ordered to a new address with a coupon, and paid', async ({ phone }) => {
  await phone.open('MarketCart', { user: 'tattooist' });
  await phone.tapAll('立即下单', /文三路/, '新建收货地址');
  await phone.field('填写收货人的姓名').fill('沈青');
  await phone.tapAll('所在地区', '河北省', '唐山市');
  await phone.field('详细地址').fill('建设南路9号');
  await phone.tap('保存并使用');
  await phone.expectScreen('MarketAddresses');
  await phone.tap('河北省唐山市建设南路9号');
  await phone.expectScreen('MarketToOrder');

  await phone.tapAll('优惠券', '¥30');
  await phone.see('-¥30');
  // The coupon is already off this amount: 235 − 30 = 205.
  await phone.tapAll('立即付款', '微信支付￥205', '确认支付');
  await phone.expectScreen('OrderSuccess');
  await phone.tap('查看订单');
  await phone.see('请您耐心等待卖家发货');
  await phone.see('收货人：沈青');

  await phone.open('CouponsWrapper');
  await phone.tap('已使用');
  await expect(phone.text('¥30')).toBeInViewport();
});

test('a free order skips the pay screen', async ({ phone }) => {
  await phone.open('MarketToOrder', { platform: 'android', params: cheap });
  await phone.tapAll('优惠券', '¥30');
  // The coupon is worth ¥30 but the order comes to ¥22.5, so the discount stops at 22.5 and
  // nothing is left to pay.
  await phone.see('-¥22.5');
  await phone.tap('立即付款');
  await phone.expectScreen('OrderSuccess');
  // Read after the success screen has come, so a payment call made on the way would already be in
  // the list.
  expect(await phone.calls('Pay.toPayClient')).toEqual([]);
});

test('a cancelled payment leads to the order, which is tried again and then cancelled', async ({ phone }) => {
  await phone.open('MarketToOrder', { params: cheap });
  await phone.answer('Pay.toPayClient', '0');
  await phone.see('（还差186.5元包邮）');
  await phone.tapAll('立即付款', '微信支付￥22.5');
  await phone.see('您未成功支付');
  await phone.tapAll('继续支付', '微信支付￥22.5');
  await phone.expectScreen('OrderDetail');
  await phone.tapAll('取消订单', '确定取消');
  await phone.seeNo('订单详情');

  await phone.open('OrdersWrapper');
  await phone.tap('已取消');
  await expect(phone.text('¥22.5').last()).toBeVisible();
});

test('a parcel is tracked and received, and its goods are reviewed with pictures', async ({
  phone,
  page,
}) => {
  await phone.open('OrdersWrapper');
  await phone.tap('查看物流');
  // The tracking page lives in an iframe, which locators of the outer page do not reach into.
  await expect(page.frameLocator('iframe').getByText('物流轨迹')).toBeVisible();
  await phone.tap('返回');
  await phone.tapAll('确认收货', '确定收货');
  await phone.seeNo('确认收货');
  await phone.tap('写好评');
  await phone.expectScreen('WhiteComment');
  await phone.tap('写好评', -1);

  // Several pictures come back from the host as one string joined by '#'. The two addresses here
  // are what the form then counts as 2/3.
  await phone.answer('SelectImages.select', [1, 2].map((n) => `${phone.origin}/cdn/sample-${n}`).join('#'));
  await phone.field(/^商品还满足/).fill('转印很清楚');
  await phone.tapAll('4星', '添加图片', '相册');
  await phone.see('2/3');
  await phone.tap('发布好评');
  await phone.see('已好评');

  await phone.openOver('HotComment', { spu_id: 'goods-10' });
  await phone.see('转印很清楚');
});

test('an address is swiped away', async ({ phone }) => {
  await phone.open('MarketAddresses');
  const row = await phone.text(/文三路/).boundingBox();
  // The swipe has to run at the height of the row, so its position is measured first. A missing
  // box would give 0, the top edge of the page.
  const y = row?.y ?? 0;
  await phone.drag([280, y], [100, y]);
  await phone.tap('删除');
  await phone.expectToast('删除成功！');
  await phone.seeNo(/文三路/);
});
