/*
 * Holds what the job and recruitment forms share: the state, the common rows, the checks and what
 * follows a successful submit. A subclass supplies `kind`, its own rows, its own check and
 * `compose`, which turns the state into the text and cities to send. An existing post arrives as
 * JSON in `data` and fills the state; a non-empty `_id` then marks the form as an edit throughout.
 * After a success the form closes and tells the lists by an event, or opens the board.
 */
import { createRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import {
  editEmploymentAPI,
  publishEmploymentAPI,
  type EmploymentDraft,
  type EmploymentPublishResult,
} from '@/app/api/employment';
import { EventBus } from '@/app/eventBus';
import { parseRecord } from '@/app/json';
import { navigation } from '@/app/navigation/navigation';
import { isOne } from '@/app/records/common';
import type { EmploymentPost } from '@/app/records/employment';
import { toastError } from '@/app/toast';
import type { PictureEntry } from '@/app/upload/pictures';
import { AntiFloodNotice } from '@/components/dialogs/AntiFloodNotice';
import { RowInput, RowLink } from '@/components/forms/rows';
import { scaled } from '@/components/metrics';
import { PublishFormScreen } from '@/components/screens/PublishFormScreen';
import { Body, NavBar } from '@/components/uiKit';
import { PHONE_INPUT } from '@/components/widgets/Input';
import { FormBlock } from '../components/FormBlock';
import { placeOfCode, placesText, type CityEntry } from '../places';
import { SelectJobDialog } from './SelectJobDialog';

/** What tells the two forms apart, besides their own rows. */
export interface FormKind {
  type: number;
  /** The board's tab that lists this kind. */
  tab: number;
  /**
   * Fired after a new post only when the form was opened with a `backTime`; the lists reload on
   * it.
   */
  addedEvent: 'addJob' | 'addRecruit';
  positionLabel: string;
  payLabel: string;
  payPlaceholder: string;
  phonePlaceholder: string;
  picturesTitle: string;
  /**
   * With 3, two pictures are refused and three pass; with 0 the check never fails.
   */
  leastPictures: number;
}

/**
 * The fields typed as text. `bind` accepts only these, so an input can't be tied to a list or to
 * the id.
 */
interface TypedFields {
  employmentSalary: string;
  employmentDesc: string;
  employmentResume: string;
  phonenum: string;
  wxnum: string;
}

interface State extends TypedFields {
  /** Empty for a new post. */
  _id: string;
  job: string;
  /** The places of a job wish. */
  tmpCityList: CityEntry[];
  imagePathList: PictureEntry[];
  /** The reply that turned the post down as too soon, while its notice shows. */
  tooSoon?: EmploymentPublishResult;
}

// Both take more than their placeholders say.
const PAY_LENGTH = 30;
export const LONG_TEXT_LENGTH = 2000;

/** Publishes an employment post, or edits the one given as `data`. */
export abstract class EmploymentPublishForm extends PublishFormScreen<
  'PublishJob' | 'PublishRecruit',
  State
> {
  protected abstract readonly kind: FormKind;

  /**
   * The position dialog is opened through this ref, and its choice comes back into `job`.
   */
  private readonly jobPicker = createRef<SelectJobDialog>();

  /** The rows above the contact details. */
  protected abstract renderRows(): ReactNode;

  /** What is missing in the rows that only this kind has. */
  protected abstract ownProblem(): string | undefined;

  protected abstract compose(): Pick<EmploymentDraft, 'content' | 'cityList'>;

  override getInitState(): State {
    // Missing fields become empty strings or lists, so the inputs have a defined value. The
    // phone's fallback sits inside `String()`, or a missing number would show as the text
    // "undefined". Stored city codes become entries again: 510000 gives 四川省 with city code 0, and
    // `placeCode` turns that back into 510000 on sending.
    const post = parseRecord<EmploymentPost>(this.navigationParams.data);
    return {
      _id: post._id ?? '',
      job: post.employmentTypeDesc ?? '',
      employmentSalary: post.employmentSalary ?? '',
      employmentDesc: post.employmentDesc ?? '',
      employmentResume: post.employmentResume ?? '',
      phonenum: String(post.phonenum ?? ''),
      wxnum: post.wxnum ?? '',
      tmpCityList: post.cityList?.map(placeOfCode) ?? [],
      imagePathList: post.image_urls ?? [],
    };
  }

  override onMount() {
    // The city screen answers by this event, and its list replaces the former one as a whole.
    this.listenOnTop('SelectedCities', (tmpCityList) => this.setState({ tmpCityList }));
  }

  override _validateData() {
    // The shared fields are checked first, and the form's own only when those are complete, so one
    // problem is reported at a time.
    const problem = this.sharedProblem() ?? this.ownProblem();
    toastError(problem);
    return !problem;
  }

  override _getSubmitApi() {
    return this.state._id ? editEmploymentAPI : publishEmploymentAPI;
  }

  override _getSubmitData(image_urls?: string[]): EmploymentDraft {
    const { _id, job, phonenum, wxnum } = this.state;
    // `content` and `cityList` come from the subclass through `compose`. For a new post `_id` is
    // sent as an empty string.
    return { _id, type: this.kind.type, ...this.compose(), employment: job, phonenum, wxnum, image_urls };
  }

  override _submitSuccess(result?: EmploymentPublishResult) {
    const { backTime } = this.navigationParams;
    // This has to be tested before the other cases: the reply counts as a success, yet the post
    // was turned down. The form stays open with all its input, and no event is fired.
    if (isOne(result?.publicLimit)) {
      this.setState({ tooSoon: result });
    } else if (this.state._id) {
      this.closeScreens(1);
      // Carries the post as edited, so a list can update its row without waiting for its reload.
      EventBus.fire('updateEmployment', this.editedPost());
    } else if (backTime) {
      // The opener said how many screens to close, so the user returns there, and the event lets
      // the lists fetch the new post.
      this.closeScreens(backTime);
      EventBus.fire(this.kind.addedEvent);
    } else {
      // With no place to return to, the board is opened on the tab that lists this kind.
      this.closeScreens(-1, true, () => navigation.push('job', { index: this.kind.tab }));
    }
  }

  override renderBody() {
    const { phonePlaceholder, picturesTitle } = this.kind;
    return (
      <Body automaticallyAdjustKeyboardInsets contentContainerStyle={styles.rows}>
        {this.renderRows()}
        <FormBlock>
          <RowInput
            label="手机号码"
            placeholder={phonePlaceholder}
            {...PHONE_INPUT}
            {...this.bind('phonenum')}
          />
          <RowInput label="微信号码" placeholder="(选填)" autoCapitalize="none" {...this.bind('wxnum')} />
        </FormBlock>
        <FormBlock>{this._getPicPicker(picturesTitle)}</FormBlock>
      </Body>
    );
  }

  override renderFloatViews() {
    const { tooSoon } = this.state;
    return (
      <>
        <SelectJobDialog ref={this.jobPicker} selectedJob={(job) => this.setState({ job })} />
        <AntiFloodNotice
          visible={!!tooSoon}
          result={tooSoon}
          onClose={() => this.setState({ tooSoon: undefined })}
        />
        {this.renderProgress()}
      </>
    );
  }

  /** Ties an input to a field of the state. */
  protected bind(field: keyof TypedFields) {
    // Returns the value and its change handler together, to be spread into an input.
    return {
      value: this.state[field],
      onChangeText: (text: string) => this.setAsyncState({ [field]: text }),
    };
  }

  protected renderPositionRow() {
    const label = this.kind.positionLabel;
    return (
      <RowLink
        label={label}
        value={this.state.job}
        placeholder={`选择${label}`}
        onPress={this._pickPosition}
      />
    );
  }

  protected renderPayRow() {
    const { payLabel, payPlaceholder } = this.kind;
    return (
      <RowInput
        label={payLabel}
        placeholder={payPlaceholder}
        maxLength={PAY_LENGTH}
        style={styles.pay}
        {...this.bind('employmentSalary')}
      />
    );
  }

  /**
   * Rebuilds the post in the shape that list rows use, from the state and not from the reply. The
   * names in `employmentCity` are derived from the codes again, so they match the `cityList`
   * beside them.
   */
  private editedPost(): EmploymentPost {
    const { _id, job, employmentSalary, employmentDesc, employmentResume, phonenum, wxnum } = this.state;
    const { content, cityList = [] } = this.compose();
    return {
      _id,
      content,
      cityList,
      employmentCity: placesText(cityList.map(placeOfCode)),
      employmentTypeDesc: job,
      employmentSalary,
      employmentDesc,
      employmentResume,
      phonenum,
      wxnum,
      image_urls: this.sentPictures,
    };
  }

  /**
   * Returns the message for the first gap, in the order position, pay, phone, pictures. For a job
   * wish with two pictures, 2 < 3 gives 请上传您的代表作品（至少3张）.
   */
  private sharedProblem() {
    const { job, employmentSalary, phonenum, imagePathList } = this.state;
    const { positionLabel, payLabel, picturesTitle, leastPictures } = this.kind;
    if (!job) return `选择${positionLabel}`;
    if (!employmentSalary) return `请填写${payLabel}`;
    if (!phonenum) return '请填写手机号';
    return imagePathList.length < leastPictures ? `请${picturesTitle}` : undefined;
  }

  private readonly _pickPosition = () => this.jobPicker.current?.toggle();
}

const styles = StyleSheet.create({
  // Its long placeholder has to fit a narrow phone.
  pay: { fontSize: Math.min(14, scaled(15)) },
  rows: { paddingBottom: NavBar.IphoneXTH },
});
