/*
 * Checks the picture API against a fake server: how size markers get into picture addresses, when
 * a list is said to have more, and that an empty search stays local. The size lookups set up
 * before each test cover a plain answer, one in an envelope and a failed one.
 */
import { ORIGIN, server } from '@sandbox/testing';
import {
  getPictureSetInfoAPI,
  getPictureSetListAPI,
  getPictureSetMoreListAPI,
  getUsersPictureSetAPI,
} from './api';
import { getGalleryListAPI } from './galleryApi';

const url = (key: string) => `${ORIGIN}/cdn/${key}`;

beforeEach(() => {
  // The width is fractional on purpose: 640.5 must end up as 640 in the marker.
  server.respond('GET /known', () => Response.json({ width: 640.5, height: 480 }));
  server.reply('GET /enveloped', { width: 3, height: 4 });
  server.fail('GET /lost', { status: 404 });
});

// An address that already has a marker stays as it is, an entry without an address is passed over,
// and a failed lookup falls back to 200X200 instead of failing the page.
test("a set's pictures all come with a size", async () => {
  const picsList = [
    { image_url: url('known') },
    {},
    { image_url: url('a_W_1X2') },
    { image_url: url('lost') },
    { image_url: url('enveloped') },
  ];
  server.reply('GET /new/pictureSet/info', { picsList });
  expect((await getPictureSetInfoAPI('s1')).data).toMatchObject({
    hasMore: false,
    data: {
      picsList: [
        { image_url: url('known?a=_W_640X480') },
        {},
        { image_url: url('a_W_1X2') },
        { image_url: url('lost?a=_W_200X200') },
        { image_url: url('enveloped?a=_W_3X4') },
      ],
    },
  });
});

test('a gallery page sizes only the first picture of each entry', async () => {
  server.reply('GET /new/gallery/list', { list: [{ image_urls: [url('known'), url('lost')] }, {}] });
  const res = await getGalleryListAPI('1');
  // The second address stays bare, which shows that it wasn't looked up.
  expect(res.data.data).toEqual({ list: [{ image_urls: [url('known?a=_W_640X480'), url('lost')] }, {}] });
  expect(server.sent[0]?.query.limit).toBe('26');
});

// The public list has more only after a full page of 10, so 9 ends it; a user's sets go on after a
// single entry.
test.each([
  ['the public list', 10, true, () => getPictureSetListAPI(2)],
  ['the public list', 9, false, () => getPictureSetListAPI(2)],
  ["a user's sets", 1, true, () => getUsersPictureSetAPI(7)],
])('%s after a page of %d has more: %p', async (_case, length, hasMore, request) => {
  server.reply('*', { list: Array(length).fill({}) });
  expect((await request()).data.hasMore).toBe(hasMore);
});

test('a search for nothing asks no server', async () => {
  expect(await getPictureSetMoreListAPI('')).toMatchObject({ isOk: true, data: { data: [] } });
  expect(server.sent).toEqual([]);
});
