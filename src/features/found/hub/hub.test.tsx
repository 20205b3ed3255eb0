/*
 * Runs the discover pages against scripted server and host replies, then checks the requests sent,
 * the calls to the host and the texts on screen.
 */
import {
  host,
  hostCalls,
  launch,
  open,
  press,
  pullToRefresh,
  pushes,
  reachEnd,
  server,
  texts,
} from '@sandbox/testing';

const PAGE = 'GET /new/app/find/navigation/page';
const post = (n: number) => ({ _id: `v${n}`, content: `视频${n}` });
const offsets = (pattern: string) => server.requests(pattern).map(({ query }) => query.index);

test('the discover page counts only video posts, and pages until none come', async () => {
  // The offset counts posts alone: two posts make the next one 2, a third makes it 3, and the
  // empty page ends the paging, so the last `reachEnd` sends nothing. The title is built before
  // `shift`, so the first reply says 常识3; seeing it at the end shows that later pages did not
  // replace the sections.
  const pages = [[post(1), post(2)], [post(3)], []];
  server.reply(PAGE, () => ({
    TattooKnow: [{ _id: 'k', title: `常识${pages.length}` }],
    list: pages.shift(),
  }));
  await open('Fond');
  for (let end = 0; end < 3; end++) await reachEnd();
  expect(offsets(PAGE)).toEqual(['0', '2', '3']);
  expect(texts()).toEqual(expect.arrayContaining(['常识3', '视频3']));
  expect(texts()).not.toContain('没有更多数据');
});

// Params that do not parse still open the banner's target, with an empty record.
test.each([
  ['{"id":7}', { id: 7 }],
  ['', {}],
  ['{broken', {}],
])('a banner with the params %p', async (params, extra) => {
  server.reply(PAGE, { banner: { type: 2, url: 'u', params } });
  await open('Fond');
  await press('活动横幅');
  expect(hostCalls('JSActivity.go')).toEqual([[2, 'u', extra]]);
});

test('swapped knowledge survives a failed swap, but not a refresh', async () => {
  server.reply(PAGE, { TattooKnow: [{ _id: 'a', title: '原来的' }] });
  server.reply('GET /new/app/refreshTattooKnowList', [{ _id: 'b', title: '换来的' }]);
  await open('Fond');
  await press('换一换');
  server.fail('GET /new/app/refreshTattooKnowList');
  await press('换一换');
  expect(texts()).toContain('换来的');
  // A refresh delivers a new `articles` array, which the stored swap no longer matches.
  await pullToRefresh();
  expect(texts()).toContain('原来的');
});

// In both cases exactly one click is recorded, whichever screen opens.
test.each([
  [false, 'MarketHome'],
  [true, 'BindPhoneInput'],
])('the market entry is counted, and with noBindPhone %s opens %s', async (noBindPhone, route) => {
  await launch({ platform: 'ios', user: 'tattooist', userInfo: { noBindPhone } });
  await open('TattooistFound');
  host.followNavigation = false;
  host.answer('UMOneKeyLogin.oneKeyLogin', '1');
  await press('器材商城');
  expect(server.requests('POST /new/user/statistics/findClick')).toMatchObject([{ query: { type: '2' } }]);
  expect(pushes().map(({ name }) => name)).toEqual([route]);
});
