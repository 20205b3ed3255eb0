/*
 * Tests the tattoo contest from all sides: a contestant enters, a judge scores, a visitor votes,
 * and an exhibition is discussed. The helpers hold the stretches that several tests share, namely
 * signing up, filling an upload step and saving it. Many screens hold a button back behind a
 * countdown, which waitOut skips on the page's fake clock. A test that uses waitOut or saveStep
 * must therefore install the clock before it opens a screen.
 */
import type { Page } from '@playwright/test';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const TICK = /^请确认所有照片\/视频均包含比赛编号/;

/** Runs out the countdown that this button shows. */
async function waitOut(phone: Phone, page: Page, counting: RegExp) {
  // The label must be seen first: time skipped before the countdown has started would not shorten
  // it.
  await phone.see(counting);
  await page.clock.fastForward(10_000);
}

/**
 * Goes as far as asking for payment. The caller settles how that ends: one test confirms it,
 * another has the host cancel.
 */
async function fillSignUp(phone: Phone) {
  const values = {
    真实姓名: '林小满',
    身份证号: '330106199801010021',
    所在机构: '小满刺青',
    邮寄地址: '杭州市文三路 1 号',
  };
  for (const [label, value] of Object.entries(values)) await phone.field(label).fill(value);
  await phone.tap('立即报名');
  await phone.tapAll('确认报名', '确定支付');
}

async function fillStep(phone: Phone, page: Page) {
  await phone.tapAll('添加照片', '示例图片 1', '完成');
  // The video does not come through the picker. The host announces it with an event, which is
  // fired here with the address of the sandbox's sample.
  await page.evaluate(() =>
    window.host.fire('cameraVideo', { path: `${location.origin}/cdn/video/sample.mp4` }),
  );
  await phone.field(/^添加文字描述/).fill('先割线，再打雾');
}

/**
 * Saving asks for the tick first, then for a confirmation whose button counts down, as in "确认(5)",
 * before it can be tapped.
 */
async function saveStep(phone: Phone, page: Page) {
  await phone.tapAll(TICK, '保存');
  await waitOut(phone, page, /^确认\(\d+\)$/);
  await phone.tap('确认');
}

test('a contestant signs up, pays, uploads three steps, previews the entry and submits it', async ({
  phone,
  page,
}) => {
  // Triples the time limit, from the configured 90 seconds to 270, as this test goes through the
  // whole entry.
  test.slow();
  await page.clock.install();
  await phone.open('WorkVoteHome', { user: 'fan' });
  await phone.tapAll('东方传统组', '已阅读并同意');
  await phone.tap('立即报名');
  await phone.expectScreen('WorkVoteSignUp');
  await fillSignUp(phone);
  await phone.tap('确认支付');
  await phone.see('A001');
  await phone.tap('确定');

  await waitOut(phone, page, /^请仔细阅读比赛规则/);
  await phone.tapAll('下一步', '下一步', '完成');

  for (const step of ['模特照片', '纹身过程花絮', '纹身成品']) {
    await phone.tap(step);
    // The button reads "开始上传(3)" while it counts, and loses the number when it is ready.
    await waitOut(phone, page, /^开始上传\(\d\)$/);
    await phone.tap('开始上传');
    await fillStep(phone, page);
    // Only the finished work is asked whether it is a copy. The answer turns up again in the
    // preview below.
    if (step === '纹身成品') await phone.tap('临摹');
    await saveStep(phone, page);
    await phone.expectScreen('WorkVoteDetail');
  }

  // This prompt belongs to the moment when the third step is in.
  await phone.see('如已完成所有内容的上传');
  await phone.tapAll('确定', '效果预览');
  await phone.see('东方传统组 - A001号');
  await phone.see('临摹');
  await phone.tap('返回');
  await phone.expectScreen('WorkVoteDetail');
  await phone.tapAll(TICK, '提交评选', '确定');
  await phone.expectToast('提交成功');
  await phone.see('已提交');
});

test('a cancelled payment keeps the form', async ({ phone }) => {
  await phone.open('WorkVoteSignUp', { platform: 'android' });
  // Set before the form is sent, as the host is asked to pay at its end; this answer counts as a
  // cancelled payment.
  await phone.answer('Pay.toPayClient', '0');
  await fillSignUp(phone);
  await phone.expectToast('支付取消');
  await expect(phone.field('所在机构')).toHaveValue('小满刺青');
});

test('a failed upload posts nothing and keeps the step', async ({ phone, page }) => {
  const posts: string[] = [];
  // Collects the addresses instead of a count, so a failure shows what was posted.
  page.on('request', (request) => request.url().includes('/feed/workFilming') && posts.push(request.url()));
  await page.route('**/cdn/upload', (route) => route.fulfill({ status: 500 }));
  await page.clock.install();
  await phone.open('WorkVoteUploadNext', { platform: 'android' });
  await fillStep(phone, page);
  await saveStep(phone, page);
  await phone.expectToast('第1上传失败，请重试或者查看网络！');
  await expect(phone.label('删除图片')).toHaveCount(1);
  // Checked after the toast, when the attempt is over; earlier the list would be empty in any
  // case.
  expect(posts).toEqual([]);
});

