/*
 * Collects a new shop's logo, name, region and street and files them as an application. Name and
 * street share one input dialog, with `editing` telling which of them it is for; the region comes
 * from `RegionFormScreen`. The logo is uploaded as soon as it is picked, apart from the filing, so
 * the form holds both the local picture and its uploaded address. Filing needs that address, and
 * on success it opens the review page over this one.
 */
import { createRef } from 'react';
import { pickCroppedPicture } from '@/app/host/pickedPaths';
import { LatestRequest } from '@/app/LatestRequest';
import { toastError, toastMessage } from '@/app/toast';
import type { LocalPicture } from '@/app/upload/pictures';
import { uploadPicture } from '@/app/upload/uploadPictures';
import { RowLink } from '@/components/forms/rows';
import { BottomInputAlert } from '@/components/inputs/BottomInputAlert';
import { colors, pageMargin2 } from '@/components/styles';
import { Body, Divider, FooterAction } from '@/components/uiKit';
import { RegionFormScreen, type RegionCodes } from '../address/RegionFormScreen';
import { createCompany } from '../api';
import { LogoSlot } from '../components/LogoSlot';

/**
 * These names are also keys of the state, which lets the dialog write its text straight to
 * `[editing]`.
 */
type TextField = 'storeName' | 'address';

interface State extends RegionCodes, Record<TextField, string> {
  /** The text that the input dialog is asking for. */
  editing?: TextField;
  avatar?: LocalPicture;
  /** The address of `avatar`, once it has been uploaded. */
  img: string;
}

export class CreateShopScreen extends RegionFormScreen<'createShop', State> {
  private readonly input = createRef<BottomInputAlert>();
  /**
   * Tells whether an upload is still the latest, as a user may pick again before the previous one
   * ends.
   */
  private readonly uploads = new LatestRequest(this.lifetime);

  override getInitState(): State {
    return { storeName: '', address: '', provinceCode: '', cityCode: '', areaCode: '', img: '' };
  }

  override getHeaderProps() {
    return { title: '创建店铺' };
  }

  override renderBody() {
    const { avatar, storeName, address } = this.state;
    return (
      <Body>
        <LogoSlot picked={avatar?.uri} caption="上传店铺logo" onPress={this._pickLogo} />
        <RowLink
          label="店铺名称"
          value={storeName}
          placeholder="请填写"
          onPress={() => this.edit('storeName')}
        />
        <Divider inset={pageMargin2} />
        {this.renderRegionRow()}
        <Divider inset={pageMargin2} />
        <RowLink
          label="详细地址"
          value={address}
          placeholder="街道、楼栋、"
          onPress={() => this.edit('address')}
        />
        <Divider inset={pageMargin2} />
      </Body>
    );
  }

  /**
   * The colour is a hint: the button can still be pressed on an incomplete form, and `_file` then
   * returns without a message.
   */
  override renderFooter() {
    return (
      <FooterAction text="下一步" color={this.isComplete ? colors.ink : colors.faint} onPress={this._file} />
    );
  }

  /**
   * The parent's views must be kept here, because they hold the region selector that the region
   * row opens.
   */
  override renderFloatViews() {
    const { editing } = this.state;
    return (
      <>
        <BottomInputAlert
          ref={this.input}
          visible={!!editing}
          button="确定"
          closeAlert={() => this.setState({ editing: undefined })}
          sendAction={(text) => editing && this.setAsyncState({ [editing]: text, editing: undefined })}
        />
        {super.renderFloatViews()}
      </>
    );
  }

  /**
   * `areaCode` is not required. `avatar` is checked rather than `img`, so a logo whose upload is
   * unfinished or failed gets its own message in `_file`.
   */
  private get isComplete() {
    const { storeName, provinceCode, cityCode, address, avatar } = this.state;
    return [storeName, provinceCode, cityCode, address, avatar].every(Boolean);
  }

  private edit(editing: TextField) {
    this.input.current?.setData('请填写');
    this.setState({ editing });
  }

  private readonly _pickLogo = async () => {
    const uri = await pickCroppedPicture();
    // A cancelled pick ends before `begin`, so the earlier picture and its running upload stay
    // valid.
    if (!uri) return;
    const isShown = this.uploads.begin();
    // The old address is cleared together with the change of picture; otherwise the previous logo
    // could be filed under the new picture.
    this.setState({ avatar: { uri }, img: '' });
    const img = await uploadPicture({ uri }, { asUrls: true });
    // A failed upload leaves `img` empty, and a late result for a replaced picture is dropped.
    if (img && isShown()) this.setState({ img });
  };

  private readonly _file = this.nav.sendAndLeave(async () => {
    if (!this.isComplete) return;
    const {
      cityCode: city,
      provinceCode: province,
      areaCode: area,
      storeName: name,
      address,
      img: logo,
    } = this.state;
    if (!logo) return toastError('logo上传失败，请重试');
    const res = await this.fileOnce(createCompany, { city, province, area, name, address, logo });
    // Status 0 makes the next page show the notice of a running review without asking the server.
    if (res.isOk) this.nav.push('ShopCheckState', { checkInfo: JSON.stringify({ applicationStatus: 0 }) });
    else toastMessage(res);
  });
}
