import { times } from '@sandbox/seed/lists';
import {
  fire,
  hear,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  reachEnd,
  server,
  show,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { labelledLines } from './content';
import { SecondHandFeedCard } from './SecondHandFeedCard';

const NATIONAL = 'GET /new/secondHand';
const SAME_CITY = 'GET /n/secondHand/list';

test('a line is cut at its first colon only', () => {
  expect(labelledLines('其它说明：时间：9：30\n自提')).toEqual([
    { label: '其它说明：', value: '时间：9：30' },
    { label: '自提：', value: '' },
  ]);
});

test.each([
  [3, 'ProductDetail'],
  [8, 'SecondHandDetails'],
  [15, 'SalesDetail'],
  [0, 'CycleDetail'],
])('a card of type %i opens %s', async (kind, route) => {
  await show(<SecondHandFeedCard feed={{ _id: 'f', type: kind, productId: 'p', content: '名称：针' }} />);
  await press(/针/);
  expect(lastPush()?.name).toBe(route);
});

test('each list pages by its own cursor; a new post reloads both, but not the count', async () => {
  for (const pattern of [NATIONAL, SAME_CITY]) {
    server.reply(pattern, ({ query: { time, index } }) =>
      times(20, (n) => ({
        _id: `${String(time ?? index)}-${n}`,
        type: 8,
        created: `2024-03-01 10:00:${59 - n}`,
      })),
    );
  }
  await open('secondHand');
  await reachEnd();
  await press('同城二手交易');
  await reachEnd();
  await fire('addSecondHand');
  expect(server.requests(NATIONAL).map(({ query }) => query.time)).toEqual(['0', '2024-03-01 10:00:40', '0']);
  expect(server.requests(SAME_CITY).map(({ query }) => query.index)).toEqual(['0', '20', '0']);
  expect(server.requests('GET /n/feed/statistics/count')).toHaveLength(1);
});

test.each([
  ['secondHand', { user: 'tourist' }, true],
  ['secondHand', { userInfo: { annual: { annual: 1 } } }, false],
  ['SecondHandDetails', { userInfo: { v: 0 } }, false],
] as const)('on %s, whether %j reaches the seller: %s', async (route, viewer, reaches) => {
  await open(route, viewer);
  await press('联系Ta');
  expect(texts().includes('quorlin_10009')).toBe(reaches);
  expect(hostCalls('NativeDialog.showNameApprove')).toHaveLength(reaches ? 0 : 1);
});

test("the detail's menu remembers a collect, and staff get their own", async () => {
  await open('SecondHandDetails');
  await pressAll('更多', '收藏', '更多');
  expect(texts()).toEqual(expect.arrayContaining(['已收藏', '举报']));
  await open('SecondHandDetails', { user: 'staff' });
  await press('更多');
  expect(texts()).toContain('永久删除');
});

test('the form asks for each field in turn, is sent once, and opens the list when none is waiting', async () => {
  const added = hear('addSecondHand');
  await open('PublishSecondHand', { userInfo: { annual: { annual: 1 } } });
  await pressAll('发布', '所在城市', '四川省', '成都市');
  const typed = {
    产品名称: '针',
    购买时间: ' ',
    购买价格: '9',
    转让价格: '5',
    其他说明: '全新\r\n未\n拆',
    手机: '139',
  };
  for (const [label, text] of Object.entries(typed)) {
    await press('发布');
    await type(label, text);
  }
  await press('发布');
  const missing = ['所在城市', '产品名称', '购买时间', '购买价格', '转让价格', '其它说明', '手机号'];
  expect(toasts()).toEqual([...missing.map((name) => `${name}不能为空`), '请上传相关图片']);

  await fire('imagePicker', [{ uri: 'http://127.0.0.1/cdn/sample-1' }]);
  await pressTwice('发布');
  expect(server.bodies('PUT /new/feeds')).toEqual([
    {
      type: '8',
      content: '所在城市：成都市\n产品名称：针\n购买时间： \n购买价格：9\n转让价格：5\n其它说明：全新未拆',
      region: '510100',
      image_urls: [expect.any(String)],
      encryptedData: expect.any(String),
      key: 'sandbox',
    },
  ]);
  expect(pushes().map(({ name }) => name)).toEqual(['secondHand']);
  expect(added).not.toHaveBeenCalled();
});
