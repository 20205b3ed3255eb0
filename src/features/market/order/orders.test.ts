/*
 * Runs the order page and the orders hub against a scripted server and host. A test sets the
 * replies, opens a screen, presses buttons by their visible text, and then checks texts, toasts,
 * pushes and the requests that went out. Replies must be set before the step that asks for them;
 * setting one again changes what the next load gets, which is how these tests tell a reload from
 * old data. Holding a request keeps its answer back, to test what happens in between.
 */
import {
  advance,
  fire,
  hear,
  host,
  hostCalls,
  lastPush,
  open,
  press,
  pressAll,
  pressTwice,
  pushes,
  reachEnd,
  server,
  settle,
  stack,
  texts,
  toasts,
  watchForeground,
} from '@sandbox/testing';
import type { MallOrder } from './types';

const DETAIL = 'GET /mall/user/order/detail';
const RECEIVE = 'POST /mall/user/order/received';

/**
 * The price is in tenths of a yuan and the quantity is text: 125 times 3 is 375, shown as ¥37.5.
 */
const line = { _id: 'a', title: '一体针', price: 125, quantity: '3' };
/**
 * The base that other orders are spread over. Its empty address still counts as one, so paying is
 * not stopped for want of an address.
 */
const unpaid: MallOrder = { _id: '1', bill_id: 'b', status: '0', needPay: 10, address: {}, skus: [line] };

async function openOrder(order: Partial<MallOrder>, params = {}) {
  server.reply(DETAIL, { ...unpaid, ...order });
  await open('OrderDetail', { params: { _id: '1', ...params } });
  // Switched off only after the page has opened, so that later pushes are recorded while the order
  // page stays in front.
  host.followNavigation = false;
}

/** Presses twice before the answer to `request` has come. */
async function doubleTap(text: string, request: string) {
  // Without the hold the first answer could arrive between the two presses, and the test would no
  // longer show that the second one is ignored while a request is running.
  const release = server.hold(request);
  await pressTwice(text);
  release();
  await settle();
}

