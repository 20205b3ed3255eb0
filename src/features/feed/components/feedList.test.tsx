import type { Feed } from '@/app/records/feed';
import { FeedsScreen, type Row } from '@/components/uiKit';
import { ids } from '@sandbox/seed/ids';
import {
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  screen,
  server,
  settle,
  show,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { FeedMenuHolder } from '../menus/FeedMenuHolder';
import { CircleFeedItem } from './CircleFeedItem';

class PlainList extends FeedsScreen<never> {}

class CommunityList extends FeedsScreen<never> {
  override onMount() {
    this.listen('PublishThenScrollTop', this.reInit);
  }

  override renderItem = ({ item }: Row<Feed>) => <CircleFeedItem ref={this.rowRef(item._id)} data={item} />;

  override renderFloatViews() {
    return <FeedMenuHolder event="FeedMenuDialogNotice" />;
  }
}

/** The list holds the fan's own post, then somebody else's. */
beforeEach(async () => {
  await launch({ user: 'fan' });
  server.reply('GET /new/hotFeeds/feedsByCity', () =>
    server.world.feeds.pick([ids.feeds.byFan, ids.feeds.onePicture]),
  );
});

test('a list draws the plain card unless it brings a row of its own', async () => {
  await show(<PlainList />);
  host.followNavigation = false;
  await press('评论', 1);
  expect(lastPush()).toMatchObject({ name: 'CycleDetail', params: { _id: ids.feeds.onePicture } });
});

test.each([
  ['QuestionList', 1],
  ['SameCityQuestions', 1],
  ['JobsWrapper', 0],
  ['QuestionsWrapper', 0],
  ['MyFeedsWrapper', 0],
] as const)('%s reports each refresh to the host %d times', async (route, times) => {
  await open(route);
  expect(hostCalls('ReVoravaduz.circleOnRefreshSuccess')).toHaveLength(times);
});

test('a like and a collect reach the server, and change their own card only', async () => {
  await show(<CommunityList />);
  await press('点赞', 1);
  await press('收藏', 1);
  const { likes, favorites } = server.world;
  expect([likes, favorites].map((marks) => marks.has(ids.users.fan, ids.feeds.onePicture))).toEqual([
    true,
    true,
  ]);
  expect(screen.getAllByLabelText(/^取消/)).toHaveLength(2);
});

test('a like made during a reload stays, although that began before it', async () => {
  await show(<CommunityList />);
  const release = server.hold('GET /new/hotFeeds/feedsByCity');
  await pullToRefresh();
  await press('点赞', 1);
  release();
  await settle();
  expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
});

test("the menu deletes one's own post, and reports another's", async () => {
  await show(<CommunityList />);
  await press('更多操作');
  await press('删除');
  expect(screen.getAllByLabelText('更多操作')).toHaveLength(1);

  await press('更多操作');
  await press('举报');
  expect(texts()).toContain('举报动态');
  await press('盗图');
  await type(/^请详细描述/, '这是我的图');
  await press('提交');
  expect(server.requests('PUT /new/accuse')[0]?.body.feedId).toBe(ids.feeds.onePicture);
  expect(toasts()).toEqual(['删除成功', '举报成功！']);
  expect(stack()).toEqual([]);
});
