/*
 * Asks whether the registered phone can still receive a captcha and leads on accordingly. If it
 * can, the number from the navigation parameters goes to the captcha screen for a forgotten
 * password; if it is out of use, the dialog inherited from `KeFuScreen` opens here instead.
 */
import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { AccountPage } from '../components/AccountPage';
import { SubmitButton } from '../components/buttons';
import { KeFuScreen } from '../components/KeFuScreen';
import { Prompt } from '../components/texts';

export class FindPasswordScreen extends KeFuScreen<'FindPassword'> {
  override getHeaderProps() {
    return { back: true, title: '找回密码', bottomLine: true };
  }

  override renderBody() {
    return (
      <AccountPage>
        <Prompt>请选择注册手机号状态</Prompt>
        <SubmitButton text="可接收验证码" style={styles.first} onPress={this._sendCaptcha} />
        <SubmitButton outlined text="手机号已停用" style={styles.second} onPress={this.showKeFuDialog} />
        {this.renderKeFuView()}
      </AccountPage>
    );
  }

  private readonly _sendCaptcha = () => {
    const { countryCode, phoneNum } = this.navigationParams;
    // `backTime` carries this screen's own depth along to the next one.
    navigation.push('ForgetPasswordCaptchaInput', { countryCode, phoneNum, backTime: this.depth });
  };
}

const styles = StyleSheet.create({
  first: { marginTop: 8 },
  second: { marginTop: 16, marginBottom: 16 },
});
