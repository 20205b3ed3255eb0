/*
 * Checks the feed cards as a user meets them: it shows a card, presses texts and labels, and
 * compares what is drawn, pushed, sent to the server or asked of the host. The first group runs
 * the same cases on the plain and the community card, since both must treat likes and opening
 * alike. The later tests cover single blocks and the list rows. Every test begins with a fresh
 * `start`, and a few call it again for another user or platform.
 */
import { Image } from 'expo-image';
import { createRef } from 'react';
import type { Feed } from '@/app/records/feed';
import type { FeedRowHandle } from '@/components/screens/defaultFeedRow';
import {
  fireEvent,
  host,
  hostCalls,
  lastPush,
  launch,
  press,
  pushes,
  screen,
  server,
  settle,
  show,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';
import { CircleFeedCard } from './CircleFeedCard';
import { CircleFeedItem } from './CircleFeedItem';
import { FeedAuthorHeader } from './FeedAuthorHeader';
import { FeedCard } from './FeedCard';
import { FeedTagsView } from './FeedTagsView';
import { LazyFeedCard } from './LazyFeedCard';

const LIKE = '/new/feeds/detail/like';
const author = { userId: 7, nickname: '阿青', avatar: 'http://cdn/avatar' };
/**
 * `fields` come last and replace whole values, so a test that gives `userInfo` loses the default
 * author entirely.
 */
const post = (fields?: Partial<Feed>): Feed => ({ _id: 'f1', content: '新作', userInfo: author, ...fields });
const pictures = (count: number) => Array.from({ length: count }, (_, index) => `http://cdn/p${index}`);

/**
 * `beforeEach` has already run this without options, so a test that needs a tourist, a platform or
 * a city calls it once more before showing anything.
 */
async function start(options?: Parameters<typeof launch>[0]) {
  await launch(options);
  // The card stays on the screen after a push, so a test can press one target after another.
  host.followNavigation = false;
  server.reply('*');
}

beforeEach(() => start());

describe.each([
  ['the plain card', (feed: Feed) => <FeedCard data={feed} />],
  ['the community card', (feed: Feed) => <CircleFeedCard feed={feed} />],
])('%s', (_name, card) => {
  test('likes once, after the answer, and keeps the like until it is given another object', async () => {
    const feed = post({ like_count: 41 });
    await show(card(feed));
    // Holding the request makes the second press fall while the first like is still under way. The
    // count must stay at 41 until the answer is released.
    const release = server.hold(`POST ${LIKE}`);
    await press('点赞');
    await press('点赞');
    expect(texts()).toContain('41');
    release();
    await settle();
    // `toMatchObject` also compares the length of an array, so this proves that a single request
    // was sent.
    expect(server.requests(`POST ${LIKE}`)).toMatchObject([{ body: { feed_id: 'f1' } }]);

    // The same object still shows the like, 42, while a new object for the same post brings its
    // own count of 90.
    await show(card(feed));
    expect(texts()).toContain('42');
    await show(card(post({ like_count: 90 })));
    expect(texts()).toContain('90');
  });

  test('a like outlives the card, also when it is answered while the card is away', async () => {
    const feed = post({ like_count: 41 });
    await show(card(feed));
    await press('点赞');
    await show(<></>);
    await show(card(feed));
    expect(texts()).toContain('42');

    // The unlike is sent by a card that is gone when the answer comes. The card mounted in between
    // must hear of it and go from 42 back to 41.
    const release = server.hold(`DELETE ${LIKE}`);
    await press('取消点赞');
    await show(<></>);
    await show(card(feed));
    release();
    await settle();
    expect(texts()).toContain('41');
  });

  test('an unlike never counts below zero, and a refused like changes nothing', async () => {
    // Liked but without a count, so the unlike starts from a missing number.
    await show(card(post({ liked: true })));
    await press('取消点赞');
    expect(texts()).not.toContain('-1');
    // The label 点赞 means that the post is not liked. It must still be there after the refusal,
    // with no message shown.
    server.fail(`POST ${LIKE}`);
    await press('点赞');
    expect(screen.getByLabelText('点赞')).toBeTruthy();
    expect(toasts()).toEqual([]);
  });

  test('a late answer leaves alone the other post that the card shows by then', async () => {
    await show(card(post()));
    const release = server.hold(`POST ${LIKE}`);
    await press('点赞');
    // The card instance may be reused for `f2`, so the answer for `f1` arrives while
    // `this.props.data` is already another post.
    await show(card(post({ _id: 'f2' })));
    release();
    await settle();
    expect(screen.queryByLabelText('取消点赞')).toBeNull();
  });

  test('the host can forbid a like', async () => {
    // With this answer the press must end before any request is sent.
    host.answer('sales.showVLimit', '0');
    await show(card(post()));
    await press('点赞');
    expect(server.sent).toEqual([]);
  });

  // Type 15 repeats 新作 as its title because the plain card shows the title for that type, and the
  // press looks for that text.
  test.each([
    [{ type: 15, title: '新作' }, 'SalesDetail'],
    [{ type: 5 }, 'QuestionDetail'],
    [{ type: 9 }, 'CycleDetail'],
  ])('%j opens %s', async (fields, name) => {
    await show(card(post(fields)));
    await press('新作');
    expect(lastPush()).toMatchObject({ name, params: { _id: 'f1' } });
    // `SalesDetail` is the one screen here that is reached without `navigator.jsonPush`.
    expect(hostCalls('navigator.jsonPush')).toHaveLength(name === 'SalesDetail' ? 0 : 1);
  });

  // The post's own content must be hidden, and the band opens the manuscript on Android only.
  test.each(['ios', 'android'] as const)('a manuscript on %s shows its band alone', async (platform) => {
    await start({ platform });
    await show(card(post({ type: 11, title: '锦鲤手稿' })));
    expect(texts()).not.toContain('新作');
    await press('锦鲤手稿');
    expect(pushes().map(({ name }) => name)).toEqual(platform === 'android' ? ['MSDetail'] : []);
  });

  test('draws a post that has nothing but an id', async () => {
    await show(card({ _id: 'f1' }));
    expect(texts()).toContain('爱好者');
  });
});

test('a tourist may open a community post, and must log in for everything else', async () => {
  await start({ user: 'tourist' });
  // The post has both a video and pictures. The video wins, so there is no picture tile to find.
  await show(<CircleFeedCard feed={post({ feed_video_url: 'v.mp4', image_urls: pictures(2) })} />);
  expect(screen.queryByLabelText('查看第1张图片')).toBeNull();
  for (const target of ['新作', '分享', '收藏', '点赞']) await press(target);
  await show(<LazyFeedCard data={post()} />);
  await press('新作');
  // The community post opens its video. The four logins come from sharing, collecting and liking
  // on that card, and from opening the plain one.
  expect(pushes().map(({ name }) => name)).toEqual(['PlayVideoDetail', ...Array(4).fill('TouristLogin')]);
  // The login gate comes before the host's like limit, so the host is never asked.
  expect(hostCalls('sales.showVLimit')).toEqual([]);
});

test('the card collects a work post as a post, and shares it as a work', async () => {
  await show(<CircleFeedCard feed={post({ type: 0, productId: 'w1', title: '锦鲤' })} />);
  host.answer('UMSocial.shareWeb', 'wechat');
  await press('收藏');
  // Only the removal fails, so the first press succeeds and the second leaves the post collected.
  server.fail('DELETE /new/feeds/favorites');
  await press('已收藏');
  await press('分享');
  expect(toasts()).toEqual(['操作成功', '操作失败请重试！！！']);
  expect(texts()).toContain(' 已收藏');
  expect(hostCalls('UMSocial.shareWeb')[0]?.[0]).toMatchObject({
    title: '锦鲤',
    desc: '阿青的纹身作品集',
    link_url: expect.stringMatching(/\/portfolio\/#\/7\/detail\/w1$/),
  });
});

test('a tile opens the browser, and the counting tile the post as the card now shows it', async () => {
  const image_urls = pictures(6);
  await show(<CircleFeedCard feed={post({ image_urls })} />);
  await press('查看第2张图片');
  // The index counts from zero, so the second picture is 1, and the browser gets all six addresses
  // although four tiles are drawn.
  expect(lastPush()?.params).toEqual({
    imageUrls: JSON.stringify(image_urls),
    index: 1,
    _id: 'f1',
    adTypeFrom: 5,
    from: 1,
  });
  // The like comes after the grid was drawn. A tile that kept its first `toDetail` would push the
  // post without `liked`.
  await press('点赞');
  await press('+2');
  expect(lastPush()).toMatchObject({ name: 'CycleDetail', params: { liked: true } });
});

// A comment's id may be a plain string or an object with `$id`, and both must end up as the same
// `commentId`.
test.each([[{ $id: 'c1' }], ['c1']])('the hot comment %j opens the post at that comment', async (_id) => {
  await show(<CircleFeedCard feed={post({ recommendComment: { _id } })} />);
  await press('0 赞');
  expect(lastPush()).toMatchObject({
    name: 'HotCommentToFeedDetail',
    params: { _id: 'f1', commentId: 'c1', needScrollToIndex: true },
  });
});

test.each([
  ['a text that fits', 50, []],
  ['a text that is clipped', 300, ['展开', '收起', '全文', '收起']],
])('%s', async (_case, fullHeight, labels) => {
  await show(<CircleFeedCard feed={post()} />);
  // Plays the layout events by hand: nothing yet, the full height, then the height cut to five
  // lines of 25, which is 125. At 50 nothing is cut off, while 300 is clipped.
  for (const height of [0, fullHeight, Math.min(fullHeight, 125)]) {
    fireEvent(screen.getByText('新作'), 'layout', { nativeEvent: { layout: { height } } });
    await settle();
  }
  for (const label of labels) await press(label);
  // The like redraws the card, and the toggle must neither vanish from the clipped text nor appear
  // on the short one.
  await press('点赞');
  expect(texts().includes('展开')).toBe(labels.length > 0);
});

test('a row ignores other properties, and fetches no pictures for a new post while out of view', async () => {
  const row = createRef<FeedRowHandle & InstanceType<typeof CircleFeedItem>>();
  const drawn = () => screen.UNSAFE_queryAllByType(Image).length;
  // An empty author leaves the avatar out of the count, so the two images are the post's own.
  const feed = post({ userInfo: {}, image_urls: pictures(2) });
  await show(<CircleFeedItem ref={row} data={feed} />);
  row.current?.setVisible(false);
  // The row is out of view and only another property changes: the view count must not appear, and
  // the two pictures must stay.
  await show(<CircleFeedItem ref={row} data={feed} showCount />);
  expect([drawn(), screen.queryByLabelText('浏览量')]).toEqual([2, null]);

  // A copy counts as a new post for the row. It is drawn, but its pictures wait until the row is
  // visible again.
  await show(<CircleFeedItem ref={row} data={{ ...feed }} />);
  expect(drawn()).toBe(0);
  row.current?.setVisible(true);
  await settle();
  expect(drawn()).toBe(2);
});

test.each([
  [{ sector: 30, v: 0, bao: 1 }, ['未认证', '无店铺']],
  [{ officialAccount: 1, v: 1, bao: 1 }, ['官方', '爱好者']],
  [{ v: -1, bao: 1, city: 330100, company: { name: '青墨' } }, ['签约保障', '杭州市 | 青墨']],
])('the author row of %j', async (userInfo, shown) => {
  await show(<FeedAuthorHeader showCity userInfo={userInfo} />);
  // `toEqual` takes the whole list in order, so any additional text in the row would fail the
  // case.
  expect(texts()).toEqual(shown);
});

test('a medal explains itself even where the name opens nothing', async () => {
  await show(<FeedAuthorHeader userInfo={{ ...author, v: 1, handicraft_g: 1, handicraft_c: 1 }} />);
  await press('阿青');
  await press('铜牌手艺');
  // The list has one entry, which shows that pressing the name before it opened nothing.
  expect(pushes()).toMatchObject([{ name: 'IdentifyingExplain', params: { type: 5 } }]);
});

test("tags follow the mark of the viewer's own city, and search the gallery", async () => {
  // The viewer gets the same city code as the post, which is what brings the 同城 chip.
  await start({ userInfo: { city: 330100 } });
  await show(<FeedTagsView city={330100} tags="锦鲤#传统" />);
  expect(texts()).toEqual(['同城', '锦鲤', '传统']);
  await press('传统');
  expect(lastPush()).toMatchObject({ name: 'GallerySearchResult', params: { searchContent: '传统' } });
});

test('a card grows older while the app is away', async () => {
  const leaveAndReturn = watchForeground();
  await show(<CircleFeedCard feed={post({ created: new Date().toISOString() })} />);
  // Five hours in milliseconds, spent away from the app. The post was created just now, so only a
  // redraw on return can show the new age.
  await leaveAndReturn(5 * 3_600_000);
  expect(texts().join()).toContain('5小时前');
});
