/*
 * Supplies the job wish's part of the shared publish form: its labels and limits, the rows for
 * cities and experience, their check, and the composed text. State, submitting and the position,
 * pay and phone fields are inherited.
 */
import { navigation } from '@/app/navigation/navigation';
import { FeedType } from '@/app/records/feed';
import { RowLink, RowTextArea } from '@/components/forms/rows';
import { FormBlock } from '../components/FormBlock';
import { placesText } from '../places';
import { composeJobWish } from '../postContent';
import { EmploymentPublishForm, LONG_TEXT_LENGTH, type FormKind } from './EmploymentPublishForm';

export class PublishJobScreen extends EmploymentPublishForm {
  override title = '发布求职';

  /**
   * `tab` 1 is the board's tab for job wishes, opened after publishing. `leastPictures` has to
   * agree with the number named in `picturesTitle`, since that title is also the error message.
   */
  protected readonly kind: FormKind = {
    type: FeedType.jobWish,
    tab: 1,
    addedEvent: 'addJob',
    positionLabel: '应聘职位',
    payLabel: '期望待遇',
    payPlaceholder: '简单说明一下期望待遇，限15字以内',
    phonePlaceholder: '填写手机号，方便招聘方联系您',
    picturesTitle: '上传您的代表作品（至少3张）',
    leastPictures: 3,
  };

  protected renderRows() {
    // The places travel to the city screen as JSON; the new choice comes back through the
    // `SelectedCities` event that the base class listens for.
    const places = this.state.tmpCityList;
    return (
      <FormBlock>
        {this.renderPositionRow()}
        {this.renderPayRow()}
        <RowLink
          label="意向城市"
          value={placesText(places)}
          placeholder="请选择意向城市，最多5个"
          onPress={() => navigation.push('SelectCities', { cityList: JSON.stringify(places) })}
        />
        <RowTextArea
          label="工作经验"
          placeholder="介绍一下你自己，限200字以内"
          maxLength={LONG_TEXT_LENGTH}
          {...this.bind('employmentResume')}
        />
      </FormBlock>
    );
  }

  protected ownProblem() {
    // Reached only when position, pay, phone and pictures are in order.
    if (this.state.tmpCityList.length === 0) return '请选择意向城市';
    return this.state.employmentResume ? undefined : '请填写工作经验';
  }

  protected compose() {
    const {
      job: position,
      employmentSalary: pay,
      employmentResume: experience,
      tmpCityList: places,
    } = this.state;
    // For 四川省, chosen as a whole province, the codes contain its province code and the last line
    // of the text reads 意向城市：四川省.
    return composeJobWish({ position, pay, experience, places });
  }
}
