/*
 * Collects a phone number, captcha and password for someone who arrives with an outside account.
 * The screen owns the field refs, CaptchaForm attaches them, and the submit step reads them. Once
 * the server accepts the captcha, everything gathered is handed to the guide as navigation
 * parameters; no account is created here.
 */
import { StyleSheet, View } from 'react-native';
import { checkRegisterCaptchaAPI, getRegisterCaptchaAPI, type CaptchaRequest } from '@/app/api/captcha';
import { toastFailure } from '@/app/toast';
import { isIOS } from '@/platform/os';
import { ProtocolTips } from '../agreement/ProtocolTips';
import { announceCaptcha } from '../captcha/announceCaptcha';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { Heading } from '../components/texts';
import { attempt } from '../fields/checks';
import { FormFields } from '../fields/FormFields';
import { pressGuard } from '../pressGuard';
import { CaptchaForm, FORM_WIDTH } from './CaptchaForm';

/**
 * The flag third sets this request apart from the one the registration tab sends to the same
 * endpoint. It is spread in last, so a request cannot override it.
 */
const getCaptcha = async (request: CaptchaRequest) =>
  announceCaptcha(await getRegisterCaptchaAPI({ ...request, third: true }));

/** Gives a new outside account a number and a password. The guide then creates the account. */
export class BindPhoneScreen extends AccountScreen<'BindPhone'> {
  private readonly fields = new FormFields();

  override renderStatusBar() {
    // Elsewhere this yields false, which React renders as nothing.
    return isIOS && <View style={styles.strip} />;
  }

  override renderBody() {
    return (
      <AccountPage width={FORM_WIDTH} bottom={<ProtocolTips />}>
        <Heading title="验证手机号" hint="为保证账户安全，需进行手机号验证" />
        <CaptchaForm
          fields={this.fields}
          wording={{ submit: '提 交' }}
          getCaptcha={getCaptcha}
          onSubmit={() => pressGuard.onPress(() => attempt(this._submit))}
        />
      </AccountPage>
    );
  }

  /**
   * All three fields are read before the request, so edits made while it runs do not reach the
   * guide. A failure shows the server's message and stays on this screen.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const number = this.fields.readNumber();
    const captcha = this.fields.readCaptcha();
    const password = this.fields.readPassword();
    const res = await checkRegisterCaptchaAPI({ ...number, captcha });
    if (!res.isOk) return toastFailure(res);
    // The number comes after thirdInfo so that the phone and country code just checked win over
    // fields of the same name. The token comes from the captcha check.
    const info = { ...this.navigationParams.thirdInfo, ...number, token: res.data.data?.token, password };
    this.nav.push('Guide', { isThird: true, info });
  });
}

const styles = StyleSheet.create({
  strip: { height: 10 },
});
