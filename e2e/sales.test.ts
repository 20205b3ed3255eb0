/*
 * Takes offers through their life: published by an owner, shelved, edited and deleted, found by a
 * fan, then bought, reviewed or refunded. Most steps are judged on the screen; where storage
 * matters, the tests read `sandbox.world` directly, after the screen has shown that the step is
 * over. `fillIn` and `expectInReview` enclose the publishing of one offer, the first starting on a
 * new form and the second ending back where the next kind can be chosen.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const AGREE = '同意并开始使用';

/**
 * The form must be newly opened, with its consent still to be given: the first tap waits for that
 * button. Keys are the labels or placeholders of the fields, filled in the order written.
 */
async function fillIn(phone: Phone, fields: Record<string, string>) {
  await phone.tapAll(AGREE, '添加图片', '示例图片 1', '完成');
  for (const [label, text] of Object.entries(fields)) await phone.field(label).fill(text);
}

/**
 * Waits for the detail screen before looking for the price, which is given as displayed: 1999
 * typed in the form becomes "¥ 1999". Going back at the end is part of the job, as the caller goes
 * on with the next kind of offer.
 */
async function expectInReview(phone: Phone, price: string) {
  await phone.expectScreen('SalesDetail');
  for (const text of ['审核中', price]) await phone.see(text);
  await phone.tap('返回');
}

test('an owner publishes an offer of each kind', async ({ phone, sandbox }) => {
  await phone.open('SalesSelectList');
  await phone.tap('一人一图');
  await fillIn(phone, { 作品名称: '原创般若', 服务说明: '只纹一人', 图案尺寸: 'A4', 纹身价格: '1999' });
  await phone.tapAll('拍摄视频', '相册', '示例视频', '完成');
  // The video has to be in the form before it is sent; its delete button shows that it is.
  await expect(phone.label('删除视频')).toBeVisible();
  await phone.tap('发布');
  await expectInReview(phone, '¥ 1999');
  // The offer just published comes first, and its array must hold exactly one address.
  expect(sandbox.world.offers.all[0]?.video_urls).toEqual([expect.stringContaining('/cdn/')]);

  await phone.tap('特价团购');
  await fillIn(phone, { 活动名称: '黑灰传统', 服务说明: '两人成团', 原价收费: '99.9', 特惠价格: '99.5' });
  await phone.see('提示：本周您还可以发布4条特价活动');
  await phone.tap('立即发布');
  await expectInReview(phone, '¥ 99.5');

  await phone.tap('小图秒杀');
  await fillIn(phone, { 秒杀名称: '小月亮', 秒杀名额: '8', 秒杀说明: '限手腕' });
  // The price is picked here and not typed, and must come out as ¥ 9.9.
  await phone.tapAll('9.9元', '发布');
  await expectInReview(phone, '¥ 9.9');
});

test('a failed upload sends nothing and keeps the form', async ({ phone, page, sandbox }) => {
  // The number is taken before anything is sent, to be compared with the length after the failure.
  const { length } = sandbox.world.offers.all;
  await page.route('**/cdn/upload', (route) => route.fulfill({ status: 500 }));
  await phone.open('SalesSecondKillTattooCreate');
  await fillIn(phone, { 秒杀名称: '小月亮', 秒杀名额: '8', 秒杀说明: '限手腕' });
  await phone.tap('发布');
  await phone.expectToast('第1上传失败，请重试或者查看网络！');
  // Waits for the loading sign to go, so that the checks after it see the form as the user gets it
  // back.
  await expect(page.getByTestId('loading')).toHaveCount(0);
  await expect(phone.field('秒杀名称')).toHaveValue('小月亮');
  await expect(phone.label('删除图片')).toBeVisible();
  expect(sandbox.world.offers.all).toHaveLength(length);
});

test('an owner shelves, edits and deletes offers, and the list follows', async ({ phone }) => {
  const title = '水墨莲花小图，三人成团';
  await phone.open('MySaleTattooList');
  await phone.tapAll(title, '下架', '确定');
  // Two, because another offer was off the shelf already. Once this one is shelved again and
  // edited, one is left.
  await expect(phone.text('已下架')).toHaveCount(2);

  await phone.tapAll(title, '上架', '确定');
  // Texts match whole, so 已下架 does not count: the button 下架 itself must be back, which means that
  // the offer is on the shelf.
  await phone.see('下架');
  await phone.tap('编辑（需重新审核）');
  await expect(phone.field('活动名称')).toHaveValue(title);
  await phone.field('特惠价格').fill('555');
  await phone.tap('立即修改');
  for (const text of ['审核中', '¥ 555']) await phone.see(text);
  await phone.tap('返回');
  // The list was not loaded afresh, only uncovered, so this shows that it took over the change
  // made on the detail screen.
  await expect(phone.text('已下架')).toHaveCount(1);

  await phone.tap('匕首玫瑰，限时五折');
  await phone.see('审核不通过。拒绝理由：服务说明中含有联系方式');
  await phone.tapAll('删除', '确定');
  await phone.expectScreen('MySaleTattooList');
  await phone.seeNo('匕首玫瑰，限时五折');
});

test('a fan finds an offer in another city, collects it and reaches its seller', async ({ phone }) => {
  await phone.open('SalesListPage', { platform: 'android' });
  await phone.tapAll('知道了', '特价团购');
  await phone.expectScreen('SalesTattooList');
  await phone.tapAll('杭州市', '上海市');
  // After the first choice the same name stands in more than one place; -1 takes the last, once
  // the page has settled.
  await phone.tap('上海市', -1);
  await phone.tapAll('徐汇区', '智能排序', '价格最低', '曼陀罗点刺，闺蜜同行', '收藏');
  await phone.see('已收藏');
  await phone.tap('联系方式');
  await phone.see('quorlin_10020');
  await phone.tapAll('关闭', '感兴趣');
  // The id is the one within the contact shown before, so both ways reach the same seller.
  await phone.expectPush('SpecialPriceChat', { userId: '10020' });
  await phone.see('黑潮-周野');
});

test('the other two ways in lead to offers as well', async ({ phone }) => {
  await phone.open('SalesTattooFilter');
  await phone.tapAll('一人一图', '原创锦鲤，小臂整图');
  await phone.tap('播放视频');
  // Playing is left to the host, so the push is all there is to check.
  await phone.expectPush('showNativeVideo');

  await phone.open('SalesChoiceTabList');
  await phone.tapAll('智能排序', '价格最低', '一片羽毛，开业周年回馈');
  await phone.see('已售罄');
});

test('a buyer completes an order and reviews it', async ({ phone }) => {
  // Replaces the parameters of the route's example with the id of an offer that has been bought.
  await phone.open('SalesDetail', { params: { _id: ids.offers.bought } });
  await phone.tapAll('已购买', '完成订单', '评论');
  await phone.field(/^宝贝满足/).fill('线条很细，恢复得也快');
  await phone.tapAll('添加图片', '示例图片 1', '完成', '提交');
  await phone.expectToast('提交成功');
  await phone.see('订单已完成');
});

test('a seller refunds a paid order', async ({ phone }) => {
  await phone.open('SpecialTattooOrderDetail', { user: 'owner' });
  await phone.tap('主动退款');
  await phone.see('退款中');
  // Follows the new state, since a missing button proves nothing before the page has been redrawn.
  await phone.seeNo('完成订单');
});
