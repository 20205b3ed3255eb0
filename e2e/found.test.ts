import { ids } from '@sandbox/seed/ids';
import { expect, test } from './support/test';

test('a web page lends the header its title', async ({ phone }) => {
  await phone.open('WebView');
  await phone.see(/隐私/);
});

test('an address that is not a web page runs nothing in the page around it', async ({ phone, page }) => {
  for (const uri of [
    'javascript:void(parent.document.title="taken")',
    'data:text/html,<title>taken</title>',
  ]) {
    await phone.open('WebView', { params: { uri } });
    await expect(page.locator('iframe')).not.toHaveAttribute('src');
    await expect(page).toHaveTitle('Quorlin');
  }
});

test('a fan goes from the discover page through a category to an article', async ({ phone, page }) => {
  const furtherVideos = page.waitForRequest(/navigation\/page\?.*index=[1-9]/);
  await phone.open('Fond');
  await phone.tap('换一换');
  await phone.see('结痂掉色了，是做坏了吗');
  await expect(page.getByTestId('turning-icon')).not.toHaveCSS('transform', 'matrix(1, 0, 0, 1, 0, 0)');
  await phone.scroll(6000);
  await furtherVideos;

  await phone.tap('查看全部', 1);
  await phone.see('新人必看');
  await phone.tap('查看全部');
  await phone.expectPush('CommonTypeList', { title: '纹身之前' });
  await phone.tap('纹身是怎样定价的');
  await phone.expectScreen('WebBridge');
  await phone.see('推荐文章');
});

test('the headlines show both kinds as tabs', async ({ phone }) => {
  await phone.open('HeadlinesAll');
  await phone.see('本周精选：东方传统');
  await phone.tap('纹身常识');
  await expect(phone.text('恢复与保养')).toBeInViewport();
});

for (const form of ['page', 'html'] as const) {
  test(`a body of ${form} sets its height, opens its picture and is not reloaded`, async ({
    phone,
    page,
  }) => {
    await phone.open('WebBridge', { params: { feedId: ids.articles[form] } });
    const body = page.frameLocator('iframe').locator('body');
    await body.getByAltText('配图').evaluate(() => (document.body.dataset.visited = 'yes'));
    // The page may still grow while its picture and fonts arrive.
    await expect(async () => {
      const height = await body.evaluate(({ scrollHeight }) => scrollHeight);
      expect((await page.getByTestId('article-page').boundingBox())?.height).toBe(height);
    }).toPass();

    // Right after a scroll Chromium still sends a tap to where the article's frame was.
    await phone.label('点赞').first().scrollIntoViewIfNeeded();
    await phone.settle();
    await phone.tap('点赞');
    await phone.expectToast('点赞成功');
    await phone.tap('查看评论');
    await expect(phone.label('点赞评论').first()).toBeInViewport();
    await expect(body).toHaveAttribute('data-visited');
    await body.getByAltText('配图').click();
    await expect.poll(() => phone.calls('ImagePreview.preview')).toHaveLength(1);
  });
}

test('HTML text runs without the rights of the app, and only its own frame is heard', async ({
  phone,
  page,
}) => {
  const h5Content = `<body style="margin:0;height:321px"><script>try { parent.document.title = 'taken' } catch {}</script>`;
  await page.route('**/officialFeed/detail*', (route) => route.fulfill({ json: { data: { h5Content } } }));
  await phone.open('WebBridge');
  await expect(page.getByTestId('article-page')).toHaveCSS('height', '321px');
  await page.evaluate(() => postMessage('{"type":"setHeight","height":50}', '*'));
  await phone.settle();
  await expect(page.getByTestId('article-page')).toHaveCSS('height', '321px');
  await expect(page).toHaveTitle('Quorlin');
});

