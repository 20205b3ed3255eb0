/*
 * Draws the training class form: a start date, a charge mode, a teacher, a class size and a course
 * description. The charge mode and the teacher come back from their own screens through
 * 'AdmissionEdit', whereas the date and the class size are changed in place through change(). The
 * date dialog is opened and closed by the timeShow state. The edit variant reuses all of it and
 * answers true from isEdit().
 */
import { navigation } from '@/app/navigation/navigation';
import { RowInput, RowLink } from '@/components/forms/rows';
import { TipBand } from '@/components/forms/TipBand';
import { DatePickerDialog } from '@/components/pickers/DatePickerDialog';
import { Body } from '@/components/uiKit';
import { FormRows } from '../components/CultivationFormScreen';
import { InfoKind } from '../options';
import { beginText } from '../texts';
import { TeacherOf } from '../types';
import { classFields, isClassFormComplete } from './admissionForm';
import { AdmissionFormScreen } from './AdmissionFormScreen';

/** The form of a training class. */
export class TrainingScreen extends AdmissionFormScreen {
  protected readonly isComplete = isClassFormComplete;
  protected readonly fieldsOf = classFields;

  override getHeaderProps() {
    return { title: '培训班招生' };
  }

  override renderBody() {
    // recruitNum has no default because the form keeps it as a string from the start, and
    // beginTime has none because beginText receives it as it is.
    const { beginTime, chargeTypeStr = '', teacherStr = '', recruitNum } = this.state.form;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        <TipBand centred text="提示：培训班最多只能发布1条招生信息" />
        <FormRows>
          <RowLink
            label="开班时间"
            value={beginText(beginTime, 'YYYY年M月D日')}
            placeholder="选择日期"
            onPress={this._askForDate}
          />
          <RowLink
            label="收费模式"
            value={chargeTypeStr}
            placeholder="选择收费模式"
            onPress={() => navigation.push('ChooseInfo', { type: InfoKind.chargeType })}
          />
          <RowLink
            label="主讲老师"
            value={teacherStr}
            placeholder={this.isEdit() ? '选择店内授课老师' : '选择店内主讲老师'}
            onPress={() => navigation.push('ChooseTattoo', { isFrom: TeacherOf.class })}
          />
          <RowInput
            label="招生人数"
            placeholder="填写的招生人数"
            keyboardType="number-pad"
            value={recruitNum}
            onChangeText={(text) => this.change({ recruitNum: text })}
          />
        </FormRows>
        {this.renderDescription('classStr', '课程介绍', '介绍下课程大纲以及详细收费详情等')}
      </Body>
    );
  }

  /**
   * Adds the date dialog to the floating views of the base class. Leaving out the super call would
   * lose whatever the base class floats.
   */
  override renderFloatViews() {
    return (
      <>
        <DatePickerDialog
          large
          restarts
          visible={this.state.timeShow}
          onCancel={this._hideDates}
          onConfirm={this._takeDate}
        />
        {super.renderFloatViews()}
      </>
    );
  }

  private readonly _askForDate = () => this.setState({ timeShow: true });

  private readonly _hideDates = () => this.setState({ timeShow: false });

  private readonly _takeDate = (beginTime: number) => {
    // Confirming has to close the dialog itself, since its visibility depends on timeShow alone
    // and not on the chosen date.
    this._hideDates();
    this.change({ beginTime });
  };
}

/**
 * Besides whatever the base class does with isEdit(), it changes the placeholder of the teacher
 * row.
 */
export class TrainingEditScreen extends TrainingScreen {
  protected override isEdit() {
    return true;
  }
}
