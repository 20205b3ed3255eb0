/*
 * Tests the money side of the app: withdrawals, bank cards, memberships and the cards that switch
 * advertising off. Each test starts from seeded amounts and follows one change through the
 * screens, the recorded host calls or the server's answer. Within a test the steps build on each
 * other, so a later open sees what an earlier one did.
 */
import { expect, test } from './support/test';

test('a withdrawal moves the money to "提现中" and into the lists', async ({ phone }) => {
  await phone.open('OrderAndIncome');
  await phone.tapAll('订单收入', '2860.5', '提现');
  await phone.expectToast('提现成功，提现后3日内到账');
  await phone.expectScreen('OrderAndIncome');
  // The withdrawn 2860.5 joins what was already under way: 1500 + 2860.5 = 4360.5.
  await phone.see('4360.5');

  // Each row opens a list and must lead back to the hub, where the next row is tapped.
  for (const [row, line] of [
    ['交易中', /^需求描述：/],
    ['提现中', /^金\s+额：2860.5元$/],
    ['已提现', /^金\s+额：4200元$/],
    ['账户明细', '- 2860.5元'],
  ] as const) {
    await phone.tap(row);
    await phone.see(line);
    await phone.tap('返回');
    await phone.expectScreen('OrderAndIncome');
  }
});

test('too little sends nothing; a refused withdrawal stays and can be tried again', async ({
  phone,
  page,
}) => {
  let sent = 0;
  // Adds 1 for a request whose address contains drawBill and 0 for others. It listens before the
  // first open and keeps counting across both.
  page.on('request', (request) => (sent += Number(request.url().includes('drawBill'))));
  await phone.open('CanWithdrawCash', { params: { waitDrawAmount: 0.5 } });
  await phone.tapAll('提现', '知道了');
  expect(sent).toBe(0);

  await phone.open('CanWithdrawCash', { user: 'owner' });
  await phone.tap('提现');
  await phone.expectToast('请先绑定银行卡');
  await phone.tap('提现');
  // The toast of the first attempt may still be showing, so only the count proves that the second
  // tap sent a request.
  await expect.poll(() => sent).toBe(2);
  await phone.expectScreen('CanWithdrawCash');
});

test('a bank card is bound, and later replaced', async ({ phone }) => {
  // Starts on the binding form and ends on the card's page, where the button for replacing it is.
  // Of 6222000011112222 that page shows 2222.
  async function bind(bank: string, cardNum: string) {
    await phone.tapAll('选择银行', bank);
    await phone.field('请输入银行卡号').fill(cardNum);
    await phone.field('请输入姓名').fill('陈墨');
    await phone.tap('绑定');
    await phone.expectScreen('OrderAndIncome');
    await phone.tap('我的银行卡');
    await phone.see(bank);
    await phone.see(`尾号${cardNum.slice(-4)}`);
  }

  await phone.open('OrderAndIncome', { user: 'owner', platform: 'android' });
  await phone.tapAll('订单收入', '我的银行卡');
  await bind('工商银行', '6222000011112222');
  await phone.tap('更换银行卡');
  await bind('广发银行', '6225000033334444');
});

test('a swipe turns the order tabs inside the hub before it turns the hub', async ({ phone }) => {
  await phone.open('OrderAndIncome', { platform: 'android' });
  await phone.settle();
  await phone.drag([330, 600], [40, 600]);
  // The inner tab has changed while the outer one is still selected, so the inner pager took the
  // swipe.
  await expect(phone.label('特价纹身')).toHaveAttribute('aria-selected', 'true');
  await expect(phone.label('订单管理')).toHaveAttribute('aria-selected', 'true');
});

test('a qualified user is led from the common membership to the super one, and opens it', async ({
  phone,
}) => {
  await phone.open('SelectMembership', { user: 'tattooist' });
  await phone.tap('普通会员');
  await phone.see(/^开通普通会员预计省 960/);
  await phone.tapAll('免费开通普通会员', '开通超级会员', '免费开通超级会员', '立即开通');
  await phone.see('已开通');

  await phone.open('SelectMembership', { user: 'tattooist' });
  await phone.see('已领取超级会员');
  // Asks the server as well, so the membership is not just a state of the screen.
  const account = await phone.page.request.get(`${phone.origin}/market/mall/user/info`);
  expect(await account.json()).toMatchObject({ data: { membership: 2 } });
});

test('videos earn a card, and the card starts an ad-free period', async ({ phone }) => {
  await phone.open('DismissAdCard');
  await phone.tapAll('24小时免广告卡', '看完视频');
  // One video was watched above; these two rounds bring the total to the three needed.
  for (const done of [1, 2]) {
    await phone.see(`已完成${done}/3`);
    await phone.tapAll('继续观看', '看完视频');
  }
  await phone.see('明日再来');
  await phone.tapAll('我的卡片', '24小时免广告卡');
  // Days, hours, minutes and seconds: the open last digit allows 59 down to 50, the first ten
  // seconds of the period.
  await expect(phone.label(/^剩余0:23:59:5/)).toBeVisible();
  await phone.seeNo('24小时免广告卡');
  expect(await phone.calls('AdNavigator.setWithoutThirdAd')).toHaveLength(1);

  await phone.tap('使用详情');
  await expect(phone.text('24小时免广告卡')).toHaveCount(2);
  await phone.tap('查看全部');
  await expect(phone.text('-1')).toHaveCount(10);
});
