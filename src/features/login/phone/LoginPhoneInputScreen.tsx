/*
 * Starts a sign-in, either with a phone number through the form of `PhoneInputScreen` or through
 * the bar of outside accounts. Both ways ask the same `AgreementGate` by login type, and once the
 * user agrees, `_resume` takes up the attempt of that type. What the server knows of the number
 * then picks the next route.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { EventBus } from '@/components/uiKit';
import { AgreementGate } from '../agreement/AgreementGate';
import { ProtocolAgreeRow } from '../agreement/ProtocolAgreeRow';
import { Heading } from '../components/texts';
import { ThirdLoginBar } from '../third/ThirdLoginBar';
import { PhoneInputScreen, type AccountAnswer } from './PhoneInputScreen';

/** The login type of this screen's own form, beside those of `ThirdType`. */
const BY_PHONE = 0;

export class LoginPhoneInputScreen extends PhoneInputScreen<'LoginPhoneInput'> {
  private readonly gate = createRef<AgreementGate>();

  override _preSubmit(loginType = BY_PHONE) {
    // While the gate is not mounted the ref is null and the answer is false, so nothing goes ahead
    // without it.
    return this.gate.current?.lets(loginType) ?? false;
  }

  override actionSubmit({ isRegistered, hasPassword, ...phone }: AccountAnswer) {
    const loginRoute = hasPassword ? 'LoginPasswordInput' : 'LoginCaptchaInput';
    navigation.push(isRegistered ? loginRoute : 'RegisterCaptchaInput', phone);
  }

  override renderTopView() {
    return <Heading title="手机号登录" />;
  }

  override renderProtocolAndPrivacyView() {
    return (
      <ProtocolAgreeRow
        style={styles.agree}
        onSelectChange={(ticked) => this.gate.current?.setAgree(ticked)}
      />
    );
  }

  override renderBottomView() {
    return <ThirdLoginBar preproccess={(loginType) => this._preSubmit(loginType)} />;
  }

  override renderFloatViews() {
    return <AgreementGate ref={this.gate} onResume={this._resume} />;
  }

  /**
   * Type 0 runs `submit` from the start, which asks the gate again, so the gate must have noted
   * the consent before it resumes.
   */
  private readonly _resume = (loginType: number) =>
    loginType === BY_PHONE ? this.submit() : EventBus.fire('loginByType', loginType);
}

const styles = StyleSheet.create({
  agree: { justifyContent: 'flex-start', marginTop: 10, marginLeft: -8 },
});
