/*
 * Drives the classroom home and its tabs through a fake server and host, and checks the texts,
 * pushes and requests that come out. The cases cover the offer to get past the ads, paging within
 * a category, the labels on classes, and where the study records button leads.
 */
import { host, lastPush, launch, open, press, reachEnd, server, show, texts } from '@sandbox/testing';
import { RecommendClassTab } from './RecommendClassTab';

const LIST = 'GET /new/tattoo/class/list';

const offer = () => texts().find((text) => text === '前去认证' || text === '免费获取免广告卡');

test.each([
  ['tattooist', 0, {}, '前去认证', 'NameApprove'],
  ['fan', 0, { freeAdAction: 1 }, '免费获取免广告卡', 'DismissAdCard'],
] as const)(
  'a %s is offered a way past the ads on the first visit only',
  async (user, v, setting, button, name) => {
    await show(<RecommendClassTab />, { user, userInfo: { v }, app: { setting } });
    host.followNavigation = false;
    await press(button);
    expect(lastPush()?.name).toBe(name);
    expect(offer()).toBeUndefined();
    // A second opening in the same test shows that the offer is remembered beyond the first mount.
    await open('HomeTab');
    expect(offer()).toBeUndefined();
  },
);

// Each row breaks one condition: approval is already given, submitReview is set, freeAdAction is
// absent, or the user is a tourist.
test.each([
  ['tattooist', 1, { freeAdAction: 1 }],
  ['tattooist', 0, { submitReview: 1 }],
  ['fan', 0, {}],
  ['tourist', 0, { freeAdAction: 1 }],
] as const)('a %s with approval %i under %j is offered nothing', async (user, v, setting) => {
  await open('HomeTab', { user, userInfo: { v }, app: { setting } });
  expect(offer()).toBeUndefined();
});

test('a category pages until a page is empty, and labels its classes', async () => {
  // The counts straddle the change of unit: 9999 stays whole, 10,000 reads 1.0万 and 15,600 rounds
  // to 1.6万. Class b is both free and vip, and its vip label wins.
  const list = [
    { _id: 'a', visit: 9999, free: 1 },
    { _id: 'b', visit: 10_000, free: 1, vip: 1 },
    { _id: 'c', visit: 15_600 },
  ];
  server.reply('GET /new/tattoo/class/home', { category: [{ _id: 'k', name: '入门' }] });
  server.reply(LIST, ({ query }) => (query.index ? null : { list }));
  await open('HomeTab');
  await press('入门');
  await reachEnd(-1);
  await reachEnd(-1);
  expect(server.requests(LIST).map(({ query }) => [query.categoryId, query.vip, query.index])).toEqual([
    ['k', '1', undefined],
    ['k', '1', '3'],
  ]);
  expect(texts().join(' ')).toContain('9999次观看 免费学习 1.0万次观看 超前点播 1.6万次观看 目录');
});

test.each([
  ['tourist', 'TouristLogin'],
  ['tattooist', 'StudyRecordList'],
] as const)('the study records send a %s to %s', async (user, name) => {
  await launch({ user });
  host.followNavigation = false;
  await show(<RecommendClassTab />);
  await press('学习记录');
  expect(lastPush()?.name).toBe(name);
});
