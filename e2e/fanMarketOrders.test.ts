import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

const oneKoi = { skus: JSON.stringify({ [ids.stickers.koi]: 1 }) };

test('the cart is ordered and paid without touching the equipment market', async ({ phone, page }) => {
  const paths: string[] = [];
  page.on('request', (request) => paths.push(new URL(request.url()).pathname));
  await phone.open('FanMarketCart', { user: 'fan' });
  await phone.tapAll('立即下单', /文三路/, /巨鹿路/);
  await phone.see('上海市上海市静安区巨鹿路758号2号楼');
  await phone.tapAll('优惠券', '¥20');
  await phone.see('-¥20');
  await phone.tapAll('立即付款', '微信支付￥12.7', '确认支付');
  await phone.expectScreen('FanMarketPaySuccess');
  await phone.tap('查看订单');
  await phone.see('请您耐心等待卖家发货');

  const shared = new Set(paths.filter((path) => path.startsWith('/market') && !path.includes('/sticker/')));
  expect([...shared]).toEqual(['/market/user/address', '/market/mall/order/wait/pay/info']);
});

test('a free order skips the pay screen', async ({ phone }) => {
  await phone.open('FanMarketToOrder', { platform: 'android', params: oneKoi });
  await phone.tapAll('优惠券', '¥20');
  await phone.see('-¥15.9');
  await phone.tap('立即付款');
  await phone.expectScreen('FanMarketPaySuccess');
});

test('a cancelled payment leads to the order, which is then paid', async ({ phone }) => {
  await phone.open('FanMarketToOrder', { params: oneKoi });
  await phone.answer('Pay.toPayClient', '0');
  await phone.see('商品金额');
  await phone.tapAll('立即付款', '微信支付￥15.9');
  await phone.expectPush('FanMarketOrderDetail', { showFailDialog: true });
  await phone.see('等待付款');
  await phone.answer('Pay.toPayClient', '1');
  await phone.tapAll('继续支付', '微信支付￥15.9');
  await phone.expectScreen('FanMarketPaySuccess');
});

test('an order is received and reviewed on its page, and the lists follow', async ({ phone }) => {
  await phone.open('OrdersWrapper', { user: 'fan', platform: 'android' });
  await expect(phone.text('确认收货')).toHaveCount(2);
  await phone.tapAll('纹身贴', '订单号：2521000103');
  await phone.expectScreen('FanMarketOrderDetail');
  await phone.tapAll('确认收货', '确定收货', '去评价');
  await phone.expectScreen('NeedCommentSkuList');
  await phone.tap('写好评', -1);
  await phone.field(/^商品还满足/).fill('贴了一周还很清楚');
  await phone.tap('发布好评');
  await phone.see('已好评');
  await phone.tap('返回');
  await phone.expectScreen('FanMarketOrderDetail');
  await phone.tap('返回');
  // The one that is left is the equipment order's.
  await expect(phone.text('确认收货')).toHaveCount(1);
});

test('the account leads to the sticker coupons', async ({ phone }) => {
  await phone.open('FanMarketAccount', { user: 'fan' });
  await phone.tap('我的优惠券');
  await phone.see('新人包邮券');
});
