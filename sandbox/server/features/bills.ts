import type { Call } from '../Call';
import type { Backend } from '../Endpoints';
import { refuse } from '../refuse';

/** The provider's notice reaches the servers only some time after the cashier has answered. */
const NOTICE_DELAY_MS = 3000;

/** Charges and paid queries of every kind of order, and the notice that a payment at the stand-in cashier leads to. */
export function bills({ api, market, world }: Backend) {
  function charge({ fields: { _id, channel } }: Call) {
    const bill = world.bills.getOpen(_id);
    bill.channel = channel;
    return { bill_id: bill.bill_id, channel, subject: bill.subject, yuan: bill.yuan };
  }

  function requirePaid({ fields }: Call) {
    if (world.bills.ofOrder(fields._id)?.status !== 'paid') refuse(400, '还未接到第三方通知，请重试！');
  }

  function settleFree({ fields }: Call) {
    if (Number(world.bills.get(fields._id).yuan) > 0) refuse(400, '订单尚未支付');
    world.bills.pay(fields._id);
  }

  api.get('/new/pay/native/charge', charge);
  api.get('/new/specialtattoo/pay/charge', charge);
  api.get('/new/hx/transferAccount/pay/charge', charge);
  api.get('/new/users/order/pollOrderSuccess', requirePaid);

  market.get('/pay/native/charge', charge);
  market.get('/pay/noCharge', settleFree);
  market.get('/user/poll_order_success', requirePaid);
  market.get('/mall/sticker/pay/charge', charge);
  market.get('/mall/sticker/pay/noCharge', settleFree);
  market.get('/mall/sticker/user/poll_order_success', requirePaid);

  api.post('/cashier/paid', ({ fields }) => {
    const bill = world.bills.getOpen(fields.bill_id);
    setTimeout(() => bill.status === 'open' && world.bills.pay(bill.bill_id), NOTICE_DELAY_MS);
  });
}
