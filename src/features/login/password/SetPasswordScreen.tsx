/*
 * Takes a new password twice and sends it with the number and captcha from the navigation
 * parameters, which the screen before has to supply. Both texts live in the screen's state and are
 * compared only when the button is pressed; until both are filled the button is disabled. Refused
 * input is shown in the screen's own toast view and a failed request as an app toast, while
 * success closes the whole flow.
 */
import { updatePasswordAPI } from '@/app/api/captcha';
import { EventBus } from '@/app/eventBus';
import { toast, toastFailure } from '@/app/toast';
import { AccountPage } from '../components/AccountPage';
import { SubmitButton } from '../components/buttons';
import { Heading } from '../components/texts';
import { ToastViewScreen } from '../components/ToastViewScreen';
import { MAX_PASSWORD_LENGTH, MIN_PASSWORD_LENGTH } from '../fields/checks';
import { FieldInput, FieldRow } from '../fields/parts';

interface State {
  password: string;
  rePassword: string;
}

const HIDDEN = { secureTextEntry: true, maxLength: MAX_PASSWORD_LENGTH };

export class SetPasswordScreen extends ToastViewScreen<'SetPassword', State> {
  override getInitState() {
    return { password: '', rePassword: '' };
  }

  override renderBody() {
    const { password, rePassword } = this.state;
    return (
      <AccountPage>
        <Heading title="设置密码" />
        <FieldRow>
          <FieldInput
            {...HIDDEN}
            autoFocus
            placeholder="请输入新密码"
            value={password}
            onChangeText={(text) => this.setState({ password: text })}
          />
        </FieldRow>
        <FieldRow>
          <FieldInput
            {...HIDDEN}
            placeholder="再次输入新密码"
            value={rePassword}
            onChangeText={(text) => this.setState({ rePassword: text })}
          />
        </FieldRow>
        <SubmitButton text="确定" disabled={!password || !rePassword} onPress={this._submit} />
      </AccountPage>
    );
  }

  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { password, rePassword } = this.state;
    // The comparison comes first: `abc` with `abd` is reported as a mismatch, although both are
    // too short as well.
    if (password !== rePassword) return this._showToastView('输入2次密码不一致 请重新输入');
    if (password.length < MIN_PASSWORD_LENGTH) return this._showToastView('密码长度不能小于6');

    const { countryCode, phoneNum, captcha } = this.navigationParams;
    const res = await updatePasswordAPI({ phone: phoneNum, countryCode, password, captcha });
    if (!res.isOk) return toastFailure(res);
    toast('修改成功，重新登录试试！');
    // Fired only once the server has accepted the password, and before the flow closes.
    EventBus.fire('updatePassword');
    this.closeFlow();
  });
}
