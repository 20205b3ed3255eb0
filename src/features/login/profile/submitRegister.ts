import type { ThirdRegistration } from '@/app/api/registration';
import type { ApiResponse } from '@/app/http/response';
import type { LoginInfo } from '@/app/records/user';
import { store, type Dispatch } from '@/app/store/store';
import { toast, toastFailure } from '@/app/toast';
import { attempt } from '../fields/checks';
import type { ProvenPhone } from '../types';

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

/** Creates the account with the chosen identity and says how it went. Answers its login record, or nothing. */
export async function submitRegister(
  action: RegisterAction,
  info: RegistrationInfo | undefined,
  tattooer: number,
): Promise<LoginInfo | undefined> {
  const res = await attempt(() => store.asyncDispatch(action({ ...info, tattooer })));
  if (res?.isOk) {
    toast('选择身份成功！');
    return res.data.data ?? {};
  }
  if (res) toastFailure(res);
  return undefined;
}