describe("an order's page", () => {
  test('has no buttons and pays nothing until it has loaded', async () => {
    server.reply(DETAIL, { ...unpaid, created: '2026-03-05 15:05:09' });
    const release = server.hold(DETAIL);
    await open('OrderDetail', { params: { _id: '1', showFailDialog: true } });
    // The single request is the load itself. The failure dialog was asked for, but it has to wait
    // too, since only the loaded order tells whether it applies.
    expect([texts(), server.sent.length]).toEqual([['订单详情', '加载中...'], 1]);
    release();
    await settle();
    expect(texts()).toEqual(
      expect.arrayContaining(['下单时间：2026-03-05  15:05:09', '¥37.5', '去付款', '您未成功支付']),
    );
  });

  // The route still asks for the failure dialog, but the order has been paid or closed by the time
  // it loads.
  test.each<[string, Partial<MallOrder>]>([
    ['交易成功', { status: 10 }],
    ['交易关闭', { cancel: 4 }],
  ])('reports no failed payment over "%s"', async (state, order) => {
    await openOrder(order, { showFailDialog: true });
    expect([texts().includes(state), texts().includes('您未成功支付')]).toEqual([true, false]);
  });

  // `canPayTime` is in milliseconds, and time spent in the background counts as well: 2000 away
  // must close the order just as 2000 on the page does. The failure dialog is open at first, so
  // its button to go on paying has to vanish too.
  test.each(['the page is open', 'the app is away'])(
    'closes when its pay time runs out while %s',
    async (when) => {
      const leaveAndReturn = watchForeground();
      await openOrder({ canPayTime: 2000 }, { showFailDialog: true });
      await (when === 'the app is away' ? leaveAndReturn(2000) : advance(2000));
      expect(texts()).toEqual(expect.arrayContaining(['关闭原因：买家付款超时', '删除订单', '再次购买']));
      expect(texts()).not.toContain('继续支付');
    },
  );

  // The last column is the screen that opens, or undefined when the address toast must show
  // instead. Any one of the three marks of a fee is enough to do without an address: the route's
  // `isApprove`, a service code, or `authentication` on a line.
  test.each<[string, Partial<MallOrder>, object, string | undefined]>([
    ['goods', {}, {}, undefined],
    ['an approval', {}, { isApprove: true }, 'OrderPay'],
    ['a certification', { skus: [{ ...line, uuid: 'rz0002' }] }, {}, 'OrderPay'],
    ['a fee line', { skus: [{ ...line, authentication: 1 }] }, {}, 'OrderPay'],
  ])('without an address, paying for %s', async (_name, order, params, opened) => {
    // An explicit undefined survives both spreads and so removes the base order's address.
    await openOrder({ ...order, address: undefined }, params);
    await press('去付款');
    expect([lastPush()?.name, toasts()]).toEqual([opened, opened ? [] : ['请添加邮寄地址！']]);
  });

  test('settles a free order once, and reloads', async () => {
    server.reply('GET /pay/noCharge');
    await openOrder({ needPay: 0 });
    // Set after opening, so only the reload sees the order as paid.
    server.reply(DETAIL, { ...unpaid, status: 10 });
    await doubleTap('去付款', 'GET /pay/noCharge');
    expect(pushes()).toEqual([{ name: 'OrderSuccess', params: { orderId: '1' } }]);
    // Two presses make one settlement. The two detail requests are the first load and the reload.
    expect([server.requests('GET /pay/noCharge').length, server.requests(DETAIL).length]).toEqual([1, 2]);
  });

  // The number is how often the page goes back: cancelling and deleting leave it, while a receipt
  // stays on it.
  test.each<[string[], Partial<MallOrder>, string, number]>([
    [['取消订单', '确定取消'], {}, 'PUT /mall/user/order/cancel', 1],
    [['删除订单'], { cancel: 1 }, 'DELETE /mall/user/order/cancel/remove', 1],
    [['确认收货', '确定收货'], { status: 30 }, RECEIVE, 0],
  ])('%j goes out once, and the other pages hear of it', async (buttons, order, request, backs) => {
    const changed = hear('orderChanged');
    server.reply(request);
    await openOrder(order);
    // Everything up to the last button is pressed once, to bring up the dialog. Deleting has a
    // single button, so nothing is pressed here.
    await pressAll(...buttons.slice(0, -1));
    await pressTwice(buttons.at(-1) ?? '');
    expect([server.requests(request).length, hostCalls('navigator.getBack').length]).toEqual([1, backs]);
    expect(changed).toHaveBeenCalledTimes(1);
  });

  // The fourth column is what the server holds by the time it refuses, and the last is a button
  // that only fits that state. Seeing it proves that a refusal also loads the order again.
  test.each<[string[], Partial<MallOrder>, string, Partial<MallOrder>, string]>([
    [['取消订单', '确定取消'], {}, 'PUT /mall/user/order/cancel', { status: 10 }, '返回首页'],
    [['确认收货', '确定收货'], { status: 30 }, RECEIVE, { status: 40 }, '去评价'],
    [['去付款'], { needPay: 0 }, 'GET /pay/noCharge', { status: 10 }, '返回首页'],
  ])('%j, once refused, shows the order as it is by now', async (buttons, order, request, present, shown) => {
    server.fail(request, { status: 400, msg: '当前订单不能操作' });
    await openOrder(order);
    server.reply(DETAIL, { ...unpaid, ...present });
    await pressAll(...buttons);
    expect([toasts(), texts().includes(shown)]).toEqual([['当前订单不能操作'], true]);
  });

  test("an approval's failed payment leads to the certification's customer service", async () => {
    server.reply(DETAIL, unpaid);
    // Opened directly, because `openOrder` passes no app settings. Two contacts are set, and an
    // approval must show the second.
    await open('OrderDetail', {
      params: { _id: '1', showFailDialog: true, isApprove: true },
      app: { setting: { rivuvKefuWx: 'mall', signTattooistKefuWx: 'approve' } },
    });
    await press('添加客服微信');
    expect(texts()).toContain('微信：approve');
  });

  test('buying again fills the cart once, with the lines of one SKU added up', async () => {
    const add = 'POST /mall/sticker/cart/batch/add';
    server.reply(add);
    // Two lines of the same SKU, 3 each, must reach the cart as one entry of 6.
    server.reply('GET /mall/sticker/user/order/detail', { ...unpaid, cancel: 1, skus: [line, line] });
    await open('FanMarketOrderDetail');
    host.followNavigation = false;
    await doubleTap('再次购买', add);
    expect(server.bodies(add)).toEqual([{ skus: '{"a":6}' }]);
    expect(pushes().map(({ name }) => name)).toEqual(['FanMarketCart']);
  });

  // Goods marked `buy_now` go straight to the checkout with their SKU map, and goods off the shelf
  // only give a toast. The one request counted is the load of the order, so the cart was not
  // called.
  test.each([
    [{ buy_now: 1 }, [{ name: 'MarketToOrder', params: { skus: '{"a":3}' } }], []],
    [{ sku_status: -1 }, [], ['商品已下架！！！']],
  ])('buying a line with %j again leaves the cart alone', async (fields, opened, said) => {
    await openOrder({ cancel: 1, skus: [{ ...line, ...fields }] });
    await press('再次购买');
    expect([pushes(), toasts(), server.sent.length]).toEqual([opened, said, 1]);
  });
});

