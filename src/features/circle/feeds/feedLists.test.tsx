/*
 * Checks the community lists against a fake server and host: the path, limit and cursor of each
 * page, where ads and blocks land, and how collects, recommendations and the jump behave. Replies
 * are set before a screen opens, because opening it asks for the first page. The helper shape
 * turns a list's rows into a string, so one expectation can state the layout of a whole list.
 */
import { FlatList } from 'react-native';
import type { AdSlot } from '@/app/ads/adSlots';
import { times } from '@sandbox/seed/lists';
import {
  advance,
  emit,
  fire,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  reachEnd,
  screen,
  server,
  settle,
  show,
  texts,
} from '@sandbox/testing';
import { CircleHot } from './CircleHot';
import type { ListRow } from './rows';

/**
 * The path asked for a fan, which the tests that name no user rely on.
 */
const HOT = 'GET /new/feeds/latest/hot/fans';
/**
 * Neither source holds a block, so the shape shows posts and ads alone.
 */
const NO_BLOCKS = { commonTopics: {}, pictureSetRecommendList: {} };

/**
 * Numbers the posts from 0, so the last of 30 has time-29 and refreshed 29, the values that the
 * cursor tests expect.
 */
const posts = (count: number) =>
  times(count, (n) => ({ _id: `post-${n}`, content: `动态${n}`, updated: `time-${n}`, refreshed: n }));

/** A dot for each post, "A" for an ad and "B" for a block. */
function shape() {
  // Reads the list's data and not the screen, so rows that are not drawn count as well.
  const rows: ListRow[] = screen.UNSAFE_getByType(FlatList).props.data;
  return rows.map((row) => ('_id' in row ? '.' : row.type === -1 ? 'A' : 'B')).join('');
}

const showHot = (slot: AdSlot, app: object = NO_BLOCKS) =>
  show(<CircleHot expressMarqueeAdParam={slot} eventName="feedListHotUpTextDownImageAd" />, { app });

describe('requests', () => {
  test.each([
    ['CircleHot', 'fan', '/new/feeds/latest/hot/fans', ['10', '30'], { updated: 'time-29', refreshed: '29' }],
    ['CircleHot', 'tourist', '/new/feeds/latest/hot/', ['10', '30'], { updated: 'time-29', refreshed: '29' }],
    ['CircleLeast', 'fan', '/new/feeds/latest/', ['10', '30'], { time: 'time-29' }],
    ['CircleNice', 'fan', '/new/hotFeeds/feedsByCity', ['30', '30'], { time: 'time-29' }],
    ['CircleAttention', 'fan', '/new/inbox', ['30', '10'], { time: 'time-29' }],
  ] as const)(
    '%s pages for a %s from its last post, past a block',
    async (route, user, path, limits, cursor) => {
      // The route's place in this array is the circleLocation that puts a block into its list, so
      // the order matters: CircleHot gives 1.
      const circleLocation = ['CircleNice', 'CircleHot', 'CircleLeast', 'CircleAttention'].indexOf(route);
      server.reply(`GET ${path}`, posts(30));
      // Position 50 lies beyond the 30 posts, so the block comes last. The next cursor must then
      // come from the last post and not from the last row.
      await open(route, { user, app: { commonTopics: { circleLocation, position: 50 } } });
      expect(shape()).toMatch(/B$/);
      await reachEnd();

      const sent = server.requests(`GET ${path}`);
      expect(sent.map(({ query }) => query.limit)).toEqual(limits);
      expect(sent[1]).toMatchObject({ path, query: cursor });
    },
  );

  test('the older following list asks again after a short first page, but not after an empty one', async () => {
    // A request with a time is for a further page and gets nothing; the first page gets 2 posts.
    server.reply('GET /new/inbox', ({ query }) => (query.time ? [] : posts(2)));
    await open('CircleAttention');
    await reachEnd();
    await reachEnd();
    // The first page and one more. The empty second page ends the paging, so the second reachEnd
    // sends nothing.
    expect(server.requests('GET /new/inbox')).toHaveLength(2);

    server.reply('GET /new/inbox', null);
    await pullToRefresh();
    await reachEnd();
    // The refresh adds one request. Its null reply makes an empty first page, after which reaching
    // the end asks for nothing.
    expect(server.requests('GET /new/inbox')).toHaveLength(3);
  });

  test('the latest list switches between everybody and fans', async () => {
    await open('CircleLeast');
    await press('爱好者');
    await press('全部');
    const paths = server.sent.map(({ path }) => path).filter((path) => path.includes('latest'));
    expect(paths).toEqual(['/new/feeds/latest/', '/new/feeds/latest/fans', '/new/feeds/latest/']);
  });
});

