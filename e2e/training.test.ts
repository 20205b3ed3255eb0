/*
 * Walks through the training screens in a browser: asking as a learner, publishing as a tattooist,
 * editing and answering as a shop. Each test opens a screen by name through the phone fixture,
 * optionally as another user, and acts on the visible Chinese labels. What a test posts stays in
 * its own sandbox, so later steps reopen a screen to see whether the data arrived. Calls to the
 * native host are checked through phone.calls.
 */
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

/**
 * Agrees to the commitment letter that stands before a form. The agreement comes 32 seconds later
 * by the page's clock, so the test must have installed that clock. The kind is tapped again at the
 * end, since agreeing alone does not open its form.
 */
async function confirmLetter(phone: Phone, kind: string) {
  await phone.tapAll(kind, '同意承诺函');
  await phone.page.clock.fastForward(32_000);
  await phone.tapAll('我知道了', kind);
}

test('a learner chooses a city and asks', async ({ phone, page }) => {
  await phone.open('RecommendTraining', { user: 'staff', platform: 'android' });
  await phone.tap('城市筛选');
  const panel = await page.getByTestId('drop-panel').boundingBox();
  // The panel is measured once, the label again and again until the page has moved it above the
  // panel. A missing panel makes the limit 0, which a label in view cannot get below.
  await expect.poll(async () => (await phone.text('城市筛选').boundingBox())?.y).toBeLessThan(panel?.y ?? 0);
  await phone.tapAll('四川省', '成都市', '确定');
  await phone.see('授课老师：苏青鸾');
  await phone.seeNo('授课老师：白鹭');

  await phone.tap('立即咨询');
  await phone.field('年龄').fill('22');
  await phone.tapAll('请选择你的学历', '大学', '请选择学习时间', '现在就想学纹身', '选择你的基础', '零基础');
  await phone.field('微信号').fill('xiaolu_22');
  await phone.tap('发布');
  await phone.see('正在招生的纹身机构会主动联系你');
  await page.keyboard.press('Escape');
  await phone.tap('查看全国招生信息');
  await phone.tap('返回');
  // Calls are kept as lists of arguments, so this means one call, with -1.
  expect(await phone.calls('navigator.getBackTime')).toEqual([[-1]]);

  // The level chosen in the form comes back on another screen, so it was stored and not just
  // shown.
  await phone.open('StudyTattoo', { user: 'staff' });
  await phone.see('是否有基础：零基础');
});

test('a learner reads the offers, reaches a shop and closes the consultation', async ({ phone }) => {
  await phone.open('RecommendTraining');
  await phone.tapAll('我的发布', /^所在城市/);
  await phone.see('已有2个培训班提供了招生信息');
  await phone.tapAll('查看详情', '联系方式');
  await phone.see('今天还可查看4个招生信息');
  // Playwright would click the centre; the position moves the click to the left edge, clear of the
  // popup's content.
  await phone.label('关闭弹窗').click({ position: { x: 10, y: 200 } });
  await phone.tap('返回');
  await phone.tap('关闭咨询');
  await phone.expectScreen('StudyTattoo');
  await phone.see('已关闭');
});

