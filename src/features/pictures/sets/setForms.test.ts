/*
 * Drives the forms for making, editing, deleting and filling picture sets against a sandbox server
 * and host. Most tests arrange replies, open a screen, press its texts, and then compare the
 * request bodies with what should have been sent. Failures are arranged on purpose, to pin down
 * what a second try repeats and what it must not.
 */
import { ids } from '@sandbox/seed/ids';
import {
  fire,
  host,
  hostCalls,
  launch,
  open,
  ORIGIN,
  press,
  server,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const INFO = 'GET /new/pictureSet/info';
const CREATE = 'PUT /new/pictureSet';
const EDIT = 'POST /new/pictureSet';
const ADD = 'PUT /new/pictureSet/pic/add';

// The rows fix which id decides the route. A product's id is sent as `productId`; a `feedId` leads
// to `pic/copy` and leaves `pictureSetPicId` out; a null `feedId` falls back to `pic/save` with
// the picture's own id.
test.each([
  [{ feedId: 'w', isProduct: true }, 'product/pic/save', { productId: 'w' }],
  [{ feedId: 'f', pictureSetPicId: 'p' }, 'pic/copy', { feedId: 'f' }],
  [{ feedId: null, pictureSetPicId: 'p' }, 'pic/save', { pictureSetPicId: 'p' }],
])('a set for the picture %j is made once, however often %s is tried', async (source, path, named) => {
  const save = `PUT /new/pictureSet/${path}`;
  server.reply(CREATE, { _id: 'new' });
  // Making the set succeeds and saving the picture fails, so the second press starts with a set
  // that already exists.
  server.fail(save, { msg: '不行' });
  await open('NewPictures', { params: { image_url: 'u', ...source } });
  await press('完成');
  server.reply(save);
  await press('完成');

  const body = { _id: 'new', image_url: 'u', ...named };
  // Two equal save bodies beside one create request show that the retry reused the id `new` and
  // did not make a second set.
  expect(server.bodies(save)).toEqual([body, body]);
  expect(server.bodies(CREATE)).toHaveLength(1);
  expect(toasts()).toEqual(['不行', '添加成功']);
  expect(stack()).not.toContain('NewPictures');
});

test.each([
  ['is loading', () => server.hold(INFO)],
  ['failed to load', () => server.fail(INFO)],
  ['came empty', () => server.reply(INFO)],
])('the editor saves nothing while the set %s', async (_case, arrange) => {
  arrange();
  await open('PicturesEdit');
  await press('完成');
  // Both halves matter: no edit request was sent, and the form's name label is not on screen
  // either.
  expect([server.bodies(EDIT), texts().includes('名称')]).toEqual([[], false]);
});

test('a private set cannot be made public, and keeps its cover unless one is chosen', async () => {
  const _id = ids.pictureSets.private;
  await open('PicturesEdit', { params: { _id } });
  expect(texts()).not.toContain('公开');
  await type('图集名称', '新名字');
  await press('完成');
  // `toEqual` ignores undefined properties, so this holds that no cover value is sent. The flag
  // travels as the string '0'.
  expect(server.bodies(EDIT)).toEqual([{ _id, title: '新名字', isPublic: '0' }]);
});

test('a reload restores the name, but a chosen cover is still saved', async () => {
  server.reply(INFO, { title: '花', isPublic: 1 });
  await open('PicturesEdit');
  await type('图集名称', '新名字');
  host.fire('choicePictureCover', { image_url: 'u' });
  // The refresh reads the set again, so the typed name gives way to the server's, while the cover
  // picked before it must survive.
  await fire('onRefreshPicturesCover');
  await press('完成');
  expect(server.bodies(EDIT)).toMatchObject([{ title: '花', cover: 'u' }]);
});

test('deleting a set leaves its detail too, and reloads the list', async () => {
  await open('PicturesList');
  // The presses depend on their order, since each text appears on what the press before it opened:
  // the set, its editor, the delete button, the confirmation.
  for (const step of ['想纹的小图', '编辑', '删除图集', '确定']) await press(step);
  expect(stack().at(-1)).toBe('PicturesList');
  expect(texts()).not.toContain('想纹的小图');
});

test('an empty pick adds no picture, and nothing is published as an empty list', async () => {
  await launch();
  // An empty string stands for a pick without pictures. It must not turn into a list holding one
  // empty path, which is why the body below is expected to carry '[]'.
  host.answer('SelectImages.select', '');
  await open('PicturesAddImage');
  await press('添加图片');
  await press('发布');
  expect(server.bodies(ADD)).toEqual([{ _id: ids.pictureSets.empty, image_urls: '[]' }]);
  expect(texts()).not.toContain('提交数据...');
});

test('a local path is uploaded and an address is kept; a failed upload submits nothing', async () => {
  await open('PicturesAddImage', { platform: 'android' });
  // The first entry is already an address and the second is a local path, so just the second needs
  // an upload. The failure message counts from 1 and therefore names picture 2.
  await fire('imagePicker', ['http://x/kept', '/shot.jpg']);
  host.answer('SelectImages.requestQiNiuServer', '-1');
  await press('发布');
  expect([toasts(), server.bodies(ADD)]).toEqual([['第2上传失败，请重试或者查看网络！'], []]);

  host.answer('SelectImages.requestQiNiuServer', 'key');
  await press('发布');
  expect(hostCalls('SelectImages.requestQiNiuServer').at(-1)).toEqual(['/shot.jpg']);
  // The uploaded key becomes a full address, and the order of the pick is kept. The list is sent
  // as a JSON string, not as an array.
  expect(server.bodies(ADD)[0]?.image_urls).toBe(JSON.stringify(['http://x/kept', `${ORIGIN}/cdn/key`]));
});

// The set is created with the first form and the picture then fails. Turning the set private
// before the retry must send an edit for the id `new`, or the set would keep the old setting.
test('a set that was made for a picture takes the changed form before the picture is tried again', async () => {
  const SAVE = 'PUT /new/pictureSet/pic/save';
  server.reply('*');
  server.reply(CREATE, { _id: 'new' });
  // `server.fail` returns a function that lifts the failure; calling it later lets the second save
  // through.
  const mend = server.fail(SAVE);
  await open('NewPictures', { params: { image_url: 'u' } });
  await type('图集名称', '锦鲤');
  await press('完成');
  mend();
  await press('私密');
  await press('完成');
  expect(server.bodies(EDIT)).toEqual([{ _id: 'new', title: '锦鲤', isPublic: '0' }]);
  expect(toasts().at(-1)).toBe('添加成功');
});
