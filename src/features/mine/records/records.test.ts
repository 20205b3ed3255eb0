/*
 * Drives the liked and the visited screens through a fake server and checks the requests, texts
 * and toasts that result. The cases cover paging, the clearing of each kind of record, and a clear
 * that the server refuses.
 */
import { screen } from '@testing-library/react-native/pure';
import { hostCalls, open, press, reachEnd, server, texts, toasts } from '@sandbox/testing';

const LIKES = 'GET /new/users/like/list';
const RECORDS = 'GET /new/users/visit/record/list';
const CLEAR = 'DELETE /new/users/visit/record/history';

// The first page holds two rows, so the next request asks from index 2. Its empty answer ends the
// list, and the second reachEnd sends nothing. The count of 9 on that later page must not replace
// the 2 in the heading.
test('a short page of likes asks once more, and only the first page sets the total', async () => {
  server.reply(LIKES, ({ query }) =>
    query.index === '0' ? { list: [{ _id: 'a' }, { _id: 'b' }], count: 2 } : { list: [], count: 9 },
  );
  await open('LikedTab', { platform: 'ios' });
  await reachEnd();
  await reachEnd();

  expect(server.requests(LIKES).map(({ query }) => query.index)).toEqual(['0', '2']);
  expect(texts()).toContain('我赞过的动态(2)');
  expect(texts()).not.toContain('没有更多数据');
  expect(hostCalls('ReVoravaduz.circleOnRefreshSuccess')).toEqual([]);
});

test.each([
  ['浏览', '动态', '2'],
  ['浏览', '图集', '3'],
  ['浏览', '纹身师', '1'],
  ['评论', '动态', '4'],
  ['评论', '文章', '5'],
  ['点赞', '动态', '6'],
  ['点赞', '图集', '7'],
  ['点赞', '文章', '8'],
])('clearing %s %s sends type %s and reloads that list alone', async (action, kind, type) => {
  server.reply(RECORDS, { list: [] });
  await open('VisitList', { platform: 'android' });
  await press(screen.getByRole('tab', { name: action }));
  await press(screen.getByRole('tab', { name: kind }));
  await press('清空记录');
  expect(texts()).toContain(`确定清空${action}${kind}记录吗？`);
  const types = (pattern: string) => server.requests(pattern).map(({ query }) => query.type);
  // Counted before the confirm, so that the slice below holds just the loads that the clear
  // caused. For 点赞 动态 that must be type 6 alone, although the browsed posts listen to the same
  // event.
  const loaded = types(RECORDS).length;
  await press('确定');

  expect([types(CLEAR), types(RECORDS).slice(loaded), toasts()]).toEqual([[type], [type], ['删除成功']]);
});

test('a refused clear shows why and reloads nothing', async () => {
  server.fail(CLEAR, { msg: '不能清空' });
  await open('VisitList', { platform: 'android' });
  await press('清空记录');
  await press('确定');
  // The single records request is the one made on opening, so the refusal caused no reload.
  expect([toasts(), server.requests(RECORDS).length]).toEqual([['不能清空'], 1]);
});
