/*
 * Draws the apprentice recruitment form: three rows that each open a picker screen, and a free
 * description. The rows show only labels from the form state, such as apprenticeStr, while the
 * values behind them travel alongside. The pickers return nothing to this screen directly; they
 * fire 'AdmissionEdit' with the fields to change. The completeness check and the choice of fields
 * to send come from admissionForm, and the edit variant differs only in what isEdit() answers.
 */
import { navigation } from '@/app/navigation/navigation';
import { RowLink } from '@/components/forms/rows';
import { TipBand } from '@/components/forms/TipBand';
import { Body } from '@/components/uiKit';
import { FormRows } from '../components/CultivationFormScreen';
import { InfoKind } from '../options';
import { TeacherOf } from '../types';
import { apprenticeFields, isApprenticeFormComplete } from './admissionForm';
import { AdmissionFormScreen } from './AdmissionFormScreen';

/** The form of an apprentice recruitment. */
export class AdmissionScreen extends AdmissionFormScreen {
  protected readonly isComplete = isApprenticeFormComplete;
  protected readonly fieldsOf = apprenticeFields;

  override getHeaderProps() {
    return { title: '招收学徒' };
  }

  override renderBody() {
    // A label is undefined until its choice is made, so the empty default gives each row a string.
    const { apprenticeStr = '', teacherStr = '', freeStr = '' } = this.state.form;
    return (
      <Body automaticallyAdjustKeyboardInsets>
        <TipBand centred text="提示：店里的每个纹身师作为授课老师最多只能发布1条" />
        <FormRows>
          <RowLink
            label="收徒名额"
            value={apprenticeStr}
            placeholder="选择收徒名额"
            onPress={() => navigation.push('ChooseInfo', { type: InfoKind.places })}
          />
          <RowLink
            label="授课老师"
            value={teacherStr}
            placeholder="选择店内授课老师"
            onPress={() => navigation.push('ChooseTattoo', { isFrom: TeacherOf.apprentices })}
          />
          <RowLink
            label="是否收费"
            value={freeStr}
            placeholder="选择收费方式"
            onPress={() => navigation.push('ChooseInfo', { type: InfoKind.fee })}
          />
        </FormRows>
        {this.renderDescription('apprenticeDes', '收徒说明', '描述下收徒要求及收费详情等')}
      </Body>
    );
  }
}

/**
 * Shares the title, the rows and the checks with the creating form.
 */
export class AdmissionEditScreen extends AdmissionScreen {
  protected override isEdit() {
    return true;
  }
}
