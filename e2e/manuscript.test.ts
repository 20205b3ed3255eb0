/*
 * Takes designs through buying, free download, publishing and removal, and checks the lists that
 * show them. The purchase test controls the page's clock, so delayed prompts can be brought on
 * without waiting. For publishing, `fillIn` enters what free and paid designs share, and the tests
 * add tags, or a price and a video. Elsewhere requests are counted or answered by the test, to
 * show how many orders are made and how many pages a list asks for.
 */
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

const DOWNLOAD = '下载高清大图';
const CHECK_PANEL = '你已完成支付？';

async function fillIn(phone: Phone, title: string) {
  await phone.tapAll('添加图片', '示例图片 1', '完成');
  await phone.field('请输入手稿标题...').fill(title);
  await phone.field(/^请描述/).fill('适合小臂');
}

test('a design is bought, after a cancelled try, and its files stay open to the buyer', async ({
  phone,
  page,
}) => {
  let orders = 0;
  // Counts orders by their request, with the "?" tying the match to the end of the path.
  page.on('request', (request) => request.url().includes('/new/order?') && (orders += 1));
  // Installed before the app opens, so that the timers it sets already run on this clock.
  await page.clock.install();
  await phone.open('MSList', { user: 'fan', platform: 'android' });
  await phone.tapAll('关闭', '查看手稿', DOWNLOAD, '确定支付', '取消');
  await phone.expectToast('支付取消');
  // Six seconds is past the moment at which the payment check would come up, so its absence means
  // that a cancelled payment asks for none.
  await page.clock.fastForward(6000);
  await phone.seeNo(CHECK_PANEL);

  await phone.tapAll(DOWNLOAD, '确定支付', '确认支付', '保存到相册');
  await phone.expectToast('保存成功');
  await page.clock.fastForward(6000);
  await phone.tap('返回');
  await phone.see(CHECK_PANEL);
  await phone.tapAll('关闭', DOWNLOAD);
  await phone.see('购买成功');
  // The cancelled try and the paid one make two. The last tap on download added none, because the
  // design was already bought.
  expect(orders).toBe(2);
});

test('wide designs load on until they can be scrolled', async ({ phone, page }) => {
  const asked: string[] = [];
  await page.route('**/user/free/manuscript/list*', (route) => {
    const index = new URL(route.request().url()).searchParams.get('index') ?? '';
    asked.push(index);
    // At 1200 by 600 the pictures are half as high as they are wide, so ten of them leave the
    // screen unfilled and a second page is needed. Twenty are enough, and the list must then stop
    // by itself. The index in `_id` keeps the two pages' records apart.
    const list = Array.from({ length: 10 }, (_, row) => ({
      _id: `${index}-${row}`,
      image_urls: [`${phone.origin}/cdn/x_W_1200X600`],
    }));
    return route.fulfill({ json: { data: { list } } });
  });
  await phone.open('UserManuscriptList', { platform: 'android' });
  await expect.poll(() => asked).toEqual(['0', '10']);
  await phone.settle();
  expect(asked).toHaveLength(2);
});

test('a free design opens after its video', async ({ phone }) => {
  await phone.open('ManuscriptDetail');
  await phone.tapAll(DOWNLOAD, '看广告', '看完视频');
  await phone.settle();
  // The video has been watched, so this second tap goes straight to the pictures.
  await phone.tap(DOWNLOAD);
  await phone.expectPush('MSPicturesBrowser', { _id: ids.manuscripts.free });
});

test('a free design is published with tags', async ({ phone }) => {
  await phone.open('MSList');
  await phone.tapAll('发布手稿', '免费发布', '确定');
  await fillIn(phone, '松间鹤');
  await phone.tapAll('添加标签', '水墨', '自定义');
  await phone.field(/^可填写/).fill('仙鹤');
  // The last 确定 belongs to the small dialog for a custom tag; the one tapped next confirms the
  // whole choice of tags.
  await phone.tap('确定', -1);
  await phone.tapAll('确定', '发布');
  await phone.expectScreen('MSDetail');
  for (const text of ['松间鹤', '仙鹤', /^审核中/]) await phone.see(text);
});

test('a paid design is published with a video', async ({ phone, page }) => {
  await phone.open('MSNList');
  await phone.tapAll('发布手稿', '知道了');
  await fillIn(phone, '踏浪');
  await phone.field('手稿价格').fill('88');
  await phone.field('出售数量').fill('3');
  // The camera screen is merely recorded as opened, so the form stays in place to receive the
  // video event.
  await phone.onlyRecordNavigation();
  await phone.tap('拍摄视频');
  await phone.expectPush('CameraVideo');
  await page.evaluate(async () => {
    // A blob address made inside the page stands for the recorded file, so the form can load it
    // like a local one. Navigation is followed again before the event is fired, because publishing
    // has to open the next screen.
    const path = URL.createObjectURL(await (await fetch('/cdn/video/sample.mp4')).blob());
    window.host.followNavigation = true;
    window.host.fire('cameraVideo', { path, width: 480, height: 640 });
  });
  await expect(phone.label('删除视频')).toBeVisible();
  await phone.tap('发布');
  for (const text of ['手稿视频预览', '¥88', '库存数量：3']) await phone.see(text);
});

test('an approved design is taken off the shelf, then deleted', async ({ phone }) => {
  const params = { _id: ids.manuscripts.onShelf };
  await phone.open('MSList');
  // The order is fixed: the design is taken off the shelf first and deleted in the second round.
  // Both rounds end on the list, from which the detail is opened anew.
  for (const action of ['下架', '删除']) {
    await phone.openOver('MSDetail', params);
    await phone.tapAll(action, '确定');
    await phone.expectScreen('MSList');
  }
  await phone.openOver('MSDetail', params);
  // The detail is asked for by the same id once more, which shows that the record is gone and not
  // just hidden from the list.
  await phone.expectToast('手稿不存在');
});

test('the categories share their search history with the search', async ({ phone }) => {
  await phone.open('MSList');
  await phone.tapAll('分类', '水墨');
  await phone.expectPush('MSCatalogueTwice', { name: '水墨' });
  await expect(phone.label('查看手稿').first()).toBeVisible();
  await phone.tap('返回');
  await phone.field('搜索你需要的手稿').fill('荆棘');
  await phone.tap('搜索');
  await expect(phone.label('查看手稿')).toHaveCount(1);
  // The word was typed on a category's page, and the general search must list it among its recent
  // ones.
  await phone.tapAll('返回', '搜索');
  await phone.see('最近搜索');
  await phone.see('荆棘');
});
