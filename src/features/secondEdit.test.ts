import type { RouteName } from '@/app/navigation/routeParams';
import { ids } from '@sandbox/seed/ids';
import type { SandboxUser } from '@sandbox/seed/personas';
import { advance, host, open, press, pressAll, screen, server, stack, type } from '@sandbox/testing';

interface Editing {
  /** The page that holds the record. */
  route: RouteName;
  user?: SandboxUser;
  params?: object;
  reload: string;
  edit: string;
  field: string | RegExp;
  save: string;
}

test.each<Editing>([
  {
    route: 'MarketAddresses',
    reload: 'GET /user/address',
    edit: '编辑地址',
    field: '详细地址',
    save: '保存并使用',
  },
  {
    route: 'ProductDetail',
    user: 'tattooist',
    params: { _id: ids.products.byTattooist },
    reload: 'GET /new/products/detail',
    edit: '编辑',
    field: '请填写作品名称',
    save: '发布',
  },
  {
    route: 'TattooRelease',
    reload: 'GET /new/users/cultivation/mine/public/list',
    edit: '编辑',
    field: /^描述下收徒要求|^介绍下课程大纲/,
    save: '发布',
  },
  {
    route: 'MyJobs',
    user: 'tattooist',
    reload: 'GET /new/users/feed/list',
    edit: '编辑',
    field: '(选填)',
    save: '发布',
  },
  {
    route: 'CompanyManager',
    reload: 'GET /new/company/management',
    edit: '客服微信',
    field: '请输入微信号',
    save: '保存',
  },
  {
    route: 'MSDetail',
    user: 'tattooist',
    params: { _id: ids.manuscripts.onShelf },
    reload: 'GET /new/manuscript/detail',
    edit: '编辑（需重新审核）',
    field: '请输入手稿标题...',
    save: '发布',
  },
  {
    route: 'UserSettingRN',
    user: 'tattooist',
    reload: 'GET /new/user/info',
    edit: '收费标准（必填）',
    field: '请详细描述你的收费标准......',
    save: '保存',
  },
  {
    route: 'UserSettingRN',
    reload: 'GET /new/user/info',
    edit: '个人简介',
    field: '请简单介绍下自己',
    save: '保存',
  },
])(
  'what was edited on $route stands in the next edit, although the reload failed',
  async ({ route, user, params, reload, edit, field, save }) => {
    await open(route, { ...(user && { user }), ...(params && { params: params as never }) });
    await press(edit);
    await type(field, '刚改的');
    server.fail(reload);
    await press(save);
    await advance(1000);
    expect(stack()).toEqual([route]);
    expect(server.requests(reload).length).toBeGreaterThan(1);
    await press(edit);
    expect(screen.queryByDisplayValue('刚改的')).toBeTruthy();
  },
);

test('a picture added to a work is kept by the next edit, although the reload failed', async () => {
  await open('ProductDetail', {
    platform: 'android',
    user: 'tattooist',
    params: { _id: ids.products.byTattooist },
  });
  host.answer('SelectImages.select', '/a.jpg');
  host.answer('SelectImages.requestQiNiuServer', 'key');
  await pressAll('编辑', '添加图片');
  server.fail('GET /new/products/detail');
  await press('发布');
  await advance(1000);
  await pressAll('编辑', '发布');
  expect(server.bodies('POST /new/products').at(-1)?.images).toContain(server.world.cdn('key'));
});
