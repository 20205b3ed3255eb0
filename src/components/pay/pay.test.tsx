import { createRef } from 'react';
import {
  advance,
  host,
  hostCalls,
  launch,
  press,
  pressAll,
  server,
  settle,
  show,
  texts,
  toasts,
} from '@sandbox/testing';
import { getUsersOrderPollOrderSuccessAPI } from '@/app/api/specialOrders';
import { appHttp } from '@/app/http/clients';
import type { OrderBill, PayChannel, PayCharge } from '@/app/records/bill';
import { PayDialogBase } from './PayDialogBase';
import type { UnpaidOutcome } from './PayFlow';

const CHARGE = 'GET /new/pay/native/charge';
const CHECK = 'GET /new/users/order/pollOrderSuccess';

let reports: string[];

/** Stays on the check panel whatever the host answers. */
class TestDialog extends PayDialogBase {
  override _getCharge(_id: string, channel: PayChannel) {
    return appHttp.get<PayCharge>('/new/pay/native/charge', { params: { _id, channel } });
  }

  override requestCheck(_id: string) {
    return getUsersOrderPollOrderSuccessAPI(_id);
  }

  override _goPaySucceed() {
    reports.push('paid');
  }

  override onUnpaid(outcome: UnpaidOutcome) {
    reports.push(outcome);
  }

  override onEarlierOutcome({ order_id }: OrderBill, isPaid: boolean) {
    reports.push(`${order_id} ${isPaid ? 'paid' : 'unpaid'}`);
  }

  override _goOrderDetail() {
    reports.push('closed');
    this.hide();
  }
}

const dialog = createRef<TestDialog>();

async function offer(order: OrderBill = server.world.bills.open({ subject: '色料', yuan: 68 })) {
  await show(<TestDialog ref={dialog} {...order} />);
  dialog.current?.show();
  await settle();
  return order;
}

/** The host answers a payment only when the test says so. */
function slowHost() {
  const waiting: ((answer: string) => void)[] = [];
  host.answer('Pay.toPayClient', () => new Promise((resolve) => waiting.push(resolve)));
  return async (answer: string) => {
    waiting.shift()?.(answer);
    await settle();
  };
}

beforeEach(async () => {
  reports = [];
  await launch();
});

test.each([
  ['确认支付', 'paid', 'paid'],
  ['取消', 'cancelled', 'open'],
  ['模拟失败', 'failed', 'open'],
])('the cashier’s %s is reported as %s', async (choice, report, status) => {
  const { bill_id } = await offer();
  await pressAll('支付宝支付', choice);
  await advance(5000);
  expect(server.requests(CHARGE)).toMatchObject([{ query: { _id: bill_id, channel: 'alipay' } }]);
  expect([reports, server.world.bills.get(bill_id).status]).toEqual([[report], status]);
});

test('one attempt at a time, freed by a refused charge and by an unpaid answer', async () => {
  const answer = slowHost();
  const order = await offer();
  for (const msg of ['', '渠道维护中']) {
    const mend = server.fail(CHARGE, { msg });
    await press('微信支付');
    mend();
  }

  const release = server.hold(CHARGE);
  await pressAll('微信支付', '支付宝支付');
  release();
  await settle();
  expect([toasts(), server.requests(CHARGE).length]).toEqual([['渠道维护中'], 3]);

  await answer('0');
  await offer(order);
  await press('微信支付');
  expect(hostCalls('Pay.toPayClient')).toHaveLength(2);
});

test('nothing is charged without a bill, and nothing is handed over without a charge', async () => {
  await offer({ order_id: '1' });
  await press('微信支付');
  expect(server.requests(CHARGE)).toEqual([]);

  server.reply(CHARGE, null);
  await offer();
  await press('微信支付');
  expect([hostCalls('Pay.toPayClient'), toasts().length]).toEqual([[], 2]);
});

test.each([
  ['the panel was closed', () => press('关闭')],
  ['the screen has gone', () => show(<></>)],
])('a charge that arrives after %s stays with the layer', async (_when, leave) => {
  await offer();
  const release = server.hold(CHARGE);
  await press('微信支付');
  await leave();
  release();
  await advance(0);
  expect(hostCalls('Pay.toPayClient')).toEqual([]);
});

test('a host that never answers bars neither the query, the close mark nor the next attempt', async () => {
  const answer = slowHost();
  const order = await offer();
  const release = server.hold(CHECK);
  await pressAll('微信支付', '已支付', '正在查询，请稍等');
  release();
  await settle();
  expect(server.requests(CHECK)).toMatchObject([{ query: { _id: order.order_id } }]);
  expect(toasts()).toEqual(['还未接到第三方通知，请重试！']);

  await press('关闭');
  await offer(order);
  await press('微信支付');
  // The first attempt's answer says nothing about the second.
  await answer('0');
  expect([reports, hostCalls('Pay.toPayClient').length]).toEqual([['closed'], 2]);
});

