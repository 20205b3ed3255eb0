import { StyleSheet } from 'react-native';
import { deleteProduct } from '@/app/api/products';
import { isReplyLost } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { RouteParams } from '@/app/navigation/routeParams';
import { toast, toastFailure } from '@/app/toast';
import { NameApproveDialog } from '@/components/approval/NameApproveDialog';
import { RowSwitch } from '@/components/forms/rows';
import { colors, pageMargin2 } from '@/components/styles';
import {
  CommonWithoutBottomLineNavBar,
  Dialog,
  Divider,
  EventBus,
  FooterBar,
  FooterButton,
} from '@/components/uiKit';
import { addProductAPI, editProductAPI } from '@/features/feed/publishApi';
import type { ProductForm } from '@/features/feed/types';
import { isIOS } from '@/platform/os';
import { ProductPublishForm } from './ProductPublishForm';

interface State {
  share: boolean;
  /** A work that has been shared cannot be taken back. */
  showShareSwitch: boolean;
  dialog?: 'delete' | 'approve';
}

export class PublishProductScreen extends ProductPublishForm<State> {
  /** The id of a new work whose reply was lost: under the same one, a second try does not publish it twice. */
  private lostId?: string;

  override getInitState(): State {
    return { share: !this.ownerInfo.needNameApprove, showShareSwitch: !this.openedWork().share };
  }

  override _getSubmitApi() {
    return this.state._id ? editProductAPI : this.addWork;
  }

  override _getSubmitData(images: string[] = []): ProductForm {
    const { _id, share } = this.state;
    return {
      ...this.workFields(),
      _id: _id ?? this.lostId ?? this.createId(),
      images,
      ...(share && { share: 1 }),
    };
  }

  override _submitSuccess(answer: RouteParams['AddProductSucceed'] = {}) {
    super._submitSuccess();
    const { _id } = this.state;
    const edited = _id ? { ...this._getSubmitData(this.sentPictures), _id } : undefined;
    EventBus.fire('productChanged', edited && { edited });
    if (_id) this.close();
    else if (isIOS) this.nav.push('AddProductSucceed', answer, true);
    else this.nav.leave(() => navigation.finishEditProduct(answer));
  }

  override renderHeader() {
    return (
      <CommonWithoutBottomLineNavBar
        back
        title={this.state._id ? '修改作品' : '发布作品'}
        rightTitle="发布"
        rightTitleStyle={styles.publish}
        rightEvent={this.confirm}
      />
    );
  }

  override getStoryLabel() {
    return '纹身故事（选填）';
  }

  override renderOwnRows() {
    if (!this.state.showShareSwitch) return null;
    return (
      <>
        <RowSwitch label="分享到纹身圈" value={this.state.share} onChange={this._setShare} />
        <Divider inset={pageMargin2} />
      </>
    );
  }

  override renderFooter() {
    if (!this.state._id) return null;
    return (
      <FooterBar>
        <FooterButton
          text="删除作品"
          color={colors.red}
          ground={colors.ground}
          onPress={() => this.setState({ dialog: 'delete' })}
        />
      </FooterBar>
    );
  }

  override renderFloatViews() {
    const { dialog } = this.state;
    return (
      <>
        <Dialog
          visible={dialog === 'delete'}
          title="是否删除作品集"
          content="本操作不可逆"
          onCancel={this._hideDialog}
          onConfirm={this._delete}
        />
        <NameApproveDialog
          visible={dialog === 'approve'}
          title={'您还未实名认证\n通过实名认证才可分享到纹身圈'}
          onCancel={this._hideDialog}
          onConfirm={this._hideDialog}
        />
        {super.renderFloatViews()}
      </>
    );
  }

  /** The server leaves the id of a new work to the client. */
  private createId() {
    return `${this.ownerInfo.userId ?? ''}${Date.now()}`;
  }

  private readonly addWork = async (work: ProductForm) => {
    const res = await addProductAPI(work);
    this.lostId = isReplyLost(res) ? (work._id ?? undefined) : undefined;
    return res;
  };

  private readonly _hideDialog = () => this.setState({ dialog: undefined });

  private readonly _setShare = (share: boolean) => {
    if (share && this.ownerInfo.needNameApprove) this.setState({ dialog: 'approve' });
    else this.setState({ share });
  };

  private readonly _delete = this.nav.sendAndLeave(async () => {
    this._hideDialog();
    const deletedId = this.state._id ?? '';
    const res = await deleteProduct(deletedId);
    if (!res.isOk) return toastFailure(res);
    EventBus.fire('productChanged', { deletedId });
    // Past the work's detail, which has nothing left to show.
    this.closeScreens(2);
    toast('删除成功！');
  });
}

const styles = StyleSheet.create({
  publish: { fontSize: 15, color: colors.accent },
});
