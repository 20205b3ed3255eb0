import { open, press, reachEnd, server } from '@sandbox/testing';

const LIST = 'GET /new/pictureSet/list';

test('after a failed switch, the other order is not appended to the sets held', async () => {
  server.reply(LIST, ({ query }) => ({ list: Array(10).fill({ _id: query.index }) }));
  await open('NicePictures');
  await reachEnd();
  server.fail(LIST);
  await press('热门');
  await reachEnd();
  expect(server.requests(LIST).map(({ query }) => [query.type, query.index].join('@'))).toEqual([
    '2@0',
    '2@10',
    '3@0',
  ]);
});
