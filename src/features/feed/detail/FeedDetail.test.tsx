/*
 * Opens the detail page of a post in the sandbox and checks what it shows, sends and pushes for a
 * fan, a tourist and staff. `serve` replaces the answer of the detail request, and a test that
 * needs exact counts or a known author calls it before opening the page. Held requests stand for a
 * slow server: the test taps while they are open, releases them, and then counts what was sent.
 */
import { FlatList } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { Feed } from '@/app/records/feed';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  emit,
  hear,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  screen,
  scrollTo,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';
import { openFeed } from '../actions/open';
import { fireAbout } from '../actions/eventSubject';

const DETAIL = 'GET /new/feeds/common/detail';
const LIKE = 'POST /new/feeds/detail/like';
const FOLLOW = 'POST /new/followers';
const params = { _id: ids.feeds.rich };

/**
 * `feed` is spread last, so a `userInfo` in it replaces the default author as a whole.
 */
const serve = (feed: Partial<Feed>) =>
  server.reply(DETAIL, { userInfo: { userId: ids.users.freelancer, nickname: '作者' }, ...feed });

// The scroll spy sits on the prototype that all lists share, so it must not outlast its test.
afterEach(() => jest.restoreAllMocks());

test('the host opens it for a card, and for a hot comment, to which it scrolls once', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
  await launch();
  openFeed(params);
  await settle();
  navigation.push('HotCommentToFeedDetail', {
    ...params,
    commentId: ids.comments.byFan,
    needScrollToIndex: true,
  });
  await settle();
  expect(stack()).toEqual(['FeedDetail', 'FeedDetail']);
  expect(server.requests(DETAIL).map(({ query }) => query)).toMatchObject(
    Array(2).fill({ ...params, flag: 'circle' }),
  );

  // The scroll comes only in the last 50 of the 500 advanced here. The refresh and the further
  // 1000 must not cause another, hence exactly one recorded call.
  await advance(450);
  expect(scroll).not.toHaveBeenCalled();
  await advance(50);
  await pullToRefresh();
  await advance(1000);
  expect(scroll.mock.calls).toEqual([[{ index: 2, viewPosition: 0 }]]);
});

// Neither case names its author, so 爱好者 stands in for the nickname. The manuscript shows its title
// but not its content, and a province and city with the same code give 北京市 once.
test.each([
  ['a reply without a payload', undefined, ['  |  ', '收藏', '0']],
  [
    'a paid manuscript',
    { type: 11, title: '白蛇', content: '不显示', userInfo: { province: 110000, city: 110000 } },
    ['发布了新手稿，赶快围观！', '白蛇', '北京市  |  ', '收藏', '0'],
  ],
])('%s shows only what it holds', async (_case, feed, blocks) => {
  server.reply(DETAIL, feed);
  await open('FeedDetail');
  expect(texts()).toEqual(['动态详情', '爱好者', '+ 关注', ...blocks, '写下你的评论...']);
});

test('the author bar takes the place of the title from 80 down', async () => {
  serve({});
  await open('FeedDetail');
  await scrollTo(80);
  // The name is then there twice: in the bar and in the post itself.
  expect([screen.queryByText('动态详情'), screen.getAllByText('作者').length]).toEqual([null, 2]);
  await scrollTo(79);
  expect(texts()).toContain('动态详情');
});

test('a tourist is sent to the login, and nothing is asked of the server', async () => {
  await open('FeedDetail', { user: 'tourist' });
  // The page has to stay in front, since the loop goes on to press its other controls after each
  // push to the login.
  host.followNavigation = false;
  const controls = ['点赞', '收藏', '+ 关注', '点赞评论', '全部点赞用户'];
  for (const control of controls) await press(control);
  expect(hostCalls('navigator.push').map(([name]) => name)).toEqual(controls.map(() => 'TouristLogin'));
  expect(server.sent.filter(({ method }) => method !== 'GET')).toEqual([]);
});

test.each([
  ['点赞', LIKE, '已有 8 位用户点赞'],
  ['+ 关注', FOLLOW, '已关注'],
  ['点赞评论', 'POST /new/feeds/comments/like', '42'],
])('a second tap on %s waits for the answer to the first', async (control, request, shown) => {
  // The expected texts are one above these numbers: 7 likes become 8, and the comment's 41 become
  // 42. A tap that was counted twice would show 9 or 43.
  serve({ like_count: 7, comment_list: [{ _id: ids.comments.byFan, likeCount: 41 }] });
  await open('FeedDetail');
  const release = server.hold(request);
  await press(control);
  await press(control);
  release();
  await settle();
  expect(server.requests(request)).toHaveLength(1);
  expect(screen.queryByText(shown)).not.toBeNull();
});

