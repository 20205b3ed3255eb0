/*
 * Follows job posts and second-hand offers from the lists to the forms and back. The helpers at
 * the top fill fields by label, choose sample pictures and publish a job wish; the tests add the
 * taps around them and check where the app lands. A published post is looked for in the list
 * afterwards, which shows that it was stored and not just accepted by the form. Calls into the
 * native side are answered and recorded by the fixture, so they can be checked without a real
 * phone.
 */
import { times } from '@sandbox/seed/lists';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

async function fill(phone: Phone, fields: Record<string, string>) {
  for (const [label, text] of Object.entries(fields)) await phone.field(label).fill(text);
}

/**
 * With a count of 3 this taps 示例图片 1, 示例图片 2, 示例图片 3 and then 完成, so the count must not exceed the
 * samples that the picker offers.
 */
async function addPictures(phone: Phone, count: number) {
  await phone.tap('添加图片');
  await phone.tapAll(...times(count, (n) => `示例图片 ${n + 1}`), '完成');
}

/**
 * One city and two whole provinces are chosen, three entries within the limit of five; a province
 * taken with 全部 is shown by its own name. The experience text is a parameter so that a second wish
 * can be told from the first.
 */
async function publishWish(phone: Phone, experience: string) {
  await phone.tapAll('发布', '我要求职', '选择应聘职位', '店经理', '请选择意向城市，最多5个');
  await phone.tapAll('南京市', '河北省', '全部', '山西省', '全部', '确定');
  await phone.see('南京市、河北省、山西省');
  await fill(phone, { 期望待遇: '面议', 工作经验: experience, 手机号码: '13900001111' });
  await addPictures(phone, 3);
  await phone.tap('发布');
}

test('a tattooist finds a job by city and position, and reaches the shop', async ({ phone }) => {
  await phone.open('TreasureBox', { user: 'tattooist' });
  await phone.tap('求职招聘');
  // A scroll brings in another page and makes the list longer, so one is not enough. The block is
  // repeated until the end mark shows, and the short timeout of 300 ms keeps a round without it
  // brief.
  await expect(async () => {
    await phone.scroll(20_000);
    await expect(phone.text('没有更多数据')).toBeVisible({ timeout: 300 });
  }).toPass();

  await phone.tapAll('城市', '成都市', '职位');
  await phone.tap('店经理', -1);
  await phone.seeNo('陈墨');
  await phone.tap(/^要求\s+带过五人/);
  await phone.see(/^成都市·锦江区 镋钯街46号附3号 距您2.35km$/);
  // The answers must be set before the taps below, which call these methods.
  for (const method of ['openWeixin', 'callWithPhoneNumber'])
    await phone.answer(`NativeUtils.${method}`, true);
  await phone.tapAll('微信', '复制', '打开微信', '电话');
  // One recorded call with one argument, the number to dial.
  expect(await phone.calls('NativeUtils.callWithPhoneNumber')).toEqual([['13800010007']]);
  await phone.tap(/距您/);
  await phone.see('店铺位置');
  await phone.tapAll('返回', '私聊');
  await phone.expectPush('Chat', { userId: '10007' });
  await expect(phone.field('请输入消息...')).toBeVisible();
});

test('the city panel leads to the four plain lists', async ({ phone }) => {
  await phone.open('JobsWrapper');
  for (const [tab, range, route] of [
    ['招聘', '同城', 'SameCityRecruits'],
    ['招聘', '全国', 'Recruits'],
    ['求职', '同城', 'SameCityJobs'],
    ['求职', '全国', 'Jobs'],
  ] as const) {
    // The count must start with a digit from 1 to 9, so "同城 共12条招聘信息" matches and a count of 0
    // does not. An empty list therefore fails here, before it is opened.
    await phone.tapAll(tab, '城市', new RegExp(`^${range} 共[1-9]\\d*条${tab}信息$`));
    await phone.expectScreen(route);
    await phone.see('联系方式');
    // The next round looks for its tab on JobsWrapper, so each round has to end there.
    await phone.tap('返回');
    await phone.expectScreen('JobsWrapper');
  }
});

