/*
 * Finishes a login, a binding or a registration with the captcha that `CaptchaInputScreen` passes
 * to `submit`. The two sign-in screens dispatch to the store and then enter the app or show the
 * refusal. Registration only has the captcha accepted and carries it on to the guide with the
 * number.
 */
import { store } from '@/app/store/store';
import { loginByCaptcha, thirdBindLogin } from '../actions';
import { CaptchaInputScreen, type CaptchaPage } from '../captcha/CaptchaInputScreen';
import { enterApp, saveLastPhoneNum } from '../enterApp';
import { CaptchaUse } from '../types';

const LOGIN_PAGE: CaptchaPage = { use: CaptchaUse.login, help: 'problems', showsWholeNumber: true };

export class LoginCaptchaInputScreen extends CaptchaInputScreen<'LoginCaptchaInput'> {
  protected override readonly page = LOGIN_PAGE;

  override async submit(captcha: string) {
    // Saved before the answer is known, so a refused captcha still leaves the number remembered.
    saveLastPhoneNum(this.phone.phoneNum);
    const res = await store.asyncDispatch(loginByCaptcha({ ...this.phone, captcha }));
    if (res.isOk) enterApp(this.nav, 'MainTattooer', '登录成功');
    else this.showRefusal(res, res.data.msg || undefined);
  }
}

/** Binds an outside account to the account that has this number, and signs in to it. */
export class ThirdCaptchaInputScreen extends CaptchaInputScreen<'ThirdCaptchaInput'> {
  protected override readonly page = LOGIN_PAGE;

  override async submit(captcha: string) {
    const { thirdInfo } = this.navigationParams;
    if (!thirdInfo) return;
    saveLastPhoneNum(this.phone.phoneNum);
    // An outside account may lack this token. The filled-in value stands after the spread of
    // `thirdInfo` in the call, so it wins.
    const identityToken = thirdInfo.identityToken ?? '';
    const res = await store.asyncDispatch(
      thirdBindLogin({ ...thirdInfo, ...this.phone, captcha, identityToken }),
    );
    if (res.isOk) enterApp(this.nav, 'MainTattooer', '登录成功');
    else this.showRefusal(res);
  }
}

/** Proves a new number. The guide then creates the account. */
export class RegisterCaptchaInputScreen extends CaptchaInputScreen<'RegisterCaptchaInput'> {
  protected override readonly page: CaptchaPage = {
    use: CaptchaUse.register,
    help: 'links',
    showsWholeNumber: true,
  };

  override async submit(captcha: string) {
    if (!(await this.isAccepted(captcha))) return;
    const { thirdInfo } = this.navigationParams;
    // The number goes in under two names, `phoneNum` from the spread and `phone`. Without an
    // outside account, spreading undefined adds nothing.
    const info = { ...thirdInfo, ...this.phone, phone: this.phone.phoneNum, captcha };
    this.nav.push('Guide', { isThird: Boolean(thirdInfo), info });
  }
}
