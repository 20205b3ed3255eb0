/*
 * Turns what the layer sends to the chat into messages of one shared conversation. Products,
 * cards, offers and payments are each reduced to a kind, a text and at times a note or an order,
 * and then posted. Group calls do nothing, and the blacklist calls give fixed answers.
 */
import type { HXUtilsModule, ReceiptMessage } from '@/app/host/modules/messaging';
import { parseRecord } from '@/app/json';
import { requestMessage, transferMessage } from '../Conversation';
import type { HostCore } from '../HostCore';
import { always, ignore } from './answers';

/**
 * Looked up by the text of the success value, so the number -1 finds "-1" and the boolean false
 * finds "false".
 */
const TRANSFER_STATES = { '0': '支付中', '1': '已转账', '-1': '未支付', false: '待确认' };

function nameOf({ title, name, nickname }: { title?: string; name?: string; nickname?: string }) {
  // Only null and undefined fall through, so an empty title still wins over a name.
  return title ?? name ?? nickname ?? '';
}

export function createHXUtils({ conversation }: HostCore): HXUtilsModule {
  return {
    async deleteConversation() {
      conversation.messages.set([]);
      return 'YES';
    },
    isInBlackList: always('NO'),
    addUserToBlackList: always('YES'),
    createGroup: ignore,
    joinGroup: ignore,

    sendProducts(works) {
      for (const work of works) conversation.post({ kind: '作品', text: nameOf(work) });
    },
    sendUser: (card, note) => conversation.post({ kind: '名片', text: nameOf(card), note }),
    sendSpecialtattoo: (offer, note) => conversation.post({ kind: '特价纹身', text: nameOf(offer), note }),
    sendRecruitApprenticeMessage(learnerJson, admissionJson) {
      const text = nameOf(parseRecord(admissionJson));
      conversation.post({ kind: '招生', text, note: `发给 ${nameOf(parseRecord(learnerJson))}` });
    },

    sendPay({ _id: order_id, price: amount, remark, success }) {
      conversation.post(transferMessage({ order_id, amount, remark }, TRANSFER_STATES[`${success}`]));
    },
    sendReceiptMessage: (json) => conversation.post(requestMessage(parseRecord<ReceiptMessage>(json))),
    changeReceiptMessage(orderId) {
      const request = conversation.ofOrder(orderId);
      // Posts a copy with the new state and leaves the found message untouched; an unknown order,
      // or a message without one, is passed over.
      if (request?.order) conversation.post({ ...request, order: { ...request.order, state: '已付款' } });
    },
  };
}
