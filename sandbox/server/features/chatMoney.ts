/*
 * Handles money sent or requested in a chat, each as an order tied to a bill. Both kinds go
 * through place, which opens the bill and stores the order; when the bill is paid, its onPaid
 * callback stamps the order and moves the sum between the two wallets. An order therefore counts
 * as paid exactly when it has a payTime. The read routes reach orders through ownOrder, which
 * admits just the two parties.
 */
import { RECEIPT_PAID, type ReceiptOrder, type TransferOrder } from '@/features/chat/types';
import { SEEDED_RECEIPT, SEEDED_TRANSFER } from '../../seed/chatOrders';
import { Table } from '../../seed/Table';
import { hoursAgo, now } from '../../seed/time';
import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';

interface Terms {
  order_id?: string;
  payerId: string;
  payeeId: string;
  amount: string;
  remark: string;
}

interface Order extends Terms {
  order_id: string;
  bill_id: string;
  created: string;
  payTime?: string;
}

const WAITING = 0;

function moneyOf({ fields: { amount = '', remark = '' } }: Call) {
  // The text must be digits with at most two decimals: "12.5" passes, while "1.234", "-5" and a
  // missing amount fail. "0.00" fits the pattern and is caught by the zero test.
  if (!/^\d+(\.\d{1,2})?$/.test(amount) || Number(amount) === 0) refuse(400, '金额有误');
  return { amount, remark };
}

/** Transfers and requests for money. */
export function chatMoney({ api, world }: Backend) {
  const orders = new Table<Order>('订单', 'order_id', []);

  function place(subject: string, terms: Terms, created = now()) {
    const bill = world.bills.open({
      subject,
      yuan: terms.amount,
      order_id: terms.order_id,
      // Looks the order up at payment time, so the order must be in the table before its bill is
      // paid.
      onPaid({ order_id }) {
        orders.get(order_id).payTime = now();
        world.wallets.transfer(terms.payerId, terms.payeeId, Number(terms.amount), created);
      },
    });
    // The bill is spread after the terms, so its order_id replaces the optional one.
    orders.add({ ...terms, ...bill, created });
    return bill;
  }

  function ownOrder({ user, fields }: Call) {
    const order = orders.get(fields._id);
    if (![order.payerId, order.payeeId].includes(user.userId)) refuse(403, '无权查看该订单');
    return order;
  }

  const partnerId = ({ fields }: Call) => world.users.get(fields.userId).userId;

  // Settles the seeded transfer at once, while the seeded request below stays waiting.
  world.bills.pay(place('转账', SEEDED_TRANSFER, hoursAgo(50)).bill_id);
  place('收款', SEEDED_RECEIPT, hoursAgo(2));

  api.post('/new/hx/transferAccount/order', (call) =>
    place('转账', { ...moneyOf(call), payerId: call.user.userId, payeeId: partnerId(call) }),
  );

  api.get('/new/hx/transferAccount/order', (call): TransferOrder => {
    const { payeeId, amount, remark, created } = ownOrder(call);
    return { toUserId: payeeId, commodityInfo: { amount, remark }, created };
  });

  api.put('/new/admin/sign/orderAccount/create', (call) => {
    // The roles are the reverse of a transfer: the caller receives and the partner pays.
    const terms = { ...moneyOf(call), payerId: partnerId(call), payeeId: call.user.userId };
    return { order_id: place('收款', terms).order_id, status: WAITING };
  });

  api.get('/new/admin/sign/orderAccount/info', (call): ReceiptOrder => {
    const { bill_id, payerId, amount, remark, created, payTime } = ownOrder(call);
    // Is 1 just for the payer of an unpaid order; the payee, or a payer who has paid, gets 0.
    const pay = Number(!payTime && payerId === call.user.userId);
    return {
      bill_id,
      status: payTime ? RECEIPT_PAID : WAITING,
      pay,
      amount,
      remark,
      createdTime: created,
      payTime,
    };
  });

  api.post('/new/admin/wx/transferAccount/create', (call) => {
    const { amount, remark } = moneyOf(call);
    // Opens a bare bill with no order behind it, so the order routes above cannot find it.
    return { _id: world.bills.open({ subject: `${call.user.nickname}：${remark}`, yuan: amount }).order_id };
  });
}
