import { ShopCard } from '@/features/ranking/rows/ShopCard';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';
import {
  advance,
  lastPush,
  open,
  press,
  pushes,
  reachEnd,
  server,
  settle,
  show,
  texts,
  toasts,
} from '@sandbox/testing';

const row = (userId: number, more?: object) => ({
  userInfo: { userId, nickname: `用户${userId}`, ...more },
  isFollowing: true,
});

test('answers that cross drop the rows that were pressed', async () => {
  server.reply('GET /new/followings', [row(1), row(2), row(3)]);
  server.reply('DELETE /new/followers');
  await open('FollowingList', { params: { isMine: '1' } });
  const release = server.hold('DELETE /new/followers');
  await press('已关注', 1);
  await press('已关注', 0);
  release();
  await settle();
  expect(texts().filter((text) => text.startsWith('用户'))).toEqual(['用户3']);
});

test('a user who moves up into the place of a pending row can be unfollowed', async () => {
  server.reply('GET /new/followings', [row(1), row(2), row(3)]);
  server.reply('DELETE /new/followers');
  await open('FollowingList', { params: { isMine: '1' } });
  const releaseFirst = server.hold('DELETE /new/followers');
  await press('已关注', 0);
  const releaseRest = server.hold('DELETE /new/followers');
  await press('已关注', 1);
  releaseFirst();
  await settle();
  await advance(300);
  await press('已关注', 1);
  releaseRest();
  await settle();
  expect(server.requests('DELETE /new/followers').map(({ query }) => query.userId)).toEqual(['1', '2', '3']);
});

test('a double tap unfollows one user, not the next, who has slid under the finger', async () => {
  server.reply('GET /new/followings', [row(1), row(2), row(3)]);
  server.reply('DELETE /new/followers');
  await open('FollowingList', { params: { isMine: '1' } });
  await press('已关注');
  await press('已关注');
  expect(texts()).toContain('用户2');
  await advance(300);
  await press('已关注');
  expect(texts().filter((text) => text.startsWith('用户'))).toEqual(['用户3']);
});

test('a closed account refuses every tap, and the own row has no button', async () => {
  server.reply('GET /new/limit/followers/guest', [row(1, { cancel: 1 }), row(Number(ids.users.fan))]);
  await open('FollowerList');
  await press('用户1');
  await press('已关注', -1);
  expect(toasts()).toEqual(['账号已注销', '账号已注销']);
  expect(pushes()).toEqual([]);
  expect(server.sent).toHaveLength(1);
});

test.each([
  [99, false, false],
  [100, false, true],
  [100, true, false],
])('%i followers, own list %s: told of the limit %s', async (total, isMine, isTold) => {
  const path = isMine ? 'GET /new/followers' : 'GET /new/limit/followers/guest';
  server.reply(path, ({ query }) => (query.index === '0' ? times(total, row) : []));
  await open('FollowerList', { params: { userId: '7', isMine } });
  await reachEnd();
  expect(texts().includes('无权限查看更多粉丝')).toBe(isTold);
});

test('followed users and shops both load with the page, on iOS too', async () => {
  await open('AttentionTab', { platform: 'ios' });
  expect(server.requests('GET /new/users/followings/list')).toHaveLength(2);
});

test('on a ranking page the card shows its place, and its label switches the tab', async () => {
  const selectTab = jest.fn();
  const shop = { companyId: 9, cityRanking: { city: 330100, ranking: 2 } };
  await show(<ShopCard isShowTopIcon item={shop} index={3} selectCurrentIndexAction={selectTab} />);
  expect(texts()).toContain('4');
  await press('杭州市人气榜第2名');
  expect(selectTab).toHaveBeenCalledWith(2);
  expect(pushes()).toEqual([]);
});

test('the ranking label of a followed shop opens the shop', async () => {
  server.reply('GET /new/users/followings/list', {
    list: [{ companyId: 9, hot: 15_999, cityRanking: { city: 330100, ranking: 2 } }],
  });
  await open('AttentionCompanyList');
  expect(texts()).toEqual(expect.arrayContaining(['0名纹身师', '1.5w人气值']));
  await press('杭州市人气榜第2名');
  expect(lastPush()).toEqual({ name: 'RNShop', params: { companyId: 9 } });
});
