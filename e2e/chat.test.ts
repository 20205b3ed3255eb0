/*
 * Plays conversations from both sides: reading, writing, sending pictures and cards, and moving
 * money. Some tests act as the partner by writing to `sandbox.world` or by changing the session
 * cookie while the screen stays open. Others replace a reply of the server to get a longer
 * history, or read from `phone.calls` what the page has told the host.
 */
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import { SESSION_COOKIE } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

/**
 * The calls pile up over a test, so a later check lists the earlier steps again: `0` for an order,
 * `-1` for its cancelling, `1` for its payment.
 */
const transferSteps = async (phone: Phone) =>
  (await phone.calls('HXUtils.sendPay')).map(([message]) => (message as { success: unknown }).success);

for (const platform of ['ios', 'android'] as const) {
  test(`a fan reads, writes and pages back in a conversation on ${platform}`, async ({ phone, page }) => {
    await phone.open('ChatConversation', { platform });
    // The same text must be gone at the end of the test, after the conversation has been read.
    await phone.see('2');
    await phone.tap('苏青鸾');
    await expect(phone.text('看看这版，叶子我收小了一点。')).toBeInViewport({ ratio: 1 });

    await phone.field('请输入消息...').fill('就用这一版');
    await phone.tap('发送');
    await expect(phone.field('请输入消息...')).toHaveValue('');
    await expect(phone.text('就用这一版')).toBeInViewport();
    await phone.tap('发送图片');
    await page.getByRole('dialog').getByRole('checkbox').first().click();
    await phone.tap('完成');
    await expect(phone.label('图片消息')).toHaveCount(3);
    await expect(phone.label('图片消息').last()).toBeInViewport({ ratio: 0.9 });

    await phone.settle();
    await phone.scroll(-5000);
    await phone.settle();
    // The list is at its top by now, and this pull of 220 points brings in the earlier messages.
    await phone.drag([187, 200], [187, 420]);
    await expect(phone.text('查看更多聊天记录')).toBeInViewport();
    await phone.see('你好，在图库看到你的水彩玫瑰，很喜欢。');

    await phone.tap('返回');
    // The picture was sent last, so the list of conversations shows its placeholder rather than
    // the text sent before it.
    await phone.see('[图片]');
    await phone.seeNo('2');
  });
}

test('a message sent from far up in a long conversation comes into view', async ({ phone, page }) => {
  let earlier: unknown[] | undefined;
  await page.route('**/new/chat/data/list*', async (route) => {
    const json = await (await route.fetch()).json();
    const [newest] = json.data.list;
    // Built once, from the first reply. Later replies have to repeat the same 80 messages, while
    // `newest` changes to the message just sent.
    earlier ??= times(80, (n) => ({ ...newest, _id: `long-${n}` }));
    json.data.list = [newest, ...earlier];
    await route.fulfill({ json });
  });
  await phone.open('Chat');
  await phone.settle();
  await phone.scroll(-5000);
  await phone.field('请输入消息...').fill('就用这一版');
  await phone.tap('发送');
  // Coming down past 80 messages may take a while, hence the longer timeout.
  await expect(phone.text('就用这一版')).toBeInViewport({ ratio: 1, timeout: 15_000 });
});

test('an open conversation follows all that the partner writes', async ({ phone, page, sandbox }) => {
  const { chats, users } = sandbox.world;
  await phone.open('Chat');
  await phone.settle();
  // Eighteen texts of 160 characters each and a short last one. Together they are far taller than
  // the screen, so the last comes into view only if the list follows to its end.
  for (const content of [...times(18, () => '叶子再收小一点。'.repeat(20)), '就先这些'])
    chats.add(users.get(ids.users.master), users.get(ids.users.fan), { kind: 0, content });
  // The messages went straight into the world, so the page is told by the host's event, once for
  // all of them.
  await page.evaluate(() => window.host.fire('onChatRead'));
  await expect(phone.text('就先这些')).toBeInViewport({ ratio: 1 });
});

test('a cancelled transfer is ordered anew, paid, and shown in its detail', async ({ phone }) => {
  await phone.open('HostChat');
  await phone.tap('转账');
  await phone.field('转账金额').fill('52.0');
  await phone.tapAll('转 账', '确认');
  await phone.see('微信收银台');
  await phone.tap('取消');
  await phone.expectToast('支付取消');
  expect(await transferSteps(phone)).toEqual(['0', '-1']);
  // A cancelled payment leaves the amount in the form, and the second order below relies on it.
  await expect(phone.field('转账金额')).toHaveValue('52.0');

  await phone.tap('添加转账说明');
  await phone.field('收款方可见，最多10个字').fill('请你喝咖啡');
  await phone.tapAll('确定', '转 账', '确认', '确认支付');
  await phone.expectScreen('HostChat');
  expect(await transferSteps(phone)).toEqual(['0', '-1', '0', '1']);

  // The note typed above takes the place of the default wording.
  await phone.seeNo('转账给朋友');
  await phone.tap('请你喝咖啡');
  await phone.see('¥ 52.0');
  await phone.see('付款方式');
});

test('a tattooist asks for money, and the other side pays it', async ({ phone, page }) => {
  await phone.open('HostChat', { user: 'tattooist', platform: 'android' });
  await phone.tap('收款');
  await phone.field('输入金额（元）').fill('300');
  await phone.field('填写信息').fill('补色');
  await phone.tap('确认收款');
  await phone.see('[收款] ¥300');

  // From here on the server takes the requests as the fan's, so the open screen acts for the side
  // that pays.
  await page.context().addCookies([{ name: SESSION_COOKIE, value: ids.users.fan, url: phone.origin }]);
  await phone.tapAll('[收款] ¥300', '立即付款', '支付宝支付', '确认支付');
  await phone.see('已付款');
  await phone.tap('[收款] ¥300');
  await phone.see('支付成功');
  await phone.see('支付时间：');
  // Once paid, the same message opens a detail that no longer offers payment.
  await phone.seeNo('立即付款');
});

test('a notice and a system message lead to what they are about', async ({ phone }) => {
  await phone.open('FeedLikedMessages');
  await phone.tap('赞了你的图集');
  await phone.expectScreen('PicturesDetail');

  await phone.open('SystemMessages');
  await phone.tap('本周问答等你来聊');
  await phone.expectPush('QuestionAndAnswer', { _id: ids.interLocutions.hot });
});

test('a business card goes into the conversation with its note', async ({ phone }) => {
  await phone.open('HostChat', { user: 'tattooist' });
  await phone.tapAll('名片', '白鹭');
  await phone.field('给朋友留言').fill('预约找她');
  await phone.field('给朋友留言').press('Enter');
  await phone.expectScreen('HostChat');
  await phone.see('预约找她');
});
