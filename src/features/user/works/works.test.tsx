import { screen } from '@testing-library/react-native/pure';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  emit,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pushes,
  reachEnd,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const DETAIL = 'GET /new/products/detail';
const work = { title: '鱼', tag: '手臂', images: ['http://127.0.0.1/cdn/work-1'] };
const formOf = (fields: object) => ({ data: JSON.stringify({ ...work, ...fields }) });

describe('the detail', () => {
  test('two quick presses on follow end as the server does', async () => {
    server.reply(DETAIL, { _id: 'w', userInfo: { userId: ids.users.freelancer } });
    await open('ProductDetail');
    const release = server.hold('POST /new/followers');
    await press('+ 关注');
    await press('+ 关注');
    release();
    await settle();
    expect(texts()).toContain('已关注');
  });

  test('a tourist is sent to log in', async () => {
    await open('ProductDetail', { user: 'tourist' });
    host.followNavigation = false;
    for (const button of ['举报', '收藏', '分享', '查看报价', '+ 关注']) await press(button);
    expect(pushes().filter(({ name }) => name === 'TouristLogin')).toHaveLength(5);
    expect(server.sent).toHaveLength(1);
  });

  test('the host reloads only its own work, which an empty answer does not take away', async () => {
    await open('ProductDetail');
    server.reply(DETAIL);
    host.emit('refresh', 'another');
    await emit('refresh', ids.products.byTattooist);
    expect(server.requests(DETAIL)).toHaveLength(2);
    expect(texts()).toContain('逆流');
  });

  test('the staff entry opens its own menu alone', async () => {
    await open('ProductDetail', { userInfo: { role: 100 } });
    await press('管理');
    expect(texts().filter((text) => text === '举报')).toHaveLength(1);
    await press('删除');
    expect(lastPush()).toMatchObject({
      name: 'Delete',
      params: { removeType: 2, id: ids.products.byTattooist },
    });
  });
});

test('the pin menu sends nothing for the current slot, and -1 to unpin', async () => {
  await open('ProductionTypeList', { user: 'tattooist' });
  for (const row of ['置顶1', '取消置顶']) {
    await press('置顶1');
    await press(row, -1);
  }
  expect(server.requests('PUT /new/products/top').map(({ body }) => body.top)).toEqual(['-1']);
});

test('the pin menu stays until the answer, and then sends the slot chosen last, also the one it shows', async () => {
  const PIN = 'PUT /new/products/top';
  await open('ProductionTypeList', { user: 'tattooist' });
  const release = server.hold(PIN);
  await press('置顶1');
  for (const slot of ['置顶5', '置顶6', '置顶1']) await press(slot, -1);
  server.fail(PIN, { msg: '置顶已满' });
  release();
  await settle();
  expect(server.requests(PIN).map(({ body }) => body.top)).toEqual(['5', '1']);
  expect(toasts()).toEqual(['置顶已满']);
  expect(texts()).not.toContain('取消置顶');
});

test('the list of all works pages by count and time', async () => {
  await open('ProductionList');
  await reachEnd();
  expect(server.requests('GET /new/admin/products/show/select/list')[1]?.query).toMatchObject({
    index: '10',
    time: server.world.products.all[9]?.created,
  });
});

