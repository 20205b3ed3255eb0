/*
 * Checks how the API calls reshape what the server sends. Each table row holds a call, a raw
 * payload and the part of the result that must match; the same call then runs again with a null
 * payload and with a failure. The last test stands apart because it depends on the order of
 * several requests: it holds one picture lookup back and looks at what has been sent meanwhile.
 */
import { getHxUsersAPI } from '@/features/chat/cardApi';
import { getCommonProblemAPI } from '@/features/mine/helpApi';
import { getFeedsBuyerShowAPI } from '@/features/publish/shows/api';
import { getScheduleAllAPI, getScheduleUncertainListAPI } from '@/features/schedule/api';
import { ORIGIN, server, settle } from '@sandbox/testing';
import type { ApiResponse } from '../http/response';
import { getCompanyManageListAPI, getManageClerkListAPI, getManagePartClerkListAPI } from './companyTeam';
import { getGalleryFavoritesAPI } from './favorites';
import { getProductDetail } from './products';
import { getFansOrdersSpecialBuyListAPI } from './specialOrders';

const many = (count: number) => Array.from({ length: count }, () => ({}));
/**
 * The id marks everything in a shop: shop(2) has the one clerk 20, so a row shows whether each
 * clerk was given the id of the right shop.
 */
const shop = (companyId: number) => ({
  companyId,
  name: `店${companyId}`,
  clerkList: [{ userId: companyId * 10 }],
});
/**
 * Months count from zero, so 2 is March and noonOf(1) belongs under the title 2024-03-01.
 */
const noonOf = (day: number) => ({ time: new Date(2024, 2, day, 12).getTime() });

// Some rows sit on a limit. User cards count across all groups: 1 + 1 + 3 + 5 makes ten and
// promises more, 1 + 0 + 8 makes nine and does not. In the schedule only neighbours share a group,
// so a day that returns after another one opens a third group.
describe.each<[string, () => Promise<ApiResponse>, object, object]>([
  [
    'a work',
    () => getProductDetail('w'),
    { title: '锦鲤', images: ['a'] },
    { data: { title: '锦鲤', image_urls: ['a'], content: '锦鲤\n' } },
  ],
  [
    'the help centre',
    getCommonProblemAPI,
    [{ title: '账号', list: [{ name: '注销' }] }, { title: '空' }],
    {
      data: [
        { key: '账号', data: [{ name: '注销', title: '账号' }] },
        { key: '空', data: [] },
      ],
    },
  ],
  [
    'collected pictures',
    getGalleryFavoritesAPI,
    [{ _id: 'gone' }, { _id: 'kept', image_urls: ['a'] }],
    { data: [{ _id: 'kept' }] },
  ],
  [
    'the own team',
    getManageClerkListAPI,
    shop(1),
    { data: [{ name: '店1', data: [{ userId: 10, companyId: 1 }] }] },
  ],
  [
    'part-time teams',
    getManagePartClerkListAPI,
    [shop(1), shop(2)],
    {
      data: [
        { name: '店1', data: [{ userId: 10, companyId: 1 }] },
        { name: '店2', data: [{ userId: 20, companyId: 2 }] },
      ],
    },
  ],
  [
    'all teams',
    getCompanyManageListAPI,
    { part: [shop(2)], full: [shop(1)] },
    { data: [{ name: '店1' }, { name: '店2' }] },
  ],
  [
    'the schedule',
    () => getScheduleAllAPI(2),
    [...many(18).map(() => noonOf(1)), noonOf(2), noonOf(1)],
    {
      listCount: 20,
      hasMore: true,
      data: [{ title: '2024-03-01', data: many(18) }, { title: '2024-03-02' }, { title: '2024-03-01' }],
    },
  ],
  [
    'entries without a time',
    getScheduleUncertainListAPI,
    [{ created: '2024-03-01 08:00:00' }, { created: '2024-03-01 07:00:00' }],
    { listCount: 2, hasMore: false, data: [{ title: '2024-03-01 创建', data: many(2) }] },
  ],
  [
    'ten user cards',
    getHxUsersAPI,
    { user: {}, company: {}, companyClerk: many(3), follow: many(5) },
    { hasMore: true },
  ],
  ['nine user cards', getHxUsersAPI, { user: {}, company: null, follow: many(8) }, { hasMore: false }],
  ['orders', getFansOrdersSpecialBuyListAPI, { list: many(20) }, { hasMore: true }],
  ['shows', getFeedsBuyerShowAPI, { list: many(20) }, { hasMore: false }],
])('%s', (_name, call, payload, body) => {
  test('come reshaped', async () => {
    server.reply('*', payload);
    // Extra fields are ignored but array lengths must agree, so a collected picture that should
    // have been dropped fails its row.
    expect((await call()).data).toMatchObject(body);
  });

  test('survive an absent payload and a failure', async () => {
    server.reply('*', null);
    expect((await call()).isOk).toBe(true);
    server.fail('*', { msg: '不行' });
    // Strict equality also rejects a leftover `data` key, so reshaping must leave a failure's body
    // untouched.
    expect((await call()).data).toStrictEqual({ code: 500, msg: '不行' });
  });
});

test('shows get the size of their first picture, one lookup at a time', async () => {
  const url = (key: string) => `${ORIGIN}/cdn/${key}`;
  const pictures = [['a', 'second'], ['b_W_1X2'], [], ['failed'], ['sizeless'], ['upright']];
  // The lookup for `sizeless` has no answer of its own and gets this general one, which tells no
  // width, hence 200X200.
  server.reply('*', { list: pictures.map((keys) => ({ image_urls: keys.map(url) })) });
  server.respond('GET /a', () => Response.json({ width: 640.5, height: 480 }));
  server.fail('GET /failed');
  server.respond('GET /upright', () =>
    Response.json({ width: 4032, height: 3024, orientation: 'Right-top' }),
  );
  // While this answer is held, a second lookup started in parallel would show up as the last
  // request sent.
  const release = server.hold('GET /a');

  const request = getFeedsBuyerShowAPI();
  await settle();
  // Pictures lie on any server, so nothing is said of the device.
  expect(server.sent.at(-1)?.path).toBe('/a');
  expect(server.sent.at(-1)?.query).toEqual({ imageInfo: '' });
  release();

  const sized = [
    ['a?a=_W_640X480', 'second'],
    ['b_W_1X2'],
    [],
    ['failed?a=_W_200X200'],
    ['sizeless?a=_W_200X200'],
    ['upright?a=_W_3024X4032'],
  ];
  expect((await request).data.data).toEqual({ list: sized.map((keys) => ({ image_urls: keys.map(url) })) });
  // One request for the list and four lookups: `b_W_1X2` already carries a size, and the empty
  // item has no picture.
  expect(server.sent).toHaveLength(5);
});
