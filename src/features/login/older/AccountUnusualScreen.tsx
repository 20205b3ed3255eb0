/*
 * Asks a signed-in user to confirm the number of their own account with a captcha. The number is
 * shown masked and cannot serve as request data, so requests take it from the owner's record and
 * only the country code from the field. A typed or a spoken captcha can be requested; submitting
 * sends it along with the number. Success informs the host and closes the screen, while both ways
 * back sign the user out.
 */
import { createRef } from 'react';
import { getUnusualCodeAPI, putUnusualLoginAPI } from '@/app/api/captcha';
import { takeBackKey } from '@/app/backKey';
import { Logout } from '@/app/host/Logout';
import { ReVoravaduz } from '@/app/host/ReVoravaduz';
import { toastFailure, toastMessage } from '@/app/toast';
import { ProtocolTips2 } from '../agreement/ProtocolTips';
import { announceCaptcha } from '../captcha/announceCaptcha';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { SubmitButton } from '../components/buttons';
import { Heading } from '../components/texts';
import { CaptchaInput2, type CaptchaInput } from '../fields/CaptchaInput';
import { attempt } from '../fields/checks';
import { PhoneInput2 } from '../fields/PhoneInput2';
import { CornerLink, YuyingDialog } from './CaptchaForm';

const COLUMN_WIDTH = 277;

/**
 * Turns 12345678901 into 123*****901, hiding the five characters in between. An empty number stays
 * empty and does not become a row of stars.
 */
const mask = (phone: string) => phone && `${phone.slice(0, 3)}*****${phone.slice(8, 11)}`;

/** Has a login from elsewhere confirmed with the account's own number. Turning back signs the user out. */
export class AccountUnusualScreen extends AccountScreen<'AccountUnusual', { showYuyingDialog: boolean }> {
  private readonly phoneField = createRef<PhoneInput2>();
  private readonly captchaField = createRef<CaptchaInput>();

  override getInitState() {
    return { showYuyingDialog: false };
  }

  /**
   * The back key has to do the same as the header's arrow below, or it would be a way out of the
   * screen that leaves the user signed in.
   */
  override onMount() {
    this.lifetime.add(takeBackKey(this.nav, Logout.logout));
  }

  override getHeaderProps() {
    return { back: true, onClickLeft: Logout.logout };
  }

  override renderBody() {
    return (
      <AccountPage width={COLUMN_WIDTH} bottom={<ProtocolTips2 />}>
        <Heading title="验证手机号" hint="国家网络安全规定，请验证手机号" />
        <PhoneInput2 ref={this.phoneField} value={mask(this.ownPhone)} />
        <CaptchaInput2
          ref={this.captchaField}
          getPhoneDataSource={() => this.phoneField.current}
          getCaptcha={async () => announceCaptcha(await getUnusualCodeAPI(this.readNumber()))}
        />
        <SubmitButton text="登 录" onPress={() => attempt(this._submit)} />
        <CornerLink text="收不到验证码？" onPress={() => this.setState({ showYuyingDialog: true })} />
      </AccountPage>
    );
  }

  override renderFloatViews() {
    return (
      <YuyingDialog
        visible={this.state.showYuyingDialog}
        onClose={() => this.setState({ showYuyingDialog: false })}
        onRequest={this._getVoiceCaptcha}
      />
    );
  }

  /**
   * The record may lack the number, which then becomes an empty string; String also covers one
   * held as a numeric value.
   */
  private get ownPhone() {
    return String(this.ownerInfo.phonenum ?? '');
  }

  private readNumber() {
    return { phone: this.ownPhone, countryCode: this.phoneField.current?.getCountryCode() };
  }

  /**
   * The flag yuyin asks for the spoken captcha. This request passes a handler that shows the
   * failure, which the typed one above does not.
   */
  private readonly _getVoiceCaptcha = async () =>
    announceCaptcha(await getUnusualCodeAPI({ ...this.readNumber(), yuyin: true }), toastMessage);

  /**
   * A refused captcha leaves the screen open for another try. The host is told of the success
   * before the screen closes.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const captcha = this.captchaField.current?.getValue() ?? '';
    const res = await putUnusualLoginAPI({ ...this.readNumber(), captcha });
    if (!res.isOk) return toastFailure(res);
    ReVoravaduz.verifyPhoneSuccess();
    this.close();
  });
}
