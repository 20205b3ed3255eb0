import { Watched } from '@/app/Watched';
import { SEEDED_RECEIPT, SEEDED_TRANSFER } from '../seed/chatOrders';

/** Something that the messaging engine was handed. */
export interface EngineMessage {
  kind: string;
  text: string;
  note?: string;
  /** Of a transfer or a request for money, with the route that shows it. */
  order?: { id?: string; route: 'ChatPayDetail' | 'ChatReceiptDetail'; state: string };
}

interface Money {
  order_id?: string;
  amount?: string;
  remark?: string;
}

export const transferMessage = (
  { order_id: id, amount = '', remark }: Money,
  state: string,
): EngineMessage => ({
  kind: '转账',
  text: `¥${amount}`,
  note: remark,
  order: { id, route: 'ChatPayDetail', state },
});

export const requestMessage = ({ order_id: id, amount = '', remark }: Money): EngineMessage => ({
  kind: '收款',
  text: `¥${amount}`,
  note: remark,
  order: { id, route: 'ChatReceiptDetail', state: '待付款' },
});

/** The one conversation of the stand-in messaging engine. */
export class Conversation {
  /** Oldest first. */
  readonly messages = new Watched([
    transferMessage(SEEDED_TRANSFER, '已转账'),
    requestMessage(SEEDED_RECEIPT),
  ]);

  /** A message about an order takes the place of the earlier one. */
  post(message: EngineMessage) {
    const held = this.messages.get();
    const earlier = message.order && this.ofOrder(message.order.id);
    this.messages.set(earlier ? held.map((one) => (one === earlier ? message : one)) : [...held, message]);
  }

  ofOrder(orderId: string | undefined) {
    return this.messages.get().find(({ order }) => order && order.id === orderId);
  }
}
