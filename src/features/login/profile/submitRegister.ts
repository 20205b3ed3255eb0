import type { ApiResponse } from '@/app/http/response';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import type { LoginInfo } from '@/app/records/user';
import { store, type Dispatch } from '@/app/store/store';
import { toast, toastFailure } from '@/app/toast';
import { thirdLogin } from '../actions';
import { getUserAccountInfo } from '../api';
import { attempt } from '../fields/checks';
import type { ThirdRegistration } from '../registrationApi';
import { AccountQuery, NO_ACCOUNT, type ProvenPhone } from '../types';

/** What a newcomer has proven so far: a number, an outside account or both. */
type RegistrationInfo = ThirdRegistration & Partial<ProvenPhone>;

export interface RegistrationParams {
  /** The account is made from an outside account. */
  isThird?: boolean;
  info?: RegistrationInfo;
}

export type RegisterAction = (
  info: RegistrationInfo,
) => (dispatch: Dispatch) => Promise<ApiResponse<LoginInfo>>;

/** `isFound` when an earlier attempt had made the account, whose reply was lost. */
type Registered = ApiResponse<LoginInfo> & { isFound?: boolean };

/** What makes a newcomer known to the server: an outside account, or else a number. */
export function newcomerOf({ isThird, info = {} }: RegistrationParams): string | undefined {
  const { type, openId, countryCode, phone, phoneNum = phone } = info;
  if (isThird && openId) return `${type} ${openId}`;
  return phoneNum && `+${countryCode} ${phoneNum}`;
}

/** Whose registration has had no good answer yet. The account may exist all the same. */
let unanswered: string | undefined;

/** Sends a registration, but makes no second account, and leads to the login where a number has one by now. */
export async function registerOnce(
  nav: ScreenNav,
  action: RegisterAction,
  params: RegistrationParams,
  tattooer: number,
): Promise<Registered> {
  const info = { ...params.info, tattooer };
  const newcomer = newcomerOf(params);
  const mayExist = newcomer !== undefined && newcomer === unanswered;
  unanswered = newcomer;
  const login = mayExist && params.isThird ? await store.asyncDispatch(thirdLogin(info)) : undefined;
  const isFound = login && (login.isOk || login.data.code !== NO_ACCOUNT);
  const res = isFound ? login : await store.asyncDispatch(action(info));
  if (res.isOk) unanswered = undefined;
  else if (mayExist && !params.isThird && !res.isToast) await signInIfTaken(nav, info);
  return { ...res, isFound };
}

async function signInIfTaken(
  nav: ScreenNav,
  { countryCode, phone = '', phoneNum = phone }: RegistrationInfo,
) {
  const res = await getUserAccountInfo({ type: AccountQuery.byNumber, countryCode, phoneNum });
  if (res.isOk && res.data.data?.register === 1) nav.push('LoginCaptchaInput', { countryCode, phoneNum });
}

/** Creates the account with the chosen identity and says how it went. Answers its login record and its identity, or nothing. */
export async function submitRegister(
  nav: ScreenNav,
  action: RegisterAction,
  params: RegistrationParams,
  chosen: number,
): Promise<{ login: LoginInfo; sector: number } | undefined> {
  const res = await attempt(() => registerOnce(nav, action, params, chosen));
  if (res?.isOk) {
    toast('选择身份成功！');
    const login = res.data.data ?? {};
    return { login, sector: (res.isFound ? login.userInfo?.sector : undefined) ?? chosen };
  }
  if (res) toastFailure(res);
  return undefined;
}
