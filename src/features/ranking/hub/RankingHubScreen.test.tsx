/*
 * Tests the hub's filters mainly through the list requests they cause. Helpers press a filter tab
 * and its options, then read back the filter part of the last query. The tests cover paging,
 * resets, the remembered and the located region, failed loads, and answers that arrive after the
 * filters have changed.
 */
import {
  host,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pullToRefresh,
  reachEnd,
  screen,
  server,
  settle,
  texts,
  within,
} from '@sandbox/testing';

const LIST = 'GET /new/newRanking/getRankList';
/**
 * Only these parameters are compared. Others are dropped by `lastQuery`, so `toEqual` can be exact
 * about the filters without listing the whole query.
 */
const FILTERS = [
  'index',
  'type',
  'listType',
  'auth',
  'style',
  'bao',
  'nearest',
  'province',
  'city',
  'area',
  'sameCity',
];

/**
 * Gives an empty object when no list request has been sent yet.
 */
const lastQuery = () =>
  Object.fromEntries(
    Object.entries(server.requests(LIST).at(-1)?.query ?? {}).filter(([name]) => FILTERS.includes(name)),
  );

const panel = () => within(screen.getByTestId('drop-panel'));

/**
 * Presses the tab, then each option within the open panel. The last match is taken, as a text can
 * occur more than once there. `getAllByText` throws when nothing matches, so the fallback only
 * satisfies the type.
 */
async function choose(tab: string, ...options: string[]) {
  await press(tab);
  for (const option of options) await press(panel().getAllByText(option).at(-1) ?? option);
}

const FIRST = { index: '0', type: '1', listType: '1' };
const HANGZHOU = { province: '330000', city: '330100', area: '0', sameCity: '1' };

test('it starts in the located city, and pages without counting its first row', async () => {
  await open('TattooRankListTabs');
  expect(lastQuery()).toEqual({ ...FIRST, ...HANGZHOU });
  await reachEnd();
  expect(lastQuery().index).toBe('20');
});

test('a change of identity drops every filter and every mark, but not the region', async () => {
  await open('TattooRankListTabs');
  await choose('杭州市', '河北省', '确定');
  await choose('认证', '实名认证');
  await choose('风格', '水墨', '确定');
  await choose('排序', '作品最多');
  await pressAll('签约保障', '离我最近');
  // A whole province has city "0" and no `area` in the query.
  const hebei = { province: '130000', city: '0', sameCity: '1' };
  expect(lastQuery()).toEqual({ ...FIRST, ...hebei, type: '5', auth: '2', style: '水墨', nearest: '1' });

  await choose('纹身师', '纹身店');
  // Type, certification, style and nearness are gone, while the province chosen before remains.
  expect(lastQuery()).toEqual({ ...FIRST, ...hebei, listType: '2' });
  expect(texts()).not.toContain('风格');
  await press('排序');
  // The new identity leaves the sort panel without any selected option, not even the standard
  // order.
  expect(panel().queryAllByRole('button', { selected: true })).toEqual([]);
  // The tab still reads 河北省, but the panel was mounted anew. Confirming it without a choice gives
  // the located city again.
  await choose('河北省', '确定');
  expect(lastQuery()).toMatchObject(HANGZHOU);
});

test('a style that is only marked filters nothing, and stays marked', async () => {
  await open('TattooRankListTabs');
  await choose('风格', '水彩');
  await press('关闭弹窗');
  // The one request is the first load; marking and closing added none.
  expect(server.requests(LIST)).toHaveLength(1);
  // 水彩 is not tapped again, so the style can only come from the mark that was kept.
  await choose('风格', '确定');
  expect(lastQuery().style).toBe('水彩');
});

test('the chosen region is there on the next visit, unless the city cannot be located', async () => {
  await open('TattooRankListTabs');
  await choose('杭州市', '河北省', '唐山市', '确定');
  await open('TattooRankListTabs');
  expect(lastQuery()).toEqual({ ...FIRST, province: '130000', city: '130200', area: '0' });

  host.answer('sales.getCityByLocationNew', '');
  await open('TattooRankListTabs');
  expect(lastQuery()).toEqual({ ...FIRST, province: '110000', city: '110000' });
});

test('a slow location does not replace a region that was chosen meanwhile', async () => {
  await launch({ platform: 'ios' });
  // A Promise runs its executor at once, so `name` is already the resolver when the screen opens,
  // and the test decides when the location arrives.
  let name = (_city: string) => {};
  host.answer('sales.getCityByLocationNew', new Promise((resolve) => (name = resolve)));
  await open('TattooRankListTabs');
  await pullToRefresh();
  await choose('城市', '河北省', '确定');
  name('330000,330100,杭州市');
  await settle();
  // Exactly two requests, neither for 330000: the late location starts no load of its own.
  expect(server.requests(LIST).map(({ query }) => query.province)).toEqual(['110000', '130000']);
});

test('a failed first load leaves the entries, and a pull brings the bar', async () => {
  const recover = server.fail(LIST);
  await open('TattooRankListTabs');
  expect(texts()).toContain('店铺排行');
  expect(texts()).not.toContain('排序');
  recover();
  await pullToRefresh();
  expect(texts()).toContain('排序');
});

test('neither a late answer nor a further page mixes the rows of two filters', async () => {
  await open('TattooRankListTabs');
  const recover = server.fail(LIST);
  await press('离我最近');
  recover();
  await reachEnd();
  // The first load and the failed one. Reaching the end must not fetch a further page for the new
  // filter while the old rows are still shown.
  expect(server.requests(LIST)).toHaveLength(2);
  expect(texts()).toContain('陈墨');

  // Holds back the answers so that the identity changes before the earlier filter's rows come in.
  // After the release the shops must be what is shown.
  const release = server.hold(LIST);
  await press('离我最近');
  await choose('纹身师', '纹身店');
  release();
  await settle();
  expect(texts()).toContain('墨斋刺青');
});

test('a tattooist who is not in the list is told why, and needs approval to create a shop', async () => {
  await launch({ user: 'tattooist', userInfo: { v: 0, companyId: 0, bao: 0 } });
  await open('TattooRankListTabs');
  host.followNavigation = false;
  expect(texts()).toEqual(expect.arrayContaining(['个签约名额！', '您还未实名认证，未能上榜']));
  await pressAll('加入店铺', '确定', '创建店铺');
  // Searched inside the dialog, since the page itself may show similar words.
  await press(within(screen.getByTestId('dialog')).getByText('实名认证'));
  expect(lastPush()?.name).toBe('NameApprove');
});