describe('the orders hub', () => {
  // The space and the ampersand are there to be encoded: the tracking link must carry `a%20b` and
  // `1%262`, or the number would be cut at the `&`.
  const shipped = (_id: string) => ({ ...unpaid, _id, status: 30, postInfo: { com: 'a b', postNo: '1&2' } });

  test('receives the order that was asked about, although the list has changed', async () => {
    server.reply(RECEIVE);
    server.reply('GET /user/order', [shipped('old')]);
    await open('OrdersWrapper', { platform: 'ios' });
    await press('确认收货');
    // The list reloads while the dialog is open, and another order takes the first place. The
    // receipt must still go to 'old', so the dialog has to remember the order and not its
    // position.
    server.reply('GET /user/order', [shipped('new'), shipped('old')]);
    await fire('commentSubmitSuccess');
    await pressTwice('确定收货');
    expect(server.bodies(RECEIVE)).toEqual([{ _id: 'old' }]);
    // The new order can still be received, while the old one now asks for a review.
    expect(texts().filter((text) => ['确认收货', '写好评'].includes(text))).toEqual(['确认收货', '写好评']);

    await press('查看物流');
    expect(stack()).toContain('WebView');
    expect(lastPush()?.params).toMatchObject({
      uri: expect.stringMatching(/index_all.html\?type=a%20b&postid=1%262$/),
    });
  });

  test('a receipt marks its own list, and the other tabs load again', async () => {
    server.reply(RECEIVE);
    server.reply('GET /user/order', [shipped('1')]);
    await open('OrdersWrapper', { platform: 'android' });
    // Opening already loads lists, so only the requests after this count belong to the receipt.
    const before = server.requests('GET /user/order').length;
    await pressAll('确认收货', '确定收货');
    const loaded = server.requests('GET /user/order').slice(before);
    expect(loaded.map(({ query }) => query.status)).toEqual(['0', '30', '-1', '40']);
    expect(texts()).toContain('写好评');
  });

  test('a refused receipt shows the order as it is by now', async () => {
    server.fail(RECEIVE, { status: 400, msg: '当前订单不能操作' });
    server.reply('GET /user/order', [shipped('1')]);
    await open('OrdersWrapper', { platform: 'ios' });
    // Set after opening: the review button can only come from loading the list again after the
    // refusal.
    server.reply('GET /user/order', [{ ...shipped('1'), status: 40 }]);
    await pressAll('确认收货', '确定收货');
    expect([toasts(), texts().includes('写好评')]).toEqual([['当前订单不能操作'], true]);
  });

  test('a reload that began before a receipt does not undo it, and no further page is asked for', async () => {
    server.reply(RECEIVE);
    // Each answer claims that more pages follow and still has the order as shipped, also after the
    // receipt.
    server.respond('GET /user/order', () => Response.json({ data: [shipped('1')], hasMore: true }));
    await open('OrdersWrapper', { platform: 'ios' });
    await reachEnd();
    expect(server.requests('GET /user/order')).toHaveLength(1);

    // The reload starts before the receipt and is answered after it, with the old status. The row
    // must keep its received mark all the same.
    const release = server.hold('GET /user/order');
    await fire('commentSubmitSuccess');
    await pressAll('确认收货', '确定收货');
    release();
    await settle();
    expect(texts()).toContain('写好评');
  });

  // The equipment tab knows its contact without asking the server. Only after the switch to the
  // sticker tab does the same button send the duty request, and just once.
  test('reaches the customer service of the tab in front', async () => {
    const duty = 'GET /mall/sticker/customer/service';
    await open('OrdersWrapper', { platform: 'ios' });
    await pressAll('申请退货', '复制微信', '关闭', '客服');
    expect([texts().includes('已复制，打开微信 >'), server.requests(duty)]).toEqual([true, []]);
    await pressAll('关闭', '纹身贴', '客服');
    expect(server.requests(duty)).toHaveLength(1);
  });
});
