/*
 * Plays the circle's feeds, its topics and the lists around them. Where a tap should reach the
 * server, `causing` ties it to the reply, so a test goes on only after the server has answered.
 * Lists and drags move for a while, so the tests poll positions rather than read them once, and
 * some replace a reply of the server to get rows of a known shape or a refusal.
 */
import type { Locator } from '@playwright/test';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

/** Does something and waits for the reply to the request that it causes. */
async function causing(phone: Phone, address: RegExp, action: () => Promise<unknown>) {
  // The wait is set up before the action starts, as a quick reply would otherwise be missed.
  const [response] = await Promise.all([phone.page.waitForResponse(address), action()]);
  expect(response.ok()).toBe(true);
}

/**
 * More than one row of tabs may have a selected tab, so hidden ones are left out and the first
 * visible one counts.
 */
const shownTab = (phone: Phone) =>
  phone.page.getByRole('tab', { selected: true }).filter({ visible: true }).first();

/**
 * A box at 10, 20 that is 100 wide and 40 high gives [60, 40]. A target without a box gives [0,
 * 0], which is no real place.
 */
async function centreOf(target: Locator): Promise<[number, number]> {
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  return [x + width / 2, y + height / 2];
}

test('a fan browses the square and collects a post through its menu', async ({ phone }) => {
  await phone.open('RNCircle');
  await expect(shownTab(phone)).toHaveText('热门');
  await phone.tap('更多操作');
  await causing(phone, /feeds\/favorites/, () => phone.tap('收藏', -1));
  await phone.see('已收藏');
  // Rows are drawn as they come near, so the end moves away for a while.
  let hasPaged = false;
  // Counts requests that carry `updated=`, which the first load need not have. `||=` keeps the
  // answer once it is true, whatever is requested later.
  phone.page.on('request', (request) => (hasPaged ||= /latest\/hot\/fans.*updated=/.test(request.url())));
  // Each round scrolls another 3000 points before it looks, so the poll itself drives the list
  // onwards.
  await expect.poll(() => phone.scroll(3000).then(() => hasPaged), { intervals: [100] }).toBe(true);

  await causing(phone, /feeds\/latest\/\?/, () => phone.tap('实时'));
  await causing(phone, /city\/latest\/list.*city=330100/, () => phone.tap('杭州市'));
  await phone.tap('取消');
  await phone.see('同城动态');
  await phone.tap('关注');
  await phone.see('发布了新动态');
});

for (const [obstacle, post] of [
  ['texts that shrank after their first layout', { content: '很长的故事。'.repeat(60) }],
  ['rows so tall that it was not drawn', { image_urls: times(3, () => 'https://cdn.test/tall.jpg') }],
] as const)
  test(`the hot list jumps to its ninth row, past ${obstacle}`, async ({ phone }) => {
    // The long text goes to posts 0 to 3, and the rest stay short. The tall pictures go to all
    // twenty posts.
    const data = times(20, (n) => ({
      _id: `post-${n}`,
      userInfo: { nickname: `作者${n}` },
      content: '短句',
      ...(n < 4 || 'image_urls' in post ? post : undefined),
    }));
    await phone.page.route(/latest\/hot/, (route) => route.fulfill({ json: { data } }));
    await phone.open('RNCircle');
    await phone.see('作者0');
    await phone.settle();
    // Post 6 has six posts and two blocks before it, which makes it the ninth row.
    await phone.page.evaluate(() => window.host.fire('circleChangeTabThenScrollToIndex', { tabIndex: 1 }));
    // Two of the first rows are recommend blocks. The list starts 94 below the top of the screen.
    await expect.poll(async () => (await phone.text('作者6').boundingBox())?.y).toBeLessThan(130);
    // The poll may catch the row while it is still moving. After settling it must lie between 94
    // and 130, neither hidden under the top of the list nor too far down.
    await phone.settle();
    expect((await phone.text('作者6').boundingBox())?.y).toBeGreaterThan(94);
  });

