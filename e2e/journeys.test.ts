/*
 * Plays whole journeys, once as on iOS and once as on Android, in which what one user does must
 * reach another. The users share the sandbox's data, so a transfer, a coupon or a removed post
 * made under one role is looked up after opening the app under the next. Helpers carry the longer
 * passages, such as founding a shop or publishing a design, and mostly expect to start on a main
 * page or on the 我的 tab. `toMine` brings a journey back there between two passages. Where
 * something waits for approval, the test makes the sandbox's review desk work through it.
 */
import { ids } from '@sandbox/seed/ids';
import { PHONE_WINDOW } from './support/chromium';
import { Phone } from './support/Phone';
import { backTo, fillFields, fillIdentity, openTab, pick, registerAsTattooist } from './support/steps';
import { expect, test } from './support/test';

/**
 * Matches by prefix, because the main screen has a different name for different roles, MainFans
 * being one.
 */
const MAIN = /^Main/;

async function install(phone: Phone, platform: 'ios' | 'android') {
  await phone.open('First', { platform, user: 'tourist' });
  // On Android the host itself asks for this consent.
  if (platform === 'ios') await phone.tap('同意');
}

async function toMine(phone: Phone) {
  await backTo(phone, MAIN);
  await openTab(phone, '我的');
}

/**
 * The payment row also carries the amount, which differs from one purchase to the next, so just
 * its beginning is matched. Waiting until the success text has gone keeps the caller's next tap
 * off the closing screen.
 */
async function checkOut(phone: Phone) {
  await phone.tapAll('立即付款', /^微信支付￥/, '确认支付', '完成');
  await phone.seeNo('支付成功');
}

/**
 * Must start on a main page, where 宿主入口 is found.
 */
async function buyDesign(phone: Phone, title: string) {
  await phone.tapAll('宿主入口', 'MSNList', '上新', title, '下载高清大图', '确定支付', '确认支付');
  await phone.see('购买成功');
  // The page beneath offers the check 5 seconds after the charge, also for a payment that it knows of.
  await phone.tapAll('返回', '关闭');
}

async function foundShop(phone: Phone) {
  await phone.tapAll('店铺管理', '创建店铺');
  // Both rows open an editor whose field has the same label, so one has to be confirmed before the
  // next row is tapped.
  for (const [row, text] of Object.entries({ 店铺名称: '澈园刺青', 详细地址: '文三路8号' })) {
    await phone.tap(row);
    await phone.field('请填写').fill(text);
    await phone.tap('确定');
  }
  await phone.tapAll('选择地区', '浙江省', '杭州市', '西湖区');
  await pick(phone, '上传店铺logo');
  await phone.settle();
  await phone.tap('下一步');
  await phone.see('提交成功，正在审核中');
}

async function certifyShop(phone: Phone) {
  await phone.tapAll('店铺管理', '营业认证', '立即认证', '营业凭证', '营业执照');
  // The same label is used three times in a row, for one picture, one more and then six, so the
  // order of the counts is the order of the slots on the form.
  for (const count of [1, 1, 6]) await pick(phone, '添加图片', count);
  await phone.tapAll('同意协议', '立即认证', '立即支付');
  await checkOut(phone);
}

async function publishOffer(phone: Phone, title: string) {
  await phone.tapAll('店铺管理', '特价纹身', '发布特价', '同意并开始使用');
  await pick(phone, '添加图片');
  await fillFields(phone, { 活动名称: title, 服务说明: '两人成团', 原价收费: '800', 特惠价格: '500' });
  await phone.tap('立即发布');
  await phone.see('审核中');
}

async function publishDesign(phone: Phone, title: string) {
  await phone.tapAll('宿主入口', 'MSNList', '发布手稿', '知道了');
  await pick(phone, '添加图片');
  await phone.field(/^请描述/).fill('适合小臂');
  await fillFields(phone, { '请输入手稿标题...': title, 手稿价格: '88', 出售数量: '3' });
  await phone.tap('发布');
  await phone.expectScreen('MSDetail');
}

