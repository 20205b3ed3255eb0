/*
 * Follows the ranking hub and its lists through filters, paging, city changes and links, then the
 * application of a female tattooist and the hub without location permission. Where the screen
 * cannot show what was asked of the server, `watch` records the queries and the test compares
 * them. Steps that must shape a screen from its start, such as user data or host answers, are done
 * on the route "none" before the screen is opened over it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/test';

/** The queries of every request to a path, as they go out. */
function watch(page: Page, path: string) {
  // The array is handed back while still empty and fills as requests go out. So call this before
  // the steps that cause them, and read the array inside a poll or after a visible result.
  const queries: Record<string, string>[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    // Only the end of the path counts, whatever host or prefix stands before it. Values stay
    // strings, so numbers are compared as '20', and a parameter given twice keeps its last value.
    if (url.pathname.endsWith(path)) queries.push(Object.fromEntries(url.searchParams));
  });
  return queries;
}

/**
 * A chosen option also becomes the caption of its tab, so the same word can stand outside the
 * panel; the search is kept inside it.
 */
const inPanel = (page: Page, text: string) => page.getByTestId('drop-panel').getByText(text, { exact: true });

test('the hub is filtered and paged, and leads to a tattooist and to a shop', async ({ phone, page }) => {
  const queries = watch(page, '/getRankList');
  // Takes the caption the tab has at that moment, which changes with each choice: the tab 风格 is
  // called 水墨 once that style is set.
  async function choose(tab: string, ...options: string[]) {
    await phone.tap(tab);
    for (const option of options) await inPanel(page, option).click();
  }

  await phone.open('HomeSearch');
  await phone.tap('排行榜');
  // Confirmed without picking a city, which is why the query below has the province 330000 and the
  // city '0'.
  await choose('杭州市', '浙江省', '确定');
  await choose('认证', '实名认证');
  await choose('风格', '水墨', '确定');
  await choose('排序', '人气最多');
  await phone.tap('离我最近');
  // One request must carry all the choices together, so a filter that reset an earlier one would
  // fail here.
  await expect
    .poll(() => queries.at(-1))
    .toMatchObject({ province: '330000', city: '0', auth: '2', style: '水墨', type: '4', nearest: '1' });

  await phone.tap('离我最近');
  await choose('水墨', '重置', '确定');
  // Scrolls again on each turn, as one scroll may come before the list is long enough to move. It
  // ends when the last query asks for index 20.
  await expect(async () => {
    await phone.scroll(3000);
    expect(queries.at(-1)?.index).toBe('20');
  }).toPass();
  await choose('人气最多', '粉丝最多');
  await phone.tap('陈墨');
  await phone.expectScreen('User');
  await phone.tap('返回');

  await choose('纹身师', '纹身店');
  await phone.tap('墨斋刺青');
  await phone.expectScreen('RNShop');
});

test('the city rankings lead from a badge to its tab, to another city and to the styles', async ({
  phone,
  page,
}) => {
  await phone.open('TattooRankListTabs', { user: 'tattooist' });
  await phone.tapAll('纹身师排行', /杭州市活跃榜第\d+名/);
  await expect(page.getByRole('tab', { selected: true }).first()).toHaveText('活跃榜');
  await phone.tapAll('杭州市', '北京市', '确定');
  await phone.see('胡同老纪');
  await phone.tapAll('排行说明', '如何提供风格排名？', '设置擅长风格');
  await phone.see('最多可选3个风格');

  await phone.open('RNHome');
  // Steps up from the heading to its parent, so that the 查看全部 clicked belongs to the section of
  // nearby shops and not to another one.
  await page
    .getByText(/附近.*店/)
    .first()
    .locator('..')
    .getByText('查看全部')
    .click();
  await phone.expectScreen('StoreRank');
  await phone.see('拾光刺青');
});

test('the hub leads to the style, craft and star rankings', async ({ phone }) => {
  await phone.open('TattooRankListTabs');
  await phone.tap('风格排行');
  // Goes by the accessibility label alone, whereas `tap` would also take plain text with the same
  // word.
  await phone.label('水墨').click();
  await phone.see(/把皮肤当作宣纸/);
  await phone.tap('水墨');
  await phone.label('几何').click();
  await phone.see('见山');

  await phone.open('TattooRankListTabs');
  await phone.tapAll('手艺排行', '认证说明');
  await phone.see('专属标识有什么用？');

  await phone.open('TattooRankListTabs');
  await phone.tapAll('Quorlin秀', '东方水墨');
  await phone.expectScreen('User');
});

test('a female tattooist applies, at the second try of her upload', async ({ phone, page }) => {
  const applications = watch(page, '/applyForFemaleTattoo');
  await phone.open('none', { platform: 'android', user: 'tattooist' });
  await page.evaluate(() =>
    window.host.setState({ userInfo: { userId: '10002', sector: 30, gender: 0, v: 1 } }),
  );
  await phone.openOver('GirlTattooArtist');
  await phone.answer('SelectImages.select', `${phone.origin}/cdn/avatar-woman-1`);
  // This first answer makes the upload fail, which the toast below reports. A later answer for the
  // same method replaces it for the second try.
  await phone.answer('SelectImages.requestQiNiuServer', '-1');
  await phone.tapAll(
    '申请加入',
    '选择头像',
    '所在城市',
    '确定',
    '擅长风格',
    '水墨',
    '保存',
    '从业时间',
    '确定',
  );
  await phone.tapAll('本人使用', '提交资料');
  await phone.expectToast('上传失败，请重试或者查看网络！');
  // Checked after the toast, when the first try is over: the application must not go out without
  // its picture.
  expect(applications).toHaveLength(0);

  await phone.answer('SelectImages.requestQiNiuServer', 'avatar-woman-1');
  await phone.tap('提交资料');
  await phone.expectToast('提交成功，请耐心等待审核');
  await phone.expectScreen('GirlTattooArtist');
  expect(applications).toHaveLength(1);
});

test('without the permission the hub lists Beijing, until it is granted', async ({ phone }) => {
  await phone.open('none', { platform: 'android' });
  await phone.answer('sales.isOpenLocationPermission', 0);
  await phone.openOver('TattooRankListTabs');
  await phone.see('胡同老纪');
  // Changed before 允许 is tapped, so that a check made after the tap finds the permission granted.
  await phone.answer('sales.isOpenLocationPermission', 1);
  await phone.tapAll('立即开启', '允许');
  await phone.see('杭州市');
  await phone.seeNo('定位服务未开启');
});

test.describe('in a short window', () => {
  test.use({ viewport: { width: 320, height: 480 } });

  for (const route of ['TattooArtistsRank', 'StyleRanking']) {
    test(`both buttons of the city dialog of ${route} are in reach`, async ({ phone }) => {
      await phone.open(route);
      await phone.tap('杭州市');
      // A ratio of 1 asks for the whole button inside the window; one cut off at the edge fails.
      for (const button of ['重置', '确定']) await expect(phone.text(button)).toBeInViewport({ ratio: 1 });
    });
  }
});
