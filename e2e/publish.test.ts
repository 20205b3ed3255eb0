/*
 * Walks the forms that publish something (posts, topic answers, consultations and shows) as a user
 * would, and judges the outcome by the screen, by the calls the host recorded and by the requests
 * sent. Within a test the order of steps matters, since each tap acts on the screen that the one
 * before it left. The servers keep what was posted, so a later part of a test can read it as
 * another user.
 */
import { hostStateFor } from '@sandbox/seed/hostState';
import { CAPTCHA } from '@sandbox/seed/personas';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const IDEA = '这一刻的想法…';

/**
 * The picker must be open already. Its pictures are numbered from 1, so a count of 2 taps 示例图片 1
 * and 示例图片 2, and 完成 then hands both to the form.
 */
async function pickPictures(phone: Phone, count: number) {
  for (let n = 1; n <= count; n++) await phone.tap(`示例图片 ${n}`);
  await phone.tap('完成');
}

test('a post with emoji, pictures and a mention goes into a circle not yet joined', async ({ phone }) => {
  await phone.open('PublishFeed');
  await phone.see(/^圈子严禁/);
  await phone.field(IDEA).click();
  await phone.tap('关闭提示');
  await phone.field(IDEA).fill('今天收工');
  await phone.tap('打开表情');
  await phone.tap('白眼');
  await phone.tap('白眼');
  // The field shows an emoji as its name in brackets, once per tap and behind the text already
  // there. What is sent differs: the feed read back below has /{baiyan} in place of each [白眼].
  await expect(phone.field(IDEA)).toHaveValue('今天收工[白眼][白眼]');
  await phone.tap('添加图片');
  await pickPictures(phone, 2);
  await phone.tap('未选择圈子');
  await phone.tap('复古美式');
  await phone.tap('提到的纹身师');
  await phone.tap('苏青鸾');
  // The mention is chosen on a screen of its own, so the form has to be back on top before 发布 is
  // tapped.
  await phone.expectScreen('PublishFeed');
  await phone.tap('发布');
  await phone.expectScreen('JoinCircleSuccess');

  const latest = await phone.page.request.get(`${phone.origin}/api/new/feeds/latest`);
  // Other fields of the feed are ignored, but arrays must agree in length: exactly two pictures
  // and one mention. The new post is expected at index 0, the newest first.
  expect((await latest.json()).data[0]).toMatchObject({
    type: 9,
    content: '今天收工/{baiyan}/{baiyan}',
    image_urls: [expect.stringContaining('/cdn/'), expect.stringContaining('/cdn/')],
    atUserList: [{ nickname: '苏青鸾' }],
  });
});

test('a failed picture is named, nothing is posted, and the form can be sent again', async ({ phone }) => {
  await phone.open('PublishFeed');
  let uploads = 0;
  // The counter runs on through both tries, so only the second upload of the whole test fails and
  // the retry gets through.
  await phone.page.route('**/upload', (route) =>
    ++uploads === 2 ? route.fulfill({ status: 500 }) : route.continue(),
  );
  const posts: string[] = [];
  // Collects the PUT requests, which stand for the post itself. Uploads do not land here, or the
  // list could not be empty after the first try.
  phone.page.on('request', (request) => request.method() === 'PUT' && posts.push(request.url()));
  await phone.tap('添加图片');
  await pickPictures(phone, 3);
  await phone.tap('发布');
  await phone.expectToast('第2上传失败，请重试或者查看网络！');
  // Read once and without waiting, so it has to follow the toast; earlier, an empty list would
  // prove nothing.
  expect(posts).toHaveLength(0);

  await phone.tap('发布');
  await expect.poll(() => phone.calls('navigator.finishAddFeed')).toHaveLength(1);
  // Five uploads fit two up to the failure and then all three pictures again: the second try does
  // not resume after the first picture. Waiting for the host call first makes both counts final.
  expect([uploads, posts.length]).toEqual([5, 1]);
});

for (const platform of ['ios', 'android'] as const) {
  test(`a first post without a phone ends after the binding, where it began (${platform})`, async ({
    phone,
  }) => {
    await phone.open('InterLocutionList', { platform });
    const app = hostStateFor('fan', phone.origin);
    const userInfo = { ...app.userInfo, phonenum: undefined, noBindPhone: true };
    // The list is open by now, so the host exists, and the form is not, so it mounts for a user
    // who has no phone number yet.
    await phone.page.evaluate((state) => window.host.setState(state), { ...app, userInfo });
    // Given before the form opens, so that the flow goes straight on to typing the number and the
    // code by hand.
    await phone.answer('UMOneKeyLogin.oneKeyLogin', '1');
    await phone.openOver('PublishFeed');
    await phone.field(IDEA).fill('第一条动态');
    await phone.tap('发布');

    await phone.field('输入手机号码').fill('13900005678');
    await phone.tap('获取验证码');
    await phone.see(/等待\d+秒/);
    await phone.field('验证码').fill(CAPTCHA);
    await phone.tap('提 交');
    await expect.poll(() => phone.calls('navigator.finishAddFeed')).toHaveLength(1);
    // Looks at the top of the stack only: binding and form must both have gone for the list to be
    // there.
    await phone.expectScreen('InterLocutionList');
  });
}