// The first follow fails but its like goes through. The second follow finds the post liked
// already, which is why one like request is expected in the end.
test('following also likes, even when the follow fails; unfollowing leaves the like', async () => {
  serve({});
  const mend = server.fail(FOLLOW, { msg: '不能关注' });
  await open('FeedDetail');
  await press('+ 关注');
  expect(toasts()).toEqual(['不能关注']);
  mend();
  await press('+ 关注');
  await press('已关注');
  expect(texts()).toContain('+ 关注');
  expect(screen.queryByText('已有 1 位用户点赞')).not.toBeNull();
  expect(server.requests(LIKE)).toHaveLength(1);

  // The count falls from 1 to 0, and at 0 the whole line goes away.
  await press('取消点赞');
  expect(screen.queryByText(/位用户点赞/)).toBeNull();
});

test('events about another post leave it alone', async () => {
  await open('FeedDetail');
  fireAbout('other', 'collect', true);
  fireAbout('other', 'delete');
  await emit('refresh', 'other');
  // The single detail request is the one from opening the page, so the foreign refresh has asked
  // for nothing.
  expect([screen.queryByText('已收藏'), stack(), server.requests(DETAIL).length]).toEqual([
    null,
    ['FeedDetail'],
    1,
  ]);

  // The same events with the page's own id do work: a second detail request goes out, and the
  // deletion closes the page.
  await emit('refresh', params._id);
  fireAbout(params._id, 'delete');
  await settle();
  expect([stack(), server.requests(DETAIL).length]).toEqual([[], 2]);
});

test('a work post is collected as a post by the button, and reported as a work by the menu', async () => {
  const collected = hear('feedCollect');
  await open('FeedDetail', { params: { _id: ids.feeds.work } });
  await press('收藏');
  expect(server.requests('POST /new/feeds/favorites')).toHaveLength(1);
  expect(texts()).toContain('已收藏');
  // Other lists learn of the collect through this event, which must carry the id of the post, not
  // of the work, and be fired once.
  expect(collected.mock.calls).toEqual([[{ isFavorite: true, _id: ids.feeds.work }]]);
  await press('更多');
  await press('举报');
  expect(lastPush()).toMatchObject({ name: 'Accuse', params: { accuseType: 3, productId: 'product-1' } });
});

test("a staff entry follows the host's channels, is sent once, and explains its failure", async () => {
  const REMOVE = 'DELETE /new/feeds/buyerShow/copy';
  await open('FeedDetail', { user: 'staff' });
  // The menu's entries depend on the channels that the host sends, so this comes before the menu
  // is opened.
  host.fire('channelChange', [21000]);
  server.fail(REMOVE, { msg: '不在买家秀中' });
  // The request is both held and set to fail. The second tap thus falls into the wait, and one
  // request and one toast remain.
  const release = server.hold(REMOVE);
  for (const step of ['管理', '从买家秀中删除', '从买家秀中删除']) await press(step);
  release();
  await settle();
  expect([server.requests(REMOVE).length, toasts()]).toEqual([1, ['不在买家秀中']]);
});

// Both entries are tapped in one opening of the sheet, so it must stay open while the first
// request runs.
test('staff entries do not wait for one another, and a redraw meanwhile loses none of their changes', async () => {
  await open('FeedDetail', { user: 'staff' });
  host.fire('channelChange', []);
  const answers = ['POST /new/gallery/copy', 'POST /new/hotFeeds/copy'].map((request) =>
    server.hold(request),
  );
  for (const step of ['管理', '推荐到图库', '推荐到精选']) await press(step);
  // At 80 the author bar replaces the title, which redraws the page while both answers are still
  // due.
  await scrollTo(80);
  for (const answer of answers) answer();
  await settle();
  await press('管理');
  // Each title has turned into its opposite, so both changes ended up on the record that the page
  // shows.
  expect(texts()).toEqual(expect.arrayContaining(['从图库删除', '从精选删除']));
});

test('only staff can moderate, and barring an author asks first', async () => {
  const BAR = 'DELETE /new/admin/feeds/latest/hot/cancel';
  await open('FeedDetail', { userInfo: { role: 100 } });
  expect([screen.queryByLabelText('管理'), screen.queryByText('设为热评')]).toEqual([null, null]);

  serve({});
  await open('FeedDetail', { user: 'staff' });
  for (const step of ['管理', '批量加入热门黑名单', '取消']) await press(step);
  // 取消操作 belongs to the sheet: cancelling the question closes the sheet as well and sends nothing.
  expect([screen.queryByText('取消操作'), server.requests(BAR)]).toEqual([null, []]);
  for (const step of ['管理', '批量加入热门黑名单', '确定']) await press(step);
  // The author is barred by user id, here the one that `serve` put into the post.
  expect(server.requests(BAR)[0]?.query).toMatchObject({ userId: ids.users.freelancer });
  expect(toasts()).toEqual(['操作成功']);
});
