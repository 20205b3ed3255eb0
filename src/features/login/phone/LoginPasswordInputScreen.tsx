import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { store } from '@/app/store/store';
import { Horizontal } from '@/components/uiKit';
import { login } from '../actions';
import { AccountPage, PageTitle } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { SubmitButton } from '../components/SubmitButton';
import { TextLink } from '../components/TextLink';
import { enterApp, saveLastPhoneNum } from '../enterApp';
import { FormFields } from '../fields/FormFields';
import { PasswordInput } from '../fields/PasswordInput';
import { attempt, warnOfFailure } from '../notices';

export class LoginPasswordInputScreen extends AccountScreen<'LoginPasswordInput', { disabled: boolean }> {
  private readonly fields = new FormFields();

  override getInitState() {
    return { disabled: true };
  }

  override renderBody() {
    return (
      <AccountPage>
        <PageTitle title="请输入密码" />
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

  private get phone() {
    const { countryCode, phoneNum } = this.navigationParams;
    return { countryCode, phoneNum };
  }

  private _login = async () => {
    const { countryCode, phoneNum } = this.phone;
    const password = this.fields.readPassword();
    saveLastPhoneNum(phoneNum);
    const res = await store.asyncDispatch(login({ account: phoneNum, password, countryCode }));
    if (res.isOk) enterApp('MainTattooer', '登录成功');
    else warnOfFailure(res);
  };
}

const styles = StyleSheet.create({
  links: { justifyContent: 'space-between' },
});