test('a link within a text does not leave it, and a foreign page cannot take the place of the app', async ({
  phone,
  page,
}) => {
  const h5Content = `<a href="#end">跳转</a><p id="end">终点</p>`;
  await page.route('**/officialFeed/detail*', (route) => route.fulfill({ json: { data: { h5Content } } }));
  await phone.open('WebBridge');
  const text = page.frameLocator('iframe');
  // The whole text shows, with its margins.
  const height = await text.locator('html').evaluate((root) => root.getBoundingClientRect().height);
  await expect(page.getByTestId('article-page')).toHaveCSS('height', `${height}px`);
  await text.getByText('跳转').click();
  await phone.settle();
  await expect(text.getByText('终点')).toBeVisible();

  const taken = `<a href="https://a.example/new" target="_blank">新窗口</a><script>if (top !== self) top.location = '/?taken'</script>`;
  await page
    .context()
    .route('https://a.example/**', (route) =>
      route.fulfill({ contentType: 'text/html; charset=utf-8', body: taken }),
    );
  await phone.open('WebView', { params: { uri: 'https://a.example/' } });
  const tab = page.waitForEvent('popup');
  await text.getByText('新窗口').click();
  await expect(await tab).toHaveURL('https://a.example/new');
  expect(page.url()).not.toContain('taken');
  // The browser reports what it has kept the page from.
  expect(phone.faults.splice(0).join()).toContain('sandboxed');
});

test('an official article is commented, answered, shared and collected', async ({ phone }) => {
  await phone.open('WebBridge', { params: { feedId: ids.articles.blocks } });
  await phone.tap('写评论...');
  await phone.field('随便说点什么吧').fill('很实用');
  await phone.tap('发布');
  await expect(phone.text('很实用')).toBeInViewport();
  await phone.tap('很实用');
  await phone.field(/^回复/).fill('补充一句');
  await phone.tap('发布');
  await phone.hold(phone.text(/：补充一句$/));
  await phone.tap('删除');
  await phone.seeNo(/补充一句/);

  await phone.answer('UMSocial.shareWeb', '1');
  await phone.tapAll('更多', '分享', '收藏文章');
  await phone.expectToast('收藏成功');
  expect(await phone.calls('UMSocial.shareWeb')).toHaveLength(1);
  await phone.open('MyCollection', { user: 'fan' });
  await phone.tap('文章');
  await phone.see('夏日恢复期护理指南');
});

test('an article as a post shows new comments and marks after its reload', async ({ phone }) => {
  await phone.open('WebViewArticleFeed');
  await phone.tapAll('点赞', '收藏文章', '写评论...');
  await phone.field('写评论...').fill('学到了');
  await phone.tap('评论');
  await phone.seeNo('评论');
  await phone.see('学到了');
  await phone.tap('有拿不准的地方，随时来问。');
  await phone.field(/^回复:/).fill('谢谢老师');
  await phone.tap('评论');
  await phone.seeNo('评论');
  await phone.see('谢谢老师');
  await expect(phone.label('取消点赞')).toHaveCount(2);
  await expect(phone.label('取消收藏文章')).toBeVisible();
});

test('a tattooist discovers jobs, second-hand goods and, on iOS, the market', async ({ phone }) => {
  await phone.open('TattooistFound');
  for (const [entry, route] of Object.entries({
    招生收徒: 'RecommendTraining',
    求职招聘: 'JobsWrapper',
    二手交易: 'secondHand',
    器材商城: 'MarketHome',
  })) {
    await phone.tap(entry);
    await phone.expectScreen(route);
    await phone.tap('返回');
    await phone.expectScreen('TattooistFound');
  }
  await phone.open('TattooistFound', { platform: 'android' });
  await phone.see('招生收徒');
  await phone.seeNo('器材商城');
});

test('a failed article can be retried, and a tourist who likes it goes to the login', async ({
  phone,
  page,
}) => {
  await page.route('**/new/feeds/detail?*', (route) => route.fulfill({ status: 500, json: {} }), {
    times: 1,
  });
  await phone.open('WebViewArticleFeed', { user: 'tourist' });
  await phone.see('加载失败');
  await phone.tapAll('重试', '点赞');
  await phone.expectPush('TouristLogin');
});

test("a discover page that the host's menu has opened leads back to it", async ({ phone }) => {
  await phone.open('HostMenu');
  await phone.tapAll('发现（纹身师）', '返回宿主入口');
  await phone.expectScreen('HostMenu');
});
