import { ids } from '@sandbox/seed/ids';
import {
  advance,
  host,
  hostCalls,
  open,
  press,
  pressAll,
  pressTwice,
  server,
  settle,
  stack,
  texts,
  toasts,
  type,
} from '@sandbox/testing';

const ORDER = 'POST /new/hx/transferAccount/order';
const CHARGE = 'GET /new/hx/transferAccount/pay/charge';
const POLL = 'GET /new/users/order/pollOrderSuccess';

const steps = () =>
  hostCalls('HXUtils.sendPay').map(([message]) => (message as { success: unknown }).success);

/** The host's cashier stays open until the answered function gives its result. */
function holdCashier() {
  let answer = (_result: string) => {};
  host.answer('Pay.toPayClient', () => new Promise((resolve) => (answer = resolve)));
  return async (result: string) => {
    answer(result);
    await settle();
  };
}

async function pressWhileHeld(button: string, request: string, meanwhile?: () => Promise<void>) {
  const release = server.hold(request);
  await pressTwice(button);
  await meanwhile?.();
  release();
  await settle();
}

describe('a transfer', () => {
  async function startAlipay() {
    await open('ChatPay', { platform: 'ios' });
    const answer = holdCashier();
    await type('转账金额', '8');
    await pressAll('转 账', '使用支付宝支付', '确认');
    return answer;
  }

  test('is ordered and charged once, and the chat learns what was ordered', async () => {
    await open('ChatPay');
    host.answer('Pay.toPayClient', '1');
    await type('转账金额', '0.00');
    await press('转 账');
    expect(toasts()).toEqual(['请输入有效的金额！！！']);

    await type('转账金额', '12.50');
    await pressWhileHeld('转 账', ORDER, () => type('转账金额', '999'));
    await press('转 账');
    await pressWhileHeld('确认', CHARGE);
    await advance(5000);
    expect(server.bodies(ORDER)).toEqual([{ userId: ids.users.tattooist, amount: '12.50', remark: '' }]);
    expect(server.requests(CHARGE)).toHaveLength(1);
    const message = {
      _id: server.world.bills.all.at(-1)?.order_id,
      userId: ids.users.tattooist,
      price: '12.50',
    };
    expect(hostCalls('HXUtils.sendPay').flat()).toEqual([
      { ...message, remark: '', success: '0' },
      { ...message, remark: '', success: '1' },
    ]);
    expect(stack()).toEqual([]);
  });

  test('whose payment got no answer is asked about, and ordered again only after that', async () => {
    await open('ChatPay');
    await type('转账金额', '8');
    await pressAll('转 账', '确认', '已扣款，没有返回', '转 账');
    expect([texts(), server.requests(ORDER).length]).toEqual([expect.arrayContaining(['你已完成支付？']), 1]);

    await pressAll('关闭', '转 账');
    expect(server.requests(ORDER)).toHaveLength(2);
    await advance(3000);
    await press('确认');
    expect([hostCalls('Pay.toPayClient').length, steps(), stack()]).toEqual([1, ['0', false, '1'], []]);
  });

  test.each(['1', '0'])('confirmed by the server ignores the late answer %s', async (late) => {
    const answer = await startAlipay();
    server.reply(POLL);
    await press('已支付');
    await answer(late);
    expect([steps(), toasts()]).toEqual([['0', '1'], []]);
    expect(hostCalls('navigator.getBack')).toHaveLength(1);
  });

  test('keeps the after-pay panel after a failure, and tells when it is closed', async () => {
    const answer = await startAlipay();
    await answer('-1');
    await pressAll('已支付', '关闭');
    expect(toasts()).toEqual(['支付失败，请重新支付', '还未接到第三方通知，请重试！']);
    expect([steps(), stack()]).toEqual([['0', '-1', false], ['ChatPay']]);
  });

  test.each(['1', '-1'])('that ends with %s after its screen has gone is told as its own', async (result) => {
    const answer = await startAlipay();
    const _id = server.world.bills.all.at(-1)?.order_id;
    host.closeAll();
    await open('ChatReceiptDetail');
    await answer(result);
    await advance(5000);
    expect(hostCalls('HXUtils.sendPay').at(-1)).toMatchObject([{ _id, price: '8', success: result }]);
    expect([hostCalls('HXUtils.changeReceiptMessage'), stack()]).toEqual([[], ['ChatReceiptDetail']]);
  });

  test.each([
    ['1', [], '1', []],
    ['0', [], '-1', ['ChatPay']],
    ['1', ['确认'], '1', ['ChatPay']],
  ])('answered %s after a new order and %j is told as its own', async (late, taps, success, left) => {
    const answer = await startAlipay();
    const _id = server.world.bills.all.at(-1)?.order_id;
    holdCashier();
    await press('关闭');
    await type('转账金额', '9');
    await pressAll('转 账', ...taps);
    await answer(late);
    await advance(5000);
    expect(hostCalls('HXUtils.sendPay').at(-1)).toMatchObject([{ _id, price: '8', success }]);
    expect(stack()).toEqual(left);
  });

  test.each([
    ['1', '0'],
    ['0', '1'],
  ])(
    'is left once either of two orders is paid, and the other one cancelled (%s, %s)',
    async (...results) => {
      const earlier = await startAlipay();
      await press('关闭');
      const newer = holdCashier();
      await type('转账金额', '9');
      await pressAll('转 账', '确认');
      const answers = results[0] === '1' ? [earlier, newer] : [newer, earlier];
      await answers[0]?.(results[0]);
      await advance(5000);
      expect(stack()).toEqual(['ChatPay']);
      await answers[1]?.(results[1]);
      await advance(5000);
      expect(stack()).toEqual([]);
    },
  );

  test('opens no cashier over a page that came on top meanwhile', async () => {
    await open('ChatPay');
    await type('转账金额', '8');
    await press('转 账');
    await pressWhileHeld('确认', CHARGE, () => open('AboutUs'));
    expect([stack(), hostCalls('Pay.toPayClient')]).toEqual([['ChatPay', 'AboutUs'], []]);

    await press('返回');
    await pressAll('确认', '取消');
    expect([toasts(), steps()]).toEqual([['支付取消'], ['0', '-1']]);
  });

  test('keeps its remark when a change is cancelled', async () => {
    await open('ChatPay');
    await press('添加转账说明');
    await type('收款方可见，最多10个字', '定金');
    await pressAll('确定', '修改');
    await type('收款方可见，最多10个字', '尾款');
    await press('取消');
    expect(texts()).toContain('定金');
  });
});

