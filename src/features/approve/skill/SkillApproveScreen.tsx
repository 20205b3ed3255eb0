/*
 * Lets a user enter an award with pictures as proof and sends it, or shows the verdict on an
 * earlier application. The record is turned into `state.form` on loading; the fields and the date
 * dialog edit that form, and `verdictOf` switches body and footer between form and verdict. On
 * submitting, the pictures are uploaded first, because the application carries their keys. An
 * accepted application ends with a toast and the closing of screens.
 */
import { StyleSheet } from 'react-native';
import { NativeDialog } from '@/app/host/NativeDialog';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import { toast } from '@/app/toast';
import { Emblem } from '@/assets/approve/Emblem';
import { dateStrFormat } from '@/components/dateFormat';
import { RowLink, RowTextArea } from '@/components/forms/rows';
import { colors } from '@/components/styles';
import { Body, FooterBar, FooterButton } from '@/components/uiKit';
import { ApplicationScreen } from '../components/ApplicationScreen';
import { Banner } from '../components/brochure';
import { FormHeading, FormNotes, LABEL_STYLE, LabelInputRow, RowRule } from '../components/formParts';
import { ProofImagesPicker } from '../components/ProofImagesPicker';
import { VerdictBody, VerdictFooter, verdictTitles } from '../components/verdicts';
import { NO_APPLICATION } from '../types';
import {
  createSkillApprove,
  getSkillApproveInfoAPI,
  type HandicraftAuthentication,
} from '../userApprovalApi';
import { AwardDateDialog } from './AwardDateDialog';
import { isComplete, skillFormOf, verdictOf, type SkillForm } from './skillForm';

const TITLE = '手艺认证';
const MAX_LENGTH = { line: 100, notes: 200 };

/** A tattooist proves an award, to earn a skill medal. */
export class SkillApproveScreen extends ApplicationScreen<'SkillApprove', SkillForm, { showDates: boolean }> {
  /**
   * The first render needs a complete form, so `skillFormOf` is called without a record here and
   * again with the loaded one.
   */
  override getInitState() {
    return { form: skillFormOf(), showDates: false };
  }

  override getHeaderProps() {
    return { title: TITLE };
  }

  override getDataByApi() {
    return getSkillApproveInfoAPI();
  }

  /**
   * Only `form` is returned, rebuilt from the record; whether the date dialog is open does not
   * depend on a reload.
   */
  override onRefreshSuccess({ data }: Envelope<HandicraftAuthentication>) {
    return { form: skillFormOf(data) };
  }

  /**
   * The verdict page takes the place of the fields, so an application that is in review or passed
   * cannot be edited.
   */
  override renderSuccessBody() {
    const { form } = this.state;
    const verdict = verdictOf(form);
    if (verdict) return <VerdictBody verdict={verdict} titles={verdictTitles(TITLE)} reason={form.reason} />;
    return (
      <Body automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <Banner title="让奖项为你说话" line="提交获奖经历，点亮奖章">
          <Emblem kind="skill" size={76} />
        </Banner>
        <FormHeading text="填写资料" />
        <LabelInputRow
          label="展会名称"
          placeholder="请填写您参加的展会名称"
          maxLength={MAX_LENGTH.line}
          value={form.exhibitionName}
          onChangeText={(exhibitionName) => this.edit({ exhibitionName })}
        />
        <LabelInputRow
          label="获奖名次"
          placeholder="请填写您获奖的名次"
          maxLength={MAX_LENGTH.line}
          value={form.exhibitionRank}
          onChangeText={(exhibitionRank) => this.edit({ exhibitionRank })}
        />
        <RowLink
          label="获奖时间"
          labelStyle={LABEL_STYLE}
          value={dateStrFormat(form.exhibitionStringTime, 'YYYY年M月D日')}
          onPress={this._showDates}
        />
        <RowRule />
        <RowTextArea
          label="其他说明（选填）"
          labelStyle={LABEL_STYLE}
          placeholder="请补充其他说明"
          numberOfLines={3}
          maxLength={MAX_LENGTH.notes}
          style={styles.notes}
          value={form.exhibitionDes}
          onChangeText={(exhibitionDes) => this.edit({ exhibitionDes })}
        />
        <RowRule />
        <FormHeading text="获奖证明" />
        <FormNotes lines={['请上传奖杯照片、颁奖合影、获奖作品、官方报道截图、等材料证明']} />
        <ProofImagesPicker
          images={form.image}
          style={styles.proofs}
          onImagesChange={(image) => this.edit({ image })}
        />
      </Body>
    );
  }

  /**
   * The choice must follow the same verdict as the body. Applying again takes both a refusal and
   * `reapply` 1; a passed application with `reapply` 1 still offers only customer service.
   */
  override renderFooter() {
    const { form } = this.state;
    const verdict = verdictOf(form);
    if (verdict)
      return (
        <VerdictFooter
          onReapply={verdict === 'refused' && form.reapply === 1 ? this._reapply : undefined}
          onService={NativeDialog.showSignWeixinAndPhoneDialog}
        />
      );
    // The contest button appears only when the record has `workVote` 1. The submit button turns
    // grey for an incomplete form but can still be pressed, so `_submit` checks again.
    return (
      <FooterBar>
        {form.workVote === 1 && (
          <FooterButton
            text="立即参赛"
            color={colors.accent}
            ground={colors.accentPale}
            onPress={() => navigation.push('WorkVoteHome')}
          />
        )}
        <FooterButton
          text="提交"
          color={colors.white}
          ground={isComplete(form) ? colors.accent : colors.faint}
          onPress={this._submit}
        />
      </FooterBar>
    );
  }

  /**
   * The date dialog is mounted only while it is shown, so each opening starts from the date then
   * in the form. Cancelling merely closes it and leaves the form's date alone, so an unset date
   * stays unset.
   */
  override renderFloatViews() {
    const { form, showDates } = this.state;
    return (
      <>
        {showDates && (
          <AwardDateDialog
            date={form.exhibitionStringTime}
            onDateChange={(exhibitionStringTime) => this.edit({ exhibitionStringTime })}
            onClose={() => this.setState({ showDates: false })}
          />
        )}
        {this.renderProgress()}
      </>
    );
  }

  private readonly _showDates = () => this.setState({ showDates: true });

  /**
   * Only the local status changes. The verdict disappears and the form returns with the refused
   * entries, ready for correction.
   */
  private readonly _reapply = () => this.edit({ status: NO_APPLICATION });

  /**
   * This field is set while the object is built, so the base class must already have provided
   * `nav`. The wrapper covers the whole run, and pressing twice sends one application and leaves
   * once.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    const { form } = this.state;
    // `image` is `false` for an incomplete form, so nothing is uploaded then; otherwise it is the
    // result of the upload. The next line stops on either kind of failure.
    const image = isComplete(form) && (await this._uploadImageList(form.image));
    if (!image) return;
    const { exhibitionName, exhibitionRank, exhibitionStringTime, exhibitionDes } = form;
    // The fields are listed one by one so that `status`, `reason` and other parts of the record
    // are not sent back. `image` holds the uploaded keys, not the form's picture entries.
    const application = { exhibitionName, exhibitionRank, exhibitionStringTime, exhibitionDes, image };
    // If the application is not accepted, the screen stays open with the form as entered.
    if (!(await this.isAccepted(createSkillApprove(application)))) return;
    toast('提交成功');
    // Two screens are closed, so the user does not land on the one directly beneath this form.
    this.closeScreens(2);
  });
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  notes: { height: 60, fontSize: 13, lineHeight: 20 },
  proofs: { marginTop: 12 },
});
