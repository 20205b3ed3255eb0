import { appHttp } from '@/app/http/clients';
import { sentLength } from '@/app/http/encoding';
import { requestListedPage, requestPage, type OffsetQuery } from '@/app/http/paging';
import type { Id, ServerTime } from '@/app/records/common';
import type { Company } from '@/app/records/company';
import type { Product } from '@/app/records/product';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import type { UserInfo } from '@/app/records/user';

export interface SystemMessage {
  _id?: string;
  title?: string;
  content?: string;
  img?: string;
  /** A link within the app. */
  url?: string;
  /** Also the paging cursor. */
  createdTime?: ServerTime | number;
}

/** The cards that a user can send into a chat. */
export interface UserCards {
  /** Their own. */
  user?: UserInfo;
  company?: Company & { type?: number };
  companyClerk?: UserInfo[];
  follow?: UserInfo[];
}

export interface ChatRoom {
  /** When this is the viewer, the partner is `toUser`; else `fromUser`. */
  from?: Id;
  fromUser?: UserInfo;
  toUser?: UserInfo;
  /** The first is the last message. */
  bodies?: { type?: 'txt' | 'img'; msg?: string }[];
  updated?: ServerTime;
  unReadNumber?: number;
}

export interface OfficialArticleMessage {
  timestamp?: number;
  /** `jump` is the article's address. */
  payload?: { ext?: { title?: string; content?: string; img?: string; jump?: string } };
}

const CARDS_PAGE = 10;

/** An entry for each card that the server sent, deleted ones included. */
const sentUserCards = ({ user, company, companyClerk = [], follow = [] }: UserCards) => [
  ...[user, company].filter(Boolean),
  ...Array(sentLength(companyClerk) + sentLength(follow)),
];

export const getSystemMessagesAPI = (time?: SystemMessage['createdTime']) =>
  requestPage<SystemMessage[]>('/new/message/list', { time });

export const getSpecialtattoosAPI = (params?: (OffsetQuery & { companyId?: Id }) | null) =>
  requestListedPage<SpecialTattoo>('new/hxMsg/send/message/specialtattoo/list', params, CARDS_PAGE);

export const getHxProductsAPI = (params?: (OffsetQuery & { userId?: Id }) | null) =>
  requestListedPage<Product>('new/hxMsg/send/product/list', params, CARDS_PAGE);

/** `index` counts the followed users. */
export const getHxUsersAPI = (params?: OffsetQuery | null) =>
  requestPage('new/hxMsg/send/message/user/card', params, CARDS_PAGE, sentUserCards);

export const getHxContactsAPI = (index?: number) =>
  requestListedPage<ChatRoom>('/new/hx/users/chartRoom/list', { index });

/** The official account's past articles. */
export const getChatArticlesAPI = (index?: number) =>
  requestListedPage<OfficialArticleMessage>('/new/hx/officialFeed/history/list', { index });

/** Creates a request to collect money. */
export const postTransferAccountCreateAPI = (amount: number | string, remark?: string) =>
  appHttp.post<{ _id?: string }>('/new/admin/wx/transferAccount/create', { data: { amount, remark } });
