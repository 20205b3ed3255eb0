/*
 * Drives the home page and its searches in a browser through the `phone` fixture, which opens a
 * route as a given user, taps by visible text and waits for screens. Most steps act and then wait
 * for something visible, so that the next step meets a loaded page. The start-up test puts a
 * prepared state into the host before home opens, while the search tests reopen screens within one
 * test to find out what was remembered. Replies that the sandbox would not give by itself, an
 * advertisement and a refused search, come from intercepted requests.
 */
import type { AppState } from '@/app/store/appState';
import { ids } from '@sandbox/seed/ids';
import type { Phone } from './support/Phone';
import { expect, test } from './support/test';

/**
 * Takes the last field with this label, because a search screen opened over another can leave an
 * earlier field of the same name in the page.
 */
async function search(phone: Phone, word: string) {
  await phone.label('搜索内容').last().fill(word);
  await phone.tap('搜索', -1);
}

/**
 * The state is in place before RNHome opens, so the checks that home makes at its start already
 * see it. Opening home first would let them run on the state of the plain owner.
 */
async function startHome(phone: Phone, app: AppState) {
  await phone.open('none', { user: 'owner' });
  await phone.page.evaluate(async (state) => {
    await window.host.setState(state);
    window.host.open('RNHome');
  }, app);
  await phone.settle();
}

test('the home page leads to a shop, a consultation and the hot posts', async ({ phone }) => {
  await phone.open('First', { user: 'fan' });
  await phone.see('圈子热门');
  await phone.tap('查看全部', 3);
  await expect(phone.page.getByRole('tab', { name: '热门', selected: true })).toBeVisible();

  await phone.page.getByRole('tab', { name: '首页' }).click();
  await phone.tapAll('墨斋刺青', '我知道了');
  await phone.expectPush('RNShop', { companyId: ids.companies.own });
  await phone.see('旗下纹身师');
  await phone.tapAll('返回', '我要咨询');
  await phone.expectScreen('PublishQuestion');

  // The same button that took the fan to PublishQuestion must take a tourist to the login.
  await phone.open('RNHome', { user: 'tourist', platform: 'android' });
  await phone.tap('我要咨询');
  await phone.expectPush('TouristLogin');
});

test('at start it asks for a missing profile, shows the ad up to its limit and checks the address once', async ({
  phone,
}) => {
  await startHome(phone, {
    userInfo: { userId: ids.users.fan, sector: 0 },
    setting: { prefectInformation: 1 },
  });
  await phone.expectScreen('GuideDetail');

  const homeDialogBanner = { img: `${phone.origin}/cdn/cover-3`, title: '立即查看', limit: 1 };
  // Registered after the first start, so that one gets the sandbox's own reply. The route stays on
  // the page and answers the starts that follow.
  await phone.page.route('**/new/homepage?*', (route) =>
    route.fulfill({ json: { data: { homeDialogBanner } } }),
  );
  await startHome(phone, {});
  await phone.see('立即查看');
  await phone.tap('关闭');
  await phone.seeNo('立即查看');

  const owner = {
    userInfo: { userId: ids.users.owner, sector: 30, companyId: ids.companies.own },
    companyLocationUpdateRemind: 1,
  };
  // The banner's limit is 1 and the start before this one used it up, so the same reply must now
  // show nothing.
  await startHome(phone, owner);
  await phone.seeNo('立即查看');
  await phone.tap('确认店铺地址');
  await phone.expectPush('ConfirmAddress', {
    companyId: ids.companies.own,
    city: 330100,
    address: '文三路218号2楼',
  });

  await startHome(phone, owner);
  // Waiting for content that home does show gives the absence check below a meaning: on a page
  // still loading, the reminder would be missing anyway.
  await phone.see('查看更多');
  await phone.seeNo('核对店铺营业地址');
});

test('a search fills eight tabs, goes on in the list of one kind, and is remembered', async ({ phone }) => {
  await phone.open('RNHome');
  await phone.tap('搜索');
  await phone.expectPush('HomeSearch', { open: 1 });
  await search(phone, '传');

  // 全部 stands last because the link to more articles, tapped after the loop, is looked for on that
  // tab.
  for (const [name, shown] of [
    ['作品', '素材专题'],
    ['手稿', '相关手稿'],
    ['图集', '东方传统精选'],
    ['文章', '本周精选：东方传统'],
    ['纹身师', '陈墨'],
    ['纹身店', '4名纹身师'],
    ['动态', /^花臂第一阶段完成/],
    ['全部', '相关作品'],
  ] as const) {
    // While the bar is still moving, the browser would scroll the pages along with it.
    await phone.settle();
    await phone.page.getByRole('tab', { name }).click();
    // Pages of other tabs can be in the document beside the current one, so being in the viewport
    // is what proves that the tab was reached.
    await expect(phone.text(shown).last()).toBeInViewport();
  }

  await phone.tap('查看更多精华文章');
  await phone.expectPush('SearchMorePictureSet', { searchContent: '传', type: 3 });
  await phone.expectScreen('SearchMorePictureSet');
  await search(phone, '护理');
  await phone.see('夏日恢复期护理指南');
  await phone.seeNo('正在搜索...');

  // The first word was typed in HomeSearch and the second in the list opened from it. Reopening
  // shows that just the former entered this history.
  await phone.open('HomeSearch');
  await phone.see('传');
  await phone.seeNo('护理');
});

test('the gallery and the picture sets each have a search and a history of their own', async ({ phone }) => {
  await phone.open('GallerySearch');
  await search(phone, '燕子');
  await phone.expectPush('GallerySearchTab', { searchContent: '燕子' });

  await phone.open('PicturesSearch');
  await phone.see('搜索热榜');
  // 燕子 was searched in the gallery a moment ago, so a shared history would already show its
  // heading here.
  await phone.seeNo('最近搜索');
  await search(phone, '东方');
  await phone.tap('东方传统精选');
  await phone.expectScreen('PicturesDetail');

  await phone.open('GallerySearch');
  await phone.see('燕子');
  await phone.seeNo('东方');
});

test('a refused search ends the overlay and shows, and the next one works', async ({ phone }) => {
  // Compares the decoded `key` parameter, so just this word is refused and other searches still
  // reach the sandbox.
  await phone.page.route(
    ({ searchParams }) => searchParams.get('key') === '禁词',
    (route) => route.fulfill({ status: 400, json: { msg: '换个词试试' } }),
  );
  await phone.open('HomeSearch');
  await search(phone, '禁词');
  await phone.expectToast('换个词试试');
  await search(phone, '锦鲤');
  await phone.see('相关作品');

  // Here the refused word is the very first load, with no earlier results to keep, so the failure
  // takes the place of the list. Once 墨斋 has filled the list, the same refusal comes as a toast
  // instead.
  await phone.open('SearchMorePictureSet', { params: { searchContent: '禁词', type: 5 } });
  await phone.see('加载失败');
  await search(phone, '墨斋');
  await phone.see('墨斋刺青');
  await search(phone, '禁词');
  await phone.expectToast('换个词试试');
  await search(phone, '青鸾');
  await phone.see('青鸾堂');
  await phone.seeNo('正在搜索...');
});
