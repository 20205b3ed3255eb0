/*
 * Opens the region ranking screens in the sandbox, acts as a user would, and judges them by the
 * queries that reach the server and the texts left on screen. Slow or broken answers are staged
 * first: `server.hold` and `server.fail` give back the function that ends the disturbance, and
 * calling it lets the late or repaired case play out. Requests are kept in order, so comparing the
 * whole list also shows that no extra reload took place.
 */
import {
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  reachEnd,
  screen,
  scrollTo,
  server,
  settle,
  texts,
} from '@sandbox/testing';

const ARTISTS = 'GET /new/newRanking/tattooistsRanking';
const SHOPS = 'GET /new/newRanking/companyRanking';
const SWITCHES = 'GET /new/newRanking/isShowPopularityActive';
const SPECIAL = 'GET /new/tattooersList/femaleTattooList';
const RANK_LIST = 'GET /new/newRanking/getRankList';
const STYLES = 'GET /new/admin/tattooStyle/getTattooStyle';

/**
 * Before the first match this gives an empty object, so reading a field of it yields undefined
 * instead of throwing.
 */
const lastQuery = (pattern: string) => server.requests(pattern).at(-1)?.query ?? {};
const tabs = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);

// Each row holds the route, its list endpoint, the words on the city control while the location is
// still pending, and the host call that turns a position into a city.
describe.each([
  ['TattooArtistsRank', ARTISTS, '北京市', 'getCityByLocationNew'],
  ['StoreRank', SHOPS, '北京市', 'getCityByLocationNew'],
  ['GirlTattooArtist', SPECIAL, '城市选择', 'getCityByLocationNew'],
  ['CraftRanking', SPECIAL, '北京市', 'getCityByLocation'],
  ['StyleRanking', RANK_LIST, '北京市', 'getCityByLocation'],
] as const)('%s', (route, list, firstLabel, hostCall) => {
  test('a slow location does not replace a chosen province, which is asked for without a city', async () => {
    await launch();
    // The empty function lets `locate` be called by type. The promise below runs its executor at
    // once, so the real resolver is in place before the screen opens.
    let locate = (_position: string) => {};
    host.answer('sales.location', new Promise((resolve) => (locate = resolve)));
    await open(route);
    await pressAll(firstLabel, '河北省', '确定');
    locate('120.1,30.2');
    await settle();
    // One lookup shows that the late position did get through. The single list request below is
    // therefore the one for the chosen province, 130000, and not the result of a location that
    // never arrived.
    expect(hostCalls(`sales.${hostCall}`)).toHaveLength(1);
    expect(server.requests(list).map(({ query }) => [query.province, query.city])).toEqual([
      ['130000', undefined],
    ]);
    expect(texts()).toContain('河北省');
  });
});

test('a tab that is switched off stays while it is current, and a late switch of another city is dropped', async () => {
  await open('TattooArtistsRank');
  // Held before the tab is pressed, so answers to switches asked for from here on come in after
  // the province has been changed.
  const release = server.hold(SWITCHES);
  await press('人气榜');
  await pressAll('杭州市', '河北省', '确定');
  release();
  await settle();
  // 活跃榜 is gone because it is off and not current, while 人气榜 is kept for as long as the user
  // stands on it. Moving to 附近的 removes it too.
  expect(tabs()).toEqual(['推荐榜', '人气榜', '附近的']);
  expect(texts()).toContain('还未开通人气榜\n可先查看其他城市');
  await press('附近的');
  expect(tabs()).toEqual(['推荐榜', '附近的']);
  // The nearby tab is type 4 here, but type 3 in the shop ranking tested below.
  expect(lastQuery(ARTISTS).type).toBe('4');
});

test('only a choice of the own city sends sameCity', async () => {
  await open('StoreRank');
  await press('附近的');
  // The located city is already part of the query, yet `sameCity` stays out until the same city is
  // confirmed in the dialog.
  expect(lastQuery(SHOPS)).toMatchObject({ type: '3', city: '330100' });
  expect(lastQuery(SHOPS).sameCity).toBeUndefined();
  await pressAll('杭州市', '浙江省');
  // By now the name stands on the city control as well as in the dialog, so an index tells the two
  // apart.
  await press('杭州市', -1);
  await press('确定');
  expect(lastQuery(SHOPS).sameCity).toBe('1');
});

