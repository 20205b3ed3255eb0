/*
 * Checks the user's own list under slow and failing replies: repeated presses, rows that move
 * while a request is out, and a delete that is refused or followed by a failed reload.
 */
import { fire, open, press, pressAll, server, settle, show, texts, toasts } from '@sandbox/testing';
import { MyJobsScreen } from './MyJobsScreen';

const LIST = 'GET /new/users/feed/list';
const REFRESH = 'PUT /new/users/employment/refresh';
const DELETE = 'DELETE /new/employment';

/**
 * The id doubles as the position text, so the order of the rows can be read from the screen.
 */
const post = (_id: string) => ({ _id, type: 6, employmentTypeDesc: _id });

test('a refresh goes out once, and marks its own post after the rows have moved', async () => {
  server.reply(LIST, { list: [post('甲'), post('乙')] });
  server.reply(REFRESH, { refresh: 1 });
  await open('MyJobs');
  const release = server.hold(REFRESH);
  // Both presses hit the first row, 甲, while its reply is held. The list then comes back as 乙, 甲,
  // so a mark placed by row number would land on the wrong post.
  await pressAll('刷新', '刷新');
  server.reply(LIST, { list: [post('乙'), post('甲')] });
  await fire('updateEmployment');
  release();
  await settle();
  expect(server.bodies(REFRESH)).toEqual([{ _id: '甲' }]);
  expect(texts().filter((text) => /甲|乙|刷新/.test(text))).toEqual(['乙', '刷新', '甲', '已刷新']);

  server.reply(REFRESH, { refresh: -1 });
  await press('已刷新');
  expect(texts()).toContain('为防止恶意刷屏\n求职信息每周只能刷新一次');
});

test('as a tab it has no header, and a refused delete keeps the post', async () => {
  server.reply(LIST, { list: [post('甲')] });
  server.fail(DELETE, { msg: '稍后再试' });
  await show(<MyJobsScreen inTab />, { user: 'tattooist' });
  await press('删除');
  expect(texts()).toContain('为避免恶意刷屏\n每次发布求职招聘需要间隔天');
  await press('确认删除');
  expect(toasts()).toEqual(['稍后再试']);
  expect(texts()[0]).toBe('甲');
  expect(texts()).not.toContain('正在删除');
});

test('a deleted post cannot be deleted again, even when the reload fails', async () => {
  await open('MyJobs', { user: 'tattooist' });
  server.fail(LIST);
  const release = server.hold(DELETE);
  // The second round of presses falls while the first delete is still out. With the reload failing
  // too, the row can only vanish because the screen removes it itself.
  await pressAll('删除', '确认删除', '删除', '确认删除');
  release();
  await settle();
  expect(server.requests(DELETE)).toHaveLength(1);
  expect(texts()).not.toContain('删除');
});
