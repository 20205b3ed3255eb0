/*
 * Tests the list of recommended tattooists against a test server: how it pages, when the follow
 * mark changes, and to whom the mark belongs after the rows have moved.
 */
import {
  open,
  press,
  pullToRefresh,
  reachEnd,
  screen,
  server,
  settle,
  texts,
  toasts,
} from '@sandbox/testing';

const LIST = 'GET /new/recommend/tattooers/follow/list';

test('a full page asks for the next, and a reply without a payload ends the list', async () => {
  const list = Array.from({ length: 30 }, (_, index) => ({ userId: `u${index}`, nickname: `师傅${index}` }));
  // Only the second page carries an `index`, so the first request gets 30 rows and the next gets
  // no payload.
  server.reply(LIST, ({ query }) => (query.index ? undefined : { list }));
  await open('RecommendAttentionList');
  await reachEnd();
  // Reaching the end again must send nothing more, as the list has ended.
  await reachEnd();
  expect(server.requests(LIST).map(({ query }) => [query.limit, query.index])).toEqual([
    ['30', undefined],
    ['30', '30'],
  ]);
  expect(texts()).toContain('没有更多数据');
});

test('the mark changes only when the server agrees', async () => {
  // Rows count as followed by the selected state of their buttons, since the text is the same in
  // both states.
  const followed = () => screen.queryAllByRole('button', { selected: true });
  server.reply(LIST, { list: [{ userId: '10008', nickname: '野火' }] });
  await open('RecommendAttentionList');
  await press('关注');
  expect(followed()).toHaveLength(1);

  server.fail('DELETE /new/recommend/followers', { msg: '不行' });
  await press('关注');
  expect(toasts()).toEqual(['不行']);
  expect(followed()).toHaveLength(1);
});

test('the mark goes to the tattooist, wherever a refresh has moved the row', async () => {
  const list = [{ userId: '10008' }, { userId: '10009' }];
  server.reply(LIST, { list });
  await open('RecommendAttentionList');
  const release = server.hold('POST /new/recommend/followers');
  await press('关注');
  // The rows swap places while the follow request is still held.
  server.reply(LIST, { list: [list[1], list[0]] });
  await pullToRefresh();
  release();
  await settle();
  // `10008` now stands second, and only a row marked as followed sends a `DELETE`.
  await press('关注', 1);
  expect(server.requests('DELETE /new/recommend/followers')).toMatchObject([{ query: { userId: '10008' } }]);
});
