/*
 * Checks that screens stay independent when two of the same route lie on the stack. Each test
 * opens a route twice, or two records of one route, then sends an event or input that both could
 * take. What the upper screen shows is checked first; going back then reveals whether the lower
 * one was left alone or, where the event names its record, took it. Server requests and pushes
 * serve as evidence where the text alone would not tell.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  fire,
  lastPush,
  open,
  press,
  pushes,
  screen,
  server,
  settle,
  stack,
  texts,
  type,
} from '@sandbox/testing';

// Each row gives a route, an event with its payload, and a text that appears only once the event
// has been taken.
test.each<[RouteName, [event: string, payload?: unknown], text: string]>([
  ['LoginPhoneInput', ['countryCodeSelected', { code: 852, name: '中国香港' }], '+852'],
  ['LoginPhoneInput', ['loginByType', 1], '请您认真阅读'],
  ['RNFansShow', ['publishFansShow'], '投稿成功'],
  ['PublishProduct', ['productTagsChange', { tagsStr: '山水' }], '山水'],
  ['WorkVoteDetail', ['submitWorkVoteDialog'], '确定提交您的参赛作品吗？'],
  [
    'ConsultingDetail',
    ['EVENT_STUDENT_CHOOSE'],
    '您的招生信息已发送给对方\n您还可以继续发送私信进行补充说明哦！',
  ],
])('of two open %s only the upper takes %j', async (route, [event, payload], text) => {
  for (const _ of [1, 2]) await open(route);
  await fire(event, payload);
  expect(texts()).toContain(text);
  await press('返回');
  await advance(1000);
  // With the upper screen gone, the same text must be gone too. Had the lower screen also taken
  // the event, its own copy would still be found here.
  expect([stack(), texts().includes(text)]).toEqual([[route], false]);
});

// These events lead to a request, so a second listener would show as a second entry in the
// server's record.
test.each<[RouteName, string, object, request: string]>([
  [
    'Enrollment',
    'ScanResults',
    { data: '12345678', from: 'Enrollment' },
    'POST /new/companyActivity/writeOffDiscount',
  ],
  ['MarketHome', 'MarketTabChange', { thenIndex: 'rivuv_channel_tab_2' }, 'GET /mall/channel/goods/list'],
  ['ShopWorks', 'canDeletePhoto', { position: 1 }, 'DELETE /new/company/work'],
])('two open %s answer %s with one request', async (route, event, payload, request) => {
  for (const _ of [1, 2]) await open(route);
  await fire(event, payload);
  expect(server.requests(request)).toHaveLength(1);
});

test('with two home searches open, only the upper one searches and shows the word', async () => {
  const SEARCH = 'GET /new/searchAll';
  for (const word of ['锦鲤', '牡丹']) {
    await open('HomeSearch');
    await type('搜索内容', word, -1);
    await press('搜索', -1);
  }
  // If the lower search had also reacted to the second word, 牡丹 would be listed twice.
  expect(server.requests(SEARCH).map(({ query }) => query.key)).toEqual(['锦鲤', '牡丹']);
  await press('返回', -1);
  await advance(1000);
  expect(screen.queryByDisplayValue('锦鲤')).toBeTruthy();
});

test('a step opens for the upper contest group, although the lower one loaded later', async () => {
  const DETAIL = 'GET /new/workVote/detail';
  // Both groups share `workVoteId` and differ only in `workVoteFeedId`, so the pushed `_id` shows
  // which screen's data was used.
  const group = (workVoteFeedId: string) => ({ workVoteId: 'g', workVoteFeedId, status: 2, type: 2 });
  server.reply(DETAIL, group('lower'));
  const release = server.hold(DETAIL);
  await open('WorkVoteDetail');
  server.reply(DETAIL, group('upper'));
  await open('WorkVoteDetail');
  // The lower screen's answer is let through only now, after the upper screen has opened. Data
  // shared between the two would end up holding `lower`.
  release();
  await settle();
  await press('手稿创作花絮', -1);
  await advance(5000);
  await press('开始上传', -1);
  expect(pushes()).toMatchObject([{ params: { _id: 'upper' } }]);
});

// The event arrives while the second post is on top. Back on the first, its menu must still offer
// 推荐到买家秀, as its channels have not changed.
test("a post's new channels are not those of the post beneath it", async () => {
  await open('FeedDetail', { user: 'staff' });
  await open('FeedDetail');
  await fire('channelChange', [21000]);
  await press('返回', -1);
  await advance(1000);
  await press('管理');
  expect(texts()).toContain('推荐到买家秀');
});

test('an offer that was sent beneath another consultation is confirmed on its own', async () => {
  await open('ConsultingDetail');
  await open('ConsultingDetail', { params: { _id: ids.training.byFan } });
  await fire('EVENT_STUDENT_CHOOSE', ids.training.unanswered);
  // The texts are joined because this is only the first line of the message. On the array,
  // `toContain` would look for an element equal to it, find none, and let this negative check pass
  // whatever was shown.
  expect(texts().join()).not.toContain('您的招生信息已发送给对方');
  await press('返回', -1);
  await advance(1000);
  expect(texts().join()).toContain('您的招生信息已发送给对方');
});

// The same contact is sent twice and only `companyId` differs: the first event names a shop that
// is not open and must change nothing, the second names the open one. The numeric user id reaches
// the chat as the text '10017'.
test("another shop's new contact is not this shop's", async () => {
  await open('RNShop', { params: { companyId: ids.companies.other } });
  const contact = { label: '', userId: 10017 };
  await fire('ChoicePersonNotification', { ...contact, companyId: ids.companies.own });
  await press('私信');
  expect(lastPush()).not.toMatchObject({ params: { userId: '10017' } });
  await press('返回', -1);
  await advance(1000);
  await fire('ChoicePersonNotification', { ...contact, companyId: ids.companies.other });
  await press('私信');
  expect(lastPush()).toMatchObject({ name: 'Chat', params: { userId: '10017' } });
});
