/*
 * Checks which requests the lists send when pulled down or scrolled to the end, and which day
 * headings they then show.
 */
import { open, pullToRefresh, reachEnd, server, texts } from '@sandbox/testing';

const ALL = 'GET /new/users/schedule/all';
const UNDATED = 'GET /new/users/schedule/uncertain/list';

const entry = (day: number, minute: number) => ({
  _id: `${day}-${minute}`,
  time: new Date(2024, 2, day, 10, minute).getTime(),
  created: `2024-03-0${day} 10:00:00`,
});
/**
 * 20 entries on 5 March from 10:01 to 10:20. 10:00 stays free for the earlier one that a pull
 * brings in.
 */
const fullPage = Array.from({ length: 20 }, (_, minute) => entry(5, minute + 1));
const headings = () => texts().filter((text) => text.startsWith('2024'));

test('a pull adds earlier entries, joins a split day and leaves later ones reachable', async () => {
  server.reply(ALL, fullPage);
  await open('AllSchedule');
  // The second entry falls on a day already held, so its heading must still appear once.
  server.reply(ALL, [entry(4, 0), entry(5, 0)]);
  await pullToRefresh();
  expect(headings()).toEqual(['2024-03-04', '2024-03-05']);

  server.reply(ALL, []);
  await reachEnd();
  // The empty page before this ended the list, so a second arrival at the end sends nothing.
  await reachEnd();
  expect(server.requests(ALL).map(({ query }) => [query.action, Number(query.time) || undefined])).toEqual([
    ['2', undefined],
    ['1', entry(5, 1).time],
    ['2', entry(5, 20).time],
  ]);
});

test('undated entries page by their number, and a pull replaces them', async () => {
  server.reply(UNDATED, fullPage);
  await open('RemindSchedule');
  await reachEnd();
  expect(server.requests(UNDATED)[1]?.query.index).toBe('20');
  expect(headings()).toEqual(['2024-03-05 创建']);

  server.reply(UNDATED, []);
  await pullToRefresh();
  expect(texts()).toEqual(['待定日程', '下拉查看已过期日程', '还没有日程']);
});
