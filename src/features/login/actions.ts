import { loginAPI, logoutAPI, refreshAPI, thirdLoginAPI } from '@/app/api/session';
import { localFailure, type ApiResponse } from '@/app/http/response';
import { inTurn } from '@/app/inTurn';
import { watchLogin } from '@/app/ownRecord';
import type { LoginInfo, UserInfo } from '@/app/records/user';
import { LOGIN, LOGOUT } from '@/app/store/actions';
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
import { registerAPI, thirdRegisterAPI } from './registrationApi';

async function completeLogin(dispatch: Dispatch, info: LoginInfo, userInfo: UserInfo, isOwn: () => boolean) {
  // The app's login stands whatever becomes of the market's.
  if (isOwn()) await loginMarketAPI(userInfo).catch(() => undefined);
  if (isOwn()) await dispatch({ type: LOGIN, info });
}

/** Two logins that cross would leave one user's session under the other's record. */
const takeTurn = inTurn((login: () => Promise<ApiResponse<LoginInfo>>) => login());

/**
 * Turns an endpoint that answers a login into an action. When that resolves, the host's state holds the user, unless
 * another one has signed in meanwhile.
 */
function loginAction<Args extends unknown[]>(
  request: (...args: Args) => Promise<ApiResponse<LoginInfo>>,
  isSignedIn: (info?: LoginInfo) => boolean = () => true,
) {
  return (...args: Args) =>
    (dispatch: Dispatch) =>
      takeTurn(async () => {
        const isOwn = watchLogin();
        const res = await request(...args);
        if (!res.isOk || !isSignedIn(res.data.data)) return res;
        const info = res.data.data;
        // A gateway's page passes for a success too, and a login without a record would sign the user out.
        if (!info?.userInfo) return localFailure('登录失败，请重试！');
        await completeLogin(dispatch, info, info.userInfo, isOwn);
        return res;
      });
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

/** Hands the host a login record that changed on the device. */
export const updateInfo = (info: LoginInfo) => (dispatch: Dispatch) => dispatch({ type: LOGIN, info });
