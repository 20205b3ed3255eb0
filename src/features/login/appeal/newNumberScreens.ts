/*
 * Adapts the general screens for a new number and its captcha to the appeal. Both carry the old
 * number along beside the new one, up to the form for the personal details.
 */
import { CaptchaInputScreen, type CaptchaPage } from '../captcha/CaptchaInputScreen';
import { RawNewPhoneInputScreen } from '../phoneChange/NewPhoneInputScreen';
import { CaptchaUse, type PhoneNumber } from '../types';

export class AppealNewPhoneInputScreen extends RawNewPhoneInputScreen<'AppealNewPhoneInput'> {
  protected override readonly page = { prompt: '请输入新手机号', placeholder: '请输入新手机号' };

  override getHeaderProps() {
    return { back: true, title: '账号申诉', bottomLine: true };
  }

  /**
   * The old number is renamed before `phone` is spread in, which would overwrite it otherwise.
   * `phoneNum` then means the new number, the one the captcha goes to.
   */
  override goOn(phone: PhoneNumber) {
    const { countryCode: oldCountryCode, phoneNum: oldPhoneNum } = this.navigationParams;
    this.nav.push('AppealCaptchaInput', { oldCountryCode, oldPhoneNum, ...phone });
  }
}

export class AppealCaptchaInputScreen extends CaptchaInputScreen<'AppealCaptchaInput'> {
  protected override readonly page: CaptchaPage = { use: CaptchaUse.appeal, help: 'links' };

  override async submit(captcha: string) {
    // A refusal has already been shown by `isAccepted`.
    if (!(await this.isAccepted(captcha))) return;
    const { oldCountryCode, oldPhoneNum } = this.navigationParams;
    const { countryCode: newCountryCode, phoneNum: newPhoneNum } = this.phone;
    this.nav.push('AppealUserInfoInput', {
      oldCountryCode,
      oldPhoneNum,
      newCountryCode,
      newPhoneNum,
      captcha,
    });
  }
}
