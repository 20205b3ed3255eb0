/*
 * Says who opens the chat screens and with what, and works out whom a persona is talking to. The
 * entries share their persona through byFan and byTattooist, and those that need a partner call
 * chatPartnerFor once the origin is known, since it reads the other persona's host state for that
 * origin.
 */
import type { chatRoutes } from '@/features/chat/routes';
import type { ChatPartner } from '@/features/chat/types';
import { SEEDED_RECEIPT, SEEDED_TRANSFER } from '../seed/chatOrders';
import { hostStateFor } from '../seed/hostState';
import { ids } from '../seed/ids';
import type { Examples } from './example';

/** In the host's chat, the fan and the tattooist talk to each other. */
export function chatPartnerFor(viewer: 'fan' | 'tattooist', origin: string): ChatPartner {
  // The viewer is swapped for the other side: 'fan' reads the tattooist's state and 'tattooist'
  // the fan's. Without userInfo the three fields come out undefined instead of throwing.
  const { userId, nickname, avatar } =
    hostStateFor(viewer === 'fan' ? 'tattooist' : 'fan', origin).userInfo ?? {};
  // Copies just these three fields, so the rest of the host's user info does not reach the
  // screen's parameters.
  return { userId, nickname, avatar };
}

/**
 * The const assertion keeps 'fan' a literal type. Spreading this also marks the entry hostOnly, so
 * a screen that a persona can reach in the layer must not use it.
 */
const byFan = { user: 'fan', hostOnly: true } as const;
const byTattooist = { user: 'tattooist', hostOnly: true } as const;

/**
 * The argument is the viewer, not the partner: passing 'tattooist' yields the fan.
 */
const toFan = (origin: string) => ({ info: chatPartnerFor('tattooist', origin) });

/**
 * The shape differs by screen: ChatPay, SaleList and UserList get the partner under info, while
 * ChatReceipt gets its fields at the top level.
 */
export const chatExamples: Examples<typeof chatRoutes> = {
  Chat: { title: '私信', user: 'fan', params: { userId: ids.users.master, nickname: '苏青鸾' } },
  ChatArticleList: { ...byFan, title: '文章历史记录' },
  ChatConversation: { title: '私信列表', user: 'fan' },
  ChatHistoryContactList: { ...byFan, title: '历史联系人' },
  ChatPay: { ...byFan, title: '转账给朋友', params: (origin) => ({ info: chatPartnerFor('fan', origin) }) },
  ChatPayDetail: { ...byTattooist, title: '转账详情', params: { orderId: SEEDED_TRANSFER.order_id } },
  ChatReceipt: { ...byTattooist, title: '聊天收款', params: (origin) => chatPartnerFor('tattooist', origin) },
  ChatReceiptDetail: { ...byFan, title: '收款详情', params: { orderId: SEEDED_RECEIPT.order_id } },
  ChatUser: { title: '详细资料', user: 'fan', params: { userInfo: { userId: ids.users.master } } },
  CollectMoney: { ...byTattooist, title: '向客户收款' },
  FanFeedReplyMessages: { title: '全部动态消息', user: 'fan' },
  FeedLikedMessages: { title: '关注与点赞', user: 'fan' },
  FeedLikedRemindSet: { title: '点赞提醒', user: 'fan' },
  FeedReplyMessages: { title: '评论与回复', user: 'tattooist' },
  ProductList: { ...byTattooist, title: '发送作品' },
  RemindSetting: { title: '咨询提醒', user: 'tattooist' },
  SaleList: { ...byTattooist, title: '发送特价', params: toFan },
  SystemMessages: { title: '系统消息', user: 'fan' },
  UserList: { ...byTattooist, title: '发送名片', params: toFan },
};
