import { getOwnerInfo, store } from '@/app/store/store';
import {
  fire,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  screen,
  server,
  settle,
  shownTab,
  texts,
} from '@sandbox/testing';

const LATEST = 'GET /new/feeds/latest';
const HOT = 'GET /new/feeds/latest/hot/fans';

const tabs = () =>
  screen
    .getAllByRole('tab')
    .map(({ props }) => props.accessibilityLabel)
    .join(' ');

beforeEach(() => server.reply(HOT, []));

test.each([
  ['fan', 1, true, '圈子 热门 杭州市 实时 关注'],
  ['fan', 1, false, '圈子 热门 成都市 实时 关注'],
  ['fan', 0, true, '圈子 热门 实时 关注'],
  ['tourist', 0, false, '圈子 热门 同城 实时 关注'],
  ['tourist', 0, true, '圈子 热门 实时 关注'],
  ['tourist', 1, true, '圈子 热门 杭州市 实时 关注'],
] as const)(
  'a %s with the switch at %i, located: %s, has the tabs %s',
  async (user, showCityCircles, located, expected) => {
    const app = user === 'fan' ? { setting: { showCityCircles } } : { showCityCircles };
    await launch({ user, app, userInfo: user === 'fan' ? { city: 510100 } : undefined });
    if (!located) host.answer('sales.location', '');
    await open('RNCircle', { params: { tabIndex: 0 } });
    expect(tabs()).toBe(expected);
    expect(shownTab()).toBe('热门');
  },
);

test.each([0, 1])(
  'publishing reloads the latest tab and deleting the one shown (same-city switch %i)',
  async (showCityCircles) => {
    server.reply(LATEST, []);
    await open('RNCircle', { app: { setting: { showCityCircles } } });
    await press('实时');
    await press('热门');

    await fire('PublishThenScrollTop', { tab: -1 });
    expect([server.requests(HOT).length, server.requests(LATEST).length]).toEqual([2, 1]);
    await fire('PublishThenScrollTop', { tab: 2 });
    expect(shownTab()).toBe('实时');
    expect([server.requests(HOT).length, server.requests(LATEST).length]).toEqual([2, 2]);
  },
);

test('only a change of tab by event is counted', async () => {
  await open('RNCircle');
  await fire('circleChangeTab', { tabIndex: 3 });
  expect(shownTab()).toBe('关注');
  await press('圈子');
  await fire('circleChangeTabThenScrollToIndex', { tabIndex: 1 });
  expect(shownTab()).toBe('热门');
  expect(hostCalls('UMAnalytics.statisticsEvent')).toEqual([['square_attention'], ['square_hot']]);
});

test('the pill of unread updates leads to the messages, and goes', async () => {
  await open('RNCircle');
  host.followNavigation = false;
  await fire('CircleShowCountButton', { count: 7 });
  await press('7条动态通知');
  expect(hostCalls('JSActivity.go')).toEqual([['1', 'conversation', {}]]);
  expect(texts().join()).not.toContain('条动态通知');
});

test('a tourist is sent to the login by the publish button and by the following tab', async () => {
  await open('RNCircle', { user: 'tourist' });
  host.followNavigation = false;
  await press('发布');
  expect(lastPush()?.name).toBe('TouristLogin');
  await press('关注');
  expect(texts()).toContain('立即登录');
});

test('without a position the city tab follows the registered city, until the user has chosen one', async () => {
  const CITY = 'GET /new/feeds/city/latest/list';
  const cities = () => server.requests(CITY).map(({ query }) => query.city);
  const register = async (city: number) => {
    void host.setState({ ...store.state.app, userInfo: { ...getOwnerInfo(), city } });
    await settle();
  };
  await launch({ userInfo: { city: 510100 } });
  host.answer('sales.location', '');
  await open('RNCircle');
  await press('成都市');
  await register(330100);
  expect([tabs(), cities()]).toEqual([expect.stringContaining('热门 杭州市 实时'), ['510100', '330100']]);

  await fire('changeSameCity', { cityCode: 510100 });
  await register(320100);
  expect(tabs()).toContain('成都市');
});

test('a tourist keeps the page in view when the position takes the city tab away', async () => {
  let locate = (_position: string) => {};
  await launch({ user: 'tourist', app: { showCityCircles: 0 } });
  host.answer('sales.location', new Promise((resolve) => (locate = resolve)));
  await open('RNCircle');
  await press('实时');
  locate('120,30');
  await settle();
  expect([tabs(), shownTab()]).toEqual(['圈子 热门 实时 关注', '实时']);
});