test.each(['1', '0'])(
  'after a confirmed query the host’s "%s" reports nothing more, and a new order starts afresh',
  async (late) => {
    const answer = slowHost();
    await offer();
    server.reply(CHECK);
    await pressAll('微信支付', '已支付');
    await answer(late);
    server.fail(CHECK);
    await pressAll('已支付', '关闭');
    expect([reports, toasts(), texts()]).toEqual([['paid'], [], []]);

    await offer();
    server.reply(CHECK);
    await press('微信支付');
    await answer('1');
    expect(reports).toEqual(['paid', 'paid']);
  },
);

test.each([
  ['of the same order', '已扣款，返回“取消”', (order: OrderBill) => offer(order), 'paid'],
  ['of the same order', '已扣款，没有返回', (order: OrderBill) => offer(order), 'paid'],
  ['of a newer order', '已扣款，没有返回', () => offer(), 'earlier paid'],
])('the next charge %s reveals a payment (%s)', async (_which, choice, offerNext, report) => {
  const { order_id, bill_id } = server.world.bills.open({ subject: '色料', yuan: 68, order_id: 'earlier' });
  await offer({ order_id, bill_id });
  await pressAll('微信支付', choice, '关闭');
  await advance(3000);
  await offerNext({ order_id, bill_id });
  reports = [];
  await press('微信支付');
  expect([reports, toasts(), hostCalls('Pay.toPayClient').length]).toEqual([[report], [], 1]);
});

test('a payment reveals itself also after a newer order was cancelled', async () => {
  host.answer('Pay.toPayClient', '0');
  const { order_id, bill_id } = await offer();
  await press('微信支付');
  await offer();
  await press('微信支付');
  server.world.bills.pay(bill_id);
  await offer();
  await press('微信支付');
  expect(reports).toEqual(['cancelled', 'cancelled', `${order_id} paid`]);
});

test('after a refused charge the server is asked once, unless the network has failed', async () => {
  const { order_id } = await offer();
  server.world.bills.close(order_id);
  await press('微信支付');
  server.goOffline(CHARGE);
  await press('微信支付');
  expect([server.requests(CHECK).length, toasts()]).toEqual([1, ['订单已关闭', expect.any(String)]]);
});

const QUERYING = '正在查询，请稍等';

test.each([
  ['the server knows', 4, () => advance(3000)],
  ['5 seconds have passed', 5, () => advance(5000)],
  ['the user closes the panel', 2, () => press('关闭')],
])('after the host’s "1" the server is asked each second until %s', async (when, queries, end) => {
  const answer = slowHost();
  const { bill_id } = await offer();
  await press('微信支付');
  await answer('1');
  await advance(1000);
  if (when === 'the server knows') setTimeout(() => server.world.bills.pay(bill_id), 1500);
  await press(QUERYING);
  expect([reports, toasts()]).toEqual([[], []]);
  await end();
  await advance(3000);
  expect([reports, toasts(), server.requests(CHECK).length]).toEqual([['paid'], [], queries]);
});

test('an earlier order’s payment holds up the newer one, and is never taken for it', async () => {
  const answer = slowHost();
  const earlier = await offer();
  await pressAll('微信支付', '关闭');
  await offer();
  const release = server.hold(CHARGE);
  await press('支付宝支付');
  await answer('1');
  release();
  await settle();
  await pressAll(QUERYING);
  dialog.current?.show();
  await settle();
  expect([hostCalls('Pay.toPayClient').length, texts()]).toEqual([1, expect.arrayContaining([QUERYING])]);
  await advance(5000);
  expect(reports).toEqual(['closed', `${earlier.order_id} paid`]);
});

test('a payment that is with the host opens on the check panel, until that is closed', async () => {
  slowHost();
  await offer();
  await press('微信支付');
  dialog.current?.hide();
  dialog.current?.show();
  await settle();
  expect(texts()).toContain('已支付');
  await press('关闭');
  dialog.current?.show();
  await settle();
  await press('微信支付');
  expect(hostCalls('Pay.toPayClient')).toHaveLength(2);

  await offer();
  expect(texts()).toContain('支付宝支付');
});

test.each([
  ['<!DOCTYPE html><html>登录 Wi-Fi</html>', [], ['还未接到第三方通知，请重试！']],
  ['', ['paid'], []],
  ['success', ['paid'], []],
])('the query’s success with the body %p', async (body, outcome, told) => {
  slowHost();
  await offer();
  await press('微信支付');
  server.respond(CHECK, () => new Response(body));
  await press('已支付');
  expect([reports, toasts()]).toEqual([outcome, told]);
});
