/*
 * Replaces the logo of the user's shop. A picked picture stays local until it is saved; saving
 * uploads it, gives the server its address, tells listeners through `changeMessage` and closes the
 * page.
 */
import { postCompanyLogoAPI } from '@/app/api/company';
import { EventBus } from '@/app/eventBus';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { withProgress } from '@/app/progress';
import { toastError, toastFailure } from '@/app/toast';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { FooterAction } from '@/components/uiKit';
import { LinedScreen } from '../components/LinedScreen';
import { LogoSlot } from '../components/LogoSlot';

export class UploadLogoScreen extends LinedScreen<'UploadLogo', { readyLogo?: string }> {
  override getHeaderProps() {
    return { title: '店铺logo' };
  }

  override renderBody() {
    return (
      <LogoSlot
        veiled
        picked={this.state.readyLogo}
        stored={this.navigationParams.logo}
        caption="点击更换logo"
        onPress={this._pick}
      />
    );
  }

  override renderFooter() {
    return <FooterAction text="保存" onPress={this._save} />;
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  private readonly _pick = async () => {
    const readyLogo = await pickCroppedPicture();
    // A cancelled pick keeps the picture chosen before.
    if (readyLogo) this.setState({ readyLogo });
  };

  private readonly _save = this.nav.sendAndLeave(async () => {
    const uri = this.state.readyLogo;
    if (!uri) return toastError('没有选择新logo');
    const logo = await uploadPicture({ uri }, { asUrls: true, onProgress: this.showProgress });
    // Without an uploaded address the page stays open with the picked picture, so saving can be
    // tried again.
    if (!logo) return;
    // The request reports to the same progress display as the upload before it.
    const res = await withProgress(
      this.showProgress,
      postCompanyLogoAPI(this.ownerInfo.companyId ?? '', logo),
    );
    // Also after a refusal: the management page then shows the logo that the server holds.
    if (!res.isOk) toastFailure(res);
    EventBus.fire('changeMessage', res.isOk ? { logo } : undefined);
    // Reached after a refusal too, unlike a failed upload, which returns earlier.
    this.close();
  });
}
