/*
 * Checks paging where a page holds null in place of deleted records, or repeats a record from the
 * page before. The offset has to follow the number of entries sent and not the rows shown, and a
 * repeated record must appear only once. Each test scripts the server's replies, scrolls for the
 * next page, then reads the requests or the texts.
 */
import type { RouteName } from '@/app/navigation/routeParams';
import { open, reachEnd, scrollTo, server, texts } from '@sandbox/testing';

/**
 * A full page of 20 with null at 0, 4, 8, 12 and 16, which leaves 15 records to show. A list that
 * counted its rows would therefore ask for offset 15 and not 20.
 */
const records = Array.from({ length: 20 }, (_, index) =>
  index % 4 === 0 ? null : { _id: `r${index}`, userId: index, created: '2024-03-05 10:00:00' },
);
const list = { list: records };

// Each of these lists arranges its rows itself, or takes them from a page that its endpoint has changed.
test.each<[RouteName, path: string, payload: object]>([
  ['FanMarketHome', '/mall/sticker/homepage', { select: records }],
  ['Fond', '/new/app/find/navigation/page', list],
  ['MarketProducts', '/commodity/list', list],
  ['RecommendTraining', '/new/cultivation/filter/list', list],
  ['RemindSchedule', '/new/users/schedule/uncertain/list', records],
  ['StudyRecordList', '/new/tattoo/class/record/list', list],
  ['TattooRankListTabs', '/new/newRanking/getRankList', list],
  ['User', '/new/portfolio/product/list', list],
  ['UserList', '/new/hxMsg/send/message/user/card', { follow: records }],
])('%s counts deleted records towards the next offset', async (route, path, payload) => {
  server.reply(`GET ${path}`, payload);
  await open(route);
  server.reply(`GET ${path}`);
  await reachEnd();
  // The first request may leave `index` out, which counts as 0 here.
  expect(server.requests(`GET ${path}`).map(({ query }) => query.index ?? '0')).toEqual(['0', '20']);
});

test.each<[RouteName, path: string, goOn: () => Promise<void>]>([
  ['Fond', '/new/app/find/navigation/page', reachEnd],
  ['RecommendTraining', '/new/cultivation/filter/list', reachEnd],
  ['RNGallery', '/new/gallery/list', () => scrollTo(0, { contentHeight: 1000 })],
])('%s shows a record once that a new one has moved onto the next page', async (route, path, goOn) => {
  const records = ['甲', '乙', '丙'].map((name) => ({
    _id: name,
    userInfo: { nickname: `${name}的` },
    companyInfo: { name: `${name}的` },
  }));
  // The 18 nulls fill the page up to 20 entries, so the next request asks for index 20. The first
  // page then ends in 甲 and 乙 and the second in 乙 and 丙, as if one new record had pushed 乙 along.
  const page = (start: number) => ({
    list: [...Array<null>(18).fill(null), ...records.slice(start, start + 2)],
  });
  server.reply(`GET ${path}`, ({ query }) => page(query.index === '20' ? 1 : 0));
  await open(route);
  await goOn();
  expect(texts().filter((text) => text.endsWith('的'))).toEqual(['甲的', '乙的', '丙的']);
});
