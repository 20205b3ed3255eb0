import type { Topic } from '@/app/records/topic';
import { times } from '@sandbox/seed/lists';
import {
  fire,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pullToRefresh,
  pushes,
  reachEnd,
  scrollTo,
  server,
  settle,
  shownTab,
  texts,
  toasts,
} from '@sandbox/testing';

const POSTS = 'GET /new/topic/feeds/list';
const LEAVE = 'DELETE /new/topic/follow';
const WHITE_BAR_COUNTS = '0人参与 | 0动态';

const tabsWith = (...params: (number | string | undefined)[]) =>
  params.map((param, n) => ({ title: `第${n}页`, param }));
const paramsSent = () => server.requests(POSTS).map(({ query }) => query.param);

async function openCircle(detail: Partial<Topic>, params?: object) {
  const topic = {
    topicId: '7',
    title: '水墨',
    imgUrlList: [],
    public: 1,
    topicTabs: tabsWith(1, 0),
    ...detail,
  };
  server.reply('GET /new/topic/info', topic);
  await open('TopicList', { params: { topicId: '7', ...params } });
  host.followNavigation = false;
  return topic;
}

test.each([
  [[1, 0, 2], '1', '第1页'],
  [['0', 1, '0'], 1, '第2页'],
  [[1, 2], 1, '第0页'],
  [[1, 0], undefined, '第0页'],
])('with the tabs %j and `from` %s it opens on %s', async (params, from, title) => {
  await openCircle({ topicTabs: tabsWith(...params) }, { from });
  expect(shownTab()).toBe(title);
  expect(paramsSent()).toEqual(params.map(String));
});

test('a tab pages by `topicTime`, refreshes alone, and a new post brings the posts tab back', async () => {
  server.reply(POSTS, ({ query }) =>
    query.param === '1' ? times(20, (n) => ({ _id: `${String(query.time)}-${n}`, topicTime: n })) : [],
  );
  await openCircle({});
  await reachEnd();
  expect(server.requests(POSTS).at(-1)?.query).toMatchObject({ topicId: '7', param: '1', time: '19' });
  await pullToRefresh();
  await fire('TopicPublishReload');
  expect(paramsSent().slice(3)).toEqual(['1', '0']);
  expect(shownTab()).toBe('第1页');
});

test.each([
  [undefined, 200],
  [[], 250],
  [[{ interLocutionId: 1 }, { interLocutionId: 2 }], 366],
])('with the related topics %j the bar turns white at %i', async (interLocutionList, offset) => {
  await openCircle({ interLocutionList });
  await scrollTo(offset - 1);
  expect(texts()).not.toContain(WHITE_BAR_COUNTS);
  await scrollTo(offset);
  expect(texts()).toContain(WHITE_BAR_COUNTS);
});

test('leaving is confirmed from the header, but not from the white bar', async () => {
  server.reply(LEAVE);
  server.reply('POST /new/topic/follow');
  await openCircle({ favorite: 1 });
  await press('已加入');
  await press('取消');
  expect(server.requests(LEAVE)).toHaveLength(0);
  await press('已加入');
  await press('确定');
  await press('+ 加入');

  await scrollTo(300);
  await press('已加入', -1);
  expect(server.requests(LEAVE)).toHaveLength(2);
  expect(texts()).not.toContain('已加入');
});

test('whoever confirms twice that they leave does not join again', async () => {
  await openCircle({ favorite: 1 });
  server.reply(LEAVE);
  const release = server.hold(LEAVE);
  await pressAll('已加入', '确定', '已加入');
  release();
  await settle();
  await press('确定');
  expect(server.requests('POST /new/topic/follow')).toEqual([]);
});

describe('posting', () => {
  test('shows the rules once for each circle, and obeys the host', async () => {
    const topic = await openCircle({});
    host.answer('sales.showVLimit', 0);
    await press('发帖参与圈子');
    await press('我知道了');
    expect(pushes()).toEqual([]);

    host.answer('sales.showVLimit', 1);
    await press('发帖参与圈子');
    expect(lastPush()).toMatchObject({
      name: 'CreateSquare',
      params: { topic: JSON.stringify(topic), isFrom: 1 },
    });

    await openCircle({ topicId: '8' });
    await press('发帖参与圈子');
    expect(texts()).toContain('我知道了');
  });

  test.each([
    ['TouristLogin', { user: 'tourist' }],
    ['BindPhoneInput', { userInfo: { noBindPhone: true } }],
  ] as const)('stops at %s before the rules', async (screenName, who) => {
    await launch(who);
    host.answer('UMOneKeyLogin.oneKeyLogin', '1');
    await openCircle({});
    await press('发帖参与圈子');
    expect(lastPush()?.name).toBe(screenName);
    expect(texts()).not.toContain('我知道了');
  });
});

test('a failed detail leaves a blank page with a way back', async () => {
  server.fail('GET /new/topic/info', { msg: '圈子不存在' });
  await open('TopicList', { params: { topicId: '7', goBackFirst: true } });
  expect(toasts()).toEqual(['圈子不存在']);
  expect(texts().join()).not.toMatch(/重试|发帖参与圈子/);
  await press('返回');
  expect(hostCalls('navigator.getBackTime')).toEqual([[-1, true]]);
});