test('an owner opens the recruitment service and publishes', async ({ phone }) => {
  await phone.open('JobsWrapper', { user: 'owner', platform: 'android' });
  await phone.tapAll('发布', '我要招聘', '开通', '去发布', '选择招聘职位', '客服');
  await fill(phone, { 薪资待遇: '底薪六千', 职位要求: '会拍照\n爱聊天', 手机号码: '13900001111' });
  await addPictures(phone, 4);
  await phone.tap('发布');
  await phone.expectPush('job', { index: 0 });
  // The line break typed into the requirements must survive as white space between the two
  // phrases, which `\s` accepts.
  await phone.see(/^要求\s+会拍照\s爱聊天$/);
});

test('a job wish ends on its tab, and a second one comes too soon', async ({ phone }) => {
  await phone.open('JobsWrapper');
  await publishWish(phone, '管过三年店');
  await phone.expectPush('job', { index: 1 });
  await phone.see(/^城市\s+南京市、河北省、山西省$/);

  await publishWish(phone, '再发一条');
  await phone.see('系统提示');
  await phone.tap('我知道了');
  // The refusal must leave the form as it was. Publishing again without retyping then meets the
  // same message.
  await expect(phone.field('工作经验')).toHaveValue('再发一条');
  await phone.tap('发布');
  await phone.see('系统提示');
});

test('a poster edits, refreshes and deletes a post, and asks for a top placement', async ({ phone }) => {
  await phone.open('JobsWrapper');
  await phone.tapAll('我的发布', '编辑');
  await fill(phone, { 期望待遇: '四六分成' });
  await phone.tap('发布');
  await phone.see(/^薪资\s+四六分成$/);
  // The button's text changes once the refresh is done, and tapping it under its new name brings
  // up the weekly limit.
  await phone.tapAll('刷新', '已刷新');
  await phone.see(/求职信息每周只能刷新一次/);
  await phone.tapAll('确定', '置顶');
  await phone.see('quorlin_renzheng');
  await phone.tapAll('关闭', '删除', '确认删除');
  await phone.see('没有更多数据');
});

test('a seller is found in the city, and a new post shows in both lists', async ({ phone }) => {
  await phone.open('secondHand');
  await phone.tapAll('展开', '收起');
  await phone.see('全文');
  await phone.tapAll('同城二手交易', '一体针 1203RL 两盒');
  await phone.see('商品详情');
  await phone.seeNo('展开');
  await phone.tap('联系Ta');
  await phone.see('quorlin_10017');
  await phone.tapAll('关闭', '返回');
  await phone.expectScreen('SameCitySecondHand');

  await phone.tapAll('发布闲置', '请选择所在城市', '浙江省', '杭州市');
  await fill(phone, {
    产品名称: '转印机',
    购买时间: '去年',
    购买价格: '900',
    转让价格: '400',
    其他说明: '自提',
    手机: '139',
  });
  await addPictures(phone, 1);
  await phone.tap('发布');
  await phone.expectScreen('SameCitySecondHand');
  await phone.see('转印机');
  // The post was made from the city list. Going back checks that the list beneath, opened before
  // the post existed, has it too.
  await phone.tap('返回');
  await phone.expectScreen('secondHand');
  await phone.see('转印机');
});

test('without real-name approval the second-hand form can only be left', async ({ phone }) => {
  await phone.open('secondHand', { user: 'fan' });
  await phone.tap('发布闲置');
  await phone.see(/通过实名认证才可发布信息/);
  // A trial click makes Playwright's checks for a clickable element without clicking. If the
  // button stays barred for 500 ms, the promise rejects, which is the expected result.
  await expect(phone.text('发布').click({ trial: true, timeout: 500 })).rejects.toThrow();
  await phone.tap('取消');
  await phone.expectScreen('secondHand');
});
