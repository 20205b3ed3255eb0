/*
 * Drives the order screens against a sandbox server to check that one order takes one change at a
 * time and that overtaken buttons do no harm. The tests hold or fail a single route to stretch the
 * moment between a press and its reload, then count the requests that reached the server. The
 * first test checks the rules by themselves.
 */
import { specialOrderConfirm } from '@/app/api/specialOrders';
import { ids } from '@sandbox/seed/ids';
import {
  fire,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  show,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';
import { orderChoices } from './orderRules';
import { SpecialOrderList } from './SpecialOrderList';

const DETAIL = 'GET /new/users/orders/specialtattoo/detail';
const CONFIRM = 'POST /new/users/orders/specialtattoo/confirm';
const REFUND = 'POST /new/users/orders/specialtattoo/refund';
const COMMENT = 'POST /new/specialtattoo/comment';

test.each([
  [10, ['canRefund', 'canConfirm'], ['canConfirm']],
  [11, [], ['canConfirm']],
  [20, [], ['canComment']],
  [30, [], []],
])('in state %i the seller has %j and the buyer %j', (status, ...sides) => {
  // Keeps the names of the true flags in the order in which orderChoices returns them, so the
  // expected lists follow that order too.
  const offered = (isSeller: boolean) =>
    Object.entries(orderChoices(status, isSeller)).flatMap(([name, on]) => (on ? name : []));
  expect([offered(true), offered(false)]).toEqual(sides);
});

test('an order takes one request at a time, from its card or its detail', async () => {
  await show(<SpecialOrderList isTattoo />, { user: 'owner' });
  const release = server.hold(REFUND);
  // With the refund held, the lock for this order is taken, and the press on 完成订单 must come to
  // nothing.
  await pressAll('主动退款', '完成订单');
  // This reply keeps the detail in state 10, so its own refund button shows and can run into the
  // lock that the card took.
  server.reply(DETAIL, { _id: ids.offerOrders.paid, orderStatus: 10 });
  await open('SpecialTattooOrderDetail');
  await press('主动退款', -1);
  expect(server.bodies(CONFIRM)).toEqual([]);
  release();
  await settle();
  expect(server.bodies(REFUND)).toEqual([{ _id: ids.offerOrders.paid }]);
  expect(toasts()).toEqual(['主动退款成功']);
});

test.each([
  ['card', 0],
  ['detail', -1],
])('an order that was finished elsewhere offers that no more once its %s has tried', async (_where, at) => {
  await show(<SpecialOrderList />, { user: 'fan' });
  await open('SpecialTattooOrderDetail');
  const offered = () => texts().filter((text) => text === '完成订单').length;
  const before = offered();
  // Confirms past the screens, which go on showing a button that the server will now refuse.
  await specialOrderConfirm(ids.offerOrders.paid);
  await press('完成订单', at);
  // The refusal fires a reload, and both the card and the detail lose their button, hence 2
  // whichever of them was pressed.
  expect([toasts(), before - offered()]).toEqual([['订单状态已改变'], 2]);
});

test('a refused confirmation can be tried again; an accepted one cannot, even before the reload', async () => {
  await open('SpecialTattooOrderDetail');
  const mend = server.fail(CONFIRM, { msg: '请稍后再试' });
  await press('完成订单');
  mend();
  // Holding the reload keeps the button on screen after the accepted confirmation. The second
  // press then finds the order outdated and sends nothing.
  const release = server.hold(DETAIL);
  await pressTwice('完成订单');
  release();
  await settle();
  // One body is from the refused try and one from the accepted. A third would mean that the double
  // press confirmed twice.
  expect(server.bodies(CONFIRM)).toEqual(Array(2).fill({ _id: ids.offerOrders.paid, sector: '0' }));
  expect(texts()).toContain('订单已完成');
});

test('after an accepted confirmation whose reload failed, a press only loads again', async () => {
  await open('SpecialTattooOrderDetail');
  // Failed only now, after the detail has loaded, so that it is the reload that fails.
  const mend = server.fail(DETAIL);
  await press('完成订单');
  mend();
  await press('完成订单');
  // The second press still reaches the lock, but there it only fires the reload event.
  expect(server.requests(CONFIRM)).toHaveLength(1);
  expect(texts()).toContain('订单已完成');
});

test('a review without pictures goes out once', async () => {
  await open('OrderSpecialTattooComment');
  await press('提交');
  await type(/宝贝满足您的期待吗/, '很满意');
  await pressTwice('提交');
  expect(server.bodies(COMMENT)).toEqual([
    { feed_id: ids.offers.oneOff, content: '很满意', image_urls: '[]' },
  ]);
  // The first press, without text, gave a toast and no request. The empty stack shows that the
  // accepted review closed its screen.
  expect([toasts(), stack()]).toEqual([['请填写文字！', '提交成功'], []]);
});

test('a path from the picker is uploaded, and a refused review stays', async () => {
  server.fail(COMMENT, { msg: '已经评论过了' });
  await open('OrderSpecialTattooComment', { platform: 'android' });
  await type(/宝贝满足您的期待吗/, '很满意');
  await fire('imagePicker', ['file:///a.jpg']);
  await press('提交');
  expect(server.bodies(COMMENT)).toMatchObject([{ image_urls: expect.stringMatching(/\/cdn\/\d+"]$/) }]);
  expect([toasts(), stack()]).toEqual([['已经评论过了'], ['OrderSpecialTattooComment']]);
});
