/*
 * Opens the list of a post's likers against a canned answer and checks the rows, the follow
 * buttons and the requests. It covers the forms that the route params may take, a closed account,
 * and unfollowing with a refusal and a double tap.
 */
import { ids } from '@sandbox/seed/ids';
import { lastPush, open, press, server, settle, texts, toasts } from '@sandbox/testing';

const LIKERS = 'GET /new/feeds/likeUsers';
const feed = { _id: 'f1', like_count: 3 };

beforeEach(() => {
  // One liker for each case: the viewer, a closed account, and an artist whom the viewer already
  // follows.
  server.reply(LIKERS, [
    { userInfo: { userId: Number(ids.users.fan), nickname: '我' } },
    { userInfo: { userId: ids.users.closed, nickname: '走了', cancel: 1 } },
    { userInfo: { userId: ids.users.master, nickname: '师傅', sector: 30, v: 1 }, isFollowing: 1 },
  ]);
});

// In the last case the text cannot be parsed, and the plain fields beside it must still be enough
// to load the list.
test.each([
  ['plain fields', feed],
  ['JSON text', { params: JSON.stringify(feed) }],
  ['fields beside broken JSON', { ...feed, params: '{' }],
])('opened with %s, it lists the likers, the viewer without a button', async (_case, params) => {
  await open('FeedLikeUserList', { params });
  expect(server.requests(LIKERS)[0]?.query).toMatchObject({ _id: 'f1' });
  expect(texts()).toEqual(['点赞(3)', '我', '爱好者', '走了', '爱好者', '关注', '师傅', '已关注']);
});

test('a closed account can be neither opened nor followed', async () => {
  await open('FeedLikeUserList');
  await press('走了');
  await press('关注');
  expect([toasts(), lastPush(), server.requests('POST /new/followers')]).toEqual([
    ['账号已注销', '账号已注销'],
    undefined,
    [],
  ]);
});

test('a row changes once, when the server has agreed', async () => {
  await open('FeedLikeUserList');
  // The refused request has to leave the button at 已关注, or the next press would not find it.
  const mend = server.fail('DELETE /new/followers', { msg: '稍后再试' });
  await press('已关注');
  mend();
  const release = server.hold('DELETE /new/followers');
  await press('已关注');
  await press('已关注');
  release();
  await settle();
  expect(toasts()).toEqual(['稍后再试', '取消关注！']);
  expect(texts()).not.toContain('已关注');
});
