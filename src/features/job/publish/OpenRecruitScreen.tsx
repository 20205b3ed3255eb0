/*
 * Lets a user open the recruitment service and sends those who lack an approval to the right page.
 * The inherited `service` record decides what each press does, while `dialog` in the state holds
 * the one dialog that may show. A successful opening leads on to the recruitment form.
 */
import { openRecruitAPI } from '@/app/api/employment';
import { navigation } from '@/app/navigation/navigation';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError } from '@/app/toast';
import { JoinShopTipDialog } from '@/components/approval/JoinShopTipDialog';
import { CommonDialog, CommonWithoutBottomLineNavBar } from '@/components/uiKit';
import { RecruitServiceScreen } from './RecruitServiceScreen';
import { canOpenService, RecruitServiceTerms } from './RecruitServiceTerms';

interface State {
  dialog?: 'opened' | 'joinShop';
}

export class OpenRecruitScreen extends RecruitServiceScreen<'OpenRecruit', State> {
  override renderHeader() {
    return <CommonWithoutBottomLineNavBar back title="招聘服务" />;
  }

  override renderSuccessBody() {
    // Once `service.v` is 1, a press on the real-name entry does nothing.
    return (
      <RecruitServiceTerms
        service={this.service}
        onOpen={this._open}
        onRealName={() => this.service.v !== 1 && this.leaveForApproval('NameApprove')}
        onShop={this._approveShop}
      />
    );
  }

  override renderFloatViews() {
    const { dialog } = this.state;
    const hide = () => this.setState({ dialog: undefined });
    return (
      <>
        <CommonDialog
          visible={dialog === 'opened'}
          title={'您已开通Quorlin招聘服务\n现在即可发布招聘信息'}
          confirmText="去发布"
          onCancel={hide}
          onConfirm={() => this.closeScreens(1, true, () => navigation.push('PublishRecruit'))}
        />
        <JoinShopTipDialog
          visible={dialog === 'joinShop'}
          chatWithKefu={() => navigation.push('MarketKeFu')}
          onCancel={hide}
          onConfirm={() => this.closeScreens(1, true, () => navigation.push('createShop'))}
        />
      </>
    );
  }

  private leaveForApproval(route: 'NameApprove' | 'CompanyApproveExplain') {
    // The approval page is pushed from the callback of `closeScreens`, which gets the opener's
    // `backTime`, or -1 if there was none.
    this.closeScreens(this.navigationParams.backTime ?? -1, true, () => navigation.push(route));
  }

  private readonly _open = oneAtATime(async () => {
    // Nothing is sent while the terms aren't met or a dialog is already up.
    if (!canOpenService(this.service) || this.state.dialog) return;
    const res = await openRecruitAPI();
    // Waiting for the state keeps the one-at-a-time guard closed until `dialog` is set; from then
    // on the check above stops another press.
    if (res.isOk) await this.setAsyncState({ dialog: 'opened' });
    else toastError('开通失败，请重试');
  });

  private readonly _approveShop = () => {
    // Real-name approval comes first. After it, `company` 1 leads to the company approval page,
    // and any other value opens the dialog that offers to create a shop.
    if (this.service.v !== 1) toastError('请先完成实名认证');
    else if (this.service.company === 1) this.leaveForApproval('CompanyApproveExplain');
    else this.setState({ dialog: 'joinShop' });
  };
}
