/*
 * Opens the list screens by route and checks their titles and the offsets they request as the end
 * is reached.
 */
import { open, reachEnd, server, texts } from '@sandbox/testing';

const articles = (count: number) =>
  Array.from({ length: count }, (_, n) => ({ _id: `a${n}`, title: `文章${n}` }));

test.each([
  ['CommonSenseList', { type: 1 }, '纹身常识', '/new/tattooKnowledgeFeedList', '0'],
  ['CommonSenseList', { type: '2' }, '纹身资讯', '/new/informationFeedList', '0'],
  ['CommonTypeList', { _id: 'k', title: '保养' }, '保养', '/new/tattooKnow/category/knowList', undefined],
] as const)('%s %j pages until a page is not full', async (route, params, title, path, firstIndex) => {
  // The first page is full with 20 articles and the second has 5, so the second `reachEnd` must
  // send nothing. `CommonTypeList` is the one that expects no offset on its first request.
  server.reply(`GET ${path}`, ({ query }) => articles(query.index === '20' ? 5 : 20));
  await open(route, { params });
  await reachEnd();
  await reachEnd();
  expect(texts()[0]).toBe(title);
  expect(server.requests(`GET ${path}`).map(({ query }) => query.index)).toEqual([firstIndex, '20']);
});

test('the categories never page, even when the server says there are more', async () => {
  const request = 'GET /new/tattooKnow/category/list';
  // The reply claims `hasMore`, so only the list's own `getHasMore` can prevent a second request.
  server.respond(request, () =>
    Response.json({ code: 0, hasMore: true, data: [{ _id: 'k', name: '保养' }] }),
  );
  await open('CommonList');
  await reachEnd();
  expect(server.requests(request)).toHaveLength(1);
  expect(texts()).toEqual(['纹身常识', '保养', '新人必看', '查看全部', '没有更多数据']);
});
