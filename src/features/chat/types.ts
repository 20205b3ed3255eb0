import type { ContactQuota, Id, RegionCode, ServerTime, WrappedId } from '@/app/records/common';
import type { Feed } from '@/app/records/feed';
import type { UserInfo } from '@/app/records/user';

export const NoticeGroup = { followsAndLikes: 1, comments: 2, consultations: 3 } as const;

/** A notice of any other type tells its own text, and is about a post. */
export const NoticeType = {
  postLiked: 1,
  commented: 2,
  replied: 4,
  followed: 5,
  tattooistsRecommended: 10,
  announcement: 11,
  inNewGallery: 13,
  inHotGallery: 14,
  featured: 15,
  picture: 17,
  commentLiked: 18,
  inHotFeeds: 19,
  setLiked: 20,
  setFollowed: 21,
  profileLiked: 22,
  learnerConsultation: 23,
  postRemoved: 24,
} as const;

/** The user id of the platform's assistant account. */
export const ASSISTANT_ID = 146555;

/** What a notice is about: a post, a consultation, or a picture or set, whose id comes wrapped. */
export interface NoticeSubject extends Omit<Feed, '_id' | 'region'> {
  _id?: string | WrappedId;
  /** -1 marks a fan show. */
  from?: string | number;
  region?: RegionCode;
}

/** Tells the viewer what another user did with their posts, comments, sets or profile. */
export interface FeedNotice {
  _id: string;
  /** One of `NoticeType`. */
  type?: number;
  extra?: NoticeSubject;
  /** The user who acted. */
  userInfo?: UserInfo;
  /** The user whose profile was liked. */
  ownerId?: Id;
  content?: string;
  /** Also the paging cursor. */
  created?: ServerTime;
  updated?: ServerTime;
  read?: boolean;
}

/** The items of each of `NoticeGroup`. A consultation comes as the post itself, with a `noticeId`. */
export interface NoticeItems {
  1: FeedNotice;
  2: FeedNotice;
  3: Feed;
}

export const MessageKind = { text: 0, picture: 105, questionCard: 109 } as const;

/** What travels with a message beside its content. */
export interface MessageExt {
  /** One of `MessageKind`; the server adds it. */
  message_type?: number;
  /** The sender's avatar at the time of sending. */
  from_avatar?: string;
  /** The heading of a question card. */
  title?: string;
  /** Both hold a picture's address. */
  remoteUrl?: string;
  url?: string;
}

interface SenderShop {
  companyId?: Id;
  company?: { _id?: Id };
}

export interface MessageSender extends SenderShop {
  userId?: Id;
  avatar?: string;
}

/** A message of the chat that the app's own server keeps. It names the shop itself when `from` is a bare id. */
export interface ChatMessage extends SenderShop {
  _id?: string;
  from?: Id | MessageSender;
  /** Also the cursor for older pages. */
  timestamp?: number | string;
  payload?: { bodies?: { type?: 'txt' | 'img'; msg?: string; url?: string }[]; ext?: MessageExt };
}

/** What decides whether a chat partner's WeChat id may be shown. */
export type ChatUserCheck = Pick<UserInfo, 'userId' | 'v' | 'wxNum'> & ContactQuota;

/** The other side of a conversation of the host's chat. */
export type ChatPartner = Pick<UserInfo, 'userId' | 'nickname' | 'avatar'>;

export interface TransferOrder {
  /** The payee. */
  toUserId?: Id;
  /** `amount` is in yuan. */
  commodityInfo?: { amount?: number | string; remark?: string };
  created?: ServerTime;
}

export const RECEIPT_PAID = 10;

/** A request for money. */
export interface ReceiptOrder {
  bill_id?: string;
  /** `RECEIPT_PAID`, or anything else while it waits. */
  status?: number;
  /** 1 when the viewer may pay it now. */
  pay?: number;
  /** Yuan. */
  amount?: number | string;
  remark?: string;
  createdTime?: ServerTime | number;
  payTime?: ServerTime | number;
}
