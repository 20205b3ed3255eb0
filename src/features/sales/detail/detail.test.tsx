/*
 * Exercises the detail screen from the outside: each test sets the server's answers, opens the
 * screen, presses buttons by their text and checks toasts, requests and pushed routes. It covers
 * both footers, the visitor's and the publisher's, along with sharing and the limits on
 * publishing. Replies must be set before `open`, since the record is asked for on opening.
 */
import { ids } from '@sandbox/seed/ids';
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
  screen,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const DETAIL = 'GET /new/feed/specialtattoo/detail';
const COLLECT = 'POST /new/feeds/specialtattoo/favorites';
const TAKE_OFF = 'DELETE /new/feeds/specialtattoo/sale';
const ANALYTICS = 'PUT /new/feed/specialtattoo/analytics';

/**
 * The publisher is the seeded owner, so opening with `user: 'owner'` brings up the owner's bar.
 * The id is turned into a number here.
 */
const own = {
  _id: 'a',
  application: 1,
  sale: 0,
  specialType: 2,
  userInfo: { userId: Number(ids.users.owner) },
};

// With the record refused, `detail` stays empty, and no button may push, toast, collect or count.
test('the footer waits for the record', async () => {
  server.fail(DETAIL);
  await open('SalesDetail');
  await pressAll('收藏', '联系方式', '感兴趣', '分享');
  expect([pushes(), toasts(), server.requests(COLLECT), server.requests(ANALYTICS)].flat()).toEqual([]);
});

// The third row has the same stock and payment as the first but another kind, which shows that
// both are ignored outside flash sales.
test.each([
  [{ specialType: 1, stock: 0, isPayed: true }, '已购买'],
  [{ specialType: 1, stock: 0 }, '已售罄'],
  [{ specialType: 2, stock: 0, isPayed: true }, '联系方式'],
])('%j, which has no publisher, offers a tourist %s', async (fields, text) => {
  server.reply(DETAIL, { _id: 'a', ...fields });
  await open('SalesDetail', { user: 'tourist' });
  // The footer is drawn last, so its three labels are the last three texts.
  expect(texts().slice(-3)).toEqual(['收藏', text, '感兴趣']);
});

test.each(['ios', 'android'] as const)('the chat is handed the card on %s', async (platform) => {
  const offer = { title: '浪花', hxShowTitle: '咨询', image_urls: ['u'], price: 1, cost: 2 };
  server.reply(DETAIL, { ...offer, userInfo: { userId: 7, nickname: '陈墨' } });
  await open('SalesDetail', { platform });
  await press('感兴趣');
  // The two titles change places: the offer's `title` 浪花 arrives as `hxShowTitle`, and its
  // `hxShowTitle` 咨询 as `title`.
  const card = { _id: ids.offers.groupBuy, ...offer, title: '咨询', hxShowTitle: '浪花' };
  const map = platform === 'ios' ? card : JSON.stringify(card);
  expect(lastPush()).toEqual({ name: 'SpecialPriceChat', params: { userId: '7', nickname: '陈墨', map } });
  expect(server.requests(ANALYTICS)).toMatchObject([{ query: { action: 'clickHx' } }]);
});

test('another tattooist may collect, once for two presses, but not reach the seller', async () => {
  await open('SalesDetail', { user: 'tattooist' });
  // Holding the answer keeps the first request under way, so the second press falls inside it and
  // must be dropped. One success toast proves it.
  const release = server.hold(COLLECT);
  await pressTwice('收藏');
  release();
  await settle();
  await pressAll('联系方式', '感兴趣');
  expect(toasts()).toEqual(['收藏成功', '纹身师不能操作', '纹身师不能操作']);
  expect(texts()).toContain('已收藏');
});

test('after an edit the new title is shared', async () => {
  await open('SalesDetail');
  // The record is changed on the server only; the event makes the screen load it again, and the
  // new title gives the share sheet a new key.
  server.world.offers.get(ids.offers.groupBuy).title = '新的标题';
  await fire('changeSpecialTattoo');
  await pressAll('分享', '朋友圈');
  expect(JSON.stringify(hostCalls('UMSocial.sharePYQ'))).toMatch(/新的标题.*\/n\/sale\/#\/detail\/offer-6/);
});

test('a refused take-off keeps its question; an accepted one is sent once and leaves once', async () => {
  const changed = hear('changeSpecialTattooList');
  await open('MySaleTattooList');
  await open('SalesDetail');
  const mend = server.fail(TAKE_OFF, { msg: '还有未完成的订单' });
  await pressAll('下架', '确定');
  mend();
  // The question is still open after the refusal, so 确定 can be pressed again without going through
  // 下架.
  await pressTwice('确定');
  await settle();
  expect(toasts()).toEqual(['还有未完成的订单']);
  // One refused request and one accepted: the double press added just one.
  expect(server.requests(TAKE_OFF)).toHaveLength(2);
  expect([stack(), changed.mock.calls.length]).toEqual([['MySaleTattooList'], 1]);
});

// Without a quota both buttons meet the upper limit. In the last two rows only `onSaleLimit` and
// the button differ, and the edit with 0 on sale meets the weekly limit instead.
test.each([
  [undefined, '上架', /已达到上限/],
  [undefined, '编辑（需重新审核）', /已达到上限/],
  [{ publicLimit: 1, weeklyPublicLimit: 3, onSaleLimit: 1 }, '上架', /已达到上限/],
  [{ publicLimit: 1, weeklyPublicLimit: 3, onSaleLimit: 0 }, '编辑（需重新审核）', /每周只能发布3次/],
])('with the quota %j, %s meets a limit', async (service, button, text) => {
  server.reply(DETAIL, { ...own, service });
  await open('SalesDetail', { user: 'owner' });
  await press(button);
  expect(screen.getByText(text)).toBeTruthy();
  await pressAll('确定', '返回');
  expect(lastPush()?.name).toBe('MySaleTattooList');
  expect(screen.queryByText(text)).toBeNull();
});
