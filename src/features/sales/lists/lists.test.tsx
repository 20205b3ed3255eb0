/*
 * Drives the two offer list screens through taps and checks the queries that reach the test
 * server. The first group covers the grid: which taps change the region, where paging restarts and
 * what happens without a location. The second covers the lists by kind, including answers that
 * arrive after the sort has moved on.
 */
import {
  fire,
  host,
  launch,
  open,
  press,
  pressAll,
  reachEnd,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const GRID = 'GET /new/specialtattoo/home';
const CHOICE = 'GET /new/feed/specialtattoo/list';

const lastQuery = (pattern: string) => server.requests(pattern).at(-1)?.query;

async function launchUnlocated() {
  await launch();
  host.answer('sales.location', '');
}

describe('the list by kind', () => {
  test('a region that was only tapped goes into no request', async () => {
    server.reply(GRID, ({ query }) => ({ list: Array(20).fill({ _id: query.index }) }));
    await open('SalesTattooList');
    const hangzhou = { province: '330000', city: '330100', area: '0', sameCity: '1' };
    // The taps choose a province and a city but no district, so the next page must still ask for
    // Hangzhou.
    await pressAll('杭州市', '四川省', '成都市');
    await reachEnd();
    expect(lastQuery(GRID)).toMatchObject({ ...hangzhou, index: '20' });
    // A new sort starts again at index 0 and keeps the region.
    await press('签约保障');
    expect(lastQuery(GRID)).toMatchObject({ ...hangzhou, index: '0', type: '3' });

    // The menu still holds the city tapped earlier, so one tap on a district completes the region.
    await pressAll('杭州市', '锦江区');
    expect(lastQuery(GRID)).toMatchObject({
      province: '510000',
      city: '510100',
      area: '510104',
      sameCity: '',
    });
    await pressAll('锦江区', '全部');
    expect(lastQuery(GRID)).toMatchObject({ province: '510000', city: '0', area: '' });
    await pressAll('四川省', '定位:杭州市');
    expect(lastQuery(GRID)).toMatchObject(hangzhou);
    await fire('changeSpecialTattooList');
    // One request each for opening, the next page, the sort, the district, the whole province, the
    // located city and the event make seven. The taps in between add none.
    expect(server.requests(GRID)).toHaveLength(7);
  });

  test('without a location it lists Beijing, and the nearest are asked for all the same', async () => {
    await launchUnlocated();
    await open('SalesTattooList', { params: {} });
    await pressAll('智能排序', '离我最近');
    expect(toasts()).toEqual(['定位失败，请打开手机的定位功能']);
    expect(lastQuery(GRID)).toMatchObject({
      specialType: '',
      type: '2',
      province: '110000',
      city: '0',
      area: '',
    });
  });
});

describe('the kind lists', () => {
  test('neither held nor late shops are drawn as offers', async () => {
    server.reply(CHOICE, ({ query }) => ({
      list: [query.type === '4' ? { _id: 'a', title: '小月亮', price: 9.9 } : { name: '墨斋' }],
    }));
    await open('SalesChoiceTabList');
    // The shops for the nearest sort are held back while the sort moves on to the cheapest, whose
    // offers are then held as well.
    const releaseShops = server.hold(CHOICE);
    await pressAll('智能排序', '离我最近');
    const releaseOffers = server.hold(CHOICE);
    await pressAll('离我最近', '价格最低');
    releaseShops();
    await settle();
    // The late shops leave no row behind, as their list has already given way to the one for
    // offers, which is still loading.
    expect(texts()).toEqual(['小图秒杀', '北京市', '价格最低', '加载中...']);
    releaseOffers();
    await settle();
    expect(texts()).toContain('¥9.9');
    expect(server.requests(CHOICE)).toHaveLength(3);
  });

  test('the first two sorts need a location, and only a district applies a region', async () => {
    await launchUnlocated();
    await open('SalesChoiceTabList');
    expect(server.requests(CHOICE)).toEqual([]);
    await pressAll('北京市', '浙江省', '杭州市', '智能排序', '签约保障');
    expect(lastQuery(CHOICE)).toMatchObject({ type: '3', province: '110000', city: '', sameCity: '' });

    // The offers count as the same city here although the device gave no location.
    await pressAll('北京市', '西湖区');
    expect(lastQuery(CHOICE)).toMatchObject({ city: '330100', area: '330106', sameCity: '1' });
    await press('查看其他1个特价纹身');
    // The shop has three offers: two were showing and the tap adds the third. The brackets keep
    // the screen's title out of the count.
    expect(texts().filter((text) => text === '[小图秒杀]')).toHaveLength(3);
  });
});
