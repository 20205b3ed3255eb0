import { createRef } from 'react';
import { times } from '@sandbox/seed/lists';
import {
  advance,
  host,
  hostCalls,
  launch,
  open,
  press,
  reachEnd,
  screen,
  server,
  settle,
  show,
  texts,
  watchForeground,
} from '@sandbox/testing';
import { CircleSameCityTab } from './CircleSameCityTab';

const LIST = 'GET /new/feeds/city/latest/list';
const HANGZHOU = { city: '杭州市', cityCode: '330100' };
const IN_CHENGDU = { userInfo: { city: 510100 } };

const lastQuery = () => server.requests(LIST).at(-1)?.query;
const invitations = () => hostCalls('NativeSameCityDialog.showReleaseDynamic');

test('a user away from home switches between the two cities, and the tab is renamed', async () => {
  await launch(IN_CHENGDU);
  host.followNavigation = false;
  await open('RNCircle');
  await press('杭州市');
  await press('最新');
  expect(lastQuery()).toMatchObject({ city: '330100', type: '1', index: '0' });

  await press('切换注册地');
  expect(lastQuery()).toMatchObject({ city: '510100', type: '2' });
  expect(texts()).toEqual(expect.arrayContaining(['成都市', '当前定位  杭州市']));
  await press('切换到定位');
  expect(lastQuery()).toMatchObject({ city: '330100' });
});

test('the order that the server used wins, and the next offset counts deleted posts', async () => {
  const posts = times(40, (n) => (n % 4 === 0 ? null : { _id: `post-${n}` }));
  server.reply(LIST, ({ query }) => {
    const start = Number(query.index);
    return { list: posts.slice(start, start + 20), uiType: 1, paramType: 2 };
  });
  await show(<CircleSameCityTab cityCode="330100" />);
  await press('最新');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('最热');
  await reachEnd();
  expect(lastQuery()).toMatchObject({ type: '2', index: '20' });
  await reachEnd();
  expect(lastQuery()).toMatchObject({ index: '40' });
});

test('posts that newer ones have moved onto the next page are not shown again', async () => {
  const posts = times(30, (n) => ({ _id: `post-${n}` }));
  server.reply(LIST, ({ query }) => ({ list: posts.slice(Number(query.index)).slice(0, 20) }));
  const tab = createRef<CircleSameCityTab>();
  await show(<CircleSameCityTab ref={tab} cityCode="330100" />);
  const shown = [...posts];
  posts.unshift({ _id: 'new-1' }, { _id: 'new-2' });
  await reachEnd();
  expect(tab.current?.state).toMatchObject({ list: shown, listCount: 32 });
});

test('a reply without a payload leaves an empty list under the banner', async () => {
  server.reply(LIST, null);
  await show(<CircleSameCityTab />);
  expect(texts()).toEqual(['小Quorlin妹需要你的位置', '开启定位服务，查看附近精准内容', '开启定位']);
});

test.each(['ios', 'android'] as const)(
  'a tourist sees only the prompt until the host reports a location (%s)',
  async (platform) => {
    await show(<CircleSameCityTab />, { user: 'tourist', platform });
    expect(texts()).toEqual(['开启定位']);
    await press('开启定位');
    await press('允许');
    await advance(5000);
    expect(texts()).toContain('当前定位  杭州市');
    expect(lastQuery()).toMatchObject({ city: '330100' });
    expect(invitations()).toEqual([]);
  },
);

test('on iOS the tab looks for the location whenever the app becomes active', async () => {
  const leaveAndReturn = watchForeground();
  await show(<CircleSameCityTab cityCode="510100" />);
  expect(lastQuery()).toMatchObject({ city: '510100' });
  await leaveAndReturn();
  expect(lastQuery()).toMatchObject({ city: '330100' });
});

test.each([
  ['with a location', HANGZHOU, [1, 1, 1], '杭州市'],
  ['without one', undefined, [0, 1, 1], '成都市'],
])('%s the invitation shows once', async (_name, locationInfo, expected, city) => {
  await launch(IN_CHENGDU);
  host.followNavigation = false;
  if (!locationInfo) host.answer('sales.location', '');
  const counts = [];
  for (const visit of [1, 2, 3]) {
    await show(<CircleSameCityTab key={visit} locationInfo={locationInfo} />);
    await settle();
    counts.push(invitations().length);
  }
  expect(counts).toEqual(expected);
  expect(invitations()).toEqual([[city]]);
});
