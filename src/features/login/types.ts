import type { CountryCode } from '@/app/api/session';

export const CaptchaType = { sms: 1, voice: 2 } as const;

/** What a captcha is for. `login` also serves for binding an outside account, `bindPhone` for changing the number. */
export const CaptchaUse = { register: 1, login: 2, bindPhone: 3, password: 4, appeal: 6 } as const;

/** How long another captcha must wait. */
export const RESEND_SECONDS = 60;

/** The `type` of an outside account. */
export const ThirdType = { weChat: 1, qq: 2, weibo: 3, apple: 4 } as const;

/** The code that answers a sign-in with an outside account that has no account here. */
export const NO_ACCOUNT = 404;

/** Whose account `getUserAccountInfo` is asked about. */
export const AccountQuery = { byNumber: 1, signedIn: 2 } as const;

/** Whether the number being bound has an account already. If so, that account is the one signed in afterwards. */
export const BindUse = { takenNumber: 1, freeNumber: 2 } as const;

export interface PhoneNumber {
  countryCode?: CountryCode;
  phoneNum: string;
}

/** A number with the captcha that was sent to it. */
export interface ProvenPhone extends PhoneNumber {
  captcha: string;
}

export interface FlowDepth {
  /** How many screens of a flow lie beneath this one. The screen that starts the flow passes none. */
  backTime?: number;
}

export interface ChosenSector {
  /** One of `Sector`. */
  tattooer?: number;
}

export interface AccountInfo {
  /** 1 when the number has an account. */
  register?: number;
  /** 1 when that account has a password. */
  password?: number;
}

export interface Appeal {
  oldCountryCode?: CountryCode;
  oldPhoneNum: string;
  newCountryCode?: CountryCode;
  newPhoneNum: string;
  idCard: string;
  name: string;
}

export interface PhoneBinding {
  phone: string;
  countryCode?: CountryCode;
  /** A one-key token, or the captcha that the user typed. */
  token?: string;
  /** One of `BindUse`. */
  use: number;
}
