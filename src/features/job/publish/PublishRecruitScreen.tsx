/*
 * Fills in the recruitment side of the shared publish form: its wording, its rows, one check of
 * its own and the post that is sent. The rows bound with bind edit the form's state, and compose
 * turns that same state into the post. The city is the exception: both the row shown and the post
 * take it from ownerInfo, so it never passes through the state.
 */
import { FeedType } from '@/app/records/feed';
import { regionName } from '@/app/regions';
import { RowLink, RowTextArea } from '@/components/forms/rows';
import { FormBlock } from '../components/FormBlock';
import { composeRecruitment } from '../postContent';
import { EmploymentPublishForm, LONG_TEXT_LENGTH, type FormKind } from './EmploymentPublishForm';

/** A recruitment post is always for the city in the user's profile, also when an older one is edited. */
export class PublishRecruitScreen extends EmploymentPublishForm {
  override title = '发布招聘';

  /**
   * The minimum of 4 pictures stands here twice, as leastPictures and within the text of
   * picturesTitle, so the two have to change together.
   */
  protected readonly kind: FormKind = {
    type: FeedType.recruitment,
    tab: 0,
    addedEvent: 'addRecruit',
    positionLabel: '招聘职位',
    payLabel: '薪资待遇',
    payPlaceholder: '限15字以内，例：底薪3000提成30%',
    phonePlaceholder: '填写手机号，方便应聘者联系您',
    picturesTitle: '上传店铺环境照片（至少4张）',
    leastPictures: 4,
  };

  protected renderRows() {
    return (
      <FormBlock>
        <RowLink label="所在城市" value={regionName(this.ownerInfo.city)} />
        {this.renderPositionRow()}
        {this.renderPayRow()}
        <RowTextArea
          label="职位要求"
          placeholder="简单说明要求，限200字以内"
          maxLength={LONG_TEXT_LENGTH}
          {...this.bind('employmentDesc')}
        />
      </FormBlock>
    );
  }

  /**
   * Returning undefined means there is nothing to object to; an empty or null text gives the
   * message.
   */
  protected ownProblem() {
    return this.state.employmentDesc ? undefined : '请填写职位要求';
  }

  protected compose() {
    const { job: position, employmentSalary: pay, employmentDesc: requirements } = this.state;
    return composeRecruitment({ city: this.ownerInfo.city, position, pay, requirements });
  }
}
