import { server } from '@sandbox/testing';
import { GMGalleryHotCancelAPI } from './adminApi';
import { getFeedInfoAPI, getFeedLikeUserListAPI, getLikedListAPI } from './api';
import { commentAPI, replyFields } from './commentApi';

beforeEach(() => void server.reply('*'));

test.each([
  ['the post', undefined, '', ''],
  ['a comment', { _id: 'c1' }, 'c1', ''],
  ['a comment that answers someone', { _id: 'c2', replyUserInfo: { userId: 7 } }, 'c2', ''],
  ['a reply', { _id: 'r1', comment_id: 'c1' }, 'c1', 'r1'],
])('answering %s names its target', async (_case, target, comment_id, commentReply_id) => {
  await commentAPI({ content: '好看', feed_id: 'f1', ...replyFields(target) });
  expect(server.sent[0]?.body).toMatchObject({ content: '好看', feed_id: 'f1', comment_id, commentReply_id });
});

test('the detail request names the device', async () => {
  await getFeedInfoAPI('f1');
  const deviceId = expect.stringMatching(/./);
  expect(server.sent[0]?.query).toMatchObject({
    _id: 'f1',
    flag: '',
    rewardVideo: '1',
    hotFeed: '1',
    deviceId,
  });
});

test("a post's likers come as one page, however many they are", async () => {
  server.reply('*', Array(40).fill({}));
  expect((await getFeedLikeUserListAPI('f1')).data.hasMore).toBe(false);
  expect(server.sent[0]?.query).not.toHaveProperty('limit');
});

test.each([
  [[{}], true],
  [[], false],
])('the likes %j have more: %p', async (list, hasMore) => {
  server.reply('*', { list });
  expect((await getLikedListAPI(0, 1)).data.hasMore).toBe(hasMore);
});

test("taking a picture off the gallery's hot list posts its id in the query", async () => {
  await GMGalleryHotCancelAPI('p1');
  expect(server.sent[0]).toMatchObject({ method: 'POST', query: { _id: 'p1' } });
  expect(server.sent[0]?.body).toEqual({});
});
