/*
 * The tests open screens against a scripted server and a recording host, then check the requests,
 * the texts on the page and the host calls. Replies are set before the step that should fetch
 * them.
 */
import { fire, host, hostCalls, open, press, pushes, reachEnd, server, show, texts } from '@sandbox/testing';
import { MineQuestionsScreen } from './MineQuestionsScreen';

const posts = (count: number) => Array.from({ length: count }, (_, index) => ({ _id: `post-${index}` }));

// The first page comes back full and any later one holds a single post. For a size of 20 the
// indexes are '0' and '20': the first reachEnd fetches the second page, whose one post is short,
// so the second reachEnd asks for nothing.
test.each([
  ['RecommendLike', 'GET /new/admin/users/userPortraitGeneration', 20, '0'],
  ['MineQuestions', 'GET /new/fans/consultation/mine/list', 30, undefined],
] as const)('%s pages by offset until a page is short', async (route, pattern, size, first) => {
  server.reply(pattern, ({ query }) => posts(query.index === first ? size : 1));
  await open(route);
  await reachEnd();
  await reachEnd();
  expect(server.requests(pattern).map(({ query }) => query.index)).toEqual([first, String(size)]);
});

test('as a tab page the consultations have no header or button, and a new one reloads them', async () => {
  await show(<MineQuestionsScreen inTab />, { user: 'fan' });
  // Set after the page has loaded, so the nickname can only come from the reload.
  server.reply('GET /new/fans/consultation/mine/list', [{ _id: 'a', userInfo: { nickname: '一只鲸鱼' } }]);
  await fire('publishQuestion');
  expect(texts().filter((text) => /一只鲸鱼|纹身咨询|再次咨询/.test(text))).toEqual(['一只鲸鱼']);
});

test('the work bench counts a tool before it opens, and has two tools fewer on iOS', async () => {
  await open('TreasureBox', { platform: 'android' });
  host.followNavigation = false;
  const onAndroid = texts();
  await press('敬请期待');
  await press('手稿商城');
  // The count comes first, then the navigation.
  expect(host.calls.slice(-2).map(({ args }) => args[0])).toEqual(['box_manuscripts', 'MSList']);
  // Both presses together make one event, so '敬请期待' is not counted.
  expect(hostCalls('UMAnalytics.statisticsEvent')).toHaveLength(1);

  await open('TreasureBox', { platform: 'ios' });
  expect(onAndroid.filter((text) => !texts().includes(text))).toEqual(['纹身课堂', '手稿商城']);
});

test.each([
  [{ kefuNumber: 42 }, [{ name: 'Chat', params: { userId: '42' } }]],
  [{}, []],
])('the help centre, opened with an empty record, chats by the setting %j', async (setting, pushed) => {
  await open('CommonQuestion', { params: {}, app: { setting } });
  expect(texts()).toContain('热门问题');
  await press('咨询客服');
  expect(pushes()).toEqual(pushed);
});
