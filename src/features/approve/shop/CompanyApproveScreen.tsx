/*
 * Shows a shop owner either the verdict on an earlier application or the form for a new one, and
 * sends that form. The stored record becomes a `ShopForm` on loading, and `verdictOf` then decides
 * what both body and footer draw. Edits go into `state.form`, which the grids, the pickers and the
 * submit button share. Submitting uploads the pictures first, sends their keys with the shop's
 * data and then opens a payment screen or the review screen, as `needPay` tells.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import type { Company } from '@/app/records/company';
import { regionName } from '@/app/regions';
import { toast } from '@/app/toast';
import { RowLink } from '@/components/forms/rows';
import { TipBand } from '@/components/forms/TipBand';
import { AreaPickerDialog, type AreaChoice } from '@/components/pickers/regionDialogs';
import { Body } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import {
  createCompanyApprove,
  getCompanyApproveInfoAPI,
  presentCompanyInformation,
  type CompanyAuthenticationConfig,
} from '../companyApprovalApi';
import { ApplicationScreen } from '../components/ApplicationScreen';
import { FormCaption, FormHeading, LABEL_STYLE, LabelInputRow, RowRule } from '../components/formParts';
import { ProofImagesPicker } from '../components/ProofImagesPicker';
import { VerdictBody, VerdictFooter, verdictTitles } from '../components/verdicts';
import { FeeStep, needPay } from '../fee/feeRules';
import { NO_APPLICATION } from '../types';
import { AgreementFooter } from './AgreementFooter';
import { CertificateTypeDialog } from './CertificateTypeDialog';
import {
  certificateTitle,
  isComplete,
  picturesOf,
  shopFormOf,
  splitKeys,
  verdictOf,
  type ShopForm,
} from './shopForm';

/**
 * The agreement tick and the open sheet live outside the form, so neither is part of what is sent.
 */
interface State {
  promise: boolean;
  showTypes: boolean;
}

const TITLE = '营业认证';
const MAX_LENGTH = 20;

/**
 * This is only the order on screen. Uploads follow the order of `picturesOf`, so the grids can be
 * rearranged without mixing up the keys. An undefined `most` leaves the limit to the picker.
 */
const GRIDS = [
  { field: 'license', caption: '营业执照 或 租赁合同', most: 1 },
  { field: 'logo', caption: '店标', most: 1 },
  { field: 'environment', caption: '店铺照片（最少上传6张）', most: undefined },
] as const;

/** The owner's application for the shop's business approval, and for its yearly renewal. */
export class CompanyApproveScreen extends ApplicationScreen<'CompanyApprove', ShopForm, State> {
  private readonly areaPicker = createRef<AreaPickerDialog>();

  override getInitState() {
    return { form: shopFormOf(), promise: false, showTypes: false };
  }

  override getHeaderProps() {
    return { title: TITLE };
  }

  override getDataByApi() {
    return getCompanyApproveInfoAPI(this.ownerInfo.companyId);
  }

  /**
   * The form is rebuilt whole from the record, so edits made before a reload are not carried over.
   */
  override onRefreshSuccess({ data }: Envelope<CompanyAuthenticationConfig>) {
    return { form: shopFormOf(data) };
  }

  /**
   * The tip stands above whatever the base class renders, and its wording follows the same
   * `needPay` test that later picks the request.
   */
  override renderBody() {
    const tip = needPay(this.state.form)
      ? '必须由店铺主理人亲自认证，必须提交真实材料'
      : '店铺主理人请核对营业执照以及其他信息是否正确';
    return (
      <>
        <TipBand text={tip} />
        {super.renderBody()}
      </>
    );
  }

  /**
   * A status with a verdict replaces the whole form by the verdict page; without one the fields
   * are shown, filled from the record.
   */
  override renderSuccessBody() {
    const { form } = this.state;
    const verdict = verdictOf(form);
    if (verdict) return <VerdictBody verdict={verdict} titles={verdictTitles(TITLE)} reason={form.reason} />;
    return (
      <Body contentContainerStyle={styles.page}>
        <FormHeading text="基本信息" />
        <LabelInputRow
          label="店铺名称"
          placeholder="请在此填写店铺的名称"
          maxLength={MAX_LENGTH}
          value={form.company.name ?? ''}
          onChangeText={(name) => this.editCompany({ name })}
        />
        <RowLink
          label="所在城市"
          labelStyle={LABEL_STYLE}
          placeholder="请选择店铺的所在城市"
          value={regionName(form.company.city)}
          onPress={this._showSelectCityDialog}
        />
        <RowRule />
        <LabelInputRow
          label="详细地址"
          placeholder="请填写店铺的详细地址"
          maxLength={MAX_LENGTH}
          value={form.company.address ?? ''}
          onChangeText={(address) => this.editCompany({ address })}
        />
        <RowLink
          label="营业凭证"
          labelStyle={LABEL_STYLE}
          placeholder="请选择要上传的营业凭证类型"
          value={certificateTitle(form)}
          onPress={this._showTypes}
        />
        <RowRule />
        <FormHeading text="上传照片" />
        {GRIDS.map(({ field, caption, most }) => (
          <View key={field}>
            <FormCaption text={caption} />
            <ProofImagesPicker
              images={form[field]}
              maxImageLength={most}
              onImagesChange={(images) => this.edit({ [field]: images })}
            />
          </View>
        ))}
      </Body>
    );
  }