test.each(['已扣款，没有返回', '已扣款，返回“取消”'])(
  'a transfer and a request that were paid (%s) show as paid, although their pages were left',
  async (choice) => {
    await open('ChatPay');
    await type('转账金额', '8');
    await pressAll('转 账', '确认', choice, '返回');
    await open('ChatReceiptDetail');
    await pressAll('立即付款', '微信支付', choice, '返回');
    await advance(6000);
    expect([steps().at(-1), hostCalls('HXUtils.changeReceiptMessage').length]).toEqual(['1', 1]);
  },
);

test.each([
  ['the same user', undefined, ['0', false], 1],
  ['the next user, whose chat it is not', { userId: '7' }, ['0'], 0],
])('a transfer that was left unpaid is no longer on its way for %s', async (_, userInfo, told, queries) => {
  await open('ChatPay');
  holdCashier();
  await type('转账金额', '8');
  await pressAll('转 账', '确认');
  host.closeAll();
  if (userInfo) await host.setState({ userInfo });
  await advance(6000);
  expect([steps(), server.requests(POLL).length]).toEqual([told, queries]);
});

test('a request that is paid after its page has gone is marked as paid, and nothing closes', async () => {
  await open('ChatReceiptDetail');
  const answer = holdCashier();
  await pressAll('立即付款', '支付宝支付');
  host.closeAll();
  await open('ChatPay');
  await answer('1');
  await advance(5000);
  expect([hostCalls('HXUtils.changeReceiptMessage'), steps(), stack()]).toEqual([
    [[expect.any(String)]],
    [],
    ['ChatPay'],
  ]);
});

test('a request that was paid although the host called it cancelled is marked at the next try', async () => {
  await open('ChatReceiptDetail');
  await pressAll('立即付款', '微信支付', '已扣款，返回“取消”');
  await advance(3000);
  await pressAll('立即付款', '微信支付');
  expect([hostCalls('HXUtils.changeReceiptMessage').length, stack(), toasts()]).toEqual([
    1,
    [],
    ['支付取消'],
  ]);
});

test('a payment is told for its own order alone, whatever else is open beneath', async () => {
  server.reply('GET /new/admin/sign/orderAccount/info', { bill_id: 'b', pay: 1 });
  server.reply(CHARGE, {});
  server.reply(POLL);
  await open('ChatPay');
  await open('ChatReceiptDetail', { params: { orderId: 'r1' } });
  await open('ChatReceiptDetail', { params: { orderId: 'r2' } });
  host.answer('Pay.toPayClient', '1');
  await press('立即付款');
  await press('微信支付');
  await advance(1000);
  expect([hostCalls('HXUtils.changeReceiptMessage'), steps(), stack()]).toEqual([
    [['r2']],
    [],
    ['ChatPay', 'ChatReceiptDetail'],
  ]);
});

test('a request for money needs a reason, and goes out once', async () => {
  const CREATE = 'PUT /new/admin/sign/orderAccount/create';
  server.reply(CREATE, { status: 3, order_id: 'r1' });
  await open('ChatReceipt', { params: { userId: '5' } });
  await type('输入金额（元）', '30.');
  await press('确认收款');
  await type('填写信息', '补色');
  await pressWhileHeld('确认收款', CREATE);
  expect(server.requests(CREATE)).toHaveLength(1);
  expect(hostCalls('HXUtils.sendReceiptMessage')).toEqual([
    ['{"userId":"5","amount":"30.","remark":"补色","order_id":"r1","status":3}'],
  ]);
});

test('collecting from a customer takes only an amount, and shares one order', async () => {
  const CREATE = 'POST /new/admin/wx/transferAccount/create';
  server.reply(CREATE, { _id: 'c1' });
  await open('CollectMoney');
  await type('输入收款理由', '定金');
  const refused = ['', '  ', 'abc', '0', '-5', '1e3', '1.2.3'];
  for (const amount of refused) {
    await type('输入金额（元）', amount);
    await press('发起收款');
  }
  expect(toasts()).toEqual(refused.map(() => '请输入金额'));

  await type('输入金额（元）', '66.6');
  await pressWhileHeld('发起收款', CREATE);
  expect(server.bodies(CREATE)).toEqual([{ amount: '66.6', remark: '定金' }]);
  expect(hostCalls('UMSocial.shareWeiXin').flat()).toMatchObject([
    { desc: '您需要支付66.6元', link_url: expect.stringMatching(/\/n\/collectMoney#\/c1$/) },
  ]);
});
