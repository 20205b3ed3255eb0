/*
 * Checks the coupon pages by the requests they send and the texts they show: how tabs load, how a
 * list is refreshed from another page, how paging counts, and how damaged parameters are taken.
 */
import { open, press, reachEnd, server, show, shownTab, texts } from '@sandbox/testing';
import { WriteOffRecordList } from './records/recordLists';

const RECORDS = 'GET /new/companyActivity/user/writeOffRecord';

/**
 * Reduces each request to status, regId and index, where undefined means the parameter was not
 * sent.
 */
const asked = (pattern: string) =>
  server.requests(pattern).map(({ query }) => [query.status, query.regId, query.index]);

test('both tabs load at once on iOS too, without an index', async () => {
  await open('MyCoupons', { platform: 'ios' });
  expect(asked('GET /new/companyActivity/user/userCouponList').map(([status]) => status)).toEqual(['0', '1']);
  await open('VerificationRecord', { params: { regId: 'r', page: 1 } });
  expect(shownTab()).toBe('领取记录');
  // Both lists are fetched although only the claims tab is shown.
  expect(asked(RECORDS)).toEqual([
    ['1', 'r', undefined],
    ['0', 'r', undefined],
  ]);
});

test('a coupon claimed on a shop page joins the unused ones beneath', async () => {
  await open('MyCoupons', { user: 'fan' });
  await open('RNShop');
  await press('领取');
  const lists = asked('GET /new/companyActivity/user/userCouponList');
  // The third request has status 0 alone, so the claim reloads the unused coupons and leaves the
  // used ones.
  expect(lists.map(([status]) => status)).toEqual(['0', '1', '0']);
});

test("the shop's whole history names no registration, and counts from 0", async () => {
  server.reply(RECORDS, {
    list: Array.from({ length: 20 }, () => ({ writeOffTime: '2020-05-01 14:07:30' })),
  });
  await show(<WriteOffRecordList />, { user: 'owner' });
  await reachEnd();
  // This list sends an explicit 0 for its first page, and after 20 records goes on from 20.
  expect(asked(RECORDS)).toEqual([
    ['1', undefined, '0'],
    ['1', undefined, '20'],
  ]);
  expect(texts()).toContain('2020-05-01 14:07');
});

// An eight-digit number is split into two groups of four, while one of ten digits stays whole.
// Status 1 adds the line 已核销.
test.each([
  [{ number: 12345678, status: 0, type: 2 }, ['1234  5678', '代金劵未使用']],
  [{ number: '0123456789', status: 1 }, ['0123456789', '已核销', '代金劵已使用']],
])('the code dialog of %j reads %j', async (item, lines) => {
  await open('CouponsDetail', { params: { item: JSON.stringify(item) } });
  await press('立即使用');
  expect(texts().slice(texts().indexOf('向商家展示优惠码') + 1, -1)).toEqual(lines);
});

// Covers an absent parameter, JSON that breaks off, and JSON that parses to null; each page must
// still draw its fixed texts.
test.each([undefined, '{"type":', 'null'])('the pages survive the parameter %p', async (text) => {
  await open('CouponsDetail', { params: { item: text } });
  expect(texts().slice(0, 2)).toEqual(['优惠劵详情', '注意事项']);
  await open('Verification', { params: { data: text } });
  expect(texts()).toContain('优惠劵使用成功');
  const params: object = { data: text };
  await open('ExitDetail', { params });
  expect(texts()).toContain('查看领取记录');
});