test('a signed tattooist publishes a class, and a second post comes too soon', async ({ phone, page }) => {
  // Installed before the screen opens, so that the page's timers run on it. It starts at the
  // current time, which lets the year below come from Node's own clock.
  await page.clock.install();
  await phone.open('RecommendTraining', { user: 'tattooist' });
  await phone.tap('发布招生');
  await confirmLetter(phone, '培训班招生');
  await phone.tap('选择日期');
  const offset = (wheel: string) => phone.label(wheel).evaluate(({ scrollTop }) => scrollTop);
  const year = new Date().getFullYear();
  // Rows are 36 pixels high and begin at 1970, so 2030 would rest at 60 × 36 = 2160.
  await expect.poll(() => offset('年份')).toBe((year - 1970) * 36);
  await phone.label('年份').hover();
  // 20 pixels is more than half a row, so the wheel snaps on to the next year.
  await page.mouse.wheel(0, 20);
  await expect.poll(() => offset('年份')).toBe((year + 1 - 1970) * 36);
  await phone.tap('确定');
  await phone.see(`${year + 1}年1月1日`);
  await phone.tapAll('选择收费模式', '统一收费', '选择店内主讲老师', '阿澈');
  await phone.field('招生人数').fill('6');
  await phone.field('课程介绍').fill('水墨纹身入门');
  await phone.tap('发布');
  await phone.see('符合你要求的纹身爱好者会主动联系你');

  await phone.open('TattooRelease', { user: 'tattooist' });
  await phone.see(`开班时间：${year + 1}年01月01日`);
  await phone.tap('再次发布');
  await confirmLetter(phone, '招收学徒');
  await phone.tapAll('选择收徒名额', '2个', '选择店内授课老师', '十一', '选择收费方式', '免费');
  await phone.field('收徒说明').fill('周末来店');
  await phone.tap('发布');
  // The second post is refused with a notice, and the form must keep its text once that is
  // dismissed.
  await phone.see('系统提示');
  await phone.tap('我知道了');
  await expect(phone.field('收徒说明')).toHaveValue('周末来店');
});

test('a shop edits, refreshes and deletes its post', async ({ phone }) => {
  await phone.open('TattooRelease');
  await phone.tap('编辑');
  await phone.field('招生人数').fill('12');
  await phone.tap('发布');
  await phone.see('招生人数：12');
  await phone.tap('刷新');
  // Lets the first refresh finish, so that the second one meets the waiting period it began.
  await phone.settle();
  await phone.tap('刷新');
  await phone.expectToast('7天后才能再次刷新');
  await phone.tapAll('删除', '确定', '确认删除');
  await phone.seeNo('招生人数：12');
});

test('a shop answers a learner, and turns the WeChat reminder on', async ({ phone, page }) => {
  await phone.open('AdmissionsAssistant');
  await phone.tap('联系Ta', 1);
  await phone.tapAll('查看微信', '复制');
  await phone.expectToast('复制成功');
  await phone.label('关闭弹窗').click({ position: { x: 10, y: 200 } });
  await phone.tapAll('发送招生信息', '请勾选发送此条招生信息', '发送');
  await phone.see(/^已发送（\d+\/10）$/);
  await phone.see('已有1个培训班提供了招生信息');
  expect(await phone.calls('HXUtils.sendRecruitApprenticeMessage')).toHaveLength(1);

  await phone.tapAll('返回', '提醒设置');
  const weChat = page.getByRole('switch', { name: '微信提醒' });
  await weChat.click();
  await expect(weChat).toBeChecked();
});

test("the day's views run out", async ({ phone }) => {
  await phone.open('none', { user: 'fan' });
  // Five views are allowed: the first post leaves 4, the fifth leaves 0, and the sixth gets the
  // toast instead.
  for (let post = 1; post <= 6; post++) {
    await phone.openOver('TrainingDetail', { _id: `admission-${post}` });
    await phone.settle();
    await phone.tap('联系方式');
    if (post < 6) await phone.see(`今天还可查看${5 - post}个招生信息`);
  }
  await phone.expectToast('您的今天查看微信次数已用完，请明天再试');
  await phone.seeNo('联系微信');
});

test('the mine page leads to the tabs of own posts, where a deleted manuscript is gone', async ({
  phone,
  page,
}) => {
  await phone.open('RNMine', { user: 'fan' });
  await phone.tap('我的咨询');
  await expect(page.getByRole('tab').filter({ visible: true })).toHaveText(['纹身咨询', '学纹身咨询']);

  await phone.open('RNMine', { user: 'tattooist' });
  await phone.tap('我发布的');
  await expect(page.getByRole('tab').filter({ visible: true })).toHaveCount(8);
  await phone.tap('手稿');
  await phone.tap('双鱼');
  await phone.tapAll('删除', '确定');
  await phone.expectScreen('MyFeedsWrapper');
  // Waiting for a manuscript that remains proves the list has loaded; an empty list would pass the
  // next check too.
  await phone.see('千里江山');
  await phone.seeNo('双鱼');
});
