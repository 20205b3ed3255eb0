/*
 * Sends the requests that create an account, from a phone number or from an outside account. Both
 * go through `registrationForm`, which turns the app's field names into those of the server.
 */
import { pickFields } from '@/app/api/pickFields';
import type { CountryCode, OutsideAccount } from '@/app/api/session';
import { appHttp } from '@/app/http/clients';
import type { RegionCode } from '@/app/records/common';
import type { LoginInfo } from '@/app/records/user';

export interface Registration {
  phone?: string;
  countryCode?: CountryCode;
  password?: string;
  /** From the captcha check. */
  token?: string;
  /** The chosen identity, as a `sector`. */
  tattooer?: number;
  city?: RegionCode;
  location?: string;
}

/**
 * Everything from `Registration` is optional, so an outside account can register without a number.
 */
export interface ThirdRegistration extends Registration, OutsideAccount {
  avatar?: string;
  nickname?: string;
  gender?: number | string;
}

/**
 * `phone` goes out as `phonenum`. Without a chosen identity `tattooer` is 0, so `{ phone:
 * '13800010001' }` still sends one.
 */
function registrationForm({
  phone,
  city,
  countryCode,
  location,
  password,
  tattooer = 0,
  token,
}: Registration) {
  return { phonenum: phone, city, countryCode, location, password, tattooer, token };
}

export const registerAPI = (registration: Registration) =>
  appHttp.post<LoginInfo>('/new/users/register', { data: registrationForm(registration) });

/**
 * Fields are picked by name: whatever else the object carries stays behind, and a new field must
 * be added to the list to be sent.
 */
export const thirdRegisterAPI = (registration: ThirdRegistration) =>
  appHttp.post<LoginInfo>('/new/users/third/register', {
    data: {
      ...registrationForm(registration),
      ...pickFields(registration, ['openId', 'uid', 'type', 'avatar', 'nickname', 'gender', 'identityToken']),
      haveTattoo: 1,
    },
  });

/** @public */
export const thirdRegisterBindPhoneAPI = ({ phone, countryCode, openId, type }: ThirdRegistration) =>
  appHttp.post('/new/users/third/bindPhone', { data: { phonenum: phone, countryCode, openId, type } });
