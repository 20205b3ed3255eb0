import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

test('a card is read in full, liked, collected and shared, and its picture opened', async ({ phone }) => {
  const feed = {
    _id: ids.feeds.noComments,
    content: '很长的一段话。'.repeat(40),
    image_urls: [`${phone.origin}/cdn/work-koi-7_W_750X750`],
  };
  await phone.page.route('**/userPortraitGeneration?*', (route) => route.fulfill({ json: { data: [feed] } }));
  await phone.open('RecommendLike');
  for (const step of ['展开', '收起', '全文', '点赞']) await phone.tap(step);
  await expect(phone.label('取消点赞')).toHaveText('1');
  await phone.tap('收藏');
  await phone.see('已收藏');

  await phone.answer('UMSocial.shareWeb', 'wechat');
  await phone.tap('分享');
  expect(await phone.calls('UMSocial.shareWeb')).toMatchObject([[{ img_url: feed.image_urls[0] }]]);
  await phone.tap('查看第1张图片');
  await phone.expectPush('PicturesBrowser', { imageUrls: JSON.stringify(feed.image_urls), index: 0 });
});

test("a card opens the detail of its kind, and a tourist's actions lead to the login", async ({ phone }) => {
  const { video, specialOffer, consultation, textOnly } = ids.feeds;
  const kinds = [
    ['PlayVideoDetail', { _id: video, content: '一段视频', feed_video_url: 'video/sample.mp4' }],
    ['SalesDetail', { _id: specialOffer, content: '一个特价', type: 15 }],
    ['QuestionDetail', { _id: consultation, content: '一条咨询', type: 5 }],
    ['CycleDetail', { _id: textOnly, content: '一条动态', type: 1 }],
  ] as const;
  const data = kinds.map(([, feed]) => feed);
  await phone.page.route('**/userPortraitGeneration?*', (route) => route.fulfill({ json: { data } }));
  await phone.open('RecommendLike', { user: 'tourist' });
  await phone.onlyRecordNavigation();

  for (const [detail, { _id, content }] of kinds) {
    await phone.tap(content);
    await phone.expectPush(detail, { _id });
  }
  for (const action of ['点赞', '收藏', '分享']) await phone.tap(action);
  const lastPushes = async () => (await phone.calls('navigator.push')).slice(-3).map(([name]) => name);
  await expect.poll(lastPushes).toEqual(['TouristLogin', 'TouristLogin', 'TouristLogin']);
});

test("a card's menu deletes one's own post and reports another's", async ({ phone, sandbox }) => {
  const { favorites, feeds } = sandbox.world;
  for (const _id of [ids.feeds.byTattooist, ids.feeds.byFan]) favorites.set(ids.users.fan, _id);
  await phone.open('MyCollection');
  await phone.tap('更多操作');
  await phone.tap('删除');
  await phone.expectToast('删除成功');
  expect(feeds.find(ids.feeds.byFan)).toBeUndefined();

  await phone.tap('更多操作');
  await phone.tap('举报');
  await phone.expectPush('Accuse', { feedId: ids.feeds.byTattooist });
  await phone.tap('垃圾广告');
  await phone.field(/^请详细描述/).fill('一直在发广告');
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/sample-1`);
  await phone.tap('添加图片');
  await expect(phone.label('删除图片')).toBeVisible();
  await phone.tap('提交');
  await phone.expectToast('举报成功！');
  await phone.expectScreen('MyCollection');
});

test("staff copy a video to the gallery from its detail's menu, then go on to remove it", async ({
  phone,
}) => {
  await phone.open('PlayVideoDetail', { user: 'staff' });
  for (const step of ['更多', '管理', '推荐到图库']) await phone.tap(step);
  await phone.expectToast('操作成功');
  for (const step of ['更多', '管理']) await phone.tap(step);
  await phone.see('从图库删除');
  await phone.tap('永久删除');
  await phone.expectPush('Delete', { removeType: 1, id: ids.feeds.video });
  await phone.tapAll('内容低俗', '提交');
  await phone.expectToast('删除成功！');
  await expect.poll(() => phone.page.evaluate(() => window.host.stack)).toEqual([]);
});

test('a report survives a picture that fails to upload, and is sent at the second try', async ({ phone }) => {
  const reports: URLSearchParams[] = [];
  phone.page.on('request', (request) => {
    if (request.url().includes('/new/accuse')) reports.push(new URLSearchParams(request.postData() ?? ''));
  });
  let uploads = 0;
  await phone.page.route('**/cdn/upload', (route) => (++uploads === 2 ? route.abort() : route.continue()));

  await phone.open('Accuse', { platform: 'android' });
  await phone.tap('垃圾广告');
  await phone.field(/^请详细描述/).fill('一直在发广告');
  await phone.see('6/200');
  await phone.tap('添加图片');
  for (const picture of [1, 2, 3]) await phone.tap(`示例图片 ${picture}`);
  await phone.tap('完成');

  await phone.tap('提交');
  await phone.expectToast('第2上传失败，请重试或者查看网络！');
  await expect(phone.page.getByTestId('loading')).toHaveCount(0);
  expect(reports).toEqual([]);

  await phone.tap('提交');
  await phone.expectToast('举报成功！');
  await phone.seeNo('举报详情');
  expect([...(reports[0]?.keys() ?? [])].filter((field) => field.startsWith('evidence_image'))).toHaveLength(
    3,
  );
});
