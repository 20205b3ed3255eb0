import { postPersonalActionAPI } from '@/app/api/statistics';
import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, requestListedPage, type Listed } from '@/app/http/paging';
import type { OrderBill, PayChannel, PayCharge } from '@/app/records/bill';
import type { Id } from '@/app/records/common';
import type { ChatRoom } from './cardApi';
import type { ChatMessage, ChatUserCheck, MessageExt, ReceiptOrder, TransferOrder } from './types';

const TRANSFER_ORDER = 'new/hx/transferAccount/order';

/** Newest first. With a `timestamp`, the messages before that time. */
export const getChatMessagesAPI = (
  senderId: Id,
  receiverId: Id,
  timestamp?: ChatMessage['timestamp'],
  limit = PAGE_SIZE,
  { isQuiet = false } = {},
) =>
  appHttp.get<Listed<ChatMessage>>('new/chat/data/list', {
    params: { senderId, receiverId, limit, timestamp: timestamp || undefined },
    isQuiet,
  });

/** `kind` is one of `MessageKind`. The reply's list holds the stored message. */
export const sendMessageAPI = (targetId: Id, kind: number, content: string, ext: MessageExt) =>
  appHttp.put<Listed<ChatMessage>>('new/chat/data/send', {
    data: { targetId, message_type: kind, content, ext: JSON.stringify(ext) },
  });

export const deleteChatMessageAPI = (_id?: string) =>
  appHttp.delete('new/chat/single/data', { params: { _id } });

/** A server may send fewer than `limit`, so a further page follows on `PAGE_SIZE` rooms already. */
export const getChatConversationListAPI = (index = 0, limit = PAGE_SIZE) =>
  requestListedPage<ChatRoom>('new/chat/room/list', { index, limit });

export const deleteChatConversationAPI = (targetId: Id) =>
  appHttp.delete('new/chat/data/clean', { params: { targetId } });

export const checkUserAPI = (userId: Id) =>
  appHttp.get<ChatUserCheck>('new/hxMsg/send/message/userInfo/check', { params: { userId } });

export const reportClickWxAPI = (action: 'clickWx', userId: Id | undefined, wxNum: string) =>
  postPersonalActionAPI(userId, action, wxNum);

/** Orders a transfer of `amount` yuan to that user. */
export const postOrderAPI = (userId: Id | undefined, amount: string, remark: string) =>
  appHttp.post<OrderBill>(TRANSFER_ORDER, { data: { userId, amount, remark } });

export const getOrderAPI = (_id: string) => appHttp.get<TransferOrder>(TRANSFER_ORDER, { params: { _id } });

/** Charges the bill of a transfer, and that of a request for money too. */
export const getChargeAPI = (_id: string, channel: PayChannel) =>
  appHttp.get<PayCharge>('new/hx/transferAccount/pay/charge', { params: { _id, channel } });

export { getUsersOrderPollOrderSuccessAPI as pollOrderSuccessAPI } from '@/app/api/specialOrders';

/** Asks that user for `amount` yuan. */
export const createOrderAPI = (userId: Id | undefined, amount: string, remark: string) =>
  appHttp.put<{ order_id?: string; status?: number }>('new/admin/sign/orderAccount/create', {
    data: { userId, amount, remark },
  });

export const getOrderDetailAPI = (_id: string) =>
  appHttp.get<ReceiptOrder>('new/admin/sign/orderAccount/info', { params: { _id } });
