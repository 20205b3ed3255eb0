import { getUserInfo } from '@/app/api/profile';
import { registerAPI, thirdRegisterAPI } from '@/app/api/registration';
import { loginAPI, logoutAPI, refreshAPI, thirdLoginAPI } from '@/app/api/session';
import { localFailure, type ApiResponse } from '@/app/http/response';
import type { LoginInfo, UserInfo } from '@/app/records/user';
import { LOGIN, LOGOUT, REFRESH_USERINFO } from '@/app/store/actions';
import type { Dispatch } from '@/app/store/store';
import { loginMarketAPI } from '@/features/market/api';
import {
  captchaLoginAPI,
  captchaRegisterAPI,
  captchaThirdRegisterAPI,
  oneKeyLoginAPI,
  thirdBindLoginAPI,
  thirdRegisterWithoutPhoneAPI,
} from './api';

async function completeLogin(dispatch: Dispatch, info: LoginInfo, userInfo: UserInfo) {
  // The app's login stands whatever becomes of the market's.
  await loginMarketAPI(userInfo).catch(() => undefined);
  await dispatch({ type: LOGIN, info });
}

/** Turns an endpoint that answers a login into an action. When that resolves, the host's state holds the user. */
function loginAction<Args extends unknown[]>(
  request: (...args: Args) => Promise<ApiResponse<LoginInfo>>,
  isSignedIn: (info?: LoginInfo) => boolean = () => true,
) {
  return (...args: Args) =>
    async (dispatch: Dispatch): Promise<ApiResponse<LoginInfo>> => {
      const res = await request(...args);
      if (!res.isOk || !isSignedIn(res.data.data)) return res;
      const info = res.data.data;
      // A gateway's page passes for a success too, and a login without a record would sign the user out.
      if (!info?.userInfo) return localFailure('登录失败，请重试！');
      await completeLogin(dispatch, info, info.userInfo);
      return res;
    };
}

/** Checks the saved login. */
export const refresh = loginAction(refreshAPI);
export const login = loginAction(loginAPI);
export const loginByCaptcha = loginAction(captchaLoginAPI);
export const thirdLogin = loginAction(thirdLoginAPI);
export const thirdBindLogin = loginAction(thirdBindLoginAPI);
/** A number without an account is no failure: the reply carries it as `phone`, for registering. */
export const oneKeyLogin = loginAction(oneKeyLoginAPI, (info) => info?.register === 1);

export const register = loginAction(registerAPI);
export const captchaRegister = loginAction(captchaRegisterAPI);
export const thirdRegister = loginAction(thirdRegisterAPI);
export const captchaThirdRegister = loginAction(captchaThirdRegisterAPI);
export const thirdRegisterWithoutPhone = loginAction(thirdRegisterWithoutPhoneAPI);

export const logout = () => async (dispatch: Dispatch) => {
  const res = await logoutAPI();
  if (res.isOk) await dispatch({ type: LOGOUT });
  return res;
};

export const refreshUserInfo = () => async (dispatch: Dispatch) => {
  const res = await getUserInfo();
  const userInfo = res.isOk ? res.data.data?.userInfo : undefined;
  // Without a record the host would drop the signed-in user.
  if (userInfo) await dispatch({ type: REFRESH_USERINFO, userInfo });
  return res;
};

/** Hands the host a login record that changed on the device. */
export const updateInfo = (info: LoginInfo) => (dispatch: Dispatch) => dispatch({ type: LOGIN, info });
