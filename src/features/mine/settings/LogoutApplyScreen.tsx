/*
 * The screen asks for a reason and sends it as a request to delete the account. The form, the
 * progress display and the leaving after success come from RemarkFormScreen, and the header offers
 * the service chat as another way.
 */
import { View } from 'react-native';
import { toastError } from '@/app/toast';
import { Notice } from '@/components/forms/reasonParts';
import { CommonWithoutBottomLineNavBar, FooterAction } from '@/components/uiKit';
import { openServiceChat } from '@/app/host/hostPages';
import { postLogoutApply } from '../settingApi';
import { RemarkFormScreen } from './RemarkFormScreen';

/** The request to delete the account. */
export class LogoutApplyScreen extends RemarkFormScreen<'LogoutApply'> {
  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title="注销申请"
        rightTitle="联系客服"
        rightEvent={openServiceChat}
      />
    );
  }

  override renderBody() {
    return this.renderForm(
      '注销当前账号申请',
      '请您详细说明注销账号的原因，方便我们更快的核实情况并处理',
      <View>
        <Notice text="注销后，此手机号无法再重新注册新账户。" />
      </View>,
    );
  }

  override renderFooter() {
    return <FooterAction text="提交申请" onPress={this._submit} />;
  }

  /**
   * An empty reason is stopped here with a toast, so no request is made for it.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { remark } = this.state;
    if (remark) await this.send(postLogoutApply(remark));
    else toastError('请填写注销账号的原因！');
  });
}