describe('the work form', () => {
  test.each([
    [{ images: [], title: '' }, '请选择作品'],
    [{ title: '', tag: '' }, '请填写作品名称'],
    [{ tag: '' }, '请选择作品标签'],
  ])('refuses %j', async (fields, message) => {
    await open('PublishProduct', { params: formOf(fields) });
    await press('发布');
    expect(toasts()).toEqual([message]);
    expect(server.sent).toEqual([]);
  });

  test('without real-name approval the share switch asks for it and stays off', async () => {
    await open('PublishProduct', { userInfo: { v: 0, needNameApprove: true }, params: formOf({}) });
    await press(screen.getByRole('switch'));
    expect(texts()).toContain('您还未实名认证\n通过实名认证才可分享到纹身圈');
    await press('取消');
    await press('发布');
    const body = server.requests('PUT /new/products')[0]?.body;
    expect(body).toMatchObject({ _id: `${ids.users.tattooist}${Date.now()}`, images: work.images });
    expect(body).not.toHaveProperty('share');
  });

  test.each([
    ['the network', () => Promise.reject(new TypeError('Network request failed'))],
    ['a gateway', () => new Response('<h1>Bad Gateway</h1>', { status: 502 })],
  ])('a work whose reply %s has lost is not published twice, and the next is a new one', async (_, lose) => {
    const CREATE = 'PUT /new/products';
    await open('PublishProduct', { platform: 'ios', params: formOf({}) });
    const reconnect = server.respond(CREATE, async (_request, passOn) => {
      await passOn();
      return lose();
    });
    await press('发布');
    reconnect();
    await advance(5000);
    await press('发布');
    host.core.screens.back();
    await advance(1000);
    await type('请填写作品名称', '玉兰');
    await press('发布');
    const [first, again, next] = server.bodies(CREATE).map((body) => body?._id);
    expect([again === first, next === first]).toEqual([true, false]);
  });

  test('a refused work gets a new number at the next try', async () => {
    const CREATE = 'PUT /new/products';
    await open('PublishProduct', { params: formOf({}) });
    const mend = server.fail(CREATE, { msg: '作品编号已存在' });
    await press('发布');
    mend();
    await advance(5000);
    await press('发布');
    const [refused, next] = server.bodies(CREATE).map((body) => body?._id);
    expect(next).not.toBe(refused);
  });

  test('a refused edit keeps the form; a shared work has no switch and is shared again', async () => {
    server.fail('POST /new/products', { msg: '含有敏感词' });
    await open('PublishProduct', { params: formOf({ _id: 'w', share: 1 }) });
    await press('发布');
    expect(server.requests('POST /new/products')[0]?.body).toMatchObject({ _id: 'w', share: '1' });
    expect(toasts()).toEqual(['含有敏感词']);
    expect(stack()).toEqual(['PublishProduct']);
    expect(texts().join()).not.toMatch(/分享到纹身圈|提交数据/);
  });

  test('the tag chooser keeps its limits and drops "#" from an element', async () => {
    await open('PublishProduct');
    for (const text of ['作品标签', '背部', '颈部', '腿部', '自定义']) await press(text);
    for (const typed of ['#', '锦#鲤']) {
      await type(/可填写/, typed);
      await press('确定', -1);
    }
    await press('确定');
    expect(toasts()).toEqual(['最多可选2个', '请填写内容']);
    expect(texts()).toContain('背部；颈部；锦鲤');
  });
});

describe('the gallery form', () => {
  const APPLY = 'POST /new/gallery/application';

  test('pictures that were removed again do not count', async () => {
    await open('PublishGallery', { params: formOf({}) });
    for (const text of ['原创', '删除图片', '发布']) await press(text);
    expect(toasts()).toEqual(['请选择作品']);
    expect(server.requests(APPLY)).toEqual([]);
  });

  test.each([
    ['ios', '原创', '0', ['PublishGallery', 'AddGalleryFinish']],
    ['android', '转载', '1', ['AddGalleryFinish']],
  ] as const)('on %s, needs a source such as %s', async (platform, source, genre, screens) => {
    await open('PublishGallery', { platform, params: formOf({}) });
    for (const text of ['发布', source, '发布']) await press(text);
    expect(toasts()).toEqual(['请选择作品来源']);
    expect(server.requests(APPLY)[0]?.body).toMatchObject({ genre, image_urls: work.images });
    expect(stack()).toEqual(screens);
  });
});

test.each([
  ['PublishProduct', 'PUT /new/products', 'AddProductSucceed'],
  ['PublishGallery', 'POST /new/gallery/application', 'AddGalleryFinish'],
] as const)(
  'back from its success page, %s sends a changed form, and no other',
  async (route, endpoint, successPage) => {
    await open(route, { platform: 'ios', params: formOf({}) });
    if (route === 'PublishGallery') await press('原创');
    const sent = [];
    for (const title of ['锦鲤', '锦鲤', '玉兰']) {
      await type('请填写作品名称', title);
      await press('发布');
      expect(stack()).toEqual([route, successPage]);
      host.core.screens.back();
      await advance(1000);
      sent.push(server.requests(endpoint).length);
    }
    expect(sent).toEqual([1, 1, 2]);
  },
);

test.each([
  ['ios', ['finishAddProductSucceed']],
  ['android', ['push', 'getBack']],
] as const)('on %s the success screen shares the work and is left by %j', async (platform, methods) => {
  await open('AddProductSucceed', { platform });
  host.followNavigation = false;
  host.answer('UMSocial.share', '5');
  for (const text of ['QQ空间', '继续上传', '返回']) await press(text);
  expect(hostCalls('UMSocial.share')).toMatchObject([
    [
      '5',
      { desc: '阿澈的纹身作品', link_url: expect.stringMatching('/portfolio/#/10002/detail/product-1$') },
    ],
  ]);
  expect(host.calls.filter(({ module }) => module === 'navigator').map(({ method }) => method)).toEqual(
    methods,
  );
});
