import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  reachEnd,
  screen,
  server,
  settle,
  toasts,
} from '@sandbox/testing';
import { ids } from '@sandbox/seed/ids';
import { times } from '@sandbox/seed/lists';

const PHOTOS = 'GET /new/company/accreditation/environment';
const ADD_PHOTOS = 'PUT /new/company/accreditation/environment';
const REPLACE = 'PUT /new/company/accreditation/environment/update';

const shop = () => server.world.companies.get(ids.companies.own);
const photos = (count: number) => times(count, (index) => `http://cdn.test/${index}`);

async function openPhotos(count: number, platform: 'ios' | 'android' = 'ios') {
  shop().environment = photos(count);
  await open('RNShopEnv', { platform });
  await press('管理');
}

test('deleting a photo keeps those that were never loaded, or sends nothing', async () => {
  await openPhotos(45);
  const mend = server.fail(PHOTOS);
  await press('删除图片');
  expect(server.requests(REPLACE)).toEqual([]);
  mend();
  await press('删除图片');
  expect(shop().environment).toEqual(photos(45).slice(1));
});

test('a deletion keeps what a colleague has just added, and gives up on a server that repeats itself', async () => {
  await openPhotos(2);
  shop().environment = photos(3);
  await press('删除图片');
  expect(shop().environment).toEqual(photos(3).slice(1));

  server.reply(PHOTOS, photos(20));
  await advance(400);
  await press('删除图片');
  expect([server.requests(REPLACE).length, toasts()]).toEqual([1, ['操作失败请重试！！！']]);
});

test('quick deletions bring no photo back, a double tap deletes one, and the last one stays', async () => {
  await openPhotos(3);
  const answer = server.hold(REPLACE);
  await press('删除图片', 0);
  await press('删除图片', 1);
  server.hold(PHOTOS);
  await advance(2000);
  answer();
  await settle();
  expect(server.requests(REPLACE)).toHaveLength(1);

  await press('删除图片');
  expect(server.requests(REPLACE)).toHaveLength(1);
  await advance(400);
  await press('删除图片');
  expect(shop().environment).toEqual(photos(3).slice(2));
  await advance(400);
  await press('删除图片');
  expect(toasts()).toEqual(['至少保留一张店铺环境的图片']);
});

test.each([
  ['lacks the photo', (): string[] => photos(3).slice(1)],
  ['is absent', () => undefined],
])('a deletion sends nothing when the list read back %s, and says so', async (_, list) => {
  await openPhotos(2, 'android');
  host.answer('SelectImages.select', '/a.jpg');
  host.answer('SelectImages.requestQiNiuServer', 'key');
  const release = server.hold(PHOTOS);
  await press('添加图片');
  release();
  server.reply(PHOTOS, list());
  await press('删除图片');
  expect([server.requests(REPLACE), toasts().at(-1)]).toEqual([[], '操作失败请重试！！！']);
});

test('a deletion before the reload keeps the photos that were just added', async () => {
  await openPhotos(2, 'android');
  host.answer('SelectImages.select', '/a.jpg');
  host.answer('SelectImages.requestQiNiuServer', 'key');
  server.hold(PHOTOS);
  await pressAll('添加图片', '删除图片');
  expect(server.bodies(ADD_PHOTOS)).toMatchObject([{ environment: ['key'] }]);
  expect(shop().environment).toEqual([photos(2)[1], server.world.cdn('key')]);
});

test('the viewer counts the add tile, and is answered even when nothing is deleted', async () => {
  await openPhotos(3);
  await press('查看图片', 1);
  expect(hostCalls('ImagePreview.preview')).toEqual([[photos(3), 2, false, true]]);
  for (const position of [0, 4, undefined, 2]) await fire('canDeletePhoto', { position });
  expect(server.bodies(REPLACE)).toMatchObject([{ environment: [photos(3)[0], photos(3)[2]] }]);
  expect(hostCalls('ReVoravaduz.hasDeletePhoto')).toHaveLength(4);
});

test('the viewer deletes the picture that it shows, also when the list beneath has changed', async () => {
  await openPhotos(3);
  await press('查看图片', 1);
  shop().environment = ['http://cdn.test/new', ...photos(3)];
  await pullToRefresh();
  for (const position of [2, 2]) await fire('canDeletePhoto', { position });
  expect(shop().environment).toEqual(['http://cdn.test/new', photos(3)[0]]);
});

test('a viewer that was opened while a deletion was out still deletes what it shows', async () => {
  await openPhotos(4);
  const answer = server.hold(REPLACE);
  await press('删除图片');
  await press('查看图片', 2);
  answer();
  await settle();
  await fire('canDeletePhoto', { position: 3 });
  expect(shop().environment).toEqual([photos(4)[1], photos(4)[3]]);
});

test('the viewer goes on deleting what a reload has left out of the list', async () => {
  await openPhotos(45);
  await reachEnd();
  await press('查看图片');
  for (const position of [31, 31]) await fire('canDeletePhoto', { position });
  expect(shop().environment).toEqual(photos(45).filter((_, index) => index !== 30 && index !== 31));
});

test('a second deletion from the viewer is refused while the first is out', async () => {
  await openPhotos(3);
  const answer = server.hold(REPLACE);
  for (const position of [1, 1]) await fire('canDeletePhoto', { position });
  expect(toasts()).toEqual(['操作失败请重试！！！']);
  answer();
  await settle();
  expect(shop().environment).toEqual(photos(3).slice(1));
});

test('works page without the add tile, and are added once, as addresses; a cancelled pick adds none', async () => {
  const changed = hear('changeMessage');
  await open('ShopWorks', { platform: 'android' });
  await reachEnd();
  expect(server.requests('GET /new/company/work/list').at(-1)?.query.index).toBe('20');

  host.answer('SelectImages.requestQiNiuServer', 'key');
  host.answer('SelectImages.select', '');
  await press('添加图片');
  host.answer('SelectImages.select', '/a.jpg');
  const answer = server.hold('GET /new/qiniu/upload/token');
  await pressTwice('添加图片');
  answer();
  await settle();
  expect(server.bodies('POST /new/company/work')).toMatchObject([
    { images: JSON.stringify([server.world.cdn('key')]) },
  ]);
  expect(changed).toHaveBeenCalledTimes(1);
});

test("another shop's pictures are never editable", async () => {
  await open('ShopWorks', { params: { companyId: ids.companies.other, canEdit: true } });
  await fire('canDeletePhoto', { position: 1 });
  expect(screen.queryByLabelText('添加图片')).toBeNull();
  expect(server.requests('DELETE /new/company/work')).toEqual([]);
});
