import {
  advance,
  open,
  press,
  pullToRefresh,
  reachEnd,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const LIST = 'GET /new/users/black/list';

const blocked = (count: number, name: string) =>
  Array.from({ length: count }, (_, index) => ({
    userInfo: { userId: `${name}${index}`, nickname: `${name}${index}` },
  }));

test('loads, asks once for the page after the rows held, and starts over when pulled', async () => {
  server.reply(LIST, ({ query }) => (query.index === '0' ? blocked(20, '甲') : blocked(3, '乙')));
  const release = server.hold(LIST);
  await open('BlackList');
  expect(texts()).toContain('加载中...');

  release();
  await settle();
  expect(texts()).toContain('甲0');
  expect(texts()).not.toContain('没有更多数据');

  await Promise.all([reachEnd(), reachEnd()]);
  await reachEnd();
  expect(texts()).toContain('没有更多数据');

  await pullToRefresh();
  expect(server.requests(LIST).map(({ query }) => query.index)).toEqual(['0', '20', '0']);
});

test('a refused removal keeps the row; an accepted one drops it', async () => {
  server.reply(LIST, blocked(1, '甲'));
  await open('BlackList');

  const mend = server.fail('DELETE /new/users/black', { msg: '请稍后再试' });
  await press('移除');
  expect(texts()).toContain('甲0');

  mend();
  await press('移除');
  expect(toasts()).toEqual(['请稍后再试', '移除成功！']);
  expect(texts()).toContain('还没有人被加入黑名单');
});

test('a second user can be removed while the first removal is on its way, but the next by no double tap', async () => {
  server.reply(LIST, blocked(3, '甲'));
  server.reply('DELETE /new/users/black');
  await open('BlackList');
  const release = server.hold('DELETE /new/users/black');
  await press('移除', 0);
  await press('移除', 1);
  release();
  await settle();
  await press('移除');
  expect(texts().filter((text) => text.startsWith('甲'))).toEqual(['甲2']);
  await advance(300);
  await press('移除');
  expect(texts()).toContain('还没有人被加入黑名单');
});
