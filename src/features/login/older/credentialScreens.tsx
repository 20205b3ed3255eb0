/*
 * Implements the two screens that change a credential with the help of a captcha: a new password
 * or a new phone number. The abstract base draws the form, opens the voice captcha dialog and
 * wraps the submit, while each subclass supplies the wording, the captcha request and the submit
 * itself. The form's values live in one `FormFields` object per screen and are read at the moment
 * they are needed. On success `finish` hands the number back to the opener and closes, except that
 * a password changed outside the login opens a logout dialog instead.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  changePhoneAPI,
  getChangePhoneCaptchaAPI,
  getUpdatePWCaptchaAPI,
  updatePasswordAPI,
  type CaptchaRequest,
} from '@/app/api/captcha';
import { Logout } from '@/app/host/Logout';
import { isReplyLost } from '@/app/http/response';
import { callHandle } from '@/app/navigation/callbackHandle';
import { navigation } from '@/app/navigation/navigation';
import { renewOwnRecord } from '@/app/ownRecord';
import { sameId } from '@/app/records/common';
import { getOwnerInfo } from '@/app/store/store';
import { toast, toastError, toastFailure, toastMessage } from '@/app/toast';
import { EventBus, LogoutDialog } from '@/components/uiKit';
import { ProtocolTips } from '../agreement/ProtocolTips';
import { announceCaptcha } from '../captcha/announceCaptcha';
import { AccountPage, PAGE_BOTTOM } from '../components/AccountPage';
import { AccountScreen } from '../components/AccountScreen';
import { Heading } from '../components/texts';
import { attempt } from '../fields/checks';
import { FormFields } from '../fields/FormFields';
import { CaptchaForm, FORM_WIDTH, YuyingDialog, type FormWording } from './CaptchaForm';

interface State {
  showYuyingDialog: boolean;
  logoutDialog: boolean;
}

const NOT_REGISTERED = 404;

/** Changes the password or the number, given a captcha. */
abstract class CredentialScreen extends AccountScreen<'ForgetPassword' | 'ChangePhone', State> {
  protected abstract readonly wording: FormWording & { title: string };
  private readonly fields = new FormFields();

  abstract getCaptcha(request: CaptchaRequest): Promise<boolean>;

  abstract submit(): Promise<void>;

  override getInitState() {
    return { showYuyingDialog: false, logoutDialog: false };
  }

  override renderBody() {
    return (
      <AccountPage width={FORM_WIDTH} bottom={<ProtocolTips style={styles.tips} />}>
        <Heading title={this.wording.title} />
        <CaptchaForm
          fields={this.fields}
          wording={this.wording}
          phone={this.navigationParams.phone}
          getCaptcha={(request) => this.getCaptcha(request)}
          onSubmit={() => attempt(this._submit)}
          onNoCaptcha={() => this.setState({ showYuyingDialog: true })}
        />
      </AccountPage>
    );
  }

  /**
   * The voice request reads the number from the fields again, so it follows what is typed now, and
   * `yuyin: true` is what tells it from a text captcha.
   */
  override renderFloatViews(): ReactNode {
    return (
      <YuyingDialog
        visible={this.state.showYuyingDialog}
        onClose={() => this.setState({ showYuyingDialog: false })}
        onRequest={() => this.getCaptcha({ ...this.fields.readNumber(), yuyin: true })}
      />
    );
  }

  protected readForm() {
    const { fields } = this;
    return { ...fields.readNumber(), password: fields.readPassword(), captcha: fields.readCaptcha() };
  }

  /** Hands the number to the screen that opened this one, and returns there. */
  protected finish({ phone, countryCode }: { phone: string; countryCode: number }, event?: 'ConformPhone') {
    // Without a `phone` parameter the toast also tells the user to sign in again.
    const { phone: givenPhone, onSuccess } = this.navigationParams;
    toast(givenPhone ? '修改成功！' : '修改成功，重新登录试试！');
    if (event) EventBus.fire(event);
    callHandle(onSuccess, phone, countryCode);
    this.close();
  }

  private readonly _submit = this.nav.sendAndLeave(() => this.submit());
}

export class ForgetPasswordScreen extends CredentialScreen {
  /**
   * Has to stand above `wording`: field initializers run in order, and the title there reads this
   * value.
   */
  private readonly isFromLogin = this.navigationParams.isFromLogin;

  protected override readonly wording = {
    title: this.isFromLogin ? '忘记密码' : '修改密码',
    passwordPlaceholder: '输入新密码',
    submit: '完成',
  };

  override async getCaptcha(request: CaptchaRequest) {
    // Only a text captcha gets the special wording for an unregistered number; a 404 for a voice
    // captcha shows the server's own message.
    return announceCaptcha(await getUpdatePWCaptchaAPI(request), ({ data }) =>
      toastError(data.code === NOT_REGISTERED && !request.yuyin ? '该手机号未注册' : data.msg),
    );
  }

  override async submit() {
    Keyboard.dismiss();
    const form = this.readForm();
    const res = await updatePasswordAPI(form);
    if (!res.isOk) toastFailure(res);
    else if (this.isFromLogin) this.finish(form);
    else this.setState({ logoutDialog: true });
  }

  override renderFloatViews() {
    return (
      <>
        {super.renderFloatViews()}
        <LogoutDialog
          visible={this.state.logoutDialog}
          content={'你的账号密码已修改成功\n但绑定的第三方账号还可继续登录\n是否解绑第三方账号'}
          onCancel={this._logout}
          onConfirm={() => navigation.push('bindThird', { from: 'ForgetPassword' })}
        />
      </>
    );
  }

  /**
   * Runs when the dialog is cancelled. Confirming does not come here: it opens the binding screen
   * and leaves the dialog up, so the user can still sign out afterwards.
   */
  private readonly _logout = () => {
    this.setState({ logoutDialog: false });
    Logout.logout();
  };
}

export class ChangePhoneScreen extends CredentialScreen {
  /**
   * Taken when the screen is built, because the record in the store may later hold the new number.
   */
  private readonly formerPhone = this.ownerInfo.phonenum;
  /** An attempt had no answer. */
  private isUnsure = false;

  protected override readonly wording = {
    title: '修改手机号',
    phonePlaceholder: '请输入新手机号',
    captchaPlaceholder: '验证新手机号',
    passwordPlaceholder: '输入密码验证您的身份',
    submit: '完 成',
  };

  override async getCaptcha(request: CaptchaRequest) {
    return announceCaptcha(await getChangePhoneCaptchaAPI(request), toastMessage);
  }

  override async submit() {
    const form = this.readForm();
    const res = await changePhoneAPI(form);
    // The number may have been changed all the same.
    this.isUnsure ||= isReplyLost(res);
    // The flag stays set once a reply is lost, so even a retry that the server answers with a
    // refusal has the record read again before it counts as failed.
    if (!res.isOk && this.isUnsure) await renewOwnRecord();
    const { phonenum } = getOwnerInfo();
    // Both halves are needed: the record must hold the number asked for, and that must not be the
    // number held before. Asking for the current number again therefore stays a failure, while
    // going from 13800010001 to 13900005678 with a lost reply counts as changed once the renewed
    // record shows the second number.
    const isChanged = sameId(phonenum, form.phone) && !sameId(phonenum, this.formerPhone);
    if (!res.isOk && !isChanged) return toastFailure(res);
    // Not awaited, so closing the screen does not wait for the record.
    void renewOwnRecord();
    this.finish(form, 'ConformPhone');
  }
}

const styles = StyleSheet.create({
  tips: { marginBottom: 130 - PAGE_BOTTOM },
});
