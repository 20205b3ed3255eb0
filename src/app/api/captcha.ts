/*
 * Asks for captchas for a phone number and submits the codes that users type in. Registration,
 * password change, phone change and unusual login each pair an asking call with a submitting one,
 * and the asking call has to come first. The asking calls share one helper, which adds a request
 * token; the submitting calls send the code in the request body without that token.
 */
import { appHttp } from '../http/clients';
import { makeRequestToken } from './requestToken';
import type { CountryCode } from './session';

export interface CaptchaRequest {
  phone: string;
  countryCode?: CountryCode;
  /** By voice call instead of text message. */
  yuyin?: boolean;
}

export interface CaptchaAnswer {
  phone: string;
  countryCode?: CountryCode;
  captcha: string;
}

export interface CaptchaAndPassword extends CaptchaAnswer {
  password: string;
}

/**
 * The caller supplies both paths and `yuyin` picks one, so a missing `yuyin` means a text message.
 * The token is made from the same `phone` that is sent as `phonenum`, so the two must not diverge.
 */
const requestCaptcha = ({ phone, countryCode, yuyin }: CaptchaRequest, textPath: string, voicePath: string) =>
  appHttp.get(yuyin ? voicePath : textPath, {
    params: { phonenum: phone, countryCode, ...makeRequestToken(phone) },
  });

/** `third` is for signing up through an outside account. */
export function getRegisterCaptchaAPI(request: CaptchaRequest & { third?: boolean }) {
  // Only the base differs: with `third` and `yuyin` both set, the path becomes
  // `/new/users/third/register/yuyin/captcha`.
  const base = request.third ? '/new/users/third' : '/new/users';
  return requestCaptcha(request, `${base}/register/captcha`, `${base}/register/yuyin/captcha`);
}

/** Answers the token that the registration must carry. */
export const checkRegisterCaptchaAPI = ({ phone, countryCode, captcha }: CaptchaAnswer) =>
  appHttp.post<{ token?: string }>('/new/users/registerCaptcha/check', {
    data: { phonenum: phone, countryCode, captcha },
  });

export const getUpdatePWCaptchaAPI = (request: CaptchaRequest) =>
  requestCaptcha(request, '/new/users/password/captcha', '/new/users/password/yuyin/captcha');

export const updatePasswordAPI = ({ phone, countryCode, password, captcha }: CaptchaAndPassword) =>
  appHttp.put('/new/users/password', { data: { phonenum: phone, countryCode, password, captcha } });

export const getChangePhoneCaptchaAPI = (request: CaptchaRequest) =>
  requestCaptcha(
    request,
    '/new/users/changeUserPhonenum/captcha',
    '/new/users/changeUserPhonenum/yuyin/captcha',
  );

export const changePhoneAPI = ({ phone, countryCode, password, captcha }: CaptchaAndPassword) =>
  appHttp.put('/new/users/changeUserPhonenum', { data: { phonenum: phone, countryCode, password, captcha } });

/** The captcha for a login from an unusual device or place. */
export const getUnusualCodeAPI = (request: CaptchaRequest) =>
  requestCaptcha(
    request,
    '/new/users/else/where/login/check/captcha',
    '/new/users/else/where/login/check/yuyin/captcha',
  );

/**
 * Submits the code requested through `getUnusualCodeAPI`; no password goes with it.
 */
export const putUnusualLoginAPI = ({ phone, countryCode, captcha }: CaptchaAnswer) =>
  appHttp.put('/new/users/else/where/login/check', { data: { phonenum: phone, countryCode, captcha } });

/** Confirms that the bound phone number is still the user's. */
export const effectivePhoneAPI = () => appHttp.put('/new/users/account/effective');
