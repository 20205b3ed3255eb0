/*
 * Leads a user with an outside account to a phone number. A number without an account goes on to
 * registration, while a registered one opens a dialog that offers to bind the two or to take
 * another number. `thirdInfo` has to go along on either route, since the captcha screens finish
 * with it.
 */
import { Keyboard } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { Heading } from '../components/texts';
import { PhoneInputScreen, type AccountAnswer } from './PhoneInputScreen';
import { PhoneRegisteredDialog } from './registeredDialogs';

interface State {
  showExchangePhoneDialog: boolean;
  /** The number that the dialog asks about. */
  phoneNum: string;
}

/** Asks a user who came with an outside account for a phone number. */
export class ThirdPhoneInputScreen extends PhoneInputScreen<'ThirdPhoneInput', State> {
  protected override readonly isForNumber = true;

  override getInitState() {
    return { showExchangePhoneDialog: false, phoneNum: '' };
  }

  override actionSubmit({ isRegistered, countryCode, phoneNum }: AccountAnswer) {
    const { thirdInfo } = this.navigationParams;
    // The registration screen tells an outside sign-up from a plain one by whether `thirdInfo` is
    // there.
    if (!isRegistered) return navigation.push('RegisterCaptchaInput', { countryCode, phoneNum, thirdInfo });
    Keyboard.dismiss();
    this.setState({ showExchangePhoneDialog: true, phoneNum });
  }

  override renderTopView() {
    return <Heading title="输入手机号" hint="国家网络安全规定，请绑定手机号" />;
  }

  override renderFloatViews() {
    return (
      <PhoneRegisteredDialog
        visible={this.state.showExchangePhoneDialog}
        phone={this.state.phoneNum}
        bindPhone={this.bindPhone}
        changePhone={this.changePhone}
        onCancel={this._hideDialog}
      />
    );
  }

  private readonly bindPhone = () => {
    // The state keeps the number but not its country code, so both are read from the field again.
    const { countryCode, phone: phoneNum } = this.fields.readNumber();
    navigation.push('ThirdCaptchaInput', {
      countryCode,
      phoneNum,
      thirdInfo: this.navigationParams.thirdInfo,
    });
  };

  private readonly changePhone = () => {
    // Emptying the field also greys the button, so the refused number cannot be sent again at
    // once. `onCancel` only hides the dialog and keeps the number.
    this.fields.phoneField.current?.clearText();
    this._hideDialog();
  };

  private readonly _hideDialog = () => this.setState({ showExchangePhoneDialog: false });
}
