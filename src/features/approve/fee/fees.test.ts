/*
 * Exercises the real-name and shop fee screens against a sandbox server and host, and checks which
 * requests go out, what the host is told and which screens follow. Each test sets its replies
 * first, then presses buttons by their text. A reply that is held, failed or replaced stays so
 * until its returned function is called or a new reply is set, which lets a press, a back step or
 * a payment fall in between. The later tests use the server's own order and bill records, so they
 * can count the orders that exist and not just the requests.
 */
import {
  advance,
  hear,
  host,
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
import { navigation } from '@/app/navigation/navigation';

const CHECK = 'POST /mall/order/check';
const ORDER = 'POST /mall/order';
const CHARGE = 'GET /pay/native/charge';
const PLANS = {
  RNNameApproveNew: 'GET /new/user/authentication/cost/select',
  RNShopApproveNew: 'GET /new/company/authentication/cost/select',
};

const bill = { order_id: 'o1', bill_id: 'b1' };

describe('the real-name fee', () => {
  // The button is pressed twice here, so each test that starts from this helper also covers a
  // double press on the order.
  async function order() {
    server.reply(ORDER, bill);
    server.reply(CHARGE, { id: 'charge' });
    await open('RNNameApprove');
    await pressTwice('立即支付');
  }

  test('is ordered once, as the check lists it', async () => {
    // The same _id is listed twice, with quantities 1 and 3. The order must carry 3, so the later
    // row replaces the earlier one; they are not added up to 4.
    server.reply(CHECK, { skus: [1, 3].map((quantity) => ({ _id: 'fee', quantity })) });
    await order();
    expect(server.bodies(ORDER)).toEqual([{ skus: '{"fee":3}' }]);
  });

  test('is charged once, and then closes two screens, tells the others and shows the success', async () => {
    server.reply('GET /user/poll_order_success');
    // The listener returns the host calls made up to that moment. Finding [[2, true]] in its
    // result therefore proves that the two screens were closed before the event went out.
    const heard = hear('refreshNameApprove', () => hostCalls('navigator.getBackTime'));
    await order();
    host.answer('Pay.toPayClient', '1');
    // While the charge is held, both presses fall within one running payment; without the hold the
    // first could be over before the second.
    const release = server.hold(CHARGE);
    await pressTwice('微信支付');
    release();
    await settle();
    await advance(5000);
    expect(server.requests(CHARGE)).toHaveLength(1);
    expect(heard.mock.results).toMatchObject([{ value: [[2, true]] }]);
    expect(pushes()).toMatchObject([{ name: 'OrderSuccess', params: { orderId: 'o1' } }]);
  });

  test('leaves once when the close mark comes before the host answers', async () => {
    await order();
    // The Promise constructor runs its callback at once, so the empty function is replaced by the
    // real resolve before any button is pressed.
    let answer = (_result: string) => {};
    host.answer('Pay.toPayClient', new Promise((resolve) => (answer = resolve)));
    await pressAll('支付宝支付', '关闭');
    answer('1');
    await settle();
    // One getBack and no getBackTime: the late '1' must not close screens a second time.
    expect([hostCalls('navigator.getBack'), hostCalls('navigator.getBackTime')]).toEqual([[[false]], []]);
    expect(pushes()).toMatchObject([
      { name: 'OrderDetail', params: { _id: 'o1', showFailDialog: true, isApprove: true } },
    ]);
  });

  test.each([
    ['has not answered', new Promise(() => {})],
    ['calls it cancelled', '0'],
  ])('may be paid when the host %s, so the form beneath loads again', async (_what, answer) => {
    await order();
    // The answer is wrapped in a function, and in the first case it is a promise that never
    // settles. The refresh must thus come from leaving the page, not from the host's result.
    host.answer('Pay.toPayClient', () => answer);
    const heard = hear('refreshNameApprove');
    await press('支付宝支付');
    navigation.goBack(true);
    await advance(1000);
    expect(heard).toHaveBeenCalledTimes(1);
  });

  test('can be tried again after a refusal, and is not ordered once given up', async () => {
    const end = server.fail(CHECK, { msg: '暂不可售' });
    await open('RNNameApprove');
    await pressAll('返回', '拥有特权');
    expect(toasts()).toEqual(['暂不可售']);

    end();
    // The second check is still waiting when the user goes back, so its good answer arrives on a
    // screen that is gone.
    const release = server.hold(CHECK);
    await pressAll('立即支付', '返回', '认证拥有更多资源');
    release();
    await settle();
    // Two checks were sent, the refused one and the held one, but no order followed and no screen
    // is left on the stack.
    expect([server.requests(CHECK).length, server.requests(ORDER), stack()]).toEqual([2, [], []]);
  });
});

describe('the shop fee', () => {
  test('opens one checkout with the decoded plan, also without its rights', async () => {
    server.fail('GET /new/company/authentication/v/rights');
    // The param is percent-encoded JSON; decoded it reads {"fee-shop-1":1}, which must reach the
    // checkout unchanged.
    await open('RNShopApprove', { params: { param: '%7B%22fee-shop-1%22%3A1%7D' } });
    await pressTwice('立即支付');
    expect(pushes()).toMatchObject([{ name: 'MarketToOrder', params: { skus: '{"fee-shop-1":1}' } }]);
  });

  test('of a plan is ordered once, and again only after a refusal', async () => {
    await open('RNShopApproveNew');
    // A 403 ends the session: one logout call and no toast. That is why the screen is opened anew
    // with a user below.
    server.fail(ORDER, { status: 403 });
    await press('立即支付');
    expect([hostCalls('Logout.logout').length, toasts()]).toEqual([1, []]);

    await open('RNShopApproveNew', { user: 'owner' });
    server.fail(ORDER, { msg: '请稍后再试' });
    await press('立即支付');
    server.reply(ORDER, bill);
    await press('立即支付');
    // The three orders are the 403, the refusal and the one that succeeded.
    expect(server.requests(ORDER)).toHaveLength(3);
    expect(pushes()).toMatchObject([
      { name: 'OrderPay', params: { orderId: 'o1', billId: 'b1', needGo: true } },
    ]);
  });
});

test('a shop plan that was left unpaid is not ordered again, and one that is paid is opened', async () => {
  // Read afresh on each call, so the count shows the server's records at that moment.
  const orders = () => server.world.buyers.orders.all.filter(({ payBy }) => payBy);
  await open('RNShopApproveNew', { user: 'owner' });
  async function payAndLeave() {
    await pressAll('立即支付', '返回', '确认离开');
    await advance(1000);
  }
  await payAndLeave();
  await payAndLeave();
  // Two rounds of ordering and leaving give one order, and the user is back on the plan screen
  // each time.
  expect([stack(), orders().length]).toEqual([['RNShopApproveNew'], 1]);

  // The bill is paid on the server without the screen being told. The next press has to find that
  // out and open the order instead of the payment page.
  server.world.bills.pay(orders()[0]?.bill_id);
  await press('立即支付');
  expect([lastPush()?.name, orders().length]).toEqual(['OrderDetail', 1]);
});

test.each(['RNNameApprove', 'RNNameApproveNew', 'RNShopApproveNew'] as const)(
  '%s does not order again what was ordered without a reply',
  async (route) => {
    await open(route, { user: 'owner' });
    // The request is passed on first, so the server does make the order; the error then hides that
    // from the app. A retry that simply posted again would make a second order.
    const end = server.respond(ORDER, async (_request, passOn) => {
      await passOn();
      throw new TypeError('Network request failed');
    });
    await press('立即支付');
    end();
    await press('立即支付');
    expect(server.requests(ORDER)).toHaveLength(1);
    expect(texts()).toContain('微信支付');
  },
);

test('a real-name fee that was found again, and is paid by now, is not asked for once more', async () => {
  await open('RNNameApprove', { user: 'owner' });
  const loseReply = async (_request: unknown, passOn: () => Promise<unknown>) => {
    await passOn();
    throw new TypeError('Network request failed');
  };
  const end = server.respond(ORDER, loseReply);
  await press('立即支付');
  end();
  let reads = 0;
  server.respond('GET /mall/user/order/detail', (_request, passOn) => {
    reads += 1;
    // The second read of the order loses its reply, so the app cannot yet know its state. The bill
    // is paid after that, and the third read must lead to the success screen without offering a
    // way to pay.
    return reads === 2 ? loseReply(_request, passOn) : passOn();
  });
  await press('立即支付');
  server.world.bills.pay(server.world.buyers.orders.all.find(({ payBy }) => payBy)?.bill_id);
  await press('立即支付');
  expect([reads, texts().includes('微信支付'), lastPush()?.name]).toEqual([3, false, 'OrderSuccess']);
});

// Each route is paired with the request that carries the chosen skus: the real-name screen sends a
// check before it orders, the shop screen orders directly.
describe.each([
  ['RNNameApproveNew', CHECK],
  ['RNShopApproveNew', ORDER],
] as const)('%s', (route, request) => {
  // Type 3 is neither 1 nor 2, so this plan gets no card and must not be chosen, although it
  // stands first in the list.
  const hidden = { _id: 'x', type: 3, param: 'hidden' };

  test('starts on the first plan that has a card', async () => {
    // Plan a has its type as the string '2', which must count like the number. Its param decodes
    // to {a}, the value expected in the request.
    server.reply(PLANS[route], [
      hidden,
      { _id: 'a', type: '2', tip: '划算', param: '%7Ba%7D' },
      { _id: 'b', type: 1 },
    ]);
    await open(route);
    expect(texts()).toContain('划算');
    await press('立即支付');
    expect(server.bodies(request)).toEqual([{ skus: '{a}' }]);
  });

  test('keeps the plan that it orders until the order is made', async () => {
    server.reply(PLANS[route], [
      { _id: 'a', type: 1, param: '%7Ba%7D' },
      { _id: 'b', type: 2, param: '%7Bb%7D' },
    ]);
    await open(route);
    const release = server.hold(request);
    await press('立即支付');
    // The 1 picks the second matching card. While the request is held the first radio must stay
    // checked, or the screen would show another plan than the one being ordered.
    await press(/认证服务费：/, 1);
    expect(screen.getAllByRole('radio')[0]).toBeChecked();
    release();
    await settle();
  });

  test('orders nothing without such a plan', async () => {
    // With the hidden plan alone, nothing is selected and the pay button has nothing to send.
    server.reply(PLANS[route], [hidden]);
    await open(route);
    await press('立即支付');
    expect(server.requests(request)).toEqual([]);
  });
});
