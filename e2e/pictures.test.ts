/*
 * Covers pictures from the gallery to the full-screen browser, picture sets, rankings and the
 * download quota. Gestures are given in page coordinates, so a test lets the screen settle before
 * it swipes, pulls or pinches. Closing the browser and saving to the phone are read from the
 * recorded calls to the host, while sets are checked in the sandbox's world. Where an answer from
 * the server matters, the route is replaced before the browser opens.
 */
import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

test('a gallery picture is found among ads and pages, and saved to the phone', async ({ phone }) => {
  await phone.open('RNGallery', { user: 'fan' });
  await phone.see('新图');
  await phone.scroll(700);
  await phone.tap('关闭广告');
  await phone.seeNo('广告');
  // The wait begins before the scroll that causes the request, since a request sent earlier would
  // be missed.
  const secondPage = phone.page.waitForRequest(/gallery\/list.*index=26/);
  await phone.scroll(3200);
  await secondPage;

  await phone.tap('精选', -1);
  await expect(phone.text('精选')).toHaveCount(1);
  await phone.tap('查看图片');
  await phone.expectScreen('ImageDetail');
  await phone.tap('查看大图');
  await phone.tap('保存至本地');
  await expect.poll(() => phone.calls('ImageDownloadModule.urlToPictures')).toHaveLength(1);
});

test('the browser swipes and zooms, and a slow or brisk pull downwards or a tap closes it', async ({
  phone,
}) => {
  await phone.open('PicturesBrowser');
  await phone.see('1/3');
  await phone.settle();
  await phone.drag([340, 380], [20, 380]);
  await phone.see('2/3');

  const picture = phone.page.locator('img[src*="work-wave"]').first();
  const width = async () => Math.round((await picture.boundingBox())?.width ?? 0);
  // The swipe is over once the picture's left edge rests at 0. A double click during the movement
  // could miss it.
  await expect.poll(async () => (await picture.boundingBox())?.x).toBe(0);
  await phone.page.mouse.dblclick(187, 380, { delay: 30 });
  // A picture fitted to the width of 375 grows sixfold, to 2250.
  await expect.poll(width).toBe(375 * 6);

  // The same pull of 300 pixels in 80 small moves is slow and in 6 is brisk, while 0 leaves out
  // the move and makes a tap. Each closes the browser, so each round opens it again.
  for (const steps of [80, 6, 0]) {
    await phone.open('PicturesBrowser');
    await phone.see('1/3');
    await phone.settle();
    await phone.page.mouse.move(187, 300);
    await phone.page.mouse.down();
    if (steps > 0) await phone.page.mouse.move(187, 600, { steps });
    await phone.page.mouse.up();
    await phone.seeNo('1/3');
    expect(await phone.calls('navigator.getBack')).toHaveLength(1);
  }
});

test('the browser holds a long screenshot by its own width, also when its address tells no size', async ({
  phone,
}) => {
  // Both addresses speak of 750 by 3000, but just the first has the _W_ before it. The second
  // picture's size has to be found in another way.
  const imageUrls = ['long-1_W_750X3000', 'long-2_750X3000'].map((key) => `${phone.origin}/cdn/${key}`);
  await phone.open('PicturesBrowser', { params: { imageUrls } });
  const pictures = phone.page.getByTestId('zoom-viewer').locator('img');
  // A picture four times as high as wide, held to a height of 742, is 742 / 4 = 185.5 wide. With
  // precision 0 the result may differ by less than half a pixel.
  for (const index of [0, 1])
    await expect.poll(async () => (await pictures.nth(index).boundingBox())?.width).toBeCloseTo(742 / 4, 0);
});

test('two fingers zoom a picture, and one then moves it without closing the browser', async ({ phone }) => {
  await phone.open('PicturesBrowser');
  await phone.see('1/3');
  await phone.settle();
  const picture = phone.page.getByTestId('zoom-viewer').locator('img').first();
  const width = async () => Math.round((await picture.boundingBox())?.width ?? 0);

  // The fingers go from 60 to 240 apart, four times as far, so more than double the width is a
  // cautious bound.
  await phone.pinch(60, 240);
  await expect.poll(width).toBeGreaterThan(2 * 375);
  await phone.settle();
  // The same downward pull closes the browser when the picture is not zoomed. Here it must move
  // the picture instead.
  await phone.drag([187, 200], [187, 600]);
  await phone.settle();
  // Ten times closer would shrink the picture far below the screen, but it has to come back to its
  // fitted width of 375.
  await phone.pinch(300, 30);
  await expect.poll(width).toBe(375);
  expect(await phone.calls('navigator.getBack')).toEqual([]);
});

