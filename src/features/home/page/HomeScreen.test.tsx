/*
 * Runs the whole home page against a fake server and host, and checks what the user sees and what
 * leaves the app. Each test sets the server's replies before it opens the page, because opening
 * triggers the first load. Several tests depend on the order of loads, events and timers, so their
 * steps can't be rearranged freely.
 */
import { fireEvent, screen } from '@testing-library/react-native/pure';
import { storage } from '@/app/storage/storage';
import {
  advance,
  emit,
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pullToRefresh,
  server,
  settle,
  texts,
  usageEvents,
} from '@sandbox/testing';
import type { HomePageData } from '../homeApi';

const HOME = 'GET /new/homepage';
/**
 * The last two are the coupon entry's captions for fans and for tattooists. Filtering keeps the
 * order on the screen, so the expected lists check the order of the blocks too.
 */
const HEADINGS = ['我要咨询', 'Quorlin粉秀', '附近的纹身店', '特价纹身', '圈子热门', '红包补贴', '店铺获客'];

// The user stays a fan in each case; only `sector` differs. With 1 the visitor's blocks show, with
// 30 the tattooist's coupon entry, although the stored user is the same.
test.each<[HomePageData | null, string[]]>([
  [null, []],
  [{ fanShowFeeds: [], companyRecommendation: [], notices: [], reBanner: [] }, ['Quorlin粉秀']],
  [{ specialTattoo: {}, companyRecommendation: [{}] }, ['附近的纹身店', '特价纹身', '圈子热门']],
  [{ sector: 1, questionsList: {}, companyActivity: 1 }, ['我要咨询', '红包补贴']],
  [{ sector: 30, questionsList: { count: 3 }, companyActivity: 1 }, ['店铺获客']],
])('the record %j alone decides which blocks show', async (record, shown) => {
  server.reply(HOME, record);
  await open('RNHome', { user: 'fan' });
  expect(texts().filter((text) => HEADINGS.includes(text))).toEqual(shown);
  expect(texts().slice(texts().indexOf('没有更多数据'))).toContain('查看更多');
});

test('ads reach the host as the server sent them, but for the kind of a notice', async () => {
  // The notice and the floating ad share the numeric type 2. The notice's type reaches the host as
  // the text '2', while the floating ad's stays a number.
  const notice = { title: '公告', type: 2, url: 'a' };
  const floating = { img: 'f.png', type: 2, url: 'b' };
  const reBanner = [{ img: '1.png' }, { img: '2.png' }];
  server.reply(HOME, { notices: [notice], homeAbnormityBanner: floating, reBanner, companyActivity: 1 });
  await open('RNHome', { platform: 'android' });
  host.followNavigation = false;
  for (const target of ['公告', '查看活动', '查看推广', '红包补贴']) await press(target);

  expect(hostCalls('JSActivity.go')).toEqual([
    ['2', 'a', {}],
    [2, 'b', {}],
  ]);
  expect(server.bodies('POST /new/users/advertise/statistics')).toEqual([
    { type: '5', extra: JSON.stringify(notice) },
    { type: '2', extra: JSON.stringify(floating) },
  ]);
  expect(hostCalls('ReVoravaduz.onClickAd')).toEqual([[JSON.stringify(reBanner)]]);
  expect(server.requests('POST /new/user/statistics/findClick')[0]?.query.type).toBe('18');
  expect(lastPush()?.name).toBe('StoreCouponList');
  // Four targets were pressed but only two usage events are expected: the floating ad and the ad
  // strip aren't wrapped in `counted`.
  expect(usageEvents()).toEqual(['home_advert', 'home_store_coupon_fan']);
});

