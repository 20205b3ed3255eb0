import { screen } from '@testing-library/react-native/pure';
import { heatText } from '@/components/countFormat';
import { ids } from '@sandbox/seed/ids';
import {
  fire,
  host,
  hostCalls,
  launch,
  open,
  press,
  pullToRefresh,
  pushes,
  scrollTo,
  server,
  settle,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const ANSWERS = 'GET /new/interLocution/feeds/list';
const TOPIC = 'GET /new/interLocution/info';
const FOLLOW = 'POST /new/interLocution/follow';
const PUBLISH = 'PUT /new/feeds';
const ANSWER_FIELD = /请发布与话题相关/;

it.each([
  [undefined, '0'],
  ['多', '0'],
  [9999, '9999'],
  [10_000, '1万'],
  [15_990, '1.5万'],
  [100_500, '10万'],
  [123_456, '12.3万'],
])('writes a heat of %s as %s', (count, text) => expect(heatText(count)).toBe(text));

it.each([
  ['ios', ['2']],
  ['android', ['2', '3', '1']],
] as const)('asks on %s for the topic lists %j at first', async (platform, types) => {
  await open('InterLocutionList', { platform });
  expect(server.requests('GET /new/interLocution/list').map(({ query }) => query.type)).toEqual(types);
});

describe('QuestionAndAnswer', () => {
  it('counts two quick taps on follow once', async () => {
    server.reply(TOPIC, { userInfo: {} });
    await open('QuestionAndAnswer');
    const release = server.hold(FOLLOW);
    await press('关注话题');
    await press('关注话题');
    release();
    await settle();
    expect(server.requests(FOLLOW)).toHaveLength(1);
    expect(texts()).toContain('1关注');
    await press('已关注');
    expect(texts()).toContain('0关注');
    expect(toasts()).toEqual(['已关注', '已取消']);
  });

  it('floats the sort tabs, and reloads on the selected one too', async () => {
    await open('QuestionAndAnswer');
    await scrollTo(100);
    expect(screen.getAllByText('最热')).toHaveLength(1);
    await scrollTo(300);
    await press('最新', 1);
    await press('最新');
    expect(server.requests(ANSWERS).map(({ query }) => query.param)).toEqual(['1', '0', '0']);
  });

  it('sends a tourist to the login from every action, without asking the host', async () => {
    await open('QuestionAndAnswer', { user: 'tourist' });
    host.followNavigation = false;
    const actions = ['关注话题', '更多话题', '参与话题', '分享', '点赞', '评论'];
    for (const action of actions) await press(action);
    expect(pushes().map(({ name }) => name)).toEqual(actions.map(() => 'TouristLogin'));
    expect(hostCalls('sales.showVLimit')).toEqual([]);
  });

  it.each([
    ['a retry', '*', () => press('重试')],
    ['a pull', TOPIC, () => pullToRefresh()],
    ['a new answer', TOPIC, () => fire('IssueAnswer')],
  ])('%s brings the question back', async (_, lost, load) => {
    const mend = server.goOffline(lost);
    await open('QuestionAndAnswer');
    mend();
    await load();
    expect(texts()).toContain('关注话题');
    expect([ANSWERS, TOPIC].map((path) => server.requests(path).length)).toEqual([2, 2]);
  });

  it("opens the author's profile by an id in text", async () => {
    server.reply(TOPIC, { userInfo: { userId: 7, nickname: '小编' } });
    await open('QuestionAndAnswer');
    host.followNavigation = false;
    await press('小编');
    expect(pushes()).toEqual([{ name: 'User', params: { userId: '7' } }]);
  });

  it('keeps the form shut when the host refuses, and shows the answers without their topic', async () => {
    server.fail(TOPIC, { msg: '话题已下线' });
    await open('QuestionAndAnswer');
    host.answer('sales.showVLimit', '0');
    await press('参与话题');
    expect(pushes()).toEqual([]);
    expect(toasts()).toEqual(['话题已下线']);
    expect(texts()).toContain('参与');
  });
});

describe('IssueAnswer', () => {
  it('adds nothing for a cancelled pick, and sends a blank text only once', async () => {
    await open('IssueAnswer');
    host.followNavigation = false;
    host.answer('SelectImages.select', '');
    await press('添加图片');
    await press('发布');
    await type(ANSWER_FIELD, ' ');
    await press('发布');
    await press('发布');
    expect(toasts()).toEqual(['请填写内容', '发布成功']);
    expect(server.bodies(PUBLISH)).toEqual([
      { content: ' ', image_urls: '[]', type: '12', interLocutionId: ids.interLocutions.hot },
    ]);
  });

  it('uploads by itself on Android, sends full addresses and can be sent again after a refusal', async () => {
    await launch({ platform: 'android' });
    host.answer('SelectImages.select', `${server.world.origin}/cdn/sample-1`);
    await open('IssueAnswer');
    await type(ANSWER_FIELD, '疼');
    await press('添加图片');
    const recover = server.fail(PUBLISH, { msg: '内容违规' });
    await press('发布');
    recover();
    await press('发布');
    expect(toasts()).toEqual(['内容违规', '发布成功']);
    expect(hostCalls('SelectImages.select')).toEqual([[1]]);
    expect(hostCalls('SelectImages.requestQiNiuServer')).toEqual([]);
    expect(server.requests(PUBLISH)[1]?.body.image_urls).toMatch(/^\["http.+\/\d+"\]$/);
  });
});