test('after a failed change of tab the rows stay, and no further page is added to them', async () => {
  await open('TattooArtistsRank');
  // The server is repaired before the end is reached, so a further page would have loaded had it
  // been asked for. The two requests are the opening one and the failed one.
  const recover = server.fail(ARTISTS);
  await press('活跃榜');
  recover();
  await reachEnd();
  expect(texts()).toContain('陈墨');
  expect(server.requests(ARTISTS)).toHaveLength(2);
});

test('the two orders exclude each other, may both be off, and stay in reach on a pinned bar', async () => {
  await open('GirlTattooArtist');
  // Far enough to bring up the pinned bar, which repeats the controls under the banner. That is
  // why the label is found twice.
  await scrollTo(400);
  expect(screen.getAllByText('人气最高')).toHaveLength(2);
  await pressAll('人气最高', '人气最高');
  // Opening sends `recommend`, the first press swaps it for `hot`, and the second press turns
  // `hot` off without bringing `recommend` back.
  const orders = server.requests(SPECIAL).map(({ query }) => [query.recommend, query.hot]);
  expect(orders).toEqual([
    ['1', undefined],
    [undefined, '1'],
    [undefined, undefined],
  ]);
});

// The location can fail at three steps: the permission, the position and the city. A refused
// permission shows no 打开定位, the two later failures do, and choosing a province clears it.
test.each([
  ['sales.isOpenLocationPermission', 0, false],
  ['sales.location', '', true],
  ['sales.getCityByLocation', '', true],
])('when %s answers %j the female list loads without a region', async (call, answer, showsFailure) => {
  await launch({ platform: 'android' });
  // Set between launch and opening, because the screen asks for the location as it opens.
  host.answer(call, answer);
  await open('GirlTattooArtist');
  expect(lastQuery(SPECIAL)).toMatchObject({ type: '1', index: '0' });
  expect(lastQuery(SPECIAL).province).toBeUndefined();
  expect(texts().includes('打开定位')).toBe(showsFailure);
  await pressAll('城市', '河北省', '确定');
  expect(texts()).not.toContain('打开定位');
});

test('only a female tattooist may apply, and only with a plain approval', async () => {
  await open('GirlTattooArtist', { user: 'tattooist' });
  expect(texts()).not.toContain('申请加入');
  // With `gender` 0 the button appears, but `v` 2 is not enough to apply: the press ends in a
  // prompt that leads to NameApprove.
  await open('GirlTattooArtist', { user: 'tattooist', userInfo: { gender: 0, v: 2 } });
  host.followNavigation = false;
  await pressAll('申请加入', '立即认证');
  expect(lastPush()?.name).toBe('NameApprove');
});

test("an earlier style's record does not come to head the new style", async () => {
  await open('StyleRanking');
  // Style records wait from here on, so the one for 几何 can arrive only after 暗黑 has been chosen.
  // The heading must still be the text of 暗黑.
  const release = server.hold(STYLES);
  await press('水墨');
  await press(screen.getByLabelText('几何'));
  await press('几何');
  await press(screen.getByLabelText('暗黑'));
  release();
  await settle();
  expect(screen.getByText(/大面积的黑/)).toBeTruthy();
  expect(lastQuery(RANK_LIST)).toMatchObject({ style: '暗黑', type: '4', auth: '2', listType: '1' });
});

test("a city's recommendations say whether it is the own, and never ask for a second page", async () => {
  await open('TattooCity');
  await press('纹身师');
  await reachEnd();
  const requests = server.requests('GET /new/recommend/tattooers/list');
  // A single entry proves two things: the city taken without params counts as the own, and
  // reaching the end asked for nothing more.
  expect(requests.map(({ query }) => query.sameCity)).toEqual(['1']);
  await open('TattooCity', { params: { city: 110000 } });
  expect(lastQuery('GET /new/recommend/company/list').sameCity).toBe('');
});
