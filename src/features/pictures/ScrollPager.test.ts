/*
 * Checks paging by scroll on three picture screens against a server whose pages differ in length
 * per list. The first group covers the pause after a page and recovery from a failed one, the
 * second what happens when the list is switched. The picture count tells which lists are shown,
 * and the log of requests tells what was asked for.
 */
import { screen } from '@testing-library/react-native/pure';
import { advance, open, press, scrollTo, server, settle, toasts } from '@sandbox/testing';

const nearEnd = () => scrollTo(0, { contentHeight: 1500 });
const pictureCount = () => screen.queryAllByLabelText('查看图片').length;

/** Two pictures a page for the first list and three for any other, in the shapes of all three screens. */
function serve(path: string) {
  // `index` is the number of pictures already loaded, so after a first page of two the next
  // request has index 2.
  server.reply(path, ({ query: { type = '1', index } }) => {
    const list = Array(type === '1' ? 2 : 3).fill({
      _id: index,
      image_url: 'a_W_1X1',
      image_urls: ['a_W_1X1'],
    });
    return { list, picsList: list };
  });
  // Gives 'type@index', or the index alone where no type is sent. Query values are strings, so an
  // index of '0' survives the filter.
  return () => server.requests(path).map(({ query }) => [query.type, query.index].filter(Boolean).join('@'));
}

test.each([
  ['PicturesDetail', 'GET /new/pictureSet/info'],
  ['RNGallery', 'GET /new/gallery/list'],
  ['RankingHot', 'GET /new/user/image/downloadList'],
] as const)('%s rests after a further page, a failed one too, and then pages on', async (route, path) => {
  const asked = serve(path);
  await open(route, { app: { adOnOff: {} } });
  const recover = server.fail(path, { msg: '不行' });
  await nearEnd();
  recover();
  await advance(900);
  // Still within the pause at 900 ms, so the count stays at 2: the first page and the failed one.
  await nearEnd();
  expect([toasts(), asked().length]).toEqual([['不行'], 2]);

  await advance(100);
  await nearEnd();
  // At 1000 ms paging is open again, but the second scroll must not add a request to the one just
  // made.
  await nearEnd();
  expect(asked().map((request) => request.at(-1))).toEqual(['0', '2', '2']);
  // Two pages of two.
  expect(pictureCount()).toBe(4);
});

describe.each([
  ['RNGallery', 'GET /new/gallery/list', '热门', '新图'],
  ['RankingHot', 'GET /new/user/image/downloadList', '月榜', '周榜'],
] as const)('switching the list of %s', (route, path, second, first) => {
  test.each([
    ['further', nearEnd],
    ['first', () => press(first)],
  ])('drops a late %s page of the list before', async (_kind, ask) => {
    serve(path);
    await open(route, { app: { adOnOff: {} } });
    const release = server.hold(path);
    await ask();
    await press(second);
    release();
    await settle();
    // One page of the second list. A late page of the first would make it five if appended, or two
    // if it replaced the list.
    expect(pictureCount()).toBe(3);
  });

  test('never mixes two lists when it fails', async () => {
    const asked = serve(path);
    await open(route, { app: { adOnOff: {} } });
    const recover = server.fail(path);
    await press(second);
    recover();
    await nearEnd();
    // After the failed switch, paging goes on with the first list at index 2, not with the second.
    expect(asked()).toEqual(['1@0', '2@0', '1@2']);
  });
});