test('a topic is followed, sorted and answered', async ({ phone }) => {
  await phone.open('InterLocutionList');
  await phone.tap('热榜');
  await phone.tap(/^2\.3万热度/);
  await phone.tap('关注话题');
  await phone.expectToast('已关注');
  await phone.tap('最新');
  // Cuts off the two characters 参与 and keeps the number: "参与12" gives 12, and after the answer
  // 参与13 must show. It has to be read before the answer is sent.
  const before = Number((await phone.text(/^参与\d+$/).innerText()).slice(2));
  await phone.tap('参与话题');
  await phone.field(/请发布与话题相关/).fill('毕业那天纹的一只燕子');
  await phone.tap('发布');
  await phone.expectScreen('QuestionAndAnswer');
  await phone.see('毕业那天纹的一只燕子');
  await phone.see(`参与${before + 1}`);
});

test('a fan consults and a tattooist reads it; only a signed shop sees the province', async ({ phone }) => {
  await phone.open('QuestionRecommend');
  await phone.tap('立即咨询');
  await phone.tap('已满18岁');
  await phone.tap('意向时间');
  await phone.tap('想在本年内纹好');
  await phone.field('纹身部位').fill('锁骨');
  await phone.field('想纹什么').fill('一枝桂花');
  await phone.field('微信号码').fill('xiaoman');
  await phone.tap('发布');
  await phone.tap('同城纹身师推荐');
  await phone.expectPush('listRecommendTattooer', { region: '330100' });
  await phone.tap('返回');
  // Comes before the check for absence, which would also pass on a page that has drawn nothing
  // yet.
  await phone.see('想纹什么：一枝桂花');
  await phone.seeNo('还未发布任何咨询信息，快去发布吧');

  // A fresh page for another user, who finds the consultation that the fan has just published.
  await phone.open('QuestionsWrapper', { user: 'owner' });
  await phone.tap('想纹什么：一枝桂花');
  await phone.see('咨询详情');
  await phone.tap('返回');
  await phone.tap('同省咨询');
  await phone.see('同省纹身咨询');

  await phone.open('QuestionsWrapper', { user: 'staff' });
  await phone.tap('同省咨询');
  await phone.see('只有签约店铺的纹身师才能查看同省咨询');
});

test('shows are browsed, liked and published by role', async ({ phone }) => {
  await phone.open('RNFansShow');
  await phone.tap('点赞');
  await phone.see('已赞');

  // Gives undefined while the button has no box, which lets the polls below simply try again.
  const buttonLeft = async () => (await phone.label('发布').boundingBox())?.x;
  await phone.drag([187, 600], [187, 300]);
  // That is 333, against 260 after the opposite drag: moving the list up shifts the button 73 to
  // the right, and moving it down brings it back.
  await expect.poll(buttonLeft).toBe(375 - 107 + 65);
  await phone.drag([187, 300], [187, 500]);
  await expect.poll(buttonLeft).toBe(375 - 107 - 8);

  await phone.tap('切换为双列');
  await expect(phone.label('取消点赞').first()).toBeVisible();
  // The wait starts before the scroll, or a quick request could be missed. An index from 1 to 9 up
  // front rules out the first page, whose index would be 0.
  const nextPage = phone.page.waitForRequest(/showFans\/list.*index=[1-9]/);
  await phone.scroll(100);
  await nextPage;
  await phone.drag([100, 300], [100, 450]);
  await phone.tap('发布');
  await pickPictures(phone, 1);
  await phone.expectScreen('RNIssueShow');
  await phone.tap('发布');
  await phone.tap('投稿成功');
  await phone.tap('买家秀');
  await phone.tap('发布');
  // The same 发布 led to RNIssueShow before 买家秀 was chosen; for the tattooist below it ends at
  // ReleaseChoose.
  await phone.expectScreen('ShowTattooRelease');

  await phone.open('RNFansShow', { user: 'tattooist', platform: 'android' });
  await phone.tap('发布');
  await phone.tap('可提升人气');
  await phone.tap('添加图片');
  await pickPictures(phone, 1);
  await phone.tap('发布');
  await phone.expectScreen('ReleaseChoose');
});
