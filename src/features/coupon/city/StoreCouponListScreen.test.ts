/*
 * Drives the coupon shop list through the sandbox and checks the requests it sends as well as the
 * texts it shows. The cases cover a failed or late location, who may enrol, the press on a card,
 * and where the city menu hangs.
 */
import { StyleSheet } from 'react-native';
import {
  host,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  screen,
  scrollTo,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const SHOPS = 'GET /new/companyActivity/companyActivityList';

/**
 * An undefined third entry means that the request carried no index, as for a first page.
 */
const asked = () => server.requests(SHOPS).map(({ query }) => [query.province, query.city, query.index]);

test('without a location it asks for Beijing, until a city is chosen', async () => {
  await launch({ platform: 'android', user: 'owner' });
  host.answer('sales.isOpenLocationPermission', 0);
  await open('StoreCouponList');
  expect(texts()).toContain('获取定位失败\n请打开定位权限或选择其他城市');

  // Choosing a province without a city sends 0 as the city code, and the label is then the
  // province alone.
  await pressAll('城市选择', '河北省', '确定');
  expect(asked()).toEqual([
    ['110000', '110000', undefined],
    ['130000', '0', undefined],
  ]);
  expect(texts()).toContain('河北省暂无活动店铺\n可选择查看其它城市');
});

test('nothing loads before the location, and a late one does not replace the chosen city', async () => {
  await launch({ user: 'owner' });
  // Keeps the promise's resolver, so that the test can let the location answer after the choice.
  let locate = (_city: string) => {};
  host.answer('sales.getCityByLocationNew', new Promise((resolve) => (locate = resolve)));
  await open('StoreCouponList');
  await pressAll('城市选择', '四川省', '成都市', '确定');
  locate('330000,330100,杭州市');
  await settle();
  // A single request proves both halves: none went out while the location was pending, and the
  // late answer caused none.
  expect(asked()).toEqual([['510000', '510100', undefined]]);
  expect(texts()).toContain('青鸾堂');
});

test.each([
  [{ companyRole: '2' }, 'Enrollment'],
  [{ companyRole: 3 }, '请联系主理人参与活动'],
  [{ company: undefined, v: 1 }, 'RecruitStudentExplain'],
  [{ company: undefined, v: 2 }, 'NameApproveExplainRN'],
])('a tattooist with %j who wants to enrol gets %s', async (userInfo: object, outcome) => {
  await open('StoreCouponList', { user: 'tattooist', userInfo });
  host.followNavigation = false;
  expect(texts()).not.toContain('活动温馨提示');
  await press('活动报名');
  // A refusal pushes no route, so the first toast is compared instead.
  expect(lastPush()?.name ?? toasts()[0]).toBe(outcome);
});

test('a card tells what is left, and counts the way to its shop', async () => {
  server.reply(SHOPS, {
    list: [{ name: '甲', companyId: 7, remainingNum: 3 }, { name: '乙', remainingNum: 0 }, {}],
  });
  await open('StoreCouponList');
  host.followNavigation = false;
  await pressAll('我知道了', '乙', '甲');
  // Only two of the three shops match, because the last one has no remainingNum and draws no
  // strip.
  expect(screen.getAllByText(/^(还剩3个名额|优惠劵已领完 请联系店铺主理人)$/)).toHaveLength(2);
  // 乙 has no companyId and gives the toast; 甲 gives the push and the only click report.
  expect([toasts(), lastPush()?.params]).toEqual([['找不到该店铺'], { companyId: 7 }]);
  expect(server.requests('POST /new/user/statistics/findClick')).toMatchObject([
    { query: { type: '19', companyId: '7' } },
  ]);
});

test('the menu hangs from whichever city row was pressed, also after a failed load', async () => {
  server.fail(SHOPS);
  await open('StoreCouponList', { user: 'owner' });
  async function menuTop() {
    await press('城市选择', -1);
    const top = StyleSheet.flatten(screen.getByTestId('drop-panel').parent?.parent?.props.style).top;
    await press('关闭弹窗');
    return top;
  }
  // With a banner of 386 the row begins at 386 - 15 + 50 = 421, and its height of 44 puts the menu
  // at 465.
  expect(await menuTop()).toBe(465);
  await scrollTo(500);
  // An offset of 500 is past 421, so the row under the top bar is showing, and the menu hangs just
  // below that one.
  expect(await menuTop()).toBeLessThan(140);
});
