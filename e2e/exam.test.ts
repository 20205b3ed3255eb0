import { expect, test } from './support/test';

test('a lesson is found by its category, watched, and marked on return', async ({ phone, page }) => {
  let loads = 0;
  page.on('request', (request) => (loads += Number(request.url().includes('/class/detail'))));
  await phone.open('HomeTab');
  await phone.tapAll('目录', '入门基础', '转印与定位：让图贴着身体走', '开始学习', '原理讲解');
  await phone.expectPush('CourseDetail', { chapterIndex: 2 });
  await phone.tap('返回');
  await phone.see('上次学习');
  expect(loads).toBe(2);

  await phone.settle();
  await phone.scroll(600);
  await expect.poll(async () => (await phone.text('课程目录').boundingBox())?.y).toBeLessThan(110);
  await phone.open('StudyRecordList');
  await phone.see('转印与定位：让图贴着身体走');
});

test('classes are found by teacher and by history', async ({ phone }) => {
  await phone.open('HomeTab', { platform: 'android' });
  await phone.tap('陈墨');
  await phone.see('主讲课程');
  await phone.tap('消毒流程与工作台布置');
  await phone.see('课程概述');

  await phone.open('HomeTab');
  await phone.tap('学习记录');
  await phone.see(/^\d{4}年 \d\d月\d\d日$/);
  await phone.tap('东方传统的构图与规矩');
  await phone.see('上次学习');
});

test('a tourist and a tattooist without the right get no lesson', async ({ phone }) => {
  const params = { _id: 'tattoo-class-2' };
  await phone.open('ClassDescription', { user: 'tourist', params });
  await phone.tapAll('课程目录', '原理讲解');
  await phone.expectPush('TouristLogin');

  await phone.open('ClassDescription', { user: 'tattooist', params });
  await phone.answer('NativeUtils.openWeixin', undefined);
  await phone.tapAll('课程目录', '原理讲解', '联系客服', '复制', '已复制，打开微信');
  await expect.poll(() => phone.calls('NativeUtils.openWeixin')).toHaveLength(1);
  expect(await phone.calls('navigator.push')).toEqual([]);
});

test('a tattooist studies, sits the exam and looks at the mistakes', async ({ phone, page }) => {
  test.slow();
  await page.clock.install();
  await phone.open('RNMine', { user: 'tattooist' });
  await phone.tapAll('卫生考试', '我知道了！', '工作区域的清洁与消毒');
  for (const percent of [20, 40, 60, 80]) {
    await phone.see(`已学${percent}%`);
    await phone.see(/^请认真阅读/);
    await page.clock.fastForward(90_000);
    await phone.tap('下一章');
  }
  await phone.tap('立即参加考试');

  // The first is left open, and the second is wrong.
  const answers = [
    '酒精浸泡后再用',
    '压力蒸汽灭菌',
    '洗手并更换手套',
    '连同色料杯一起丢弃',
    '每位顾客之后',
    '短时间淋浴',
  ];
  await phone.see('1/8');
  for (const answer of answers) await phone.tapAll('下一题', answer);
  await phone.tap('下一题');
  await phone.see('8/8');
  await phone.tapAll('B', '提交');
  await phone.expectToast('还有题未答，请点击答题卡查看！');
  await phone.tapAll('答题卡', '未答', '乙型肝炎', '答题卡', '8', '提交');

  await page.route('**/question/tabs*', (route) => route.fulfill({ status: 500, json: {} }), { times: 1 });
  await phone.tap('确定');
  await phone.expectToast('提交失败，请重试！');
  await phone.tap('确定');
  await phone.see('88');

  await phone.tapAll('查看错题', '2');
  await expect(phone.label('正确答案C')).toBeVisible();
  await phone.tap('返回');
  await phone.expectScreen('WrongQuestionSheet');
  await phone.settle();
  await phone.tap('返回');
  await phone.see('已通过官方卫生考试');
});
