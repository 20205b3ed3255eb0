import { navigation } from '@/app/navigation/navigation';
import { ownerChoices } from '@/components/listing/shelfRules';
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  emit,
  fireEvent,
  hear,
  host,
  hostCalls,
  lastPush,
  launch,
  open,
  press,
  pressAll,
  pressTwice,
  pullToRefresh,
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';
import type { FreeManuscriptDetail } from '../types';

const PAID = 'GET /new/manuscript/detail';
const FREE = 'GET /new/free/manuscript/detail';
const ORDER = 'POST /new/order';
const DOWNLOAD = '下载高清大图';
const CHECK_PANEL = '你已完成支付？';

const design = (fields: Partial<FreeManuscriptDetail> = {}) => ({
  _id: 'm1',
  title: '锦鲤',
  image_urls: ['http://cdn/a'],
  userInfo: { userId: Number(ids.users.tattooist) },
  ...fields,
});
const params = { _id: 'm1' };

test.each([
  [{ application: 1, sale: 1 }, ['canTakeOff', 'canEdit']],
  [{ application: 1, sale: 0 }, ['canPutOn', 'canDelete', 'canEdit']],
  [{ application: 0, sale: 0 }, ['canEdit']],
  [{ application: -1, sale: 1, rejectApplication: 1 }, ['canDelete']],
])('the author of %j has %j', (fields, expected) => {
  const offered = Object.entries(ownerChoices(design(fields))).filter(([, on]) => on);
  expect(offered.map(([name]) => name)).toEqual(expected);
});