for (const platform of ['ios', 'android'] as const) {
  test.describe(`from the main tabs on ${platform}`, () => {
    // Triples the time limit of the tests in this group, which pass through many screens.
    test.slow();

    test('a fan finds what they bought, and the tattooist what they were sent', async ({ phone }) => {
      await phone.open('First', { platform, user: 'fan' });
      await openTab(phone, '商城');
      await phone.tapAll(/^富贵牡丹/, '立即购买');
      // After the first tap the same words stand on the page twice; the last one belongs to what
      // has just opened.
      await phone.tap('立即购买', -1);
      await checkOut(phone);
      await backTo(phone, MAIN);
      await buyDesign(phone, '荆棘与玫瑰');

      await toMine(phone);
      await phone.tap('我的订单');
      await phone.see(/^富贵牡丹/);
      await phone.tap('手稿订单');
      await expect(phone.text('¥128').first()).toBeInViewport();

      await toMine(phone);
      await phone.tapAll('消息中心', '阿澈', '转账');
      await phone.field('转账金额').fill('520');
      await phone.tapAll('转 账', '确认', '确认支付');
      await phone.see('[转账] ¥520');

      // Opening the app as another user keeps the sandbox's data, so the 520 sent by the fan can
      // be found here as income.
      await phone.open('First', { platform, user: 'tattooist' });
      await openTab(phone, '我的');
      await phone.tapAll('订单管理', '订单收入', '账户明细');
      await phone.see('+ 520元');
    });

    test('the coupon that a fan has claimed is written off by the owner', async ({ phone }) => {
      await phone.open('First', { platform, user: 'fan' });
      await phone.tapAll('墨斋刺青', '我知道了', '领取');
      await toMine(phone);
      await phone.tapAll('我的优惠券', '墨斋刺青', '立即使用');
      // The code is displayed in two groups, as in "1234 5678", and becomes "12345678". That form
      // is typed by the owner and is also the text looked for among the used coupons at the end.
      const code = (await phone.text(/^\d{4}\s+\d{4}$/).innerText()).replace(/\s/g, '');

      await phone.open('First', { platform, user: 'owner' });
      await openTab(phone, '我的');
      await phone.tapAll('我知道了', '扫码核销', '手动输入');
      await phone.field('券码').fill(code);
      await phone.tap('确定');
      await phone.see('优惠劵使用成功');

      await phone.open('First', { platform, user: 'fan' });
      await openTab(phone, '我的');
      await phone.tapAll('我的优惠券', '已使用');
      await expect(phone.text(code)).toBeInViewport();
    });

    test('a new tattooist is approved, founds a shop, sells and withdraws', async ({
      phone,
      sandbox,
      browser,
    }) => {
      // Leaves 我的 before the desk works and enters it again afterwards, so that the tab is opened
      // with the decisions already made. `Infinity` sets no bound on how much is worked off in one
      // go.
      async function afterReview() {
        await backTo(phone, MAIN);
        await openTab(phone, '首页');
        sandbox.world.reviewDesk.work(Infinity);
        await openTab(phone, '我的');
        await phone.settle();
      }

      await install(phone, platform);
      await registerAsTattooist(phone);
      await openTab(phone, '我的');
      await phone.tapAll('认证管理', '实名认证', '立即认证');
      await fillIdentity(phone);
      await phone.tapAll('提交资料', '立即支付', '微信支付', '确认支付', '完成');
      await phone.see('你已通过实名认证');

      // The order matters from here on: identity first, then the shop, its certificate, and then
      // what it sells. A review lies between the founding and the certificate because the shop has
      // to be approved before it is certified.
      await toMine(phone);
      await foundShop(phone);
      await afterReview();
      await phone.tap('我知道了');
      await certifyShop(phone);
      await afterReview();
      await publishOffer(phone, '开业小图');
      await toMine(phone);
      await publishDesign(phone, '踏浪');
      await afterReview();

      // A second page has a browser context of its own, so the fan's session does not replace the
      // tattooist's. The shared origin puts both on the same sandbox, where the new offer and
      // design are visible.
      const fan = await Phone.create(await browser.newPage(PHONE_WINDOW), phone.origin);
      await fan.open('First', { platform, user: 'fan' });
      await fan.see('开业小图');
      await buyDesign(fan, '踏浪');
      await fan.page.close();
      // This phone was created by hand, so its page is closed and its collected faults are checked
      // here.
      expect(fan.faults).toEqual([]);

      await afterReview();
      await phone.tapAll('订单管理', '订单收入', '我的银行卡', '选择银行', '工商银行');
      await fillFields(phone, { 请输入银行卡号: '6222000011112222', 请输入姓名: '沈澈' });
      // 88 is the price set by `publishDesign`, and the fan has bought one piece.
      await phone.tapAll('绑定', '88', '提现');
      await phone.expectToast('提现成功，提现后3日内到账');
    });

    test("a tattooist buys equipment, and passes the calendar's gate", async ({ phone }) => {
      await phone.open('First', { platform, user: 'tattooist' });
      await openTab(phone, '商城');
      await phone.tapAll('购物车', '立即下单');
      await checkOut(phone);
      await toMine(phone);
      await phone.tap('购物记录');
      await phone.see(/^朱雀 纯黑割线色料/);

      await toMine(phone);
      // Two steps open the gate, binding an account and following with the saved picture; the
      // absence of 两步解锁 at the end shows that both were counted.
      await phone.tapAll('纹身日历', '去绑定', '使用新账号', '去关注', '保存二维码到相册');
      await phone.settle();
      await phone.tapAll('返回', '进入纹身日历');
      await phone.seeNo('两步解锁');
    });

    test('staff remove a post, and its author reads why', async ({ phone, sandbox }) => {
      // Reading the text from the sandbox keeps the test in step with the seed. Its first eight
      // characters go into the pattern unescaped, so they must hold none that mean something in a
      // regular expression.
      const { content = '' } = sandbox.world.feeds.get(ids.feeds.byFan);
      await phone.open('First', { platform, user: 'staff' });
      await openTab(phone, '社区');
      await phone.tapAll(new RegExp(`^${content.slice(0, 8)}`), '管理', '永久删除', '其它');
      await phone.field('请详细描述用户具体违规行为').fill('盗用他人作品');
      await phone.tap('提交');
      await phone.expectToast('删除成功！');

      await phone.open('First', { platform, user: 'fan' });
      await openTab(phone, '我的');
      await phone.tapAll('消息中心', '评论与回复', /因违规被删除/);
      await phone.see('此内容包含以下违规信息：盗用他人作品');
    });

    test('a tourist meets the login in every tab', async ({ phone }) => {
      await install(phone, platform);
      // The first entry is the tab and the rest are taps made on it in order. 消息 has none, because
      // opening that tab is enough to meet the login.
      for (const [tab, ...targets] of [
        ['首页', '我要咨询'],
        ['社区', '发布'],
        ['图库', '查看图片', '保存'],
        ['商城', '购物车'],
        ['商城', '个人账户'],
        ['商城', /^富贵牡丹/, '购物车'],
        ['消息'],
        ['我的', '我的优惠券'],
      ] as const) {
        // A round begins on the cover and must end there, which lets the next one enter as a
        // tourist again.
        await phone.tap('游客逛逛');
        await phone.expectScreen('MainFans');
        await openTab(phone, tab);
        await phone.tapAll(...targets);
        await phone.expectScreen('Cover');
      }
    });
  });
}
