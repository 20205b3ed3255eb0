import type { RouteName } from '@/app/navigation/routeParams';
import { FeedType, type Feed } from '@/app/records/feed';
import { ids } from '@sandbox/seed/ids';
import type { SandboxUser } from '@sandbox/seed/personas';
import { advance, fire, open, press, pressAll, screen, server, stack, texts, type } from '@sandbox/testing';

const author = { userId: 10007, nickname: '阿青', sector: 30 };
const post = (_id: string, content: string): Feed => ({
  _id,
  content,
  type: FeedType.textWithPictures,
  image_urls: ['http://127.0.0.1/cdn/sample-1'],
  userInfo: author,
});
const posts = [post('gone', '删掉的'), post('kept', '留下的')];

type Options = { params?: object; user?: SandboxUser; way?: string[] };

async function openAt(route: RouteName, { params, user, way = [] }: Options) {
  await open(route, { ...(user && { user }), ...(params && { params: params as never }) });
  await pressAll(...way);
}

const shownPosts = () => [...new Set(texts().flatMap((text) => /删掉的|留下的/.exec(text) ?? []))].sort();

test.each<[RouteName, string, object, Options?]>([
  ['RNHome', 'GET /new/homepage', { hotFeeds: posts }],
  ['User', 'GET /new/feeds/users/latest/list', { list: posts }, { way: ['动态'] }],
  ['MyCollection', 'GET /new/feeds/favorites', posts],
  ['LikedTab', 'GET /new/users/like/list', { list: posts, count: 2 }],
  ['VisitList', 'GET /new/users/visit/record/list', { list: posts }, { way: ['动态'] }],
  ['RecommendLike', 'GET /new/admin/users/userPortraitGeneration', posts],
  ['Fond', 'GET /new/app/find/navigation/page', { list: posts }],
  ['MyFeedsWrapper', 'GET /new/users/feed/list', { list: posts }],
  ['QuestionAndAnswer', 'GET /new/interLocution/feeds/list', { list: posts }],
  ['RNFansShow', 'GET /new/showFans/list', { list: posts }, { way: ['切换为双列'] }],
  ['secondHand', 'GET /new/secondHand', posts],
  ['SameCitySecondHand', 'GET /n/secondHand/list', posts],
  [
    'ThousandNotice',
    'GET /new/admin/thousandProgram/messageList',
    posts.map((other) => ({ type: 2, other })),
  ],
  ['RNCircle', 'GET /new/feeds/latest/hot/fans', posts],
  ['TopicList', 'GET /new/topic/feeds/list', posts, { params: { topicId: ids.topics.joined } }],
  [
    'AttentionMessages',
    'GET /new/users/followings/notice/list',
    { list: posts.map((feedInfo) => ({ type: 6, feedInfo })) },
  ],
])('a deleted post leaves %s, which loads no row again', async (route, request, payload, options = {}) => {
  server.reply(request, payload);
  await openAt(route, options);
  expect(shownPosts()).toEqual(['删掉的', '留下的']);
  const before = server.requests(request).length;
  await fire('PublishThenScrollTop', { tab: -1, _id: 'gone' });
  expect([shownPosts(), server.requests(request).length]).toEqual([['留下的'], before]);
});

const { master, blocked } = ids.users;
const { notJoined } = ids.topics;

interface Journey extends Options {
  beneath: RouteName;
  above: [RouteName, object?][];
  /** Typed into the fields of the topmost screen with these placeholders. */
  fields?: Record<string, string>;
  deed: (string | RegExp)[];
  /** How often this text or label shows beneath, before the deed and after it. */
  shows: [text: string, before: number, after: number];
}

test.each<Journey>([
  {
    beneath: 'FollowingList',
    params: { isMine: 1 },
    above: [['User', { userId: master }]],
    deed: ['已关注'],
    shows: ['苏青鸾', 1, 0],
  },
  {
    beneath: 'BlackList',
    above: [['User', { userId: blocked }]],
    deed: ['更多', '移出黑名单'],
    shows: ['杠上开花', 1, 0],
  },
  {
    beneath: 'User',
    params: { userId: master },
    above: [['ChatUser', { userInfo: { userId: master } }]],
    deed: ['已关注'],
    shows: ['已关注', 1, 0],
  },
  {
    beneath: 'InterLocutionList',
    way: ['关注'],
    above: [['QuestionAndAnswer', { _id: ids.interLocutions.unanswered }]],
    deed: ['关注话题'],
    shows: ['如果只能再纹一个图案，你会选什么？', 0, 1],
  },
  {
    beneath: 'TopicList',
    params: { topicId: notJoined },
    above: [['TopicList', { topicId: notJoined }]],
    deed: ['+ 加入'],
    shows: ['已加入', 0, 1],
  },
  {
    beneath: 'TopicList',
    params: { topicId: notJoined },
    above: [['PublishTopic', { topic: JSON.stringify({ topicId: notJoined, originalTitle: '水墨' }) }]],
    fields: { '请发布与圈子相关的内容，否则会被删除哦！': '新作' },
    deed: ['发布'],
    shows: ['已加入', 0, 1],
  },
  {
    beneath: 'AttentionCompanyList',
    above: [['RNShop', { companyId: ids.companies.other }]],
    deed: ['取消关注'],
    shows: ['青鸾堂', 1, 0],
  },
  {
    beneath: 'PicturesList',
    above: [['NewPictures', { image_url: 'http://127.0.0.1/cdn/sample-1' }]],
    fields: { '建议用作品风格或元素命名\n如：般若、新传统': '般若集' },
    deed: ['完成'],
    shows: ['般若集', 0, 1],
  },
  {
    beneath: 'User',
    user: 'staff',
    way: ['作品集'],
    above: [
      ['ProductDetail', { _id: ids.products.byTattooist }],
      ['Delete', { removeType: 2, id: ids.products.byTattooist }],
    ],
    deed: ['内容低俗', '提交'],
    shows: ['（14）', 1, 0],
  },
  {
    beneath: 'ProductionTypeList',
    user: 'staff',
    above: [
      ['ProductDetail', { _id: ids.products.byTattooist }],
      ['Delete', { removeType: 2, id: ids.products.byTattooist }],
    ],
    deed: ['内容低俗', '提交'],
    shows: ['逆流', 1, 0],
  },
])('$beneath notices $deed on what lies above', async (journey) => {
  const { beneath, above, fields = {}, deed, shows, ...options } = journey;
  const count = () => screen.queryAllByText(shows[0]).length || screen.queryAllByLabelText(shows[0]).length;
  await openAt(beneath, options);
  const before = count();
  for (const [route, params] of above) await open(route, params && { params: params as never });
  for (const [field, text] of Object.entries(fields)) await type(field, text);
  for (const target of deed) await press(target, -1);
  while (stack().length > 1) {
    await press('返回', -1);
    await advance(200);
  }
  await advance(200);
  expect([shows[0], before, count()]).toEqual(shows);
});