describe('buying', () => {
  test('two presses make one order, and the check panel follows a payment without reporting it again', async () => {
    await open('MSDetail');
    const release = server.hold(ORDER);
    await pressTwice(DOWNLOAD);
    release();
    await settle();
    await pressAll('使用支付宝支付', '确定支付', '确认支付');
    expect(stack()).toEqual(['MSDetail']);
    await advance(3000);
    expect(server.bodies(ORDER)).toEqual([{ type: '3', _id: ids.manuscripts.paid, num: '1', fromApp: '0' }]);
    expect(server.world.bills.all.at(-1)).toMatchObject({ channel: 'alipay', status: 'paid' });
    expect(stack()).toEqual(['MSDetail', 'MSBuySuccess']);

    await press('返回');
    await advance(2000);
    expect(texts()).toEqual(expect.arrayContaining([CHECK_PANEL, '库存数量：19']));
    await press('已支付');
    expect(texts()).not.toContain(CHECK_PANEL);
    expect(stack()).toEqual(['MSDetail']);
  });

  test('without an answer from the host, the check panel asks the server or reloads the detail', async () => {
    await open('MSDetail');
    host.answer('Pay.toPayClient', () => new Promise(() => {}));
    const changed = hear('changeManuscript');
    await pressAll(DOWNLOAD, '确定支付');
    await advance(4900);
    expect(texts()).not.toContain(CHECK_PANEL);
    await advance(100);
    await press('关闭');
    expect(changed).toHaveBeenCalledTimes(1);

    await pressAll(DOWNLOAD, '确定支付');
    await advance(5000);
    server.reply('GET /new/users/order/pollOrderSuccess');
    await press('已支付');
    expect(stack()).toEqual(['MSDetail', 'MSBuySuccess']);
  });

  function slowCashier() {
    let answer = (_result: string) => {};
    host.answer('Pay.toPayClient', () => new Promise((resolve) => (answer = resolve)));
    return (result: string) => answer(result);
  }

  test('while the payment is with the host, another press orders nothing and offers the check', async () => {
    await open('MSDetail');
    slowCashier();
    await pressAll(DOWNLOAD, '确定支付', DOWNLOAD);
    expect(texts()).toContain(CHECK_PANEL);
    await press('关闭');
    await advance(5000);
    expect(texts()).not.toContain(CHECK_PANEL);
    expect(server.requests(ORDER)).toHaveLength(1);
  });

  test.each([
    ['is being made', 0],
    ['waits for its payment', 1],
  ])(
    'an earlier payment that arrives while the next order %s opens the files once',
    async (_when, isMade) => {
      await open('MSDetail');
      const answer = slowCashier();
      await pressAll(DOWNLOAD, '确定支付', DOWNLOAD, '关闭');
      const release = isMade ? () => {} : server.hold(ORDER);
      await press(DOWNLOAD);
      server.world.bills.pay(server.world.bills.all.at(isMade ? -2 : -1)?.bill_id);
      answer('1');
      await settle();
      release();
      await advance(6000);
      expect([stack(), texts(), toasts()]).toEqual([
        ['MSDetail', 'MSBuySuccess'],
        expect.not.arrayContaining(['确定支付']),
        [],
      ]);
    },
  );

  test('a design that was paid for is never ordered again, also before the server knows', async () => {
    await open('MSDetail');
    host.answer('Pay.toPayClient', '1');
    await pressAll(DOWNLOAD, '确定支付');
    await advance(5000);
    await pressAll('返回', '关闭', DOWNLOAD);
    expect([stack(), server.requests(ORDER).length]).toEqual([['MSDetail', 'MSBuySuccess'], 1]);
  });

  test('a payment that the server learns of late takes back the order made on the page opened again', async () => {
    await open('MSDetail');
    await pressAll(DOWNLOAD, '确定支付', '确认支付');
    // The phone's own way back.
    navigation.goBack(true);
    await advance(500);
    await open('MSDetail');
    await press(DOWNLOAD);
    expect(texts()).toContain('确定支付');
    await advance(4000);
    expect(texts()).not.toContain('确定支付');
    await press(DOWNLOAD);
    expect([stack(), server.requests(ORDER).length]).toEqual([['MSDetail', 'MSBuySuccess'], 2]);
  });

  test('a design that was paid for although the host called it cancelled opens its files', async () => {
    await open('MSDetail');
    await pressAll(DOWNLOAD, '确定支付', '已扣款，返回“取消”');
    await advance(3000);
    await press(DOWNLOAD);
    expect([stack(), toasts()]).toEqual([['MSDetail', 'MSBuySuccess'], ['支付取消']]);
  });

  test('an order that the server hands out again once it is paid takes its sheet away, also without a reload', async () => {
    await open('MSDetail');
    await pressAll(DOWNLOAD, '确定支付', '已扣款，返回“取消”');
    server.reply(ORDER, server.world.bills.all.at(-1));
    await press(DOWNLOAD);
    await advance(3000);
    server.fail(PAID);
    await pressAll('确定支付', '返回');
    expect([lastPush()?.name, texts()]).toEqual(['MSBuySuccess', expect.not.arrayContaining(['确定支付'])]);
  });

  test('two presses start one payment, whose timer ends with the screen', async () => {
    const CHARGE = 'GET /new/pay/native/charge';
    await open('MSDetail');
    host.answer('Pay.toPayClient', () => new Promise(() => {}));
    await press(DOWNLOAD);
    const release = server.hold(CHARGE);
    await pressTwice('确定支付');
    release();
    await settle();
    expect([server.requests(CHARGE).length, hostCalls('Pay.toPayClient').length]).toEqual([1, 1]);

    await press('返回');
    await advance(1000);
    expect(jest.getTimerCount()).toBe(0);
  });

  test.each([
    ['0', '支付取消'],
    ['-1', '支付失败'],
  ])('the answer %s says %s, and no check panel follows', async (answer, message) => {
    await open('MSDetail');
    host.answer('Pay.toPayClient', answer);
    await pressAll(DOWNLOAD, '确定支付');
    await advance(6000);
    expect(toasts()).toEqual([message]);
    expect(texts()).not.toContain(CHECK_PANEL);
  });

  test('iOS hands a bought file to the host', async () => {
    server.reply('GET /new/feeds/detail', { manuscript_urls: ['http://cdn/a', 'http://cdn/b'] });
    await open('MSBuySuccess', { platform: 'ios' });
    await press('保存到相册', 1);
    expect(hostCalls('ImageDownloadModule.url')).toEqual([['http://cdn/b']]);
  });
});

