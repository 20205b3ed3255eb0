import { toggleLike } from '@/features/feed/actions/like';
import {
  advance,
  host,
  lastPush,
  open,
  press,
  screen,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const HISTORY = 'GET /new/common/recommend/history/list';
const TODAY = 'GET /new/common/recommend/gallery/history/bigPicture/list';
const LIKE = 'POST /new/feeds/detail/like';
const COLLECT = 'POST /new/feeds/favorites';

const feed = { _id: 'f', image_urls: ['a'], like_count: 3, userInfo: { userId: 9 } };

function pick(more?: object, beside?: object) {
  for (const path of [HISTORY, TODAY])
    server.reply(path, { list: [{ feed: { ...feed, ...more }, ...beside }] });
}

/** Presses again while the first request is still under way. */
async function pressTwice(target: string, request: string) {
  server.reply(request);
  const release = server.hold(request);
  const button = screen.queryByText(target) ?? screen.getByLabelText(target);
  await press(button);
  await press(button);
  release();
  await settle();
  expect(server.requests(request)).toHaveLength(1);
}

describe.each(['MoreBestTattoo', 'RecommendTattooList'] as const)('%s', (route) => {
  test('two quick likes count once', async () => {
    pick();
    server.reply('DELETE /new/feeds/detail/like');
    await open(route);
    await pressTwice('3赞', LIKE);
    await press('已赞');
    expect(texts()).toContain('3赞');
  });

  test('a like made elsewhere shows, and outlasts a collect', async () => {
    pick();
    for (const request of [LIKE, COLLECT]) server.reply(request);
    await open(route);
    await toggleLike(feed);
    await settle();
    await press('收藏');
    expect(texts()).toContain('已赞');
  });

  test('a like that is undone elsewhere before it is answered stays undone', async () => {
    pick();
    for (const request of [LIKE, 'DELETE /new/feeds/detail/like']) server.reply(request);
    await open(route);
    const answer = server.hold(LIKE);
    await press('3赞');
    await toggleLike({ ...feed, liked: true });
    answer();
    await settle();
    expect(texts()).toContain('3赞');
  });

  test('two quick collects leave the card collected, and the toast passes', async () => {
    pick();
    await open(route);
    await pressTwice('收藏', COLLECT);
    expect(screen.getByLabelText('取消收藏')).toBeOnTheScreen();
    expect(texts()).toContain('您已收藏成功');
    await advance(1200);
    expect(texts()).not.toContain('您已收藏成功');
  });
});

test('a refused like shows the reason and changes nothing', async () => {
  pick({ like_count: 0 });
  server.fail(LIKE, { msg: '动态已删除' });
  await open('RecommendTattooList', { params: {} });
  await press('点个赞');
  expect(server.requests(TODAY)[0]?.query).toMatchObject({ showId: '', index: '0' });
  expect(toasts()).toEqual(['动态已删除']);
  expect(texts()).toContain('点个赞');
});

test.each([
  ['暂无评论', {}, 'feedDetail', { isFrom: 'gallery', _id: 'f' }],
  ['播放视频', { feed_video_url: 'v' }, 'PlayVideoDetail', { _id: 'f' }],
  [
    '好看',
    { recommendComment: { _id: { $id: 'c' }, content: '好看' } },
    'HotCommentToFeedDetail',
    { commentId: 'c' },
  ],
  ['花臂', {}, 'ProductDetail', { _id: 'w' }],
  ['查看全部', {}, 'TattooProducts', { userId: '9' }],
])('a card’s %s leads on', async (target, more, name, params) => {
  pick(more, { products: [{ _id: 'w', title: '花臂' }], showMoreProduct: true });
  await open('MoreBestTattoo');
  host.followNavigation = false;
  await press(target);
  expect(lastPush()).toMatchObject({ name, params });
});

test('a manuscript tile shows its day and three tags', async () => {
  pick({ tag: '水墨#山水#写意#留白' }, { dateCode: 20200314 });
  await open('MoreBestTattoo');
  await press('推荐手稿');
  expect(server.requests(HISTORY).map(({ query }) => query.recommendType)).toEqual(['2', '5']);
  expect(texts().join(' ')).toContain('03-14 水墨 山水 写意 没有更多数据');
});