test('a set is created, filled, renamed and given a cover', async ({ phone, sandbox }) => {
  await phone.open('PicturesList');
  await phone.tap('创建图集');
  await phone.tap('同意并继续');
  await phone.field('图集名称').fill('锦鲤');
  await phone.tap('完成');
  await phone.expectScreen('PicturesDetail');

  await phone.tap('添加图片');
  await phone.expectScreen('PicturesAddImage');
  for (const step of ['添加图片', '示例图片 1', '示例图片 2', '完成', '发布']) await phone.tap(step);
  await expect(phone.label('查看图片')).toHaveCount(2);

  await phone.tap('编辑');
  await expect(phone.field('图集名称')).toHaveValue('锦鲤');
  await phone.field('图集名称').fill('两条锦鲤');
  for (const step of ['封面', '第2张图片', '确定', '完成']) await phone.tap(step);
  await phone.expectScreen('PicturesDetail');
  await phone.see('两条锦鲤');
  const [set] = sandbox.world.pictureSets.all;
  // The newest set stands first in the world's list. Index 1 is the second picture, the one chosen
  // as cover, and the cover address may hold more than the picture's own.
  expect(set?.cover).toContain(set?.picsList[1]?.image_url);

  await phone.tap('返回');
  // The consent has been given above, so this time the form comes up without asking for it.
  await phone.tap('创建图集');
  await phone.expectScreen('NewPictures');
});

test("another user's set is liked and followed, and its picture saved into two sets", async ({
  phone,
  sandbox,
}) => {
  await phone.open('NicePictures');
  await phone.tap('东方传统精选');
  await phone.tap(/^\d+赞$/);
  await phone.expectToast('点赞成功');
  await phone.tap(/^\d+关注$/);
  await phone.expectToast('关注成功');

  for (const step of ['查看图片', '保存', '明年的计划']) await phone.tap(step);
  await phone.expectToast('添加成功');
  await phone.tap('保存');
  await phone.tap('新建图集');
  await phone.field('图集名称').fill('心头好');
  await phone.tap('完成');
  await phone.expectScreen('ImageDetail');

  const { pictureSets } = sandbox.world;
  // The picture went into a set that was empty and then into a new one, so each holds exactly one.
  expect(pictureSets.get(ids.pictureSets.empty).pictureCount).toBe(1);
  expect(pictureSets.all[0]).toMatchObject({ title: '心头好', pictureCount: 1 });
});

test('each ranking keeps its period, and a search has three kinds of result', async ({ phone }) => {
  const chosen = phone.page.getByRole('tab', { selected: true });
  await phone.open('RankingHot');
  await phone.tap('月榜');
  await phone.tap('点赞最多');
  // Two tabs are selected at once, the ranking and its period. The month was chosen for the other
  // ranking, so this one still stands at the week.
  await expect(chosen).toHaveText(['点赞最多', '周榜']);
  await phone.settle();
  await phone.scroll(600);
  await phone.see('图库热门榜');
  await phone.tap('下载最多', -1);
  // Back in the first ranking, the month chosen at the start is still there.
  await expect(chosen).toHaveText(['下载最多', '月榜']);

  await phone.open('GallerySearchTab');
  await expect(phone.label('查看图片').first()).toBeInViewport();
  await phone.tap('手稿');
  await expect(phone.label('查看手稿').first()).toBeInViewport();
  await phone.tap('图集');
  await phone.tap('东方传统精选');
  await phone.expectPush('PicturesDetail', { _id: ids.pictureSets.featured });
});

test('nothing is saved beyond the daily quota, nor for a tourist', async ({ phone }) => {
  const sent: string[] = [];
  // Keeps the matching part of download addresses. For other requests match gives null, and the
  // empty list adds nothing.
  phone.page.on('request', (request) => sent.push(...(request.url().match(/download\/\w+/) ?? [])));
  // The answer refuses the download and names a limit of 5, the number that must appear in the
  // message below.
  await phone.page.route(/download\/auth/, (route) =>
    route.fulfill({ json: { data: { auth: false, limit: 5 } } }),
  );
  await phone.open('PicturesBrowser');
  await phone.tap('保存至本地');
  await phone.tap('升级');
  await phone.see('每天只能下载5张纹身图案，升级到Quorlin后无限量下载');
  expect(await phone.calls('Find.find')).toEqual([['quorlin']]);
  expect(await phone.calls('ImageDownloadModule.urlToPictures')).toEqual([]);

  await phone.open('PicturesBrowser', { user: 'tourist' });
  await phone.tap('保存至本地');
  await phone.expectPush('TouristLogin');
  // One question came from the signed-in user, and no download followed it. The tourist was sent
  // to the login before the server was asked at all.
  expect(sent).toEqual(['download/auth']);
});
