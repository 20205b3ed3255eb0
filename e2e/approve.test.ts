/*
 * Plays the applications for approval, from the explaining screen through the form to payment or
 * review. The tests find their way by the texts on the screen, and seed `sandbox.world.approvals`
 * before opening a screen when they need a certain starting point. The shop tests share
 * `applyForShop` and differ in what the world holds beforehand and in what they expect after the
 * last tap.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { fillIdentity, pick } from './support/steps';
import { expect, test } from './support/test';

/**
 * Ends with the tap that submits the form. What follows depends on the shop's record in the world,
 * so each caller checks that for itself.
 */
async function applyForShop(phone: Phone) {
  await phone.open('CompanyApproveExplain');
  await phone.tapAll('立即年审', '所在城市', '滨江区', '营业凭证', '营业执照');
  // A full grid loses its add cell, so the first one is always the next grid's.
  for (const count of [1, 1, 6]) await pick(phone, '添加图片', count);
  await phone.tapAll('同意协议', '立即认证');
}

// The platform decides which screen takes the payment, so each one is paired with the step it
// leads to.
for (const [user, platform, step] of [
  ['tattooist', 'ios', 'RNNameApprove'],
  ['owner', 'android', 'RNNameApproveNew'],
] as const) {
  test(`a yearly review is paid on ${step}, and the period grows`, async ({ phone, sandbox }) => {
    // The running period ends a day from now, which is 86,400,000 ms, so the approval is still
    // valid when the review begins.
    const end = Date.now() + 86_400_000;
    sandbox.world.approvals.namePeriods.set(ids.users[user], [1, end]);
    await phone.open('RNAppointment', { user, platform });
    await phone.tapAll('实名认证', '立即年审');
    await fillIdentity(phone);
    await phone.tap('提交资料');
    await phone.expectScreen(step);
    // Either wording will do, as the two steps need not share one text.
    await phone.see(/仅需|审核一般在/);
    await phone.tapAll('立即支付', '微信支付', '确认支付');
    await phone.expectScreen('OrderSuccess');
    await phone.tap('完成');
    await phone.see('实名认证有效期：');
  });
}

test('a failed photo sends nothing, and a cancelled payment ends on the order', async ({
  phone,
  page,
  sandbox,
}) => {
  // The count runs through the whole test. The second upload gets a 500, while the third and later
  // ones go through, which lets the same form succeed when it is submitted again.
  let uploads = 0;
  await page.route('**/cdn/upload', (route) =>
    ++uploads === 2 ? route.fulfill({ status: 500 }) : route.continue(),
  );
  await phone.open('NameApprove');
  await fillIdentity(phone);
  await phone.tap('提交资料');
  await phone.expectToast('第2上传失败，请重试或者查看网络！');
  // The first photo had been uploaded by then, yet no application may have been stored.
  expect(sandbox.world.approvals.names.get(ids.users.tattooist)).toBeUndefined();

  // The form is not filled in again, so this also shows that it kept its input after the failure.
  await phone.tapAll('提交资料', '立即支付', '支付宝支付', '取消');
  await phone.expectScreen('OrderDetail');
  await phone.see('您未成功支付');
});

test('an owner pays the shop fee at the checkout, and the application is in review', async ({ phone }) => {
  await applyForShop(phone);
  await phone.see('权益类型');
  await phone.tapAll('立即支付', '立即付款', '微信支付￥300', '确认支付');
  await phone.expectScreen('OrderSuccess');
  await phone.open('CompanyApprove');
  await phone.see('资料正在审核中');
});

test('an owner chooses the plan of three years', async ({ phone, sandbox }) => {
  // Has to be in the world before the application starts, since the plans offered afterwards
  // depend on it.
  sandbox.world.approvals.shops.set(ids.companies.own, { authenticationType: 2 });
  await applyForShop(phone);
  await phone.tapAll('立省300元', '立即支付');
  await phone.expectScreen('OrderPay');
  await phone.see(/600/);
});

test('a free renewal ends in review, and a clerk is referred to the owner', async ({ phone, sandbox }) => {
  // With this record the application goes to review without any payment step.
  sandbox.world.approvals.shops.set(ids.companies.own, { annualType: 0 });
  await applyForShop(phone);
  await phone.expectPush('InformationInReview', { title: '营业认证' });

  // The same shop seen by another user, who gets a dialog about the owner in place of the form.
  await phone.open('CompanyApproveExplain', { user: 'tattooist' });
  await phone.tap('立即年审');
  await phone.see('陈墨');
  await phone.tap('确定');
  await phone.expectPush('User', { userId: ids.users.owner });
});

test('an award is submitted from a badge, and a refused one is sent again', async ({ phone, page }) => {
  await phone.open('IdentifyingExplain', { user: 'owner' });
  await page.evaluate(() => window.host.setState({ userInfo: { userId: 10003, sector: 30, v: 1 } }));
  await phone.tap('申请手艺认证');
  await phone.field('展会名称').fill('江南纹身艺术展');
  await phone.field('获奖名次').fill('传统组冠军');
  await phone.tapAll('获奖时间', '确定');
  await pick(phone, '添加图片', 2);
  await phone.tap('提交');
  await phone.expectToast('提交成功');
  await phone.seeNo('什么金奖手艺认证？');

  await phone.open('SkillApprove', { user: 'tattooist', platform: 'android' });
  await phone.tapAll('重新提交申请', '提交');
  await phone.expectToast('提交成功');
  // The pictures of the refused application are sent again as they are, so the host must not be
  // asked to upload anything.
  expect(await phone.calls('SelectImages.requestQiNiuServer')).toEqual([]);
  await phone.open('SkillApprove', { user: 'tattooist' });
  await phone.see('资料正在审核中');
});

// The verb is part of a field's label: `签约` gives `想签约的城市`.
for (const [route, button, verb] of [
  ['SignExplain', '立即续约', '签约'],
  ['RecruitStudentExplain', '申请入驻', '入驻'],
] as const) {
  test(`${route} leads to an application in review`, async ({ phone }) => {
    await phone.open(route, { user: 'tattooist', platform: 'android' });
    await phone.tap(button);
    await phone.field('联系人').fill('沈澈');
    await phone.field('微信号').fill('shenche');
    await phone.field(`想${verb}的城市`).fill('杭州');
    await phone.tap('提交申请');
    await phone.see('资料正在初审中');
  });
}

test('the apply button sinks with the page, and too few works lead to the portfolio', async ({ phone }) => {
  await phone.open('RecruitStudentExplain', { user: 'owner' });
  await phone.see('入驻权益');
  // A function rather than a number, so that the poll below measures the button anew each time.
  const top = async () => (await phone.text('申请入驻').boundingBox())?.y ?? 0;
  const raised = await top();
  await phone.scroll(200);
  // A scroll of 200 lowers the button by 30. `toBeCloseTo` tolerates less than 0.005 by default,
  // so polling goes on until the movement has ended.
  await expect.poll(top).toBeCloseTo(raised + 30);

  await phone.tap('申请入驻');
  await phone.see('请填写申请资料');
  // The second tap answers the dialog that stops the submission and leads on to the user's works.
  await phone.tapAll('提交申请', '上传作品');
  await phone.expectScreen('User');
});