  /**
   * It must branch on the same `verdictOf` as the body, or a verdict page could end up with a
   * submit button.
   */
  override renderFooter() {
    const { form, promise, showTypes } = this.state;
    const verdict = verdictOf(form);
    if (verdict) {
      // Being refused is not enough: the record must also carry `reapply` 1. Status -1 with
      // `reapply` 0 leaves only customer service.
      const canReApply = verdict === 'refused' && form.reapply === 1;
      // Changing the status locally is enough to bring back the form with the refused data still
      // in it, since `NO_APPLICATION` has no verdict. Nothing is sent until the owner submits.
      const reapply = () => this.edit({ status: NO_APPLICATION });
      return <VerdictFooter onReapply={canReApply ? reapply : undefined} onService={this.showKeFu} />;
    }
    // On Android the footer is left out while the certificate sheet is open; elsewhere it stays.
    if (isAndroid && showTypes) return null;
    return (
      <AgreementFooter
        promise={promise}
        dataIsValid={this.dataIsValid}
        onToggle={() => this.setState({ promise: !promise })}
        onSubmit={this._submitApprove}
      />
    );
  }

  override renderFloatViews() {
    return (
      <>
        <AreaPickerDialog ref={this.areaPicker} title="选择城市" onAddressSelected={this._citySelected} />
        <CertificateTypeDialog
          visible={this.state.showTypes}
          onChoose={this._typeSelected}
          onBackKey={() => this.setState({ showTypes: false })}
        />
        {this.renderKeFuDialog()}
        {this.renderProgress()}
      </>
    );
  }

  /**
   * Colours the button and guards the submission, so the two cannot disagree.
   */
  private get dataIsValid() {
    return this.state.promise && isComplete(this.state.form);
  }

  /**
   * The updater form starts from the latest state, so quick successive edits of different fields
   * are all kept. The patch replaces only the fields it names.
   */
  private editCompany(patch: Company) {
    this.setState(({ form }) => ({ form: { ...form, company: { ...form.company, ...patch } } }));
  }

  /**
   * The picker gets the current codes before it is toggled, so it opens at the stored place. A
   * shop without a district passes an undefined `area` code.
   */
  private readonly _showSelectCityDialog = () => {
    const { province, city, area } = this.state.form.company;
    this.areaPicker.current?.setData(
      ...[province, city, area].map((code) => ({ code, name: regionName(code) })),
    );
    this.areaPicker.current?.toggle();
  };

  /**
   * All three codes are replaced together, so a district of the former city cannot remain.
   */
  private readonly _citySelected = ({ province, city, area }: AreaChoice) =>
    this.editCompany({ province: province.code, city: city.code, area: area.code });

  private readonly _showTypes = () => this.setState({ showTypes: true });

  private readonly _typeSelected = (certificateType: number) => {
    this.edit({ certificateType });
    this.setState({ showTypes: false });
  };

  /**
   * `oneAtATime` wraps the whole run, from upload to navigation, so that pressing twice sends one
   * application.
   */
  private readonly _submitApprove = oneAtATime(async () => {
    // The grey button can still be pressed, so an incomplete form or a missing tick ends here,
    // without a message.
    if (!this.dataIsValid) return;
    // Pictures and list lengths must come from this one snapshot. Reading the state again after
    // the upload could split the keys by lengths that changed meanwhile.
    const { form } = this.state;
    const keys = await this._uploadImageList(picturesOf(form));
    // Without keys the upload gave nothing to send, so the form stays as it is.
    if (!keys) return;
    const { company, giveType, certificateType } = form;
    const papers = { giveType, certificateType, ...splitKeys(form, keys) };
    // A form with a fee due creates an application; otherwise the information is only presented
    // again. `openNextStep` repeats this test on the same form, so request and next screen match.
    const send = needPay(form) ? createCompanyApprove : presentCompanyInformation;
    if (!(await this.isAccepted(send(this.ownerInfo.companyId, company, papers)))) return;
    this.openNextStep(form);
    // Waiting here keeps the run unfinished for a while after the push, so a late second tap still
    // meets the guard.
    await this.pastDoubleTap();
  });

  /**
   * With no fee due, the review screen opens at once. Otherwise the fee step picks the payment
   * screen: `single` passes on the still encoded `param`, `plans` needs no parameters, and another
   * value shows just the toast.
   */
  private openNextStep(form: ShopForm) {
    if (!needPay(form)) return this.openReview(TITLE);
    toast('提交成功');
    if (form.authenticationType === FeeStep.single) this.nav.push('RNShopApprove', { param: form.param });
    else if (form.authenticationType === FeeStep.plans) this.nav.push('RNShopApproveNew');
  }
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
});
