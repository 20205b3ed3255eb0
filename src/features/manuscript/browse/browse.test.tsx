import {
  fire,
  open,
  press,
  pressTwice,
  pushes,
  reachEnd,
  screen,
  server,
  show,
  texts,
  type,
} from '@sandbox/testing';
import { ManuscriptOrderList } from '../orders/orderLists';

const LIST = 'GET /new/feeds/free/manuscript/list';
const OFFER = '免广告下载超清手稿';

const queries = (field: string) => server.requests(LIST).map(({ query }) => query[field]);
const offers = () => screen.queryAllByText(OFFER, { includeHiddenElements: true }).length;

test.each([
  ['fan', {}, '免费获取免广告卡'],
  ['tattooist', { v: 0 }, '前去认证'],
] as const)(
  'a %s is offered a way round the ads once, in one dialog, and not during a store review',
  async (user, userInfo, button) => {
    await open('MSList', { user, userInfo, app: { setting: { submitReview: 1, freeAdAction: 1 } } });
    expect([offers(), queries('type')]).toEqual([0, ['1', '3', '2']]);

    await open('MSList', { user, userInfo });
    expect(offers()).toBe(1);
    expect(texts()).toContain(button);

    await open('MSList', { user, userInfo });
    expect(offers()).toBe(0);
  },
);

test('the shop’s publish button opens one form, and works again once that has closed', async () => {
  await open('MSNList');
  const button = screen.getByLabelText('发布手稿');
  await pressTwice(button);
  expect(pushes()).toHaveLength(1);
  await press('返回');
  await fire('issueButtonClick');
  await press(button);
  expect(pushes()).toHaveLength(2);
});

test('a search that fails is not shown as one that found nothing', async () => {
  await open('MSSearch');
  await type('搜索你需要的手稿', '麒麟');
  const mend = server.fail(LIST);
  await press('搜索');
  mend();
  await press('重试');
  expect(texts()).toContain('搜索结果为空');
  expect(queries('keyword')).toEqual(['麒麟', '麒麟']);
});

test.each([
  ['MSSimpleList', { title: '热门', type: 3 }, ['3', '3']],
  ['MSSimpleList', { title: '手稿推荐', type: 3, tag: '手稿' }, ['4', '4']],
  ['SearchMoreManuscript', { searchContent: '手稿' }, ['4']],
] as const)('%s with %j asks for pages of the types %j', async (route, params, types) => {
  await open(route, { params });
  await reachEnd();
  expect(queries('type')).toEqual(types);
});

test.each([
  ['tattooist', true, /^购买人：./],
  ['fan', false, /^作 {1,2}者：./],
] as const)('a %s’s orders name the other party', async (user, isTattoo, party) => {
  await show(<ManuscriptOrderList isTattoo={isTattoo} />, { user });
  await press(party);
  expect(pushes()).toMatchObject([{ name: 'MSDetail' }]);
});