test('a long presentation starts folded', async ({ phone, page }) => {
  await page.clock.install();
  await phone.open('WorkVoteDetail');
  await waitOut(phone, page, /^请仔细阅读比赛规则/);
  await phone.tapAll('下一步', '下一步', '完成');
  // Measures the folding by what lies below: the heading moves down when the text opens and must
  // return to the very same height.
  const top = async () => (await phone.text('模特照片').boundingBox())?.y ?? 0;
  const folded = await top();
  await phone.tap('展开');
  await expect.poll(top).toBeGreaterThan(folded);
  await phone.tap('收起');
  await expect.poll(top).toBe(folded);
});

test('a judge scores a group and submits it, then comments on a finished one', async ({ phone }) => {
  await phone.open('WorkVoteHomeNew');
  await phone.tapAll('评委打分', '未打分', 'D002');
  // The group runs from D002 to D005, scored 82 to 85 and shown as "82.0分". The next button still
  // works on the last entry, but answers with a toast.
  for (const serial of [2, 3, 4, 5]) {
    await phone.see(`编号D00${serial}`);
    await phone.tap('打分');
    await phone.field(/^请输入10.0/).fill(`8${serial}`);
    await phone.tap('确定');
    await phone.see(`8${serial}.0分`);
    await phone.tap('下个作品');
  }
  await phone.expectToast('已经是最后一个');
  await phone.tapAll('返回', '提交该组所有评分', '确定');
  await phone.see('已提交');
  await phone.tap('返回');
  await phone.see('已打分');

  await phone.tapAll('欧美传统组', 'G001', /^线条干净/);
  await phone.field(/^回复 /).fill('附议');
  await phone.tap('评论');
  await phone.expectToast('发布成功！');
  await phone.see('附议');
  await phone.see('2"');
  await phone.tap('播放语音', -1);
  await expect(phone.label('停止语音')).toHaveCount(1);
  // The label has to go by itself when the recording ends, so this wait is given room for the
  // playing time.
  await expect(phone.label('停止语音')).toHaveCount(0, { timeout: 10_000 });
  await phone.tap('返回');
  await phone.see('已点评');
});

test('a visitor votes, comments on the entry and saves its poster', async ({ phone, page }) => {
  await phone.open('VoteList');
  // parseInt stops at the first character that is no digit, so "128票" gives 128.
  const votes = Number.parseInt(
    await phone
      .text(/^\d+票$/)
      .first()
      .innerText(),
    10,
  );
  await phone.tap('投 票');
  // Tapping the raised number also waits until the vote has been counted.
  await phone.tap(`${votes + 1}票`);
  await phone.see(String(votes + 1));

  await phone.tapAll('视频', '播放视频');
  await expect(page.locator('video')).toHaveJSProperty('muted', false);
  await phone.tapAll('退出播放', '评论');
  await phone.field('说点什么').fill('留白很舒服');
  await phone.tapAll('发送', '分享');
  await expect(page.getByAltText('二维码')).toBeVisible();
  await phone.tap('保存海报');
  await phone.expectToast('保存成功');
  expect(await phone.calls('PhotoLibrary.save')).toEqual([
    [expect.stringMatching(/^data:image\/png/), 'photo'],
  ]);

  // A fresh open finds the entry by its new count, which shows that the vote and the comment were
  // both stored.
  await phone.open('VoteList');
  await phone.tap(`${votes + 1}票`);
  await phone.see('留白很舒服');
  await phone.scroll(2000);
});

test('an exhibition is found by its city, collected and discussed', async ({ phone }) => {
  await phone.open('ExhibitionActivities');
  await phone.tapAll('举办地', '中国');
  await phone.tap('上海');
  await phone.seeNo(/^杭州/);
  await phone.tapAll('上海国际纹身艺术节', '收藏');
  await phone.see('已收藏');
  await phone.tapAll('联系方式', '复制');
  await phone.see('复制成功');
  await phone.tapAll('查看邮箱', '评论', '点赞');
  await expect(phone.label('取消点赞')).toHaveCount(1);

  await phone.tap('有一起去的吗？可以拼房。');
  await phone.field(/^回复 /).fill('算我一个');
  await phone.tap('发布');
  // One reply is there from the start, and the new one makes two.
  await expect(phone.text('回复了')).toHaveCount(2);
  await expect(phone.text('算我一个')).toBeInViewport();
  // An emptied field keeps the same reply from being sent twice.
  await expect(phone.field('写下你的评论...')).toHaveValue('');
});
