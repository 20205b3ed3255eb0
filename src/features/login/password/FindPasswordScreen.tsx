import { StyleSheet } from 'react-native';
import { navigation } from '@/app/navigation/navigation';
import { colors } from '@/components/styles';
import { TextButton } from '@/components/uiKit';
import { AccountPage, Prompt } from '../components/AccountPage';
import { KeFuScreen } from '../components/KeFuScreen';
import { SubmitButton } from '../components/SubmitButton';

export class FindPasswordScreen extends KeFuScreen<'FindPassword'> {
  override getHeaderProps() {
    return { back: true, title: '找回密码', bottomLine: true };
  }

  override renderBody() {
    return (
      <AccountPage>
        <Prompt>请选择注册手机号状态</Prompt>
        <SubmitButton text="可接收验证码" style={styles.first} onPress={this._sendCaptcha} />
        <TextButton text="手机号已停用" style={styles.second} onPress={this.showKeFuDialog} />
        {this.renderKeFuView()}
      </AccountPage>
    );
  }

  private _sendCaptcha = () => {
    const { countryCode, phoneNum } = this.navigationParams;
    navigation.push('ForgetPasswordCaptchaInput', { countryCode, phoneNum, backTime: this.depth });
  };
}

const styles = StyleSheet.create({
  first: { marginTop: 8 },
  second: {
    height: 46,
    marginVertical: 16,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: colors.ink,
    fontSize: 16,
    color: colors.ink,
  },
});
