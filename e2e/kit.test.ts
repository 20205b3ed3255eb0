/*
 * Checks the behaviour that screens have in common: lists, forms with pictures, comments, the year
 * wheel and buttons that open a screen. The tests replace replies of the server or answers of the
 * host, then compare the requests and calls that result, since a repeated or premature request
 * would not show on the screen. Arrays such as `asked`, `posts` and `sent` are filled by handlers
 * while the page runs. They must therefore be set up before the action they are to record, and are
 * polled where the request may still be on its way.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const COMMENT_FIELD = '写下你的评论...';

/**
 * The answer of the picture picker is one string with the addresses joined by "#": a count of 2
 * gives "…/cdn/sample-1#…/cdn/sample-2".
 */
const samples = ({ origin }: Phone, count: number) =>
  Array.from({ length: count }, (_, n) => `${origin}/cdn/sample-${n + 1}`).join('#');

/** The bodies of the PUT requests from now on, by which posts and comments are sent. */
function watchSubmits({ page }: Phone) {
  const bodies: URLSearchParams[] = [];
  page.on('request', (request) => {
    if (request.method() === 'PUT') bodies.push(new URLSearchParams(request.postData() ?? ''));
  });
  // Returned while still empty; the listener goes on adding to this same array, so a caller reads
  // it after the action.
  return bodies;
}

test('a list loads, pages and refreshes, and only a failed first load takes its place', async ({ phone }) => {
  // Names run from 用户1 to 用户25. With pages of 20, the second one holds just five and ends the
  // list.
  const blocked = Array.from({ length: 25 }, (_, n) => ({
    userInfo: { userId: n, nickname: `用户${n + 1}` },
  }));
  const asked: number[] = [];
  let isDown = true;
  let gate = Promise.resolve();
  await phone.page.route('**/users/black/list*', async (route) => {
    const index = Number(new URL(route.request().url()).searchParams.get('index'));
    // The reply is settled before the gate is awaited, so changing `isDown` later does not alter a
    // request that is already held.
    const reply = isDown ? { status: 500, json: {} } : { json: { data: blocked.slice(index, index + 20) } };
    asked.push(index);
    await gate;
    await route.fulfill(reply);
  });
  const pull = () => phone.drag([187, 200], [187, 400]);

  await phone.open('BlackList');
  await phone.see('加载失败');

  // The executor runs at once, so `release` is the resolver by the time of the tap. Holding the
  // reply keeps the loading text on screen long enough to be seen.
  let release = () => {};
  gate = new Promise((resolve) => (release = resolve));
  isDown = false;
  await phone.tap('重试');
  await phone.see('加载中...');
  release();
  await phone.see('用户20');
  await phone.settle();
  // The failed load and its retry both ask from 0. A 20 here would mean that the next page was
  // fetched without any scrolling.
  expect(asked).toEqual([0, 0]);

  await phone.scroll(5000);
  await phone.see('用户25');
  await phone.see('没有更多数据');
  expect(asked).toEqual([0, 0, 20]);

  isDown = true;
  await phone.scroll(-5000);
  // The pull counts as a refresh when the list is at its top, so the first row has to be wholly in
  // view before the drag.
  await expect(phone.text('用户1')).toBeInViewport({ ratio: 1 });
  await pull();
  await expect.poll(() => asked).toEqual([0, 0, 20, 0]);
  await phone.settle();
  // 用户25 came with the second page. Its presence shows that a failed refresh leaves the loaded
  // rows alone.
  await phone.see('用户25');

  isDown = false;
  await pull();
  // A refresh that succeeds starts over with the first 20 rows, so the last name must go.
  await phone.seeNo('用户25');
  await phone.see('用户1');
});

test('where most records are deleted, a list loads on until it fills the screen', async ({ phone }) => {
  const asked: number[] = [];
  await phone.page.route('**/users/followings/list*', async (route) => {
    const index = Number(new URL(route.request().url()).searchParams.get('index'));
    asked.push(index);
    // Two of 20 records are real and the rest null, so four pages give eight rows. The index still
    // moves on by 20, the number of records received, and not by the two that are shown.
    const shops = Array.from({ length: 20 }, (_, n) => (n < 2 ? { _id: index + n, name: '青石' } : null));
    await route.fulfill({ json: { data: { list: shops } } });
  });
  await phone.open('AttentionCompanyList');
  await expect.poll(() => asked).toEqual([0, 20, 40, 60]);
});

