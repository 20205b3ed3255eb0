import { ids } from '@sandbox/seed/ids';
import {
  emit,
  hear,
  host,
  lastPush,
  open,
  press,
  pressAll,
  server,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const INFO = 'GET /new/pictureSet/pic/info';

const likers = (names: string) => names.split('').map((nickname) => ({ nickname }));

test.each([
  [{ like_users: likers('甲乙'), like_count: 5 }, '甲、乙5人已点赞'],
  [{ like_users: likers('甲乙丙丁'), like_count: 5 }, '甲、乙、丙等5人已点赞'],
  [
    { product: { userInfo: { nickname: '甲' }, updated: '2024-03-09 10:00:00' } },
    '甲于2024.03.09发表于 作品集',
  ],
  [{ deleted: true }, '此图已被原作者删除，仅您自己可见'],
])('%j shows %s', async (picture, text) => {
  server.reply(INFO, picture);
  await open('ImageDetail');
  expect(texts()).toContain(text);
});

test("a like and the host's refresh of this picture reload it", async () => {
  await open('ImageDetail');
  await press('6赞');
  expect(toasts()).toEqual(['点赞成功']);
  expect(texts()).toContain('7赞');

  host.emit('refresh', 'another');
  await emit('refresh', ids.pictures.inFeaturedSet);
  expect(server.requests(INFO)).toHaveLength(3);
});

test('the likers are listed from the pushed record', async () => {
  await open('ImageDetail');
  await press('全部点赞用户');
  expect(lastPush()?.params).toMatchObject({ _id: { $id: ids.pictures.inFeaturedSet } });
  expect(texts()).toEqual(expect.arrayContaining(['点赞(6)', '关注']));
});

test("the owner's delete keeps its dialog on a failure, and closes the screen on success", async () => {
  await open('ImageDetail', { params: { _id: ids.pictures.inFanSet } });
  const recover = server.fail('DELETE /new/pictureSet/pic', { msg: '不行' });
  await press('删除');
  await press('确定');
  recover();
  await press('确定');
  expect(toasts()).toEqual(['不行']);
  expect(stack()).not.toContain('ImageDetail');
});

test('staff put a picture into the gallery, and can then take it out', async () => {
  await open('ImageDetail', { user: 'staff', params: { _id: ids.pictures.inFanSet } });
  await press('管理');
  await press('推荐到图库');
  await press('管理');
  expect(toasts()).toEqual(['操作成功']);
  expect(texts()).toContain('从图库取消');
});

test.each([
  ['fan', ['删除', '确定']],
  ['staff', ['管理', '删除']],
] as const)('a picture that %s removes leaves its set and the lists of sets', async (user, way) => {
  const reloads = [hear('onRefreshPictures'), hear('onRefreshPicturesDetail')];
  await open('ImageDetail', { user, params: { _id: ids.pictures.inFanSet } });
  await pressAll(...way);
  for (const reload of reloads) expect(reload).toHaveBeenCalledTimes(1);
});
