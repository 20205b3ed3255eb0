import type { LoginInfo, UserInfo } from '../records/user';

// The host's reducer knows actions by these texts, letter for letter.
export const LOGIN = 'LOGIN';
export const LOGOUT = 'LOGOUT';
export const REFRESH_USERINFO = 'REFRESHUSERINFO';

export type Action =
  | { type: typeof LOGIN; info?: LoginInfo }
  | { type: typeof REFRESH_USERINFO; userInfo?: UserInfo }
  | { type: typeof LOGOUT | 'REFRESH_LOGIN' | 'THIRD_LOGIN' | 'EXIT_APP' | 'THIRD_REGISTER' | 'REGISTER' };
