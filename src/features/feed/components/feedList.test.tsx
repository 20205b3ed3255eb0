/*
 * Runs feed lists against the sandbox host and server, and checks that likes, collects, comments
 * and deletions show on the right cards. Before each test the city feed is set to two posts, so
 * index 1 in a `press` means the second card, somebody else's post. `PlainList` keeps the row that
 * `FeedsScreen` brings, while `CommunityList` supplies its own row and the menu. Tests about slow
 * answers take a release function from `server.hold`, act while the request is open, and then let
 * it go.
 */
import type { Feed } from '@/app/records/feed';
import { TabPage } from '@/components/tabs/TabPage';
import { FeedsScreen, type Row } from '@/components/uiKit';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  host,
  hostCalls,
  lastPush,
  launch,
  longPress,
  open,
  press,
  pullToRefresh,
  screen,
  server,
  setKeyboardHeight,
  settle,
  show,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { toggleLike } from '../actions/like';
import { FeedMenuHolder } from '../menus/FeedMenuHolder';
import { CircleFeedItem } from './CircleFeedItem';

class PlainList extends FeedsScreen<never> {}

/**
 * The menu is mounted once for the whole list, and it works on the post whose 更多操作 button was
 * pressed.
 */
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
  // The reply is a function, so it picks the posts from the seeded world when the list asks, not
  // when the test is set up.
  server.reply('GET /new/hotFeeds/feedsByCity', () =>
    server.world.feeds.pick([ids.feeds.byFan, ids.feeds.onePicture]),
  );
});

test('a list draws the plain card unless it brings a row of its own', async () => {
  await show(<PlainList />);
  // This test is about the push itself, so the host need not follow it to the page.
  host.followNavigation = false;
  await press('评论', 1);
  expect(lastPush()).toMatchObject({ name: 'CycleDetail', params: { _id: ids.feeds.onePicture } });
});

// Nothing is pulled here: opening the route is already the one refresh that the first two routes
// report.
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
  // One match comes from the like and one from the collect on the second card. A third would mean
  // that the first card had changed too.
  expect(screen.getAllByLabelText(/^取消/)).toHaveLength(2);
});

// The reload brings new record objects, and `changedCopies` is keyed by the old ones. The like
// survives because `changeInReplies` also makes the change in the reply that is still on its way.
test('a like made during a reload stays, although that began before it', async () => {
  await show(<CommunityList />);
  const release = server.hold('GET /new/hotFeeds/feedsByCity');
  await pullToRefresh();
  await press('点赞', 1);
  release();
  await settle();
  expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
});

test('likes and comments made on the page of a post show on all its cards, also in a tab that is drawn later', async () => {
  // At distance 2 the second list is not drawn yet; at 0 it is. The same tree is shown both times,
  // so the first list keeps its state.
  const lists = (distance: number) => (
    <>
      <PlainList />
      <TabPage distance={distance}>
        <CommunityList />
      </TabPage>
    </>
  );
  // Only texts made of digits count, which gives two numbers for each card.
  const counts = () =>
    texts()
      .filter((text) => /^\d+$/.test(text))
      .join(' ');
  // One like and one comment turn the second card's 7 3 into 8 4. The comment is answered only
  // after its page was left, so the cards must get it without that page. The list drawn last must
  // show the same numbers.
  await show(lists(2));
  expect(counts()).toBe('10 3 7 3');
  await press('评论', 1);
  await press('点赞', -1);
  await press('写下你的评论...');
  await setKeyboardHeight(300);
  await type('写下你的评论...', '好看');
  const release = server.hold('PUT /new/feeds/common/comments');
  await press('发送');
  await press('返回');
  await advance(1000);
  release();
  await settle();
  await show(lists(0));
  expect(counts()).toBe('10 3 8 4 10 3 8 4');

  // The like is undone on a card and the comment is deleted on the page, and both lists must
  // return to 7 3.
  await press('取消点赞');
  await press('评论', 1);
  await longPress('好看');
  await press('删除');
  await press('返回');
  expect(counts()).toBe('10 3 7 3 10 3 7 3');
});

test('a like that is undone on the page before it is answered stays undone', async () => {
  await show(<CommunityList />);
  // The like from the card is still open when the page undoes it. Its late answer must not bring
  // the like back.
  const answer = server.hold('POST /new/feeds/detail/like');
  await press('点赞');
  await press('评论');
  await press('取消点赞');
  answer();
  await settle();
  expect(screen.queryByLabelText('取消点赞')).not.toBeOnTheScreen();
});

test('the posts of a profile show a like made elsewhere', async () => {
  await open('User', { params: { userId: ids.users.fan } });
  // No card is involved in this call and it passes nothing but an id, so the profile can find its
  // post only by that id.
  await toggleLike({ _id: ids.feeds.byFan });
  await settle();
  expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
});

test("the menu deletes one's own post, and reports another's", async () => {
  await show(<CommunityList />);
  await press('更多操作');
  await press('删除');
  // Each card has one such button. With the fan's own post gone, the next press reaches the other
  // post, whose menu offers 举报.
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