describe.each([
  ['MSDetail', PAID, 'DELETE /new/feeds', 'feeds/manuscript'],
  ['ManuscriptDetail', FREE, 'DELETE /new/free/manuscript', 'feeds/free/manuscript'],
] as const)('%s', (route, detail, removal, kind) => {
  test.each([
    ['删除', 0, removal, 'changeManuscriptList'],
    ['下架', 1, `DELETE /new/${kind}/status`, 'changeManuscript'],
  ] as const)('%s is sent once and leaves once', async (button, sale, request, event) => {
    server.reply(detail, design({ application: 1, sale }));
    server.reply(request);
    await open('MSSearch', { user: 'tattooist' });
    await open(route, { params });
    const heard = hear(event);
    await press(button);
    await pressTwice('确定');
    expect([server.requests(request).length, heard.mock.calls.length, stack()]).toEqual([1, 1, ['MSSearch']]);
  });

  test.each(['收藏', '举报'])('%s sends a tourist to the login', async (button) => {
    await open(route, { user: 'tourist' });
    await press(button);
    expect([lastPush()?.name, server.requests(`POST /new/${kind}/favorites`)]).toEqual(['TouristLogin', []]);
  });

  test('collecting and featuring use the endpoints of the screen’s kind', async () => {
    await open(route, { user: 'staff' });
    await pressAll('收藏', '已收藏', '管理', '取消推荐', '管理', '推荐到精选');
    expect(toasts()).toEqual(['收藏成功！', '已取消收藏！', '已取消推荐到精选！', '推荐到精选成功！']);
    expect(server.sent.filter(({ method }) => method !== 'GET').map(({ path }) => path)).toEqual(
      [`${kind}/favorites`, `admin/${kind}/recommend`].flatMap((path) => [`/new/${path}`, `/new/${path}`]),
    );
  });
});

test('a sold one-off can be neither edited nor deleted', async () => {
  server.reply(PAID, design({ application: 1, sale: 0, manuscriptType: 1, stock: 0 }));
  await open('MSDetail', { user: 'tattooist', params });
  await pressAll('编辑（需重新审核）', '删除', '确定');
  expect(toasts()).toEqual(Array(2).fill('“一人一图”被购买后，不允许再做修改和删除'));
  expect([stack(), server.requests('DELETE /new/feeds')]).toEqual([['MSDetail'], []]);
});

test('a free design is edited in the form without a price, also on the page that sells', async () => {
  server.reply(PAID, design({ type: 17, application: 1, sale: 1 }));
  await open('MSDetail', { user: 'tattooist', params });
  await press('编辑（需重新审核）');
  expect(lastPush()?.name).toBe('MSIssueNew');
});

test('the lowest staff level shares, and tags that need a second row unfold', async () => {
  await open('MSDetail', { userInfo: { role: 100 } });
  expect(texts()).toContain('分享');
  fireEvent(screen.getByTestId('tag-rows'), 'layout', { nativeEvent: { layout: { height: 55 } } });
  await settle();
  await pressAll('展开标签', '收起标签');
});

test('a free design shows no price or stock, and a tag may arrive as a number', async () => {
  server.reply(PAID, { ...design(), tag: 1999 });
  await open('MSDetail', { params });
  expect(texts()).toContain('1999');
  expect(texts().join()).not.toMatch(/undefined|库存|¥/);
});

describe('the download gate', () => {
  test.each([
    [
      'ios',
      'fan',
      0,
      { downloadLimit: 1, downloadLimitNum: 5 },
      '为防止恶意批量下载，每人每天\n最多可下载5张手稿图',
    ],
    ['ios', 'tourist', 2, {}, '看广告下载超清源图'],
    ['ios', 'owner', 2, {}, '观看完整视频广告\n获取下载高清手稿权限'],
    ['android', 'fan', 2, {}, '观看完整视频广告\n获取下载高清手稿权限'],
  ] as const)('stops a download on %s for a %s', async (platform, user, adType, fields, text) => {
    server.reply(FREE, design(fields));
    await open('ManuscriptDetail', {
      platform,
      user,
      params,
      app: { adOnOff: { freeManuscriptAdType: { open: adType } } },
    });
    await press(DOWNLOAD);
    expect(texts()).toContain(text);
    expect(hostCalls('AdNavigator.loadRewardVideoAd')).toEqual(adType ? [['m1', adType, 200]] : []);
  });

  test.each([
    ['', () => server.reply(FREE, design({ rewardVideo: 1 }))],
    [', although the reload fails', () => server.fail(FREE)],
  ])('opens after a watched video%s', async (_case, answerReload) => {
    await launch({ user: 'fan' });
    // A screen whose first load failed hears of the video, too.
    server.fail(FREE);
    await open('ManuscriptDetail', { params });
    server.reply(FREE, design());
    await pullToRefresh();
    answerReload();
    await emit('MSDetailRewardVideoWatchValid');
    await press('下载手稿');
    expect(lastPush()).toMatchObject({
      name: 'MSPicturesBrowser',
      params: { imageUrls: '["http://cdn/a"]', _id: 'm1', usedAdCard: 0 },
    });
    expect([toasts(), hostCalls('AdNavigator.loadRewardVideoAd').length]).toEqual([[], 1]);
  });
});
