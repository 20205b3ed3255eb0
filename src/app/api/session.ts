import { appHttp } from '../http/clients';
import type { LoginInfo } from '../records/user';
import { withEncrypted } from './encrypted';

/** The calling code, such as 86. */
export type CountryCode = string | number;

export interface PasswordLogin {
  /** The phone number. */
  account: string;
  password: string;
  countryCode?: CountryCode;
}

/** What signing in with an outside account answers. Apple gives `identityToken`, the others `uid`. */
export interface OutsideAccount {
  /** 1 WeChat, 2 QQ, 3 Weibo, 4 Apple. */
  type?: number;
  uid?: string;
  openId?: string;
  identityToken?: string;
}

export const loginAPI = ({ account, password, countryCode }: PasswordLogin) =>
  withEncrypted(`${account}=${password}`, (credential) =>
    appHttp.post<LoginInfo>('/new/login', { data: { ...credential, countryCode } }),
  );

/** The login that the cookies still carry. */
export const refreshAPI = () => appHttp.get<LoginInfo>('/new/login');

export const thirdLoginAPI = ({ type, uid, openId, identityToken }: OutsideAccount) =>
  appHttp.post<LoginInfo>('/new/thirdLogin', { data: { type, uid, openId, identityToken } });

export const logoutAPI = () => appHttp.get('/new/logout');

export const bindWXAccountAPI = (uid: string, openId: string, type: number) =>
  appHttp.post('/new/users/third', { data: { uid, openId, type } });

/** @public */
export const bindThirdAccount = ({ openId, type }: OutsideAccount) =>
  appHttp.post('/new/users/third', { data: { openId, type } });

/** The one DELETE whose fields go in its body. @public */
export const unbindThirdAccount = ({ openId, type }: OutsideAccount) =>
  appHttp.delete('/new/users/third', { data: { openId, type } });
