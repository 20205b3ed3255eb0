/*
 * Defines the two captcha steps that come before a new password is set, one for a forgotten
 * password and one for changing it. Each configures its base class through `page` and passes the
 * entered captcha to `goOnIfAccepted` with `SetPassword` as the next screen.
 */
import { CaptchaInputScreen, type CaptchaPage } from '../captcha/CaptchaInputScreen';
import { SendCaptchaScreen } from '../captcha/SendCaptchaScreen';
import { CaptchaUse } from '../types';

export class ForgetPasswordCaptchaInputScreen extends CaptchaInputScreen<'ForgetPasswordCaptchaInput'> {
  protected override readonly page: CaptchaPage = { use: CaptchaUse.password, help: 'links' };

  /**
   * `SetPassword` needs the captcha again, as it sends it along with the new password.
   */
  override submit(captcha: string) {
    return this.goOnIfAccepted(captcha, 'SetPassword');
  }
}

export class UpdatePasswordCaptchaInputScreen extends SendCaptchaScreen<'UpdatePasswordCaptchaInput'> {
  protected override readonly page: CaptchaPage = {
    use: CaptchaUse.password,
    help: 'problems',
    waitsForPress: true,
  };

  override getHeaderProps() {
    return { back: true, title: '修改密码' };
  }

  override renderTopView() {
    return this.renderProofHeading({
      title: '验证手机号',
      reason: '为了保证您的账号安全，请验证手机号',
      lead: '请输入手机号 +',
    });
  }

  override submit(captcha: string) {
    return this.goOnIfAccepted(captcha, 'SetPassword');
  }
}
