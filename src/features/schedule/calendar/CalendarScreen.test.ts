/*
 * Drives the calendar through the sandbox's server, clock and host, and checks what is on screen,
 * what was requested and where a push led. The clock is set to 2 March 2024 before each test. The
 * day list answers with the requested day's own date as its content, so a text such as "Sat Apr 06
 * 2024" tells which day's list is showing.
 */
import {
  fire,
  host,
  launch,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';
import { monthCells } from './monthCells';

const AUTH = 'GET /new/users/schedule/auth';
const COUNTS = 'GET /new/users/schedule/count';
const DAY = 'GET /new/users/schedule/select';

/**
 * Query values are compared as strings, so the expected times are strings too; `month` counts from
 * 1.
 */
const at = (month: number, day: number, hour = 0, minute = 0) =>
  String(new Date(2024, month - 1, day, hour, minute).getTime());
const marks = () => screen.queryAllByTestId('day-mark').length;

beforeEach(() => {
  jest.setSystemTime(new Date(2024, 2, 2, 9));
  server.reply(DAY, ({ query }) => [{ _id: '1', content: new Date(Number(query.startTime)).toDateString() }]);
});

// March 2024 has 4 leading days, and 4 + 31 = 35 just fills five weeks; September has 6, and 6 +
// 30 = 36 needs a sixth. February 2021 would fit in four weeks but still gets five.
test.each([
  [2024, 3, 35, '2024-02-26', '2024-03-31'],
  [2024, 9, 42, '2024-08-26', '2024-10-06'],
  [2021, 2, 35, '2021-02-01', '2021-03-07'],
  [2023, 1, 42, '2022-12-26', '2023-02-05'],
])('%i-%i has %i cells, from %s to %s', (year, month, ...expected) => {
  const cells = monthCells({ year, month });
  expect([cells.length, cells[0]?.key, cells.at(-1)?.key]).toEqual(expected);
});

test('the list is that of the highlighted cell, also in another month, and never that of another day', async () => {
  await open('Calendar');
  expect(server.requests(COUNTS)[0]?.query).toMatchObject({
    startTime: at(3, 1),
    endTime: at(3, 31, 23, 59),
  });
  expect(server.requests(DAY)[0]?.query).toMatchObject({ startTime: at(3, 2), endTime: at(3, 3) });

  // 2 March sits at index 4 + 2 - 1 = 5, and April 2024 begins on a Monday, so index 5 there is 6
  // April.
  await press('下个月');
  expect(texts()).toContain('Sat Apr 06 2024');

  const release = server.hold(DAY);
  await pressAll('2024-04-10', '2024-04-01');
  release();
  await press('下个月');
  expect(texts()).toContain('Mon Apr 29 2024');

  // The failed load leaves the list of 29 April in state, and it must not appear under 20 May.
  server.fail(DAY);
  await press('2024-05-20');
  expect(texts().join()).not.toContain(' 2024');
});

test('with no cell at the selected place the list is empty, and a new entry starts from now', async () => {
  // 30 September is at index 6 + 30 - 1 = 35, but October 2024 has 35 cells, the last at index 34.
  jest.setSystemTime(new Date(2024, 8, 30, 9));
  await open('Calendar');
  await press('下个月');
  expect(texts().join()).not.toContain(' 2024');
  await press('新建日程');
  expect(lastPush()).toEqual({ name: 'NewSchedule', params: { isEdit: false, date: Date.now() } });
});

test('late counts of another month leave the marks alone', async () => {
  server.reply(COUNTS, ({ query }) => (query.startTime === at(3, 1) ? { '2024-03-05': 2 } : {}));
  await open('Calendar');
  const release = server.hold(COUNTS);
  await pressAll('下个月', '上个月');
  release();
  await settle();
  expect(marks()).toBe(1);
});

test("the return to the app shows a colleague's entry", async () => {
  const leaveAndReturn = watchForeground();
  await open('Calendar');
  server.reply(COUNTS, { '2024-03-05': 2 });
  await leaveAndReturn();
  expect(marks()).toBe(1);
});

test('an entry saved while the first loads are still out is heard', async () => {
  // The first load waits on this request before anything else, so the undated count can come only
  // from the event's reload.
  server.hold(AUTH);
  await open('Calendar');
  await fire('newSchedule');
  expect(texts()).toContain('您有3个待定日程');
});

test('the gate shows until it has been entered once, and later only while a step is missing', async () => {
  const leaveAndReturn = watchForeground();
  await open('Calendar');
  await press('进入纹身日历');
  await leaveAndReturn();
  expect(texts()).not.toContain('两步解锁');

  // The mark from the first entry outlasts the missing step, so once both links are back the gate
  // stays away.
  const restore = server.reply(AUTH, { isBindWX: true, isBindFuWuHao: false });
  await leaveAndReturn();
  await press('进入纹身日历');
  expect(texts()).toContain('去关注');

  restore();
  await leaveAndReturn();
  expect(texts()).not.toContain('两步解锁');
});

test.each([
  ['today', [], '2024-04-02'],
  ['another day', ['2024-03-20'], '2024-03-20'],
])('a month later, a calendar that stood on %s', async (_name, way, expected) => {
  const leaveAndReturn = watchForeground();
  await open('Calendar');
  await pressAll(...way);
  // 31 days after 2 March is 2 April: a selection on the old today follows to the new one, while a
  // chosen day stays.
  await leaveAndReturn(31 * 24 * 3_600_000);
  await press('新建日程');
  expect(lastPush()).toMatchObject({ params: { date: expected } });
});

test('following needs a bound account, a bind goes out once, and the dim area leaves', async () => {
  await launch({ user: 'tattooist' });
  // While this authorization is unanswered the account is not bound, so following is still
  // refused.
  const neverAnswered = new Promise(() => {});
  host.answer('UMSocial.weixinAuth', () => neverAnswered);
  await open('Calendar');
  await pressAll('去关注', '去绑定');
  expect(toasts()).toEqual(['请您先绑定微信']);

  host.answer('UMSocial.weixinAuth', JSON.stringify({ openid: 'wx-1' }));
  const release = server.hold('POST /new/users/third');
  await pressTwice('去绑定');
  release();
  await settle();
  expect(server.bodies('POST /new/users/third')).toEqual([{ uid: 'wx-1', openId: 'wx-1', type: '1' }]);
  expect(texts()).toContain('已绑定');

  await press('关闭弹窗');
  expect(stack()).toEqual([]);
});
