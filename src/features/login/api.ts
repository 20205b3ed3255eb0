/*
 * Builds the requests for captchas, login, registration, phone binding, number changes and
 * appeals. Those that go through `withEncrypted` are sent from its callback, once there is a
 * credential to spread into them; if encryption fails, the caller gets a failed reply and nothing
 * is sent. The remaining functions pass their picked fields straight to `appHttp`. All of them
 * return the reply for the caller to check.
 */
import { withEncrypted } from '@/app/api/encrypted';
import { makeRequestToken } from '@/app/api/requestToken';
import type { OutsideAccount } from '@/app/api/session';
import { appHttp } from '@/app/http/clients';
import type { LoginInfo } from '@/app/records/user';
import { settings } from '@/app/settings/settings';
import type { AccountInfo, Appeal, ChosenSector, PhoneBinding, PhoneNumber, ProvenPhone } from './types';

// Callers hand over whole route parameters, so each function picks the fields that it sends.
const thirdFields = ({ type, uid, openId, identityToken }: OutsideAccount) => ({
  type,
  uid,
  openId,
  identityToken,
});
/**
 * Serves the requests that do not go through `withEncrypted`. Password and other route parameters
 * are dropped here.
 */
const phoneFields = ({ countryCode, phoneNum, captcha }: Partial<ProvenPhone>) => ({
  countryCode,
  phoneNum,
  captcha,
});

/**
 * Puts the third-party word in the place of the token's usual second word, with the open id as the
 * subject.
 */
const makeThirdRequestToken = (openId = '') => makeRequestToken(openId, settings.tokenThirdPartyWord);

/** The number travels encrypted, while its token is made over the clear text. */
function getAboutPhone<Payload>(path: string, { countryCode, phoneNum }: PhoneNumber, fields: object) {
  // The query gets the encrypted number and its key but no `phoneNum`. Credential and token are
  // spread last, so an entry of `fields` with the same name could not replace them.
  return withEncrypted(phoneNum, (credential) =>
    appHttp.get<Payload>(path, {
      params: { ...fields, countryCode, ...credential, ...makeRequestToken(phoneNum) },
    }),
  );
}

/**
 * Encrypts number and captcha as one text: 13800000000 with 654321 becomes `13800000000=654321`.
 * The defaults keep a missing part from being written out as the word `undefined`.
 */
function postProvenPhone<Payload>(
  path: string,
  { countryCode, phoneNum = '', captcha = '' }: Partial<ProvenPhone>,
  fields?: object,
) {
  return withEncrypted(`${phoneNum}=${captcha}`, (credential) =>
    appHttp.post<Payload>(path, { data: { ...fields, countryCode, ...credential } }),
  );
}

/** `type` is one of `AccountQuery`. */
export function getUserAccountInfo({ type, ...phone }: PhoneNumber & { type: number }) {
  return getAboutPhone<AccountInfo>('/new/users/account/info', phone, { type });
}

/** `captchaType` is one of `CaptchaType`, `type` one of `CaptchaUse`. */
export function getCaptchaAPI({
  captchaType,
  type,
  ...phone
}: PhoneNumber & { captchaType: number; type: number }) {
  return getAboutPhone('/new/users/auth/captcha', phone, { captchaType, type });
}

/**
 * `type` has to be the use under which the captcha was requested; `CaptchaInputScreen` passes its
 * page's `use` to both calls.
 */
export function checkCaptchaAPI({ type, ...phone }: ProvenPhone & { type: number }) {
  return postProvenPhone('/new/users/auth/captcha/check', phone, { type });
}

export function captchaLoginAPI(phone: ProvenPhone) {
  return postProvenPhone<LoginInfo>('/new/users/captcha/login', phone);
}

/**
 * `tattooer` is split off so that it travels beside the credential, outside the encrypted text.
 */
export function captchaRegisterAPI({ tattooer, ...phone }: Partial<ProvenPhone> & ChosenSector) {
  return postProvenPhone<LoginInfo>('/new/users/captcha/register', phone, { tattooer });
}

export function thirdBindLoginAPI(info: OutsideAccount & ProvenPhone) {
  const data = { ...thirdFields(info), ...phoneFields(info) };
  return appHttp.post<LoginInfo>('/new/users/bindThird/phoneNum/login', { data });
}

export function captchaThirdRegisterAPI(info: OutsideAccount & Partial<ProvenPhone> & ChosenSector) {
  const data = { ...thirdFields(info), ...phoneFields(info), tattooer: info.tattooer };
  return appHttp.post<LoginInfo>('/new/users/captcha/third/register', { data });
}

/**
 * With no captcha to send, the token made over `openId` goes along instead. `identityToken` is not
 * picked on this path.
 */
export function thirdRegisterWithoutPhoneAPI({ type, tattooer, uid, openId }: OutsideAccount & ChosenSector) {
  const data = { type, tattooer, uid, openId, ...makeThirdRequestToken(openId) };
  return appHttp.post<LoginInfo>('/new/users/third/direct/register', { data });
}

export function oneKeyLoginAPI(token: string) {
  return appHttp.post<LoginInfo>('/new/users/third/uVerify/login', { data: { token } });
}

/**
 * The `Pick` limits what callers may read to two fields of the login reply; it strips nothing at
 * run time.
 */
export function getUserAccountInfoByToken(token: string) {
  return appHttp.get<Pick<LoginInfo, 'register' | 'phone'>>('/new/users/account/info/byUVerify', {
    params: { token },
  });
}

/**
 * Only the number is encrypted. The token stays a field of its own, unlike the captcha in
 * `postProvenPhone`.
 */
export function bindPhoneAPI({ phone, token, countryCode, use }: PhoneBinding) {
  return withEncrypted(phone, (credential) =>
    appHttp.post('/new/users/third/bind/phone', { data: { ...credential, token, countryCode, use } }),
  );
}

export function changePhoneNumAPI(phone: ProvenPhone) {
  // The server expects the number under both spellings.
  const data = { ...phoneFields(phone), phonenum: phone.phoneNum };
  return appHttp.put('/new/users/captcha/changeUserPhonenum', { data });
}

/**
 * The last appeal screen spreads all its navigation parameters into the argument, the captcha of
 * the new number among them. Naming the six fields keeps that captcha out of the body.
 */
export function appealAPI({
  oldCountryCode,
  oldPhoneNum,
  newCountryCode,
  newPhoneNum,
  idCard,
  name,
}: Appeal) {
  const data = { oldCountryCode, oldPhoneNum, newCountryCode, newPhoneNum, idCard, name };
  return appHttp.post('/new/users/appeal', { data });
}

/** `appeal` is 1 while an appeal for the number is under review. @public */
export function getAppealStateAPI(oldPhoneNum: string) {
  // Shares its path with `appealAPI`; the method alone tells asking from handing in.
  return appHttp.get<{ appeal?: number }>('/new/users/appeal', { params: { oldPhoneNum } });
}
