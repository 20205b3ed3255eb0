/*
 * Checks how the page helpers work out `hasMore` for pages of two, and what they make of empty
 * payloads and failures.
 */
import { server } from '@sandbox/testing';
import { pickList, requestListedPage, requestPage, requestPageAny } from './paging';

const plain = () => requestPage('/page', null, 2);
const listed = () => requestListedPage('/page', null, 2);
const any = () => requestPageAny('/page', null, 2, pickList);

// Two items reach the limit of 2 and one does not, but one is enough for `requestPageAny`.
// `requestPage` without a picker counts no items in a record.
test.each([
  ['a full page', plain, [1, 2], true],
  ['a short page', plain, [1], false],
  ['a record where a list is picked', plain, { list: [1, 2] }, false],
  ['a full listed page', listed, { list: [1, 2] }, true],
  ['a record without its list', listed, { count: 9 }, false],
  ['any item, by the looser rule', any, { list: [1] }, true],
  ['no item, by the looser rule', any, { list: [] }, false],
])('%s', async (_name, request, payload, hasMore) => {
  server.reply('GET /page', payload);
  expect((await request()).data).toEqual({ code: 0, data: payload, hasMore });
  expect(server.sent[0]?.query.limit).toBe('2');
});

test.each([undefined, null, false, 0, ''])('the payload %p becomes an empty last page', async (payload) => {
  server.reply('GET /page', payload);
  expect((await listed()).data).toEqual({ code: 0, data: [], hasMore: false });
});

// Strict equality also shows that no `hasMore` key is added to a failure.
test('a failure is handed back unchanged', async () => {
  server.fail('GET /page', { msg: '不行' });
  expect((await plain()).data).toStrictEqual({ code: 500, msg: '不行' });
});
