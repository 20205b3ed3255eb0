/*
 * Collects the name, the ID number and the photos for the real-name approval and sends them. The
 * stored record fills the form; if it is in review, a notice takes the form's place and the footer
 * goes too. Submitting checks the promise and the fields, uploads the photos, sends the
 * application and then opens the fee step or the review page. Each stage ends the run if it fails,
 * so nothing is sent with a fault or without its photos.
 */
import { StyleSheet, View } from 'react-native';
import type { Envelope } from '@/app/http/response';
import { oneAtATime } from '@/app/oneAtATime';
import { toastError } from '@/app/toast';
import { decodeUriText } from '@/app/uriText';
import { IdSample } from '@/assets/approve/IdSample';
import { IdPhotoPicker } from '@/components/forms/IdPhotoPicker';
import { PromiseFooter } from '@/components/forms/PromiseFooter';
import { TipBand } from '@/components/forms/TipBand';
import { windowWidth } from '@/components/metrics';
import { commonStyles, pageMargin2 } from '@/components/styles';
import { Body } from '@/components/uiKit';
import { ApplicationScreen } from '../components/ApplicationScreen';
import { FormCaption, FormHeading, FormNotes, LabelInputRow } from '../components/formParts';
import { InReviewNotice } from '../components/verdicts';
import { FeeStep, needPay } from '../fee/feeRules';
import {
  createNameApprove,
  getNameApproveInfoAPI,
  presentInformation,
  type AuthenticationConfig,
} from '../userApprovalApi';
import { bannerText, firstFault, ID_PHOTOS, isInReview, type NameForm } from './nameForm';

const TITLE = '实名认证';
/**
 * Three margins are taken off: one at each side and one between the picker and the sample, which
 * the row's space-between leaves open.
 */
const PHOTO_WIDTH = (windowWidth - 3 * pageMargin2) / 2;

const NOTES = [
  '1.每个证件只能绑定一个账号',
  '2.证件照片不清晰或输入的信息不匹配，将导致实名认证被驳回',
  '3.您提供的证件信息将受到严格保护，仅用于身份验证，未经本人许可不会用于其他用途',
];

/** The application for the real-name approval, and for its yearly review. */
export class NameApproveScreen extends ApplicationScreen<'NameApprove', NameForm, { promise: boolean }> {
  override getInitState() {
    return { form: { authenticationType: FeeStep.single }, promise: false };
  }

  override onMount() {
    // The fee step sends this event when a payment may have gone through, so the record is read
    // again and can show the review.
    this.listen('refreshNameApprove', this.reInit);
  }

  override getHeaderProps() {
    return { title: TITLE };
  }

  override getDataByApi() {
    return getNameApproveInfoAPI();
  }

  override onRefreshSuccess({ data }: Envelope<AuthenticationConfig>) {
    // The param is decoded once, here, because the form is later handed to the fee screen as it
    // is. '%7B%22a%2525%22%3A1%7D' becomes {"a%25":1}; a second decoding would turn that %25 into
    // a bare % and spoil the id.
    return { form: { ...data, param: decodeUriText(data?.param) } };
  }

  override renderBody() {
    const { form } = this.state;
    if (isInReview(form)) return <InReviewNotice />;
    return (
      <>
        <TipBand text={bannerText(form)} />
        {super.renderBody()}
      </>
    );
  }

  override renderSuccessBody() {
    const { form } = this.state;
    return (
      <Body contentContainerStyle={styles.page}>
        <FormHeading text="身份信息" />
        <LabelInputRow
          autoFocus
          label="真实姓名"
          placeholder="请在此填写你的真实姓名"
          value={form.realName ?? ''}
          onChangeText={(realName) => this.edit({ realName })}
        />
        <LabelInputRow
          label="身份证号"
          placeholder="请在此填写你的身份证号"
          value={form.idCard ?? ''}
          onChangeText={(idCard) => this.edit({ idCard })}
        />
        <FormHeading text="上传证件照" />
        {ID_PHOTOS.map(({ field, caption, sample }) => (
          <View key={field}>
            <FormCaption text={caption} />
            <View style={[commonStyles.row, styles.photos]}>
              <IdPhotoPicker
                image={form[field]}
                label={`上传${caption}`}
                style={styles.photo}
                addImage={(picture) => this.edit({ [field]: picture })}
              />
              <IdSample kind={sample} width={PHOTO_WIDTH} />
            </View>
          </View>
        ))}
        <FormHeading text="温馨提示" />
        <FormNotes lines={NOTES} />
      </Body>
    );
  }

  override renderFooter() {
    const { form, promise } = this.state;
    // Goes with the same test in renderBody; without it the submit button would stay under the
    // notice.
    if (isInReview(form)) return null;
    return (
      <PromiseFooter
        promise={promise}
        onToggle={() => this.setState({ promise: !promise })}
        onSubmit={this._annualApprove}
      />
    );
  }

  /**
   * A press during a run is ignored, so a double press sends one application.
   */
  private readonly _annualApprove = oneAtATime(async () => {
    // Form and promise are read once at the start, so later edits do not mix with what is being
    // sent.
    const { form, promise } = this.state;
    if (!promise) return;
    const fault = firstFault(form);
    if (fault) return toastError(fault);

    // The list follows the order of ID_PHOTOS, and the keys are taken apart by position below.
    // That order must therefore stay front, back, then the photo in hand, or the keys would land
    // in the wrong fields.
    const keys = await this._uploadImageList(ID_PHOTOS.flatMap(({ field }) => form[field] ?? []));
    // No keys means that the upload did not go through, and the application is not sent.
    if (!keys) return;
    const [imageFront = '', imageBack = '', image = ''] = keys;
    const { realName = '', idCard = '', giveType } = form;
    // A record without annualType counts as 1 and takes the paid request; 0, for instance, takes
    // the free one.
    const send = needPay(form) ? createNameApprove : presentInformation;
    // Stops on a refusal, and also when the user has left in the meantime, so that no fee page
    // opens over another screen.
    if (!(await this.isAccepted(send({ realName, idCard, imageFront, imageBack, image, giveType })))) return;
    this.openNextStep(form);
    // Awaited inside the guarded run, so the second tap of a double press is still ignored while
    // the next page opens.
    await this.pastDoubleTap();
  });

  private openNextStep(form: NameForm) {
    // A free application goes straight to the review page. The single fee needs the form, since
    // its screen uses the decoded param; the plan screen is opened without it. With neither of the
    // two types no page is pushed.
    if (!needPay(form)) this.openReview(TITLE);
    else if (form.authenticationType === FeeStep.single) this.nav.push('RNNameApprove', { state: form });
    else if (form.authenticationType === FeeStep.plans) this.nav.push('RNNameApproveNew');
  }
}

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  photos: { justifyContent: 'space-between', marginHorizontal: pageMargin2 },
  photo: { width: PHOTO_WIDTH, height: (PHOTO_WIDTH * 2) / 3 },
});
