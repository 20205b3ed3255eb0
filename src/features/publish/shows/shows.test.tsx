import { screen } from '@testing-library/react-native/pure';
import { toggleLike } from '@/features/feed/actions/like';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pullToRefresh,
  pushes,
  reachEnd,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const SINGLE = 'GET /new/feed/showFans/bigPicture/list';
const LIKE = 'POST /new/feeds/detail/like';

async function launchOnAndroid(options: Parameters<typeof launch>[0] = {}) {
  await launch({ platform: 'android', ...options });
  host.answer('SelectImages.select', 'a##b');
  host.answer('SelectImages.requestQiNiuServer', 'key');
}

it.each([
  ['BuyShowRelease', '1'],
  ['ShowTattooRelease', '2'],
] as const)('%s needs a picture and a text without contacts', async (route, showType) => {
  await launchOnAndroid();
  await open(route);
  await type(/纹身的含义/, '电话[666]');
  await press('发布');
  await press('添加图片');
  await press('发布');
  await type(/纹身的含义/, '好##[666]');
  await press('发布');
  expect(toasts()).toEqual(['图片不能都为空', '为确保信息安全，动态内容中不能含有微信和电话信息']);
  expect(server.bodies('PUT /new/feeds/buyerShow')).toEqual([
    { type: '0', showType, content: '好##/{six}', image_urls: ['key', 'key'] },
  ]);
  expect(hostCalls('navigator.finishAddFeed')).toHaveLength(1);
});

it.each(['one column', 'two columns'])(
  'shows a new buyer show in %s once its form has closed',
  async (look) => {
    await launchOnAndroid({ user: 'fan' });
    const { nickname } = server.world.users.get(ids.users.fan);
    const ownShows = () => texts().filter((text) => text === nickname).length;
    await open('RNFansShow');
    if (look === 'two columns') await press('切换为双列');
    await press('买家秀');
    const before = ownShows();
    await press('发布');
    await press('添加图片');
    await press('发布', -1);
    await advance(1000);
    expect([stack(), ownShows()]).toEqual([['RNFansShow'], before + 1]);
  },
);

it('keeps a fan-show application after a refusal, and shows the success where it started', async () => {
  const APPLY = 'POST /new/fanShow/application';
  await launchOnAndroid({ user: 'tattooist' });
  await open('FansShowListSingle');
  await press('发布');
  expect(lastPush()).toEqual({ name: 'RNIssueShow', params: { imagesData: '[{"uri":"a"},{"uri":"b"}]' } });
  await type(/只能上传本人/, '微信[666]');
  const recover = server.fail(APPLY, { msg: '今天已投稿' });
  await press('发布');
  expect(toasts()).toEqual(['今天已投稿']);
  expect(screen.queryByTestId('loading')).toBeNull();
  recover();
  await press('发布');
  expect(server.requests(APPLY)[1]?.body).toEqual({
    type: '0',
    content: '微信[666]',
    image_urls: ['key', 'key'],
  });
  await press('投稿成功');
  expect(texts()).not.toContain('投稿成功');
});

it('opens neither form for a tattooist without a phone', async () => {
  await open('ReleaseChoose', { userInfo: { noBindPhone: true } });
  host.followNavigation = false;
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await press('Quorlin粉秀');
  await press('买家秀');
  expect(pushes().map(({ name }) => name)).toEqual(['BindPhoneInput', 'BindPhoneInput']);
});

it('pages until a page is empty', async () => {
  server.reply(SINGLE, ({ query }) => ({ list: Number(query.index) < 2 ? [{ _id: query.index }] : [] }));
  await open('FansShowListSingle', { params: {} });
  for (let turn = 0; turn < 4; turn++) await reachEnd();
  expect(server.requests(SINGLE).map(({ query }) => [query.showId, query.index])).toEqual([
    ['', '0'],
    ['', '1'],
    ['', '2'],
  ]);
});

it('likes once for two quick taps, and changes nothing on a refusal', async () => {
  server.reply(SINGLE, { list: [{ _id: 'show', like_count: 4 }] });
  await open('FansShowListSingle');
  server.fail(LIKE, { msg: '稍后再试' });
  await press('4赞');
  expect(toasts()).toEqual(['稍后再试']);
  server.reply(LIKE);
  const release = server.hold(LIKE);
  await press('4赞');
  await press('4赞');
  release();
  await settle();
  expect(server.requests(LIKE)).toHaveLength(2);
  expect(texts()).toContain('已赞');
});

it('shows a like made elsewhere', async () => {
  const show = { _id: 'show', like_count: 4 };
  server.reply(SINGLE, { list: [show] });
  server.reply(LIKE);
  await open('FansShowListSingle');
  await toggleLike(show);
  await settle();
  expect(texts()).toContain('已赞');
});

it('keeps a like that a refresh under way does not know, beside what that brings', async () => {
  const [LIST, show] = ['GET /new/showFans/list', { _id: 'show', content: '旧', like_count: 4 }];
  server.reply(LIST, { list: [show] });
  await open('RNFansShow');
  await press('切换为双列');
  server.reply(LIKE);
  server.reply(LIST, { list: [{ ...show, content: '新' }] });
  const release = server.hold(LIST);
  await pullToRefresh();
  await press('点赞');
  release();
  await settle();
  expect(texts()).toEqual(expect.arrayContaining(['新', '5']));
});

it('reloads all three lists as waterfalls, which bear an item without pictures', async () => {
  server.reply('GET /new/showFans/list', { list: [{ _id: 'bare', content: '没有图' }] });
  await open('RNFansShow');
  await press('切换为双列');
  expect(server.requests('GET /new/showFans/list').map(({ query }) => query.type)).toEqual([
    '1',
    '2',
    '1',
    '2',
  ]);
  expect(server.requests('GET /new/feeds/buyerShow/list')).toHaveLength(2);
  expect(texts()).toContain('没有图');
});
