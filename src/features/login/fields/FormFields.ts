import { createRef } from 'react';
import { DEFAULT_COUNTRY_CODE } from '../countryCodes';
import type { CaptchaInput } from './CaptchaInput';
import type { PasswordInput } from './PasswordInput';
import type { PhoneInput } from './PhoneInput';

/** A screen's references to its fields. Reading the captcha or the password throws when it is not fit to send. */
export class FormFields {
  readonly phoneField = createRef<PhoneInput>();
  readonly captchaField = createRef<CaptchaInput>();
  readonly passwordField = createRef<PasswordInput>();

  readNumber() {
    const field = this.phoneField.current;
    return { phone: field?.getValue() ?? '', countryCode: field?.getCountryCode() ?? DEFAULT_COUNTRY_CODE };
  }

  readCaptcha() {
    return this.captchaField.current?.getValue() ?? '';
  }

  readPassword() {
    return this.passwordField.current?.getValue() ?? '';
  }
}
