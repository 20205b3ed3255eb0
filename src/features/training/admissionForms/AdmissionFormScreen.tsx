/*
 * Common base of the forms that publish an admission post or change one. A subclass turns the form
 * into request fields, and its `isEdit` decides how the form starts and which request `publish`
 * makes. A new post ends on the success page or, if it came too soon, in a notice over the
 * unchanged form. A saved edit is announced on the event bus before the screen closes.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { renewOwnRecord } from '@/app/ownRecord';
import { withProgress } from '@/app/progress';
import { isOne } from '@/app/records/common';
import { toastMessage } from '@/app/toast';
import { AntiFloodNotice } from '@/components/dialogs/AntiFloodNotice';
import { RowTextArea } from '@/components/forms/rows';
import { colors } from '@/components/styles';
import { EventBus } from '@/components/uiKit';
import { CULTIVATION_POST, postCultivation, putCultivation } from '../api';
import { CultivationFormScreen } from '../components/CultivationFormScreen';
import type { PublishResult } from '../types';
import { editedPost, formOf, type AdmissionForm } from './admissionForm';

interface State {
  /** The reply that turned a post down for coming too soon, while its notice shows. */
  releaseData?: PublishResult;
  timeShow?: boolean;
}

/** Publishes an admission post or, as an edit screen, saves the route's `item`. */
export abstract class AdmissionFormScreen extends CultivationFormScreen<
  'AdmissionEdit' | 'TrainingEdit',
  AdmissionForm,
  State
> {
  /**
   * Gives the request body without `_id`, which `save` adds itself.
   */
  protected abstract fieldsOf(form: AdmissionForm): object;

  /**
   * A method and not a field, so an override already answers when it is asked during construction,
   * before the fields of a subclass are set.
   */
  protected isEdit(): boolean {
    return false;
  }

  /**
   * An edit starts from the route's `item` and with `isNext` true, so it can be saved at once. A
   * new post starts from the blank form with `isNext` false, which makes `publish` do nothing
   * until the flag changes.
   */
  override getInitState() {
    const isEdit = this.isEdit();
    return { form: formOf(isEdit ? this.navigationParams.item : undefined), isNext: isEdit };
  }

  override onMount() {
    this.listenOnTop('AdmissionEdit', this.change);
  }

  override renderFloatViews(): ReactNode {
    const { releaseData } = this.state;
    return (
      <>
        <AntiFloodNotice
          visible={!!releaseData}
          result={releaseData}
          onClose={() => this.setState({ releaseData: undefined })}
        />
        {this.renderProgress()}
      </>
    );
  }

  /**
   * The computed key lets one handler serve both fields: with 'classStr' a keystroke calls
   * `change({ classStr: text })`.
   */
  protected renderDescription(field: 'apprenticeDes' | 'classStr', label: string, placeholder: string) {
    return (
      <RowTextArea
        label={label}
        placeholder={placeholder}
        value={this.state.form[field]}
        style={styles.description}
        onChangeText={(text) => this.change({ [field]: text })}
      />
    );
  }

  protected async publish() {
    if (!this.state.isNext) return;
    const fields = this.fieldsOf(this.state.form);
    await (this.isEdit() ? this.save(fields) : this.create(fields));
  }

  /**
   * A reply that is ok can still be a refusal: `publicLimit` marks a post that came too soon. That
   * case has to return before `isSpent` is set, as the post has not been published and the form is
   * still needed.
   */
  private async create(fields: object) {
    const res = await withProgress(this.showProgress, putCultivation(CULTIVATION_POST, fields), '正在上传');
    if (!res.isOk) return toastMessage(res);
    if (isOne(res.data.data?.publicLimit)) return this.setState({ releaseData: res.data.data });
    this.isSpent = true;
    // Not awaited, so the success page does not wait for the user's own record to be renewed.
    void renewOwnRecord();
    this.nav.push('AdmissionsSuccess');
  }

  private async save(fields: object) {
    const _id = this.navigationParams.item?._id;
    // Taken before the request starts, so listeners get the values that were sent and not what was
    // typed while waiting. `_id` comes last in both objects and so wins over any `_id` in the
    // spread.
    const edited = { ...editedPost(this.state.form), _id };
    const request = postCultivation(CULTIVATION_POST, { ...fields, _id });
    const res = await withProgress(this.showProgress, request, '正在修改');
    if (!res.isOk) return toastMessage(res);
    // Fired only after the server has accepted the change; a failed save returns above, keeping
    // the form open and telling listeners nothing.
    EventBus.fire('TattooReleaseRoadData', edited);
    this.close();
  }
}

const styles = StyleSheet.create({
  description: { height: 180, padding: 12, borderRadius: 8, backgroundColor: colors.ground },
});
