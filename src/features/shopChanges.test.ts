/*
 * Checks that screens which are already open keep up with changes made elsewhere: lists fetch
 * again, notices and buttons go, and removed entries disappear. The tests open a route against the
 * sandbox server, fire an event or press through the interface, and then compare the visible
 * texts, the stack or the recorded requests. A reply has to be set before the step that fetches
 * it, so swapping the reply between two steps is how a change on the server is played.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import type { SandboxUser } from '@sandbox/seed/personas';
import {
  advance,
  fire,
  hear,
  host,
  lastPush,
  open,
  press,
  pressAll,
  pullToRefresh,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const OFFER = ['changeSpecialTattoo', 'changeSpecialTattooList'];
const DESIGN = ['changeManuscript', 'changeManuscriptList'];

type Options = { params?: object; user?: SandboxUser };

// A row names the route, the path it loads, the events that must reload it, and optional
// parameters or user. A route may come back with other options, since these decide what it loads:
// MyFeedsWrapper answers to offer events at index 1, to design events at index 2, and for the fan
// at index 1 it loads a different path.
test.each<[RouteName, string, events: string[], Options?]>([
  ['MySaleTattooList', 'new/users/feed/specialtattoo/mine/list', OFFER],
  ['MyFeedsWrapper', 'new/users/feed/list', OFFER, { params: { info: { index: 1 } } }],
  ['SalesListPage', 'new/specialtattoo/homepage', OFFER],
  ['SalesTattooList', 'new/specialtattoo/home', OFFER],
  ['SalesChoiceTabList', 'new/feed/specialtattoo/list', OFFER],
  ['SalesDetail', 'new/feed/specialtattoo/detail', OFFER],
  ['ShopSpecialTattoos', 'new/company/specialtattoo', OFFER],
  ['RNShop', 'new/company/home', OFFER],
  ['CompanyManager', 'new/company/management', [...OFFER, 'changeMessage', 'EnrollmentRefresh']],
  ['MyFeedsWrapper', 'new/users/feed/list', DESIGN, { params: { info: { index: 2 } } }],
  ['AllSchedule', 'new/users/schedule/all', ['editSchedule']],
  ['ClerkSchedule', 'new/users/clerk/schedule/all', ['editSchedule']],
  ['RemindSchedule', 'new/users/schedule/uncertain/list', ['editSchedule']],
  ['ChooseTattoo', 'new/cultivation/teacher/select/list', ['changeMessage']],
  ['StudyTattoo', 'new/users/cultivation/mine/public/list', ['deleteConsulting', 'EVENT_CULTIVATION_CLOSE']],
  [
    'MyFeedsWrapper',
    'new/users/cultivation/mine/public/list',
    ['deleteConsulting'],
    { user: 'fan', params: { info: { index: 1 } } },
  ],
  ['WorkVoteMine', 'new/workVote/mine/list', ['submitWorkVoteSuccess']],
])('%s loads %s again in place on %j', async (route, path, events, { user, params } = {}) => {
  const request = `GET /${path}` as const;
  await open(route, { ...(user && { user }), ...(params && { params: params as never }) });
  const shown = texts();
  // The events are fired one after another on the same open screen, so each has to cause a reload
  // of its own. CompanyManager, with four events, must send four requests after those of its
  // opening.
  for (const event of events) {
    const before = server.requests(request).length;
    // Holding the answer back keeps the reload unfinished while the texts are compared. A screen
    // that empties its list or swaps in a loading state during the reload fails here.
    const answer = server.hold(request);
    await fire(event);
    // The count must rise by exactly one, which catches an event that is not heard as well as one
    // that loads twice.
    expect([texts(), server.requests(request).length]).toEqual([shown, before + 1]);
    // The answer is released and settled before the next event, so that the next count starts from
    // a screen with no request out.
    answer();
    await settle();
  }
  expect(texts()).toEqual(shown);
});

test('a deleted entry leaves the days, and a pull goes on adding earlier ones', async () => {
  const ALL = 'GET /new/users/schedule/all';
  // Months count from 0 in the Date constructor, so entry(5) is 5 March 2024 at 10:00 local time.
  // That is the day which the event below names as 2024-03-05.
  const entry = (day: number) => ({
    _id: `${day}`,
    time: new Date(2024, 2, day, 10).getTime(),
    content: `${day}日`,
  });
  server.reply(ALL, [entry(5), entry(6)]);
  await open('AllSchedule');
  server.reply(ALL, [entry(6)]);
  await fire('editSchedule', '2024-03-05');
  expect(texts()).not.toContain('5日');
  // The pull is answered with day 4 alone, yet days 4 and 6 must both show afterwards, which
  // proves that the pull adds to the days instead of replacing them.
  server.reply(ALL, [entry(4)]);
  await pullToRefresh();
  expect(texts()).toEqual(expect.arrayContaining(['4日', '6日']));
  // Opening and the reload after the event both send action 2, while the pull sends 1. The order
  // of the three values also proves that no further request went out.
  expect(server.requests(ALL).map(({ query }) => query.action)).toEqual(['2', '2', '1']);
});

test('the limit of the group-buy form goes once there is room, and what was typed stays', async () => {
  const QUOTA = 'GET /new/users/specialtattoo/service';
  server.reply(QUOTA, { publicLimit: 2 });
  await open('SalesGrouponTattooCreate');
  await type('活动名称', '小图');
  await press('同意并开始使用');
  expect(texts()).toContain('"我的特价"');
  // The quota reply is still the one with a limit of 2, so this event must leave the notice
  // standing. Only after the reply changes may the next event take it away.
  await fire('changeSpecialTattooList');
  expect(texts()).toContain('"我的特价"');
  server.reply(QUOTA, { publicLimit: 0, weeklyPublicRemain: 3 });
  await fire('changeSpecialTattooList');
  expect(texts()).not.toContain('"我的特价"');
  // The name typed before the two events must still be in its field, so a reload of the quota may
  // not reset the form.
  expect(screen.getByDisplayValue('小图')).toBeTruthy();
});

test.each(['ManageTeam', 'EmployeeManager'] as const)('a member removed on %s is told', async (route) => {
  // Listening starts before the screen opens, so no call is missed, and a count of exactly one
  // also fails on a removal that is announced twice.
  const heard = hear('changeMessage');
  await open(route, { user: 'owner' });
  await pressAll('管理', '删除店员');
  expect(heard).toHaveBeenCalledTimes(1);
});

test('a deleted offer leaves its page for good, and the list beneath', async () => {
  const title = '春日蝴蝶，两人成团';
  await open('MySaleTattooList');
  expect(texts()).toContain(title);
  // The detail page is opened on top of the list, which stays mounted beneath and has to drop the
  // title without being opened again.
  await open('SalesDetail', { params: { _id: ids.offers.offShelf } });
  await pressAll('删除', '确定');
  // The clock moves on by a second before the checks, so that a delayed toast or a late change of
  // the stack would be seen.
  await advance(1000);
  expect([stack(), toasts(), texts().includes(title)]).toEqual([['MySaleTattooList'], [], false]);
});

describe('an application', () => {
  test('to the female tattooists takes the button away', async () => {
    await open('GirlTattooArtist', { user: 'tattooist', userInfo: { gender: 0, v: 1 } });
    expect(texts()).toContain('申请加入');
    await fire('femaleTattooApplied');
    expect(texts()).not.toContain('申请加入');
  });

  test.each<[RouteName, string[]]>([
    ['TattooRankListTabs', []],
    ['RankExplainNew', ['什么是未认证店铺?']],
  ])('for a shop is opened from %s while it is pending', async (route, taps) => {
    await open(route, { user: 'tattooist', userInfo: { companyId: 0, v: 1 } });
    // With navigation not followed, the first press records its push but leaves this screen in
    // place, so the same button can be pressed again under another reply.
    host.followNavigation = false;
    await pressAll(...taps, '创建店铺');
    expect(lastPush()).toEqual({ name: 'createShop' });
    // From here the server knows of an application with status 0. The second press must therefore
    // lead to the state page, with the whole reply passed on as a JSON string.
    server.reply('GET /new/company/application', { applicationStatus: 0 });
    await press('创建店铺');
    expect(lastPush()).toEqual({ name: 'ShopCheckState', params: { checkInfo: '{"applicationStatus":0}' } });
  });

  test.each<[RouteName, string, object, string[]]>([
    ['NameApprove', 'new/user/authentication/config', { status: 10 }, ['本人使用', '提交资料']],
    ['CompanyApprove', 'new/company/authentication/config', { status: 1 }, ['同意协议', '立即认证']],
  ])('for a free yearly review on %s is not offered again', async (route, path, filed, taps) => {
    const photos = {
      imageFront: 'a',
      imageBack: 'b',
      image: 'c',
      logo: ['a'],
      license: ['a'],
      environment: times(6, String),
    };
    const company = { name: '墨斋', province: 330000, city: 330100, address: '文三路' };
    const stored = { realName: '沈澈', idCard: '330106199203150018', certificateType: 1, company, ...photos };
    server.reply(`GET /${path}`, { ...stored, annualType: 0 });
    await open(route);
    // The filed status is set before the form is sent, so whatever is loaded from then on sees it.
    // For NameApprove the reply differs from the first one just by status 10.
    server.reply(`GET /${path}`, { ...stored, annualType: 0, ...filed });
    await pressAll(...taps);
    expect(stack()).toEqual([route, 'InformationInReview']);
    await press('返回');
    await advance(1000);
    // The last tap is the button that sends the form, such as 提交资料, and it must be gone after the
    // return from the review page.
    expect(texts()).not.toContain(taps.at(-1));
  });
});
