/*
 * Signs in with an account and a password, then enters the app or shows the failure.
 */
import type { PasswordLogin } from '@/app/api/session';
import type { ScreenNav } from '@/app/navigation/ScreenNav';
import { store } from '@/app/store/store';
import { toastFailure } from '@/app/toast';
import { login } from './actions';
import { enterApp, saveLastPhoneNum, type Home } from './enterApp';

/** `getHome` is asked once the host's state holds the user. */
export async function loginByPassword(nav: ScreenNav, credentials: PasswordLogin, getHome: () => Home) {
  // Saved before the request, so the number is remembered even when the login fails.
  saveLastPhoneNum(credentials.account);
  const res = await store.asyncDispatch(login(credentials));
  if (res.isOk) enterApp(nav, getHome(), '登录成功');
  else toastFailure(res);
}
