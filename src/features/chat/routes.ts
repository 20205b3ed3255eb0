import type { ChatPayOutcome } from '@/app/host/modules/messaging';
import type { RouteTable } from '@/app/navigation/routeTable';
import type { UserInfo } from '@/app/records/user';
import { ProductListScreen } from './cards/ProductListScreen';
import { SaleListScreen } from './cards/SaleListScreen';
import { UserListScreen } from './cards/UserListScreen';
import { ChatConversationScreen } from './conversations/ChatConversationScreen';
import { ChatArticleListScreen } from './history/ChatArticleListScreen';
import { ChatHistoryContactListScreen } from './history/ChatHistoryContactListScreen';
import { ChatPayDetailScreen } from './money/ChatPayDetailScreen';
import { ChatPayScreen } from './money/ChatPayScreen';
import { ChatReceiptDetailScreen } from './money/ChatReceiptDetailScreen';
import { ChatReceiptScreen } from './money/ChatReceiptScreen';
import { CollectMoneyScreen } from './money/CollectMoneyScreen';
import {
  FanFeedReplyMessagesScreen,
  FeedLikedMessagesScreen,
  FeedReplyMessagesScreen,
} from './notices/noticeLists';
import { ChatUserScreen } from './partner/ChatUserScreen';
import { FeedLikedRemindSetScreen } from './reminders/FeedLikedRemindSetScreen';
import { RemindSettingScreen } from './reminders/RemindSettingScreen';
import { SystemMessagesScreen } from './system/SystemMessagesScreen';
import { ChatScreen } from './thread/ChatScreen';
import type { ChatPartner } from './types';

declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    Chat: { userId?: string; nickname?: string };
    ChatArticleList: undefined;
    ChatConversation: undefined;
    ChatHistoryContactList: undefined;
    /** `info` is the payee. */
    ChatPay: { info?: ChatPartner };
    ChatPayDetail: { orderId: string };
    /** The person who is asked to pay. */
    ChatReceipt: ChatPartner;
    ChatReceiptDetail: { orderId: string };
    ChatUser: { userInfo?: UserInfo };
    CollectMoney: undefined;
    FanFeedReplyMessages: undefined;
    FeedLikedMessages: undefined;
    FeedLikedRemindSet: undefined;
    FeedReplyMessages: undefined;
    ProductList: undefined;
    RemindSetting: undefined;
    /** `info` is the receiver, as it is for `UserList`. */
    SaleList: { info?: ChatPartner };
    SystemMessages: undefined;
    UserList: { info?: ChatPartner };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** A step of a payment in the host's chat. */
    chatPay: { success: ChatPayOutcome };
    /** The host's conversation with a partner was cleared. */
    onChatCleared: void;
    /** Messages have come, or were read in a chat that has closed. */
    onChatRead: void;
  }
}

export const chatRoutes = {
  Chat: () => ChatScreen,
  ChatArticleList: () => ChatArticleListScreen,
  ChatConversation: () => ChatConversationScreen,
  ChatHistoryContactList: () => ChatHistoryContactListScreen,
  ChatPay: () => ChatPayScreen,
  ChatPayDetail: () => ChatPayDetailScreen,
  ChatReceipt: () => ChatReceiptScreen,
  ChatReceiptDetail: () => ChatReceiptDetailScreen,
  ChatUser: () => ChatUserScreen,
  CollectMoney: () => CollectMoneyScreen,
  FanFeedReplyMessages: () => FanFeedReplyMessagesScreen,
  FeedLikedMessages: () => FeedLikedMessagesScreen,
  FeedLikedRemindSet: () => FeedLikedRemindSetScreen,
  FeedReplyMessages: () => FeedReplyMessagesScreen,
  ProductList: () => ProductListScreen,
  RemindSetting: () => RemindSettingScreen,
  SaleList: () => SaleListScreen,
  SystemMessages: () => SystemMessagesScreen,
  UserList: () => UserListScreen,
} satisfies RouteTable;
