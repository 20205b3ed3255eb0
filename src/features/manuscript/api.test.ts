/*
 * Checks what the manuscript calls send and how list answers are reshaped, using a server that
 * answers every path and records each request.
 */
import { server } from '@sandbox/testing';
import { postManuscriptAPI, putFeedsAPI } from './api';
import { getFeedsManuscriptListAPI, getSearchManuscriptMoreListAPI, getUsersFeedListAPI } from './listApi';

test('each form goes with its kind, and with its pictures as JSON text', async () => {
  server.reply('*');
  const fields = { title: '鹤', content: '', tag: '', genreTagStr: '' };
  await putFeedsAPI({
    ...fields,
    price: '9.9',
    stock: '3',
    manuscript_urls: ['a'],
    manuscript_video_url: '',
  });
  await postManuscriptAPI({ ...fields, _id: 'm1', image_urls: ['a', 'b'] });
  // The paid form is created by PUT with type 11, the free one edited by POST with type 17.
  expect(server.sent).toMatchObject([
    { method: 'PUT', body: { type: '11', manuscript_urls: '["a"]' } },
    { method: 'POST', body: { type: '17', _id: 'm1', image_urls: '["a","b"]' } },
  ]);
});

test('a full page of own posts has more even when those without pictures are dropped', async () => {
  // The page has twenty entries. The one without `image_urls` and the one with null are dropped,
  // an empty array is kept, and `hasMore` still reflects the twenty received.
  const kept = Array(18).fill({ image_urls: [] });
  server.reply('*', { list: [{}, ...kept, { image_urls: null }] });
  expect((await getUsersFeedListAPI('8')).data).toMatchObject({ hasMore: true, data: { list: kept } });
});

test('a search for nothing asks no server', async () => {
  // The answer has the usual shape, so callers need no special case for an empty search.
  expect(await getFeedsManuscriptListAPI(4, '')).toMatchObject({ isOk: true, data: { data: { list: [] } } });
  expect(await getSearchManuscriptMoreListAPI()).toMatchObject({ isOk: true, data: { data: [] } });
  expect(server.sent).toEqual([]);
});
