/*
 * Takes an application for a contract and shows the verdict on it, in one page whose status
 * decides what is drawn. The loaded record is turned into a form without gaps, which appears as
 * input fields, as a verdict or not at all. Submitting checks the number of works, then the
 * fields, and after an accepted request writes the new status into the form, which turns the page
 * to the verdict. The two exported screens differ only in the contract they hold, which brings the
 * requests, codes and words.
 */
import { StyleSheet, View } from 'react-native';
import { NativeDialog } from '@/app/host/NativeDialog';
import type { Envelope } from '@/app/http/response';
import { navigation } from '@/app/navigation/navigation';
import type { RouteName } from '@/app/navigation/routeParams';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError } from '@/app/toast';
import { colors } from '@/components/styles';
import { Body, CommonDialog, FooterBar, FooterButton } from '@/components/uiKit';
import { ApplicationScreen } from '../components/ApplicationScreen';
import { FormHeading, FormNotes, LabelInputRow, RowRule } from '../components/formParts';
import { ServiceLine } from '../components/service';
import { VerdictBody, VerdictFooter } from '../components/verdicts';
import { NO_APPLICATION, type ContractApplication } from '../types';
import { contactFields, ENROLMENT, SIGNING, type Contract } from './contracts';

/**
 * With every field required, the inputs always have a value and the checks need no null handling;
 * formOf fills the gaps.
 */
type Form = Required<ContractApplication>;

// An enrolment is a signed contract too, so both applications use these words.
const VERDICT_TITLES = {
  inReview: '资料正在初审中',
  passed: '签约资料已初审通过',
  refused: '未能通过签约初审',
};
const AFTER_PASSING = '稍后会有官方工作人员与您联系\n签订服务协议及收取服务费';

/** Leaves the staff a contact, and shows how their first review went. */
abstract class ContractApplyScreen<Route extends RouteName> extends ApplicationScreen<
  Route,
  Form,
  { showWorks: boolean }
> {
  protected abstract readonly contract: Contract;

  override getInitState() {
    return { form: this.formOf(), showWorks: false };
  }

  override getHeaderProps() {
    return { title: `申请${this.contract.verb}`, bottomLine: true };
  }

  override getDataByApi() {
    return this.contract.load();
  }

  override onRefreshSuccess({ data }: Envelope<ContractApplication>) {
    // The record replaces the whole form, so text typed before a refresh is not kept.
    return { form: this.formOf(data) };
  }

  override renderSuccessBody() {
    const { contract, verdict } = this;
    const { form } = this.state;
    // A status in the contract's table shows its verdict, and NO_APPLICATION shows the fields. Any
    // other code draws no body, and renderFooter draws nothing for it either, so an unknown status
    // does not invite a second application.
    if (verdict)
      return (
        <VerdictBody verdict={verdict} titles={VERDICT_TITLES} next={AFTER_PASSING} reason={form.reason} />
      );
    if (form.status !== NO_APPLICATION) return null;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        <FormHeading text="请填写申请资料" />
        {contactFields(contract).map(({ name, label, placeholder, maxLength, input }) => (
          <LabelInputRow
            key={name}
            label={label}
            placeholder={placeholder}
            maxLength={maxLength}
            {...input}
            value={form[name]}
            onChangeText={(text) => this.edit({ [name]: text })}
          />
        ))}
        <View style={styles.requirements}>
          <FormHeading text={contract.requirementsTitle} />
          <FormNotes lines={contract.requirements} />
        </View>
        <RowRule />
        <ServiceLine arrow onPress={NativeDialog.showSignWeixinAndPhoneDialog} />
      </Body>
    );
  }

  override renderFooter() {
    const { status, reapply } = this.state.form;
    if (status === NO_APPLICATION)
      return (
        <FooterBar>
          <FooterButton text="提交申请" color={colors.white} ground={colors.blue} onPress={this._submit} />
        </FooterBar>
      );
    if (!this.verdict) return null;
    // Both conditions are needed, the refusal and the record's own permission. Applying again
    // sends nothing yet: it only sets the status back, and the fields reappear with the contents
    // of the refused application.
    const canReapply = this.verdict === 'refused' && reapply === 1;
    return (
      <VerdictFooter
        arrow
        onReapply={canReapply ? () => this.edit({ status: NO_APPLICATION }) : undefined}
        onService={NativeDialog.showSignWeixinAndPhoneDialog}
      />
    );
  }

  override renderFloatViews() {
    return (
      <>
        <CommonDialog
          visible={this.state.showWorks}
          title={`您的作品数不足${this.contract.leastWorks}个\n无法提交申请`}
          confirmText="上传作品"
          onCancel={() => this.setState({ showWorks: false })}
          onConfirm={this._openWorks}
        />
        {this.renderProgress()}
      </>
    );
  }

  private get verdict() {
    // The table's type promises a verdict for every number, but a code that is missing from it
    // gives undefined, so callers have to test the result.
    return this.contract.verdicts[this.state.form.status];
  }

  /**
   * Only null and undefined are replaced. That matters for the status: 0 is a code of its own, in
   * review for a signing, and the || operator would turn it into NO_APPLICATION. The phone number
   * falls back to the owner's and is made a string for the input.
   */
  private formOf(record: ContractApplication = {}): Form {
    return {
      realName: record.realName ?? '',
      phoneNum: String(record.phoneNum ?? this.ownerInfo.phonenum ?? ''),
      wxNum: record.wxNum ?? '',
      cityName: record.cityName ?? '',
      productNum: record.productNum ?? 0,
      status: record.status ?? NO_APPLICATION,
      reason: record.reason ?? '',
      reapply: record.reapply ?? 0,
    };
  }

  /** The form closes, so that it counts the works anew when it is next opened. */
  private readonly _openWorks = () => {
    const userId = String(this.ownerInfo.userId ?? '');
    this.close(false, () => navigation.push('User', { userId, isMine: '1', showWorks: true }));
  };

  /**
   * The wrapper is there for a second press while a submission is still running. The status check
   * inside covers a press that comes after the form has been sent.
   */
  private readonly _submit = oneAtATime(async () => {
    const { contract } = this;
    const { form } = this.state;
    if (form.status !== NO_APPLICATION) return;
    // The works are checked before the fields, so 4 works where 5 are needed open the dialog even
    // if the whole form is blank. The number comes from the loaded record, not from a fresh count.
    if (form.productNum < contract.leastWorks) return this.setState({ showWorks: true });
    // Fields are tested in the order in which they are shown, and only the first empty one is
    // reported.
    const empty = contactFields(contract).find(({ name }) => !form[name]);
    if (empty) return toastError(empty.missing);

    const request = contract.submit(form.realName, form.phoneNum, form.wxNum, form.cityName);
    // The sent status, 100 or 1, stands as in review in the contract's own table, so this change
    // alone replaces the fields by the verdict. If the request is not accepted, the form stays as
    // it was.
    if (await this.isAccepted(request))
      await this.setAsyncState({ form: { ...form, status: contract.sentStatus } });
  });
}

export class SignScreen extends ContractApplyScreen<'Sign'> {
  protected readonly contract = SIGNING;
}

/**
 * Follows the same course as a signing, but asks for 10 works instead of 5 and reads the codes 1,
 * 2 and 3.
 */
export class RecruitStudentApplyScreen extends ContractApplyScreen<'RecruitStudentApply'> {
  protected readonly contract = ENROLMENT;
}

const styles = StyleSheet.create({
  requirements: { marginBottom: 22 },
});
