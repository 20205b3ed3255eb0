/*
 * Checks the query that the staff list calls send and the hasMore flag they derive from the
 * answer.
 */
import { times } from '@sandbox/seed/lists';
import { server } from '@sandbox/testing';
import type { ApiResponse } from '@/app/http/response';
import { getremarksList, getThousandList, getThousandMessageList, getThousandUserTPList } from './api';

/**
 * Empty objects will do, because the tests look at how many items come back and not at what they
 * hold.
 */
const items = (count: number) => times(count, () => ({}));

// A full page means that more may follow: 20 items under a limit of 20 give true, 19 give false.
// The remarks are the exception, as 100 under a limit of 100 still give false.
test.each<[string, () => Promise<ApiResponse>, object, object, boolean]>([
  ['messageList', () => getThousandMessageList(), items(20), { limit: '20', index: '0', type: '1' }, true],
  ['userTPList', () => getThousandUserTPList({ type: 2 }), { list: items(19) }, { limit: '20' }, false],
  ['list', () => getThousandList({ type: '1', index: 20 }), { list: items(20) }, { index: '20' }, true],
  [
    'remarksList',
    () => getremarksList({ userId: 7, type: 1 }),
    { list: items(100) },
    { limit: '100' },
    false,
  ],
])('%s asks for its page and tells whether another follows', async (name, ask, payload, query, hasMore) => {
  const path = `GET /new/admin/thousandProgram/${name}`;
  server.reply(path, payload);
  expect((await ask()).data.hasMore).toBe(hasMore);
  expect(server.requests(path)[0]?.query).toMatchObject(query);
});
