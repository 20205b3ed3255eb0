/*
 * Holds the wallet's server calls. The four paged lists go through one helper, which passes on the
 * index and the shared page size and unwraps either shape of answer, so callers get the same kind
 * of result from each. The remaining calls go straight to `appHttp`.
 */
import { appHttp } from '@/app/http/clients';
import { PAGE_SIZE, requestPage, type Listed } from '@/app/http/paging';
import type { UserInfo } from '@/app/records/user';
import type { ManuscriptOrder } from '@/features/manuscript/types';
import type { AccountStreamItem, AppointmentOrder, DrawBillItem, UserWallet } from './types';

/** Either kind of order; `orderType` tells which. */
export type Deal = AppointmentOrder & ManuscriptOrder;

/** Some pages come as the bare list. */
const itemsOf = <Item>(payload: Listed<Item> | Item[]) => (Array.isArray(payload) ? payload : payload.list);

/**
 * `Item` is only the caller's promise about the path; nothing here checks the payload against it.
 */
const requestWalletPage = <Item>(path: string, index: number) =>
  requestPage<Listed<Item>>(path, { index }, PAGE_SIZE, itemsOf);

/**
 * The default `{}` lets callers leave out the argument, and `isQuiet` is then false.
 */
export const getUsersWalletAPI = ({ isQuiet = false } = {}) =>
  appHttp.get<UserWallet>('new/users/wallet', { isQuiet });

/** Withdraws all that can be withdrawn. */
export const postUsersDrawBillAPI = () => appHttp.post('new/users/drawBill');

/**
 * Mixes both kinds of order, so read `orderType` before using fields of just one.
 */
export const getWalletUnconfirmedListAPI = (index = 0) =>
  requestWalletPage<Deal>('new/users/wallet/unconfirmed/list', index);

/** The withdrawals under way, whatever the path says. */
export const getWalletWitDrawListAPI = (index = 0) =>
  requestWalletPage<DrawBillItem>('new/users/wallet/waitDraw/list', index);

export const getWalletDrawDoneListAPI = (index = 0) =>
  requestWalletPage<DrawBillItem>('new/users/wallet/drawDone/list', index);

export const getAccountStreamAPI = (index = 0) =>
  requestWalletPage<AccountStreamItem>('new/users/wallet/accountStream', index);

export const postWalletBindCardAPI = (cardNum: string, name: string, bank: string) =>
  appHttp.post('new/users/wallet/bindCard', { data: { cardNum, name, bank } });

export const getUsersInfoAPI = () => appHttp.get<{ userInfo?: UserInfo }>('/new/user/info');
