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
    return appHttp.get('/new/users/order/pollOrderSuccess', { params: { _id } });
  }

  override _goPaySucceed() {
    reports.push('paid');
  }

  override onUnpaid(outcome: UnpaidOutcome) {
    reports.push(outcome);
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
  expect(server.requests(CHARGE)).toMatchObject([{ query: { _id: bill_id, channel: 'alipay' } }]);
  expect([reports, server.world.bills.get(bill_id).status]).toEqual([[report], status]);
});

test('one attempt at a time, freed by a refused charge and by an unpaid answer', async () => {
  const answer = slowHost();
  const order = await offer();
  const mend = server.fail(CHARGE, { msg: '渠道维护中' });
  await press('微信支付');
  mend();

  const release = server.hold(CHARGE);
  await pressAll('微信支付', '支付宝支付');
  release();
  await settle();
  await offer(order);
  await press('微信支付');
  expect([toasts(), server.requests(CHARGE).length]).toEqual([['渠道维护中'], 2]);

  await answer('0');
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
    await press('微信支付');
    await answer('1');
    expect(reports).toEqual(['paid', 'paid']);
  },
);
