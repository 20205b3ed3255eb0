/*
 * Drives the notice list from the server's answer to the host's calls: notices are served, rows
 * are pressed by nickname or avatar label, and the resulting pushes, requests and texts are
 * compared. Each test opens the same fan list through `openWith`, so the base screen, the row and
 * the routing are exercised together.
 */
import { ids } from '@sandbox/seed/ids';
import { advance, hear, host, hostCalls, open, press, pushes, screen, server, texts } from '@sandbox/testing';
import type { FeedNotice } from '../types';

/**
 * The notice at index 0 gets the id `n0` and the nickname `甲0`. The given fields are spread last,
 * so a `userInfo` in a case replaces the default one whole.
 */
async function openWith(notices: Partial<FeedNotice>[]) {
  server.reply(
    'GET /new/notices',
    notices.map((notice, n) => ({ _id: `n${n}`, userInfo: { userId: 9, nickname: `甲${n}` }, ...notice })),
  );
  await open('FanFeedReplyMessages');
}

test('a tap marks a notice read and opens what it is about', async () => {
  const consultation = { _id: 'q', type: 5, feed_video_url: 'v' };
  // A case without a name expects no push, such as type 10 with an `_id` but no region.
  const cases: [Partial<FeedNotice>, name?: string, params?: object][] = [
    [{ type: 5 }, 'FollowerList', { userId: ids.users.fan }],
    [{ type: 10, extra: { region: 330100 } }, 'listRecommendTattooer', { region: '330100' }],
    [{ type: 10, extra: { _id: 'a' } }],
    [{ type: 17 }],
    [{ type: 21, extra: { _id: { $id: 's' } } }, 'PicturesDetail', { _id: 's' }],
    [{ type: 22, ownerId: 4 }, 'User', { userId: '4' }],
    [{ type: 23, extra: { _id: 'c' } }, 'ConsultingDetail', { _id: 'c' }],
    [{ type: 2, extra: consultation }, 'QuestionDetail', consultation],
    [{ type: 1, extra: { _id: 'f', feed_video_url: 'v' } }, 'PlayVideoDetail', { _id: 'f' }],
    [{ type: 99, extra: { _id: 'f', from: -1 } }, 'fanShow'],
  ];
  await openWith(cases.map(([notice]) => notice));
  // The list has to stay in front, because the loop goes on to press the next row.
  host.followNavigation = false;
  for (const n of cases.keys()) await press(`甲${n}`);

  // Unnamed cases are dropped here, so an unexpected push, a missing one or a wrong order fails
  // the comparison.
  expect(pushes()).toEqual(cases.flatMap(([, name, params]) => (name ? [{ name, params }] : [])));
  // One request for each notice, including those that open nothing, because the list reports the
  // read before it looks for a page.
  expect(server.bodies('PUT /new/notices/read')).toEqual(cases.map((_, n) => ({ _id: `n${n}` })));
  expect(screen.queryAllByTestId('unread-notice')).toEqual([]);
});

test('the way to the hot posts outlives the screen', async () => {
  await openWith([{ type: 19 }]);
  const changed = hear('circleChangeTab');
  await press('甲0');
  // Everything is closed before the clock moves, so the two delayed steps, at 50 and 200 ms, have
  // to run without the screen that began them.
  host.closeAll();
  await advance(200);
  expect(hostCalls('navigator.getBackTime')[0]?.[0]).toBe(-1);
  expect(hostCalls('ReVoravaduz.selectTabController')).toEqual([[1]]);
  expect(changed.mock.calls).toEqual([[{ tabIndex: 1 }]]);
});

test('the platform speaks under its own names, and has no profile', async () => {
  await openWith([{ type: 2, userInfo: { userId: '146555', nickname: '别名' } }, { type: 24 }]);
  // The first text is skipped. The nickname `别名` must not appear, and with no content the lead
  // `评论了你：` stands alone.
  expect(texts().slice(1, 6)).toEqual(['小Quorlin妹', '爱好者', '评论了你：', 'Quorlin管理员', '官方账号']);
  await press('小Quorlin妹的头像');
  await press('Quorlin管理员的头像');
  expect(pushes()).toEqual([]);
});
