import Ellipsis from 'lucide-react-native/icons/ellipsis';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { deleteEmploymentAPI, getEmploymentInfoAPI } from '@/app/api/employment';
import { EventBus } from '@/app/eventBus';
import { NativeDialog } from '@/app/host/NativeDialog';
import type { Envelope } from '@/app/http/response';
import { passesLogin } from '@/app/loginGate';
import { navigation } from '@/app/navigation/navigation';
import { sameId } from '@/app/records/common';
import type { EmploymentPost } from '@/app/records/employment';
import { FeedType } from '@/app/records/feed';
import { isGM, isTattoo } from '@/app/roles';
import { toastError, toastFailure } from '@/app/toast';
import { callNumber } from '@/components/contact/contactSheet';
import { copyThenOpenWeixin } from '@/components/contact/weixinCopy';
import { LoadFailure } from '@/components/screens/LoadStates';
import type { HeaderProps } from '@/components/screens/Screen';
import { colors } from '@/components/styles';
import { CommonDialog, InitScreen, NavBar } from '@/components/uiKit';
import { FeedAdminMenu } from '@/features/feed/menus/FeedAdminMenu';
import { isIOS } from '@/platform/os';
import { JobManageMenu } from '../components/JobManageMenu';
import { openEditForm } from '../openEditForm';
import { JobContactBar } from './JobContactBar';
import { JobDetailBody } from './JobDetailBody';

interface State {
  data?: EmploymentPost;
  showDeleteDialog?: boolean;
  showWeixinDialog?: boolean;
  showCallDialog?: boolean;
  /** The WeChat id has been copied. It stays so for as long as the screen lives. */
  isCopy?: boolean;
}

function titleOf(post?: EmploymentPost) {
  if (!post?.type) return '';
  return post.type === FeedType.recruitment ? '职位详情' : '求职详情';
}

export class JobDetailScreen extends InitScreen<'JobDetail', State> {
  private readonly staffMenu = createRef<FeedAdminMenu>();
  private readonly ownerMenu = createRef<JobManageMenu>();

  override onMount() {
    this.listen('updateEmployment', (edited) => {
      if (edited)
        this.accept(({ data }) => ({ data: data?._id === edited._id ? { ...data, ...edited } : data }));
      this.reInit();
    });
  }

  override getDataByApi() {
    return getEmploymentInfoAPI(this.navigationParams._id);
  }

  override onRefreshSuccess({ data }: Envelope<EmploymentPost>) {
    return { data };
  }

  override rootStyle() {
    return styles.page;
  }

  override getHeaderProps(): HeaderProps {
    const hasMenu = this.navigationParams.showManagerBtn || isGM(this.ownerInfo);
    return {
      back: true,
      title: titleOf(this.state.data),
      theme: 'black',
      style: styles.header,
      customRightImage: hasMenu ? Ellipsis : undefined,
      customRightImageStyle: { width: 22 },
      rightImageEvent: () => (this.staffMenu.current ?? this.ownerMenu.current)?.toggle(),
    };
  }

  override renderSuccessBody() {
    const { data } = this.state;
    return data ? <JobDetailBody post={data} /> : <LoadFailure onRetry={this.reInit} />;
  }

  override renderFooter() {
    const poster = this.state.data?.userInfo;
    if (!poster || sameId(poster.userId, this.ownerInfo.userId)) return null;
    return (
      <JobContactBar
        onWeixin={this._askWeixin}
        onPhone={isIOS ? this._call : () => this.mayCall() && this.setState({ showCallDialog: true })}
        onChat={() => this.mayContact() && navigation.push('Chat', { userId: String(poster.userId) })}
      />
    );
  }

  override renderFloatViews() {
    const { data, showDeleteDialog, showWeixinDialog, showCallDialog, isCopy } = this.state;
    if (!data) return null;
    return (
      <>
        <CommonDialog
          visible={showDeleteDialog}
          title="确定删除？"
          onCancel={this._hideDialog}
          onConfirm={this._delete}
        />
        {isGM(this.ownerInfo) ? (
          <FeedAdminMenu ref={this.staffMenu} feed={data} />
        ) : (
          <JobManageMenu
            ref={this.ownerMenu}
            menuContainerStyle={styles.menu}
            delete={() => this.setState({ showDeleteDialog: true })}
            edit={() => openEditForm(data)}
          />
        )}
        <CommonDialog
          visible={showWeixinDialog}
          title={data.wxnum}
          confirmText={isCopy ? '打开微信' : '复制'}
          onCancel={this._hideDialog}
          onConfirm={this._copyOrOpenWeixin}
        />
        <CommonDialog
          visible={showCallDialog}
          title={data.phonenum}
          confirmText="呼叫"
          onCancel={this._hideDialog}
          onConfirm={this._call}
        />
      </>
    );
  }

  /** Unlike the lists, this screen does not ask about the yearly review. */
  private mayContact() {
    if (!passesLogin()) return false;
    const isRefused = isTattoo(this.ownerInfo) && this.ownerInfo.v !== 1;
    if (isRefused) NativeDialog.showNameApprove();
    return !isRefused;
  }

  private mayUse(contact: string | undefined, whenMissing: string) {
    if (!this.mayContact()) return false;
    if (!contact) toastError(whenMissing);
    return Boolean(contact);
  }

  private mayCall() {
    return this.mayUse(this.state.data?.phonenum, '对方未留下电话');
  }

  private readonly _hideDialog = () =>
    this.setState({ showDeleteDialog: false, showWeixinDialog: false, showCallDialog: false });

  private readonly _askWeixin = () =>
    this.mayUse(this.state.data?.wxnum, '对方未留下微信') && this.setState({ showWeixinDialog: true });

  private readonly _copyOrOpenWeixin = () =>
    copyThenOpenWeixin({
      wxNum: this.state.data?.wxnum,
      isCopy: Boolean(this.state.isCopy),
      onCopied: () => this.setState({ isCopy: true }),
      onOpen: this._hideDialog,
    });

  private readonly _call = () => this.mayCall() && callNumber(this.state.data?.phonenum ?? '');

  private readonly _delete = () => {
    this._hideDialog();
    return this._sendDelete();
  };

  private readonly _sendDelete = this.nav.sendAndLeave(async () => {
    const res = await deleteEmploymentAPI(this.navigationParams._id);
    if (!res.isOk) return toastFailure(res);
    this.close();
    EventBus.fire('changeMyJobList');
  });
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  header: { borderBottomWidth: 0, backgroundColor: colors.accent },
  menu: { top: NavBar.totalHeight - 10, right: 10 },
});
