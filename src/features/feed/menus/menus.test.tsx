import { createRef } from 'react';
import type { Feed } from '@/app/records/feed';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  lastPush,
  launch,
  press,
  screen,
  server,
  settle,
  show,
  texts,
  toasts,
} from '@sandbox/testing';
import { concerns } from '../actions/eventSubject';
import { CircleFeedItem } from '../components/CircleFeedItem';
import { FeedAdminMenu } from './FeedAdminMenu';
import { FeedMenuDialog } from './FeedMenuDialog';
import { FeedMenuHolder } from './FeedMenuHolder';
import { FeedMoreMenu } from './FeedMoreMenu';

const post = (fields?: Partial<Feed>): Feed => ({
  _id: 'f1',
  content: '新作',
  userInfo: { userId: 7 },
  ...fields,
});
const ownPost = () => post({ userInfo: { userId: Number(ids.users.fan) } });
const workPost = () => post({ type: 0, productId: 'w1' });

async function start(user?: 'fan' | 'staff' | 'tourist') {
  await launch({ user });
  host.followNavigation = false;
  server.reply('*');
}

describe("a page's pop-up menu", () => {
  const showPage = (feed: Feed) =>
    show(
      <>
        <CircleFeedItem data={feed} isTopic isHome showCount />
        <FeedMenuHolder event="TopicFeedMenuDialogNotice" />
      </>,
    );

  async function choose(title: string) {
    await press('更多操作');
    await press(screen.getAllByText(title).at(-1) ?? title);
  }

  test.each([
    ['a post', post(), '/new/feeds/favorites', 'f1', '已取消收藏', { accuseType: 1, feedId: 'f1' }],
    [
      'a work post',
      workPost(),
      '/new/products/favorites',
      'w1',
      '已取消收藏！',
      { accuseType: 3, productId: 'w1' },
    ],
  ])('collects, uncollects and reports %s', async (_case, feed, path, _id, uncollected, target) => {
    await start();
    await showPage(feed);
    await choose('收藏');
    expect(texts()).toContain(' 已收藏');
    await choose('已收藏');
    await choose('举报');
    expect(server.sent).toMatchObject([
      { method: 'POST', path, body: { _id } },
      { method: 'DELETE', path, query: { _id } },
    ]);
    expect(toasts()).toEqual(['收藏成功！', uncollected]);
    expect(lastPush()).toMatchObject({ name: 'Accuse', params: { ...target, content: '新作', image: '' } });
  });

  test('takes the second tap of a double tap, which would delete the post', async () => {
    const shields = () => screen.queryAllByTestId('double-tap-shield').length;
    await start();
    await showPage(ownPost());
    await press('更多操作');
    expect(shields()).toBe(1);
    await advance(300);
    expect(shields()).toBe(0);
  });

  test('lets a tourist share, and offers no deletion of a post without an author', async () => {
    await start('tourist');
    host.answer('UMSocial.shareWeb', 'wechat');
    await showPage({ _id: 'f1' });
    await choose('分享');
    await choose('举报');
    expect(hostCalls('UMSocial.shareWeb')[0]?.[0]).toMatchObject({ title: '纹身图案分享', img_url: '' });
    expect(lastPush()?.name).toBe('TouristLogin');
  });

  test('reloads the circle only after a deletion that succeeded', async () => {
    await start();
    const reloads = hear('TopicPublishReload');
    await showPage(ownPost());
    const recover = server.fail('DELETE /new/feeds');
    await choose('删除');
    recover();
    await choose('删除');
    expect(toasts()).toEqual(['删除失败请重试！！！', '删除成功']);
    expect(reloads).toHaveBeenCalledTimes(1);
  });

  test('leaves no copy of itself open on a page beneath', async () => {
    await start();
    const holder = <FeedMenuHolder event="FeedMenuDialogNotice" />;
    await show(
      <>
        {holder}
        {holder}
      </>,
    );
    await fire('FeedMenuDialogNotice', { pageY: 10, feed: post() });
    await press('举报', 1);
    expect(texts()).toEqual([]);

    await fire('FeedMenuDialogNotice', { pageY: 10, feed: ownPost() });
    // The system's back closes the upper page.
    await show(<>{holder}</>);
    expect(texts()).toEqual([]);
  });

  test('on a profile has no sharing, and closes when any profile does', async () => {
    await start();
    await show(<FeedMenuHolder event="UserFeedMenuDialogNotice" />);
    await fire('UserFeedMenuDialogNotice', { pageY: 10, feed: post() });
    expect(texts()).toEqual(['举报', '收藏']);
    await fire('UserFeedMenuDialogDismiss');
    expect(texts()).toEqual([]);
  });
});

