/*
 * Takes a new phone number and lets it pass only if the server reports no account for it. The
 * inherited `submit` ends in `actionSubmit`, which either hands the number to `goOn` or opens the
 * refusing dialog. A subclass supplies the wording and the next step; the concrete screen here
 * goes on to a captcha.
 */
import { Keyboard } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { AccountPage } from '../components/AccountPage';
import { rootStyles } from '../components/AccountScreen';
import { SubmitButton } from '../components/buttons';
import { Prompt } from '../components/texts';
import { WhitePhoneInput } from '../fields/PhoneInput';
import { PhoneInputScreen, type AccountAnswer } from '../phone/PhoneInputScreen';
import { PhoneRegisteredTipDialog } from '../phone/registeredDialogs';
import type { PhoneNumber } from '../types';

interface State {
  showPhoneRegisteredDialog: boolean;
}

/** Asks for a number that no account has yet. */
export abstract class RawNewPhoneInputScreen<Route extends RouteName> extends PhoneInputScreen<Route, State> {
  /**
   * Rendering reads this, so a subclass must set it during construction, as a class field does.
   */
  protected abstract readonly page: { prompt: string; placeholder?: string };

  abstract goOn(phone: PhoneNumber): void;

  override getInitState() {
    return { showPhoneRegisteredDialog: false };
  }

  override actionSubmit({ isRegistered, countryCode, phoneNum }: AccountAnswer) {
    if (!isRegistered) return this.goOn({ countryCode, phoneNum });
    Keyboard.dismiss();
    // The refused number stays in the field, so the user can correct it once the dialog is closed.
    this.setState({ showPhoneRegisteredDialog: true });
  }

  /**
   * Replaces the inherited body whole, so the slots for top, protocol and bottom are not drawn.
   * The ref and `validatedPhoneNum` must be wired up again here: `submit` reads the number through
   * the one, and without the other the button would stay grey.
   */
  override renderBody() {
    return (
      <AccountPage>
        <Prompt>{this.page.prompt}</Prompt>
        <WhitePhoneInput
          ref={this.fields.phoneField}
          autoFocus
          placeholder={this.page.placeholder}
          validatedPhoneNum={this.validatedPhoneNum}
        />
        <SubmitButton text="下一步" disabled={this.state.disabled} onPress={this.submit} />
      </AccountPage>
    );
  }

  override renderFloatViews() {
    return (
      <PhoneRegisteredTipDialog
        visible={this.state.showPhoneRegisteredDialog}
        onCancel={() => this.setState({ showPhoneRegisteredDialog: false })}
      />
    );
  }
}

export class NewPhoneInputScreen extends RawNewPhoneInputScreen<'NewPhoneInput'> {
  protected override readonly page = { prompt: '输入未注册过Quorlin的新手机号' };

  override getHeaderProps() {
    return { back: true, title: '修改手机号' };
  }

  override rootStyle() {
    return rootStyles.grey;
  }

  override goOn(phone: PhoneNumber) {
    navigation.push('NewPhoneCaptchaInput', { ...phone, backTime: this.depth });
  }
}
