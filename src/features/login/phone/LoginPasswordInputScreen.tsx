/*
 * Signs a user in by password for the number that came in the navigation parameters. The password
 * field reports its validity into `disabled`, which governs the button; a press runs `_login`
 * through `attempt`, which reads the field and hands number, password and country code to
 * `loginByPassword`. The two links carry the same number on to the routes for a forgotten password
 * and for a captcha.
 */
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { Horizontal } from '@/components/uiKit';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { SubmitButton } from '../components/buttons';
import { TextLink } from '../components/TextLink';
import { Heading } from '../components/texts';
import { attempt } from '../fields/checks';
import { FormFields } from '../fields/FormFields';
import { PasswordInput } from '../fields/PasswordInput';
import { loginByPassword } from '../passwordLogin';

export class LoginPasswordInputScreen extends AccountScreen<'LoginPasswordInput', { disabled: boolean }> {
  private readonly fields = new FormFields();

  override getInitState() {
    // Nothing has been typed yet, so the button stays grey until the field first reports a valid
    // password.
    return { disabled: true };
  }

  override renderBody() {
    return (
      <AccountPage>
        <Heading title="请输入密码" />
        <PasswordInput
          ref={this.fields.passwordField}
          validated={(isValid) => this.setState({ disabled: !isValid })}
        />
        <Horizontal style={styles.links}>
          <TextLink text="忘记密码？" onPress={() => navigation.push('FindPassword', this.phone)} />
          <TextLink text="验证码登陆" onPress={() => navigation.push('LoginCaptchaInput', this.phone)} />
        </Horizontal>
        <SubmitButton text="登录" disabled={this.state.disabled} onPress={() => attempt(this._login)} />
      </AccountPage>
    );
  }

  /**
   * Picks the two fields by name, so that other navigation parameters do not travel on to the next
   * route.
   */
  private get phone() {
    const { countryCode, phoneNum } = this.navigationParams;
    return { countryCode, phoneNum };
  }

  private readonly _login = this.nav.sendAndLeave(async () => {
    const { countryCode, phoneNum } = this.phone;
    const password = this.fields.readPassword();
    await loginByPassword(this.nav, { account: phoneNum, password, countryCode }, () => 'MainTattooer');
  });
}

const styles = StyleSheet.create({
  links: { justifyContent: 'space-between' },
});