describe('ads', () => {
  beforeEach(() => server.reply(HOT, posts(10)));

  test('are spaced across pages, count blocks as rows, and start afresh with a refresh', async () => {
    await showHot(
      { open: 1, showIndex: 3, showSpace: 5 },
      { ...NO_BLOCKS, commonTopics: { circleLocation: 1, position: 1 } },
    );
    // Ten posts and a block make 11 rows: 3 before the first ad, 5 before the second and 3 left
    // over.
    expect(shape()).toBe('.B.A.....A...');
    await reachEnd();
    // The 3 rows left over carry on into the second page, so its first 2 posts complete the five
    // and bring an ad. Five more bring the next, and 3 are left again.
    expect(shape()).toBe('.B.A.....A.....A.....A...');
    await pullToRefresh();
    expect(shape()).toBe('.B.A.....A...');
  });

  test('a slot without spacing places its first ad alone', async () => {
    await showHot({ open: 2 });
    // With neither showIndex nor showSpace the ad comes first and the ten posts follow without
    // another.
    expect(shape()).toBe('A..........');
  });

  test('closing one removes its row, and the cards below keep their likes', async () => {
    server.reply('POST /new/feeds/detail/like');
    await showHot({ open: 1, showIndex: 1, showSpace: 1 });
    await press('点赞', 1);
    await press('关闭广告');
    await press('关闭广告');
    await emit('feedListHotUpTextDownImageAd', 99);
    // Each of the ten posts had an ad after it. The first two ads are gone and index 99 matches no
    // row, so eight remain.
    expect(shape()).toBe('...A.A.A.A.A.A.A.A');
    // The second post was liked before the ad above it was closed, so the like lasts only if the
    // card keeps its state while its index changes.
    expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
  });
});

describe('the hot list', () => {
  test('shows a collect made elsewhere, and keeps the like made here', async () => {
    server.reply(HOT, posts(2));
    server.reply('POST /new/feeds/detail/like');
    await open('CircleHot');
    await press('点赞', 1);
    await fire('feedCollect', { _id: 'post-1', isFavorite: 1 });
    // The event names post-1, so the first post keeps the plain label and the second gets the
    // marked one.
    expect(texts().filter((text) => text.includes('收藏'))).toEqual([' 收藏', ' 已收藏']);
    expect(screen.getAllByLabelText('取消点赞')).toHaveLength(1);
  });

  test('offers recommendations while the user allows them', async () => {
    await open('CircleHot', { userInfo: { recommendContentAuth: true } });
    host.followNavigation = false;
    await press('猜你喜欢');
    expect(hostCalls('UMAnalytics.statisticsEvent')).toEqual([['square_hot_guess_like']]);
    expect(lastPush()?.name).toBe('RecommendLike');

    await fire('updateRecommendContentAuth', { recommendContentAuth: false });
    expect(texts()).not.toContain('猜你喜欢');
  });

  // Ten rows reach the wanted row 8, while four rows end at index 3.
  test.each([
    [10, 8],
    [4, 3],
  ])(
    'with %i rows jumps to row %i once they have come, and retries only while it is open',
    async (count, row) => {
      const jump = jest.spyOn(FlatList.prototype, 'scrollToIndex');
      server.reply(HOT, posts(count));
      // Holding the reply makes the event arrive while the list is empty, so the jump has to wait
      // for afterRef.
      const release = server.hold(HOT);
      await launch({ app: NO_BLOCKS });
      await open('CircleHot');
      host.fire('scrollToIndex');
      release();
      await settle();
      // At 450 ms the jump's delay of 500 has not run out. The next 250 bring the time to 700,
      // enough for the first try at 500 and one retry 200 later.
      await advance(450);
      expect(jump).not.toHaveBeenCalled();

      // A list has no layout here, so every try fails.
      await advance(250);
      expect(jump.mock.calls).toEqual(times(2, () => [{ index: row, viewPosition: 0 }]));
      host.closeAll();
      await settle();
      // Long enough for five more retries, so the count stays at two only if closing the page
      // stops the timer.
      await advance(1000);
      expect(jump).toHaveBeenCalledTimes(2);
      jump.mockRestore();
    },
  );
});