test('a form takes nine pictures, and submits once it is valid and all are stored', async ({ phone }) => {
  const posts = watchSubmits(phone);
  await phone.open('PublishTopic');
  for (const count of [7, 2]) {
    await phone.answer('SelectImages.select', samples(phone, count));
    await phone.tap('添加图片');
  }
  await expect(phone.label('删除图片')).toHaveCount(9);
  await expect(phone.label('添加图片')).toHaveCount(0);
  // The first argument is how many pictures may still be chosen: 9 at the start, then 9 - 7 = 2.
  // With nine in place the button itself is gone.
  expect((await phone.calls('SelectImages.select')).map(([most]) => most)).toEqual([9, 2]);

  await phone.tap('发布');
  await phone.expectToast('请选择话题');
  await phone.tap('添加圈子');
  await phone.tap('复古美式');
  await phone.expectScreen('PublishTopic');

  let uploads = 0;
  await phone.page.route('**/upload', async (route) => {
    // The first upload passes and the second is held until the progress reads 1/9, then fails. The
    // form must keep its nine pictures and send no post, so that the user can simply try again.
    if (++uploads !== 2) return route.continue();
    await phone.see('上传图中...1/9');
    return route.fulfill({ status: 500 });
  });
  await phone.tap('发布');
  await phone.expectToast('第2上传失败，请重试或者查看网络！');
  await expect(phone.label('删除图片')).toHaveCount(9);
  expect(posts).toEqual([]);

  await phone.tap('发布');
  await expect.poll(() => phone.calls('navigator.getBack')).toHaveLength(2);
  // One post with nine pictures in it: the failed attempt has left nothing behind, and the second
  // try brought the full set.
  expect(posts.map((post) => post.getAll('image_urls[]').length)).toEqual([9]);
});

test('a comment takes text, an emoji, a sticker and a photo', async ({ phone }) => {
  const comments = watchSubmits(phone);
  await phone.open('FeedDetail', { params: { _id: ids.feeds.noComments } });
  await phone.see('收藏');
  await phone.answer('SelectImages.select', samples(phone, 1));
  await phone.tap(COMMENT_FIELD);
  await phone.field(COMMENT_FIELD).fill('好看');
  for (const label of ['表情', '白眼', '贴纸', '定稿', '添加图片']) await phone.tap(label, -1);
  await expect(phone.label('删除图片')).toHaveCount(2);
  await phone.tap('发送');
  await phone.see('1条评论');

  // The emoji travels inside the text as [白眼]. The sticker and the photo share one list, the first
  // as the address of its image and the second as a number.
  expect(comments.map((comment) => [comment.get('content'), ...comment.getAll('image_urls[]')])).toEqual([
    [
      '好看[白眼]',
      expect.stringMatching(/\/emotions_owl_dinggao_100x100_new\.png$/),
      expect.stringMatching(/^\d+$/),
    ],
  ]);
});

for (const [who, userInfo, screen] of [
  ['a tourist', {}, 'TouristLogin'],
  ['a user without a phone', { userId: ids.users.fan, sector: 10, noBindPhone: true }, 'BindPhoneInput'],
] as const) {
  test(`the comment of ${who} leads to ${screen}, and is not sent`, async ({ phone }) => {
    const comments = watchSubmits(phone);
    await phone.open('FeedDetail', { params: { _id: ids.feeds.noComments } });
    await phone.see('收藏');
    await phone.answer('UMOneKeyLogin.oneKeyLogin', '1');
    await phone.tap(COMMENT_FIELD);
    await phone.field(COMMENT_FIELD).fill('好看');
    // The user is swapped after the comment has been typed, so it is the sending that has to
    // notice the missing login or phone number.
    await phone.page.evaluate((user) => window.host.setState({ userInfo: user }), userInfo);
    await phone.tap('发送');
    await phone.expectPush(screen);
    expect(comments).toEqual([]);
  });
}

test('a year is chosen on a wheel, which settles on the nearest row', async ({ phone }) => {
  await phone.open('AdditionalInfo', { params: { step: 8, edit: true, user: { sector: 30 } } });
  await phone.tap('选择年份');
  const offset = () => phone.label('年份').evaluate(({ scrollTop }) => scrollTop);
  // Rows are 25 pixels high, so the wheel starts on row 25 at 625. Turning it by 70 gives 695, or
  // 27.8 rows, and it must settle on row 28 at 700.
  await expect.poll(offset).toBe(25 * 25);
  // The wheel event goes to whatever lies under the pointer.
  await phone.label('年份').hover();
  await phone.page.mouse.wheel(0, 70);
  await expect.poll(offset).toBe(28 * 25);
  await phone.tap('确定');
  await phone.see('2008年');
});

test('a second tap does nothing while the host is still opening what the first one asked for', async ({
  phone,
}) => {
  for (const [route, button, path, tab] of [
    ['OrderAndIncome', '我的银行卡', '/new/user/info', '订单收入'],
    ['ChangeAddress', '确定', '/new/company/applyUpdateLocation'],
    ['RNShopApproveNew', '立即支付', '/mall/order'],
  ] as const) {
    const sent: string[] = [];
    phone.page.on('request', (request) => request.url().includes(path) && sent.push(request.url()));
    await phone.open(route, { platform: 'android' });
    // Pushes are recorded but not followed, so the screen stays and the second tap has a button to
    // hit.
    await phone.onlyRecordNavigation();
    if (tab) await phone.tap(tab);
    await phone.settle();
    // Drops the requests made while the screen loaded. Emptying the array in place matters,
    // because the listener holds on to it.
    sent.length = 0;
    await phone.tapAgainWhenOpening(button);
    await phone.settle();
    // Two taps must come to one request and one push.
    expect([sent.length, (await phone.calls('navigator.push')).length]).toEqual([1, 1]);
  }
});