test('a fan joins a circle, and drags the joined circles into order', async ({ phone }) => {
  await phone.open('RNCircle');
  await phone.tap('圈子');
  await phone.see('我加入的圈子');
  await phone.page.getByText('我加入的圈子').locator('..').getByText('查看全部').click();
  await phone.tap('复古美式');
  await phone.expectScreen('TopicList');
  await causing(phone, /topic\/getPage/, () => phone.tap('+ 加入'));
  await phone.see('已加入');
  await phone.tap('返回');

  // The circle now stands in two places, its old one and among the joined ones, and the drag below
  // takes the first.
  await expect(phone.text('复古美式')).toHaveCount(2);
  await phone.tap('排序');
  const [joined, third] = [phone.text('复古美式').first(), phone.text('第一次纹身').first()];
  // Hovering may scroll the circle into view, so the places are measured after it and before the
  // button goes down.
  await joined.hover();
  const [from, to] = [await centreOf(joined), await centreOf(third)];
  // The button is held without moving until the circle has been picked up; moving sooner might not
  // count as a drag of it.
  await phone.page.mouse.down();
  // The wobble moves it too, but less than being picked up.
  await expect.poll(async () => (await centreOf(joined))[1]).toBeGreaterThan(from[1] + 9);
  // The circles may not make room at the first move.
  await expect
    .poll(async () => {
      // The move is repeated in each round until the third circle has gone more than 50 points to
      // the left.
      await phone.page.mouse.move(...to);
      return (await centreOf(third))[0];
    })
    .toBeLessThan(to[0] - 50);
  await phone.page.mouse.up();

  // Set up before the tap, because the order is sent while `causing` waits for the list that is
  // loaded again.
  const saving = phone.page.waitForRequest(/moveUserTopic/);
  await causing(phone, /topic\/getAll/, () => phone.tap('完成'));
  const rank = JSON.parse(new URL((await saving).url()).searchParams.get('rank') ?? '');
  // The new order travels as JSON in the address. The circle was dropped on the third one's place
  // and has to be saved with index 3.
  expect(rank).toContainEqual({ topicId: ids.topics.notJoined, index: 3 });
  await phone.expectScreen('CircleClassify');
});

test('a post into a new circle ends on the reloaded latest tab', async ({ phone }) => {
  await phone.open('RNCircle', { platform: 'android' });
  await phone.tap('发布');
  await phone.tap('好的');
  await phone.tap('复古美式');
  await phone.expectPush('CreateSquare');
  await phone.field('这一刻的想法…').fill('第一只燕子飞到手臂上了');
  await phone.tap('发布');
  await phone.see('您已成功发布动态到圈子“复古美式”');
  await phone.tap('返回');
  // The post was started from the circle's home, and going back has to land on another tab than
  // the one it opens with.
  await expect(shownTab(phone)).toHaveText('实时');
  await phone.see('第一只燕子飞到手臂上了');
});

test('the following updates show their guide once, and lead to what they are about', async ({ phone }) => {
  await phone.open('AttentionMessages');
  await phone.tap('我知道了');
  // Opened a second time without closing any guide, so a guide shown again would be in the way of
  // the taps or be found by the last check.
  await phone.open('AttentionMessages');
  for (const [target, screen] of [
    [/个赞$/, 'FeedDetail'],
    ['野火', 'User'],
    [/张图$/, 'PicturesDetail'],
    [/^【话题】/, 'QuestionAndAnswer'],
    ['￥399', 'SalesDetail'],
    ['满1000减200', 'RNShop'],
    [/^店铺：/, 'ShopWorks'],
    [/^来自图集：/, 'ImageDetail'],
    ['查看话题', 'QuestionAndAnswer'],
  ] as const) {
    await phone.tap(target);
    await phone.expectScreen(screen);
    // The new screen has to settle before it is left, or the next target might be tapped while
    // screens still change.
    await phone.settle();
    await phone.page.evaluate(() => window.host.core.screens.back());
  }
  await phone.seeNo('我知道了');
});

for (const route of ['MoreBestTattoo', 'RecommendTattooList']) {
  test(`a card of ${route} is liked and collected`, async ({ phone }) => {
    await phone.open(route);
    // Matches a card that is not yet liked, such as `12赞`. Once liked it reads `已赞`, which has no
    // digits.
    await causing(phone, /detail\/like/, () => phone.tap(/^\d+赞$/));
    await expect(phone.text('已赞').first()).toBeInViewport();
    await phone.tap('收藏');
    await phone.see('您已收藏成功');
    // The notice has to go away by itself, as nothing is tapped in between.
    await phone.seeNo('您已收藏成功');
  });
}

test('a circle of tattooists refuses a fan’s post, and a refused join changes nothing', async ({ phone }) => {
  // The join never reaches the server. The toast checked below has to show the `msg` of this
  // reply, and the button must not change to joined.
  await phone.page.route(/topic\/follow/, (route) =>
    route.fulfill({ status: 403, json: { msg: '暂时不能加入' } }),
  );
  await phone.open('TopicList', { params: { topicId: ids.topics.tattooistsOnly } });
  await phone.tap('发帖参与圈子');
  await phone.tap('我知道了');
  await phone.expectToast('此话题只有纹身师能发布');
  await phone.tap('+ 加入');
  await phone.expectToast('暂时不能加入');
  await phone.seeNo('已加入');
});