test('deleting from a detail goes back, then reloads the lists, then says so', async () => {
  await start();
  const heard = hear('PublishThenScrollTop', (payload) => [
    payload,
    hostCalls('navigator.getBack').length,
    toasts(),
  ]);
  await show(<FeedMenuDialog visible isFromDetail params={{ feed: ownPost() }} onCancel={() => {}} />);
  await press('删除');
  expect(heard).toHaveBeenCalledTimes(1);
  expect(heard).toHaveReturnedWith([{ tab: -1, _id: ownPost()._id }, 1, []]);
  expect(toasts()).toEqual(['删除成功']);
});

describe('the drop-down menu', () => {
  const menu = createRef<FeedMoreMenu>();

  async function toggle() {
    menu.current?.toggle();
    await settle();
  }

  test.each([
    ['收藏', 'collect', true],
    ['删除', 'delete', undefined],
  ] as const)('%s fires an event that concerns its own post only', async (title, event, payload) => {
    await start();
    const heard = hear(event, (given) => [given, concerns('f1'), concerns('f2')]);
    await show(<FeedMoreMenu ref={menu} feed={ownPost()} />);
    await toggle();
    await press(title);
    expect(heard).toHaveBeenCalledTimes(1);
    expect(heard).toHaveReturnedWith([payload, true, false]);
    expect(texts()).not.toContain(title);
    expect(toasts()).toEqual(['操作成功']);
  });

  test.each([
    ['推荐到图库', '从图库删除', '/new/gallery/copy'],
    ['推荐到精选', '从精选删除', '/new/hotFeeds/copy'],
    ['推荐到Quorlin粉秀', '从Quorlin粉秀删除', '/new/showFans/copy'],
    ['热门动态置顶', '热门动态置顶取消', '/new/admin/feeds/hot/topped'],
  ])('%s becomes %s, until that succeeds too', async (on, off, path) => {
    await start('staff');
    await show(<FeedMoreMenu ref={menu} feed={post()} />);
    await toggle();
    const release = server.hold(`POST ${path}`);
    await press(on);
    await press(on);
    release();
    await settle();

    const recover = server.fail(`DELETE ${path}`);
    await toggle();
    await press(off);
    recover();
    await toggle();
    await press(off);
    await toggle();
    expect(texts()).toContain(on);
    expect(toasts()).toEqual(['操作成功', '操作失败请重试！！！', '操作成功']);
  });

  test('the circle and gallery entries show only where they apply', async () => {
    await start('staff');
    await show(<FeedMoreMenu ref={menu} feed={post({ topic: {} })} from="circle" />);
    await toggle();
    expect(texts().at(-1)).toBe('单条加入热门黑名单');
    await show(<FeedMoreMenu ref={menu} feed={post({ topic: { topicId: '3' } })} from="gallery" />);
    expect(texts().slice(-2)).toEqual(['取消话题', '加入图库热门黑名单']);
    server.fail('POST /new/admin/gallery/hot/cancel', { msg: '不在图库中' });
    await press('加入图库热门黑名单');
    expect(toasts()).toEqual(['不在图库中']);
  });

  test('the moderation-only variant bars the author, and opens the removal form', async () => {
    await start();
    const adminMenu = createRef<FeedAdminMenu>();
    await show(<FeedAdminMenu ref={adminMenu} feed={post()} />);
    for (const title of ['加入热门黑名单', '永久删除']) {
      adminMenu.current?.toggle();
      await settle();
      await press(title);
    }
    expect(server.sent).toMatchObject([
      { path: '/new/admin/feeds/latest/hot/cancel', query: { userId: '7' } },
    ]);
    expect(lastPush()).toMatchObject({ name: 'Delete', params: { removeType: 1, id: 'f1', image: '' } });
  });
});