// The two platforms send the login banner's state in different shapes: Android a bare boolean, iOS
// an object with `loginShow`.
test.each([
  ['android', true],
  ['ios', { loginShow: true }],
] as const)(
  'on %s the floating entries make way for a drag and the login banner',
  async (platform, shown) => {
    server.reply(HOME, { homeAbnormityBanner: { img: 'f.png' }, companyActivity: 1 });
    // Holding the reply makes the host's event arrive before the record. The coupon entry must
    // remember it while it still draws nothing.
    const release = server.hold(HOME);
    await open('RNHome', { platform });
    await emit('loginBannerShow', shown);
    release();
    await settle();
    expect(screen.getByRole('button', { name: '红包补贴' })).toHaveStyle({ bottom: 130 });

    // The refresh after the drag shows that new data doesn't bring the tucked ad back out.
    fireEvent(screen.getByText('查看更多'), 'scrollBeginDrag', { nativeEvent: {} });
    await pullToRefresh();
    expect(screen.getByLabelText('查看活动')).toHaveStyle({ right: -68 });
  },
);

// Android loads three times: on opening, on `homeRefresh` and on the location change. iOS doesn't
// listen to `homeRefresh`, so it loads twice, but sets up push once on `reminderKnow`. Its ad
// notice goes out once despite the two loads.
test.each([
  ['android', 3, 0, 0],
  ['ios', 2, 1, 1],
] as const)('%s hears its own host events', async (platform, loads, pushSetUps, notices) => {
  server.reply(HOME, { sector: 0 });
  await open('RNHome', { platform });
  for (const name of ['homeRefresh', 'reminderKnow', 'locationChangeAtLocationPermissionOpenView'])
    await emit(name);
  expect(server.requests(HOME)).toHaveLength(loads);
  expect(hostCalls('NativeUtils.setInitPush')).toHaveLength(pushSetUps);
  expect(hostCalls('ReVoravaduz.reactNotice')).toEqual(
    Array(notices).fill(['AdViewDialogNotification', '{"sector":0}']),
  );
});

// Advancing by 149 and then by 1 pins the delay to exactly 150 ms.
test('the community tab gets time to appear before it is told to scroll', async () => {
  const heard = hear('circleChangeTabThenScrollToIndex');
  await open('RNHome');
  await press('查看更多');
  await advance(149);
  expect(hostCalls('ReVoravaduz.selectTabController')).toEqual([[1]]);
  expect(heard).not.toHaveBeenCalled();
  await advance(1);
  expect(heard.mock.calls).toEqual([[{ tabIndex: 1 }]]);
});

// With a limit of 2, the first load stores 1 and shows the dialog. The refresh stores 2 though the
// dialog stays closed. The next opening finds 2 > 2 false, so nothing shows and the count stays at
// 2.
test('the ad dialog counts every load up to its limit, closed or not, and each picture apart', async () => {
  const banner = { img: 'one.png', title: '去看看', limit: 2 };
  server.reply(HOME, { homeDialogBanner: banner });
  await open('RNHome');
  host.followNavigation = false;
  await press('去看看');
  expect(hostCalls('ReVoravaduz.onClickAdDialog')).toEqual([[JSON.stringify(banner)]]);
  await pullToRefresh();
  expect(texts()).not.toContain('去看看');

  await open('RNHome', { user: 'fan' });
  expect(texts()).not.toContain('去看看');
  expect(await storage.find('one.png')).toEqual({ value: 2 });

  // The count is stored under the picture's address, so another picture starts from zero.
  server.reply(HOME, { homeDialogBanner: { ...banner, img: 'two.png' } });
  await pullToRefresh();
  expect(texts()).toContain('去看看');
});

// The first two openings each miss one condition: a fan who gets the reminder, then an owner
// without it. Neither may send the company request.
test('only a tattooist is asked about the address, and a failed request leaves the question for the next start', async () => {
  const MANAGEMENT = 'GET /new/company/management';
  const app = { companyLocationUpdateRemind: 1 };
  await open('RNHome', { user: 'fan', app });
  await open('RNHome', { user: 'owner' });
  expect(server.requests(MANAGEMENT)).toEqual([]);

  // The failure shows no dialog, so nothing is stored and the following opening can still ask.
  server.fail(MANAGEMENT);
  await open('RNHome', { user: 'owner', app });
  expect(texts()).not.toContain('核对店铺营业地址');

  server.reply(MANAGEMENT, { province: 310000, city: 310000, area: 310104, address: '安福路1号' });
  await open('RNHome', { user: 'owner', app });
  expect(texts()).toContain('上海市徐汇区安福路1号');
});
