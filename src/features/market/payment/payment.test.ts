/*
 * Runs the payment screens against a sandbox server and host. The tests hold or fail requests and
 * choose the host's answers, then judge by the requests sent, the screens pushed and the toasts
 * shown. Most of them guard against paying, ordering or leaving twice, or at the wrong moment.
 */
import { ids } from '@sandbox/seed/ids';
import {
  advance,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  server,
  settle,
  stack,
  texts,
  toasts,
} from '@sandbox/testing';

const CHARGE = 'GET /pay/native/charge';

test('the amount is left out while it is unknown, and one charge goes out for two presses', async () => {
  server.fail('GET /mall/order/wait/pay/info');
  await open('OrderPay');
  expect(texts().join()).not.toContain('￥');

  // The charge is held so that the second press arrives while the first is still open. Without an
  // amount the footer button reads just like the channel's row, so the first press picks the row
  // and -1 aims at the last match, the button.
  const release = server.hold(CHARGE);
  await press('支付宝支付');
  await pressTwice('支付宝支付', -1);
  release();
  await settle();
  expect(server.requests(CHARGE)).toMatchObject([{ query: { channel: 'alipay' } }]);
});

test("a confirmed query and the host's late answer leave once", async () => {
  server.reply('GET /mall/sticker/user/poll_order_success');
  await open('CheckPayWay');
  // The promise's executor runs at once, so `answer` is the real resolver before any press. The
  // host then answers only after 已支付 has settled the order.
  let answer = (_result: string) => {};
  host.answer('Pay.toPayClient', new Promise((resolve) => (answer = resolve)));
  await pressAll(/^微信支付￥/, '已支付');
  answer('1');
  await settle();
  expect(hostCalls('navigator.getBackTime').map(([count]) => count)).toEqual([-1]);
  expect(pushes().map(({ name }) => name)).toEqual(['FanMarketPaySuccess']);
});

test('an order that was paid although the host called it cancelled is settled by the next press', async () => {
  // The first round picks the outcome that charges but reports a cancel. The second picks none, as
  // the press on pay has to find the order already paid.
  for (const choice of ['已扣款，返回“取消”', undefined]) {
    await open('OrderPay');
    await press(/^微信支付￥/);
    if (choice) await press(choice);
    await advance(3000);
  }
  expect([pushes().map(({ name }) => name), toasts()]).toEqual([['OrderSuccess'], []]);
});

test('the pay time runs down to one second and stays there', async () => {
  // 3500 ms is cut to 3 seconds, shown as 03. The later advance of 5000 ms goes well past the end.
  server.reply('GET /mall/order/wait/pay/info', { needPay: 125, canPayTime: 3500 });
  await open('OrderPay');
  expect(texts()).toEqual(expect.arrayContaining(['微信支付￥12.5', '03']));
  await advance(5000);
  expect(texts()).toContain('01');
});

describe('PayView', () => {
  test('orders the checked lines, added up, and leads to the order when it is not paid', async () => {
    // The same line comes back twice with a quantity of 1, so the order must carry 2 under a
    // single key.
    const line = { _id: ids.fees.nameYear, quantity: 1 };
    server.reply('POST /mall/order/check', { skus: [line, line] });
    await open('PayView');
    expect(server.bodies('POST /mall/order')).toEqual([{ skus: `{"${line._id}":2}` }]);
    host.answer('Pay.toPayClient', '0');
    await press('微信支付');
    expect(stack()).toEqual(['OrderDetail']);
  });

  test('takes no press, and reports no fault, while its order is on its way', async () => {
    const release = server.hold('POST /mall/order');
    await open('PayView');
    await press('微信支付');
    release();
    await settle();
    await press('支付宝支付');
    expect(toasts()).toEqual([]);
    // A single charge, for the second channel, shows that the early press was dropped and not kept
    // for later.
    expect(server.requests(CHARGE)).toMatchObject([{ query: { channel: 'alipay' } }]);
  });

  test('orders nothing once it has been closed', async () => {
    // Holding the check lets the view close between the two requests, where `createOrder` looks at
    // `nav.isGone`.
    const release = server.hold('POST /mall/order/check');
    await open('PayView');
    await press('关闭');
    release();
    await settle();
    expect(server.requests('POST /mall/order')).toEqual([]);
  });

  test('without an order charges nothing, and only goes back', async () => {
    server.fail('POST /mall/order');
    await open('PayView');
    await pressAll('微信支付', '关闭');
    expect([server.requests(CHARGE), pushes(), stack()]).toEqual([[], [], []]);
  });
});

test("the success page's links carry the order id encoded", async () => {
  await open('OrderSuccess', { params: { orderId: 'a&b' } });
  // With navigation not followed, the success page stays open for the second press.
  host.followNavigation = false;
  await pressAll('去抽奖', '发红包');
  expect(lastPush()?.params).toMatchObject({
    uri: expect.stringMatching(/\/turntable\/\?_id=a%26b&type=order$/),
  });
  expect(hostCalls('UMSocial.shareWeiXin')).toMatchObject([
    [{ link_url: expect.stringMatching(/\/share_red_packet\/\?_id=a%26b&type=order$/) }],
  ]);
});
