import { times } from '@sandbox/seed/lists';
import {
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  reachEnd,
  server,
  texts,
  toasts,
} from '@sandbox/testing';
import { placeText } from '../texts';

const LIST = 'GET /new/cultivation/filter/list';
const asked = () =>
  server.requests(LIST).map(({ query: { index, province, city } }) => ({ index, province, city }));

test.each([
  [{ province: 330000, city: '330100' }, '浙江省 杭州市'],
  [{ province: 110000, city: 110100 }, '北京市'],
  [{ province: 330000, city: 0 }, '浙江省'],
  [undefined, ''],
])('the place %j reads "%s"', (place, text) => expect(placeText(place)).toBe(text));

test('the region narrows the list, and the position is asked for once', async () => {
  await open('RecommendTraining');
  await pressAll('城市筛选', '河北省', '确定');
  expect(texts()).toContain('该城市暂无信息\n请选择其他城市查看培训信息');
  await pressAll('河北省', '重置', '确定');
  expect(texts()).toContain('杭州市');
  await press('最新发布');
  expect(asked()).toEqual([
    { index: '0' },
    { index: '0', province: '130000' },
    { index: '0', province: '330000', city: '330100' },
    { index: '0' },
  ]);
  expect(hostCalls('sales.getCityByLocationNew')).toHaveLength(1);
});

test('without a position the dropdown says so and closes', async () => {
  await launch();
  host.answer('sales.location', '');
  await open('RecommendTraining');
  await pressAll('城市筛选', '确定');
  expect(toasts()).toEqual(['定位失败，请选择其他城市']);
  expect(texts()).not.toContain('默认定位');
  expect(asked()).toHaveLength(1);
});

test('a further page keeps the count and the institutions', async () => {
  const list = times(20, (n) => ({ _id: `post-${n}` }));
  server.reply(LIST, ({ query }) =>
    query.index === '0' ? { list, consultNum: 7, companyTraining: [{ name: '墨斋' }] } : { list: [] },
  );
  await open('RecommendTraining');
  await reachEnd();
  await reachEnd();
  expect(asked()).toEqual([{ index: '0' }, { index: '20' }]);
  expect(texts()).toEqual(expect.arrayContaining(['已有7条信息', '墨斋']));
});

test.each([
  ['tourist', undefined, '立即咨询', { name: 'TouristLogin' }],
  ['fan', 0, '立即咨询', { name: 'ConsultData' }],
  ['fan', 1, '我的发布', { name: 'StudyTattoo' }],
  ['tattooist', 0, '发布招生', { name: 'AdmissionType' }],
  ['tattooist', 1, '我的发布', { name: 'TattooRelease', params: { isHeader: true } }],
] as const)(
  'a %s whose mark of having published is %s gets %s',
  async (user, isPublicCultivation, text, push) => {
    await open('RecommendTraining', { user, userInfo: { isPublicCultivation } });
    await press(text);
    expect(lastPush()).toMatchObject(push);
  },
);

test("an institution's phone and WeChat need no login, its chat does", async () => {
  server.reply('GET /new/cultivation/companyTraining/detail', { phoneNum: '0571888', ownerId: 7 });
  await open('Institution', { user: 'tourist' });
  await pressAll('加微信', '复制', '打电话', '拨打', '咨询');
  expect(toasts()).toEqual(['对方未留下微信']);
  expect(hostCalls('ReVoravaduz.call')).toEqual([['0571888']]);
  expect(lastPush()?.name).toBe('TouristLogin');
});
