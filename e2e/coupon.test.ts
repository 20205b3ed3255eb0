import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

async function typeCode(phone: Phone, code: string) {
  await phone.tapAll('扫码核销', '手动输入');
  await phone.field('券码').fill(code);
  await phone.tap('确定');
}

test('a fan finds a shop in another city, claims its coupon and shows the code', async ({ phone }) => {
  await phone.open('StoreCouponList');
  await phone.tap('我知道了');
  await phone.see('墨斋刺青');
  await phone.tapAll('城市选择', '广东省', '广州市', '确定', '活动规则');
  await phone.see(/^1、店铺优惠券/);
  await phone.tapAll('返回', '铁锚 Tattoo');
  await phone.expectScreen('RNShop');
  await phone.tapAll('我知道了', '领取');
  await phone.see('已领取');

  await phone.open('StoreCouponList');
  await phone.tapAll('我的优惠券', '铁锚 Tattoo', '立即使用');
  await phone.see(/^\d{4}\s+\d{4}$/);
  await expect(phone.page.locator('img[src*="qrcode-of-7"]')).toBeVisible();
});

test('an owner enrols, changes the quantity, exits and looks back', async ({ phone, page }) => {
  await page.clock.install();
  await phone.open('Enrollment', { platform: 'android' });
  await phone.tapAll('老客回馈周', '我已阅读承诺函，并确认报名。');
  await page.clock.fastForward(31_000);
  await phone.tap('设置优惠数量');
  await phone.field(/^请输入可使用/).click();
  await page.keyboard.type('20');
  await phone.tap('立即报名');
  await phone.seeNo('未报名');

  await phone.tapAll('老客回馈周', '修改');
  await phone.field(/^请输入优惠劵数量/).fill('35');
  await phone.tap('确定');
  await phone.see('35');
  await phone.tapAll('退出活动', '确认退出');
  await expect(phone.text('已退出')).toHaveCount(2);
  await phone.expectScreen('Enrollment');
  await phone.settle();
  await phone.tap('老客回馈周');
  await phone.see('已退出活动 无法再次参与');

  await phone.tapAll('返回', '查看往期活动', '夏日小图节', '查看领取记录');
  await phone.see(/^林小满\s+领取了/);
});

test('a typed code is written off once, and then refused', async ({ phone, page }) => {
  let sent = 0;
  page.on('request', (request) => (sent += Number(request.url().includes('writeOffDiscount'))));
  await phone.open('RNMine', { user: 'owner' });
  await phone.openOver('Enrollment');
  await phone.see('活动报名');
  await typeCode(phone, '12345678');
  await phone.see('优惠劵使用成功');
  expect(sent).toBe(1);

  await phone.tap('返回');
  await typeCode(phone, '12345678');
  await phone.expectToast('该优惠券已被核销');
  await phone.seeNo('正在核销');
  await phone.expectScreen('Enrollment');

  await phone.tapAll('大图专场', '查看领取记录', '核销列表');
  await phone.see('12345678');
  await phone.open('MyCoupons', { user: 'fan' });
  await phone.tap('已使用');
  await expect(phone.text('12345678')).toBeInViewport();
});
