import type { RouteName } from '@/app/navigation/routeParams';
import { open, reachEnd, server } from '@sandbox/testing';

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
  await reachEnd();
  expect(server.requests(`GET ${path}`).map(({ query }) => query.index ?? '0')).toEqual(['0', '20']);
});
