import { screen } from '@testing-library/react-native/pure';
import type { PictureSet } from '@/app/records/pictureSet';
import { ids } from '@sandbox/seed/ids';
import { host, open, press, pushes, scrollTo, server, stack, texts, toasts } from '@sandbox/testing';

const INFO = 'GET /new/pictureSet/info';

const picsList = [{ _id: 'p', image_url: 'a_W_1X1' }];
const ownerInfo = { userId: ids.users.fan };

test.each<[string, Partial<PictureSet>, string[], number]>([
  ['own', { ownerInfo, picsList }, ['0浏览', '0赞', '0分享', '添加图案', '编辑'], 1],
  ['own, for downloads', { ownerInfo, picsList, download: true }, ['0浏览', '0赞', '0分享', '编辑'], 1],
  ['own, empty', { ownerInfo, isPublic: 0 }, ['0浏览', '0赞', '0分享', '添加图片', '编辑'], 0],
  ['popular', { picsList, like_count: 10_000, follower_count: 7 }, ['0浏览', '1.00万赞', '7关注', '举报'], 1],
  ['deleted', { picsList, deleted: true }, ['0浏览', '赞', '关注', '举报'], 0],
  ['private', { isPublic: 0 }, ['图集被原作者设为私密', '取消关注该图集'], 0],
  ['private, sent with its pictures', { picsList, isPublic: 0 }, ['取消关注该图集'], 0],
])('a set that is %s', async (_case, set, shown, pictures) => {
  server.reply(INFO, set);
  await open('PicturesDetail');
  expect(texts()).toEqual(shown);
  expect(screen.queryAllByLabelText('查看图片')).toHaveLength(pictures);
});

test("the offset counts deleted pictures, but not the owner's add tile; opening the share sheet counts as a share", async () => {
  server.reply(INFO, { ownerInfo, picsList: [...picsList, null], shareCount: 4 });
  await open('PicturesDetail');
  await scrollTo(126, { contentHeight: 1000 });
  expect(server.requests(INFO)[1]?.query.index).toBe('2');
  expect(texts()).toContain('图集');

  await press('4分享');
  await press('取消');
  expect(texts()).toContain('5分享');
});

test.each([
  ['PicturesDetail', '3赞', '/new/pictureSet/like', 'GET /new/pictureSet/info'],
  ['PicturesDetail', '6关注', '/new/pictureSet/follow', 'GET /new/pictureSet/info'],
  ['ImageDetail', '6赞', '/new/pictureSet/pic/like', 'GET /new/pictureSet/pic/info'],
] as const)(
  'a second tap on %s %s takes it back, although the reload failed',
  async (route, text, path, reload) => {
    await open(route);
    server.fail(reload);
    await press(text);
    await press(text);
    expect([`POST ${path}`, `DELETE ${path}`].map((request) => server.requests(request).length)).toEqual([
      1, 1,
    ]);
  },
);

test('a tourist is sent to log in, and nothing to the server', async () => {
  server.reply(INFO, { picsList });
  await open('PicturesDetail', { user: 'tourist' });
  host.followNavigation = false;
  const { length } = server.sent;
  for (const action of ['赞', '关注', '举报']) await press(action);
  expect(pushes().map(({ name }) => name)).toEqual(Array(3).fill('TouristLogin'));
  expect(server.sent).toHaveLength(length);
});

test('unfollowing a private set closes it, even when that fails', async () => {
  server.reply(INFO, { isPublic: 0 });
  server.fail('DELETE /new/pictureSet/follow', { msg: '不行' });
  await open('PicturesDetail');
  await press('取消关注该图集');
  expect(toasts()).toEqual(['不行']);
  expect(stack()).not.toContain('PicturesDetail');
});

test('a tourist who leaves a private set stays on the login screen', async () => {
  server.reply(INFO, { isPublic: 0 });
  await open('PicturesDetail', { user: 'tourist' });
  await press('取消关注该图集');
  expect(stack()).not.toContain('PicturesDetail');
  expect(stack().at(-1)).toMatch(/TouristLogin|Cover/);
});
