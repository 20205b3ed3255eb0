/*
 * Shows the report form and sends it. The route params pick the title, the preview and the reasons
 * through the tables of `reportKinds`, while the chosen reason and the description live in state
 * and the pictures stay in the picker until submission. Submitting checks the form, uploads any
 * pictures, sends the report with their keys and closes the screen once the server agrees.
 */
import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { accuseAPI } from '@/app/api/feeds';
import { toast, toastError, toastFailure } from '@/app/toast';
import { uploadPictures } from '@/app/upload/uploadPictures';
import { ImagePickerGrid } from '@/components/forms/ImagePickerGrid';
import { Notice, ReasonRow, Section } from '@/components/forms/reasonParts';
import { colors, pageMargin2 } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Input, PillButton, Screen, Text } from '@/components/uiKit';
import { reasonsFor, reportKindOf, reportTarget } from './reportKinds';
import { ReportPreview } from './ReportPreview';

interface State {
  reasonType: number;
  description: string;
}

/**
 * The real reason types run from 1 to 9, so this value marks no row as chosen.
 */
const NO_REASON = -1;

/** Reports a post, a user, a work, a comment or a picture to the staff. */
export class AccuseScreen extends Screen<'Accuse', State> {
  /**
   * The picker holds the chosen pictures; they are read through this ref only when the user
   * submits.
   */
  private readonly evidence = createRef<ImagePickerGrid>();

  override getInitState(): State {
    return { reasonType: NO_REASON, description: '' };
  }

  override renderHeader() {
    return <CommonWithoutBottomLineNavBar bottomLine back title="举报详情" />;
  }

  override renderBody() {
    const target = this.navigationParams;
    // A kind without a name leaves the title as plain 举报, and one without a preview leaves the
    // first section empty. Kind 41, for instance, has a preview but no name.
    const { name = '', preview } = reportKindOf(target);
    const { reasonType, description } = this.state;
    return (
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      >
        <Section title={`举报${name}`}>{preview && <ReportPreview kind={preview} target={target} />}</Section>
        <Section title="举报原因">
          <View accessibilityRole="radiogroup" style={styles.reasons}>
            {reasonsFor(target).map((reason) => (
              <ReasonRow
                key={reason.type}
                name={reason.name}
                chosen={reason.type === reasonType}
                onPress={() => this.setState({ reasonType: reason.type })}
              />
            ))}
          </View>
        </Section>
        <Section title="违规行为描述（必填）">
          <Input
            multiline
            placeholder="请详细描述用户具体违规行为，您所描述的违规行为将作为处罚用户的依据"
            style={styles.description}
            value={description}
            onChangeText={(text) => this.setState({ description: text })}
          />
          <Text style={styles.counter}>{`${description.length}/200`}</Text>
          <Notice text="我们将对您的个人信息严格保密" />
        </Section>
        <Section title="投诉证据">
          <ImagePickerGrid ref={this.evidence} showAdd style={styles.evidence} />
          <Notice text="上传照片有助于我们判断，提升投诉通过率！" />
        </Section>
        <PillButton
          text="提交"
          height={43}
          color={colors.night}
          style={styles.submit}
          onPress={this._submit}
        />
      </ScrollView>
    );
  }

  override renderFloatViews() {
    return this.renderProgress();
  }

  private _validateData() {
    const { reasonType, description } = this.state;
    // Only one complaint comes up at a time, and the missing reason goes before the missing
    // description. With both filled in this is false, which makes the method return true.
    const complaint = reasonType === NO_REASON ? '请选择举报原因' : !description && '请输入违规行为描述';
    if (complaint) toastError(complaint);
    return !complaint;
  }

  /**
   * Ends early in two cases: an incomplete form sends nothing, and a failed upload sends no
   * report. The wrapper comes from the navigation helper; the tests count on a second tap during a
   * pending report filing nothing more.
   */
  private readonly _submit = this.nav.sendAndLeave(async () => {
    if (!this._validateData()) return;
    const pictures = this.evidence.current?.getValue() ?? [];
    // Without pictures the upload is skipped, and the body then has no `evidence_image` field at
    // all.
    if (pictures.length === 0) return this.send();
    const keys = await uploadPictures(pictures, { onProgress: this.showProgress });
    // No keys means that the upload failed. The form keeps its entries, so the user can simply
    // submit again.
    if (keys) await this.send({ evidence_image: keys });
  });

  private async send(evidence?: { evidence_image: string[] }) {
    const { reasonType, description } = this.state;
    // `reportTarget` supplies the kind and the id, and spreading an undefined `evidence` adds
    // nothing.
    const res = await accuseAPI({
      ...reportTarget(this.navigationParams),
      reasonType,
      description,
      ...evidence,
    });
    // Comes before the outcome is looked at, because a refused report leaves the screen open and
    // the progress overlay would otherwise stay on top of it.
    this.showProgress(undefined);
    // A refusal returns before `close`, so the user keeps the filled form and sees the server's
    // message.
    if (!res.isOk) return toastFailure(res);
    toast('举报成功！');
    this.close();
  }
}

const styles = StyleSheet.create({
  reasons: { marginTop: -6, paddingBottom: 8 },
  description: { height: 120, paddingHorizontal: pageMargin2, lineHeight: 21 },
  counter: {
    marginRight: pageMargin2,
    marginBottom: 8,
    fontSize: 12,
    color: colors.muted,
    textAlign: 'right',
  },
  evidence: { marginHorizontal: pageMargin2, marginBottom: pageMargin2 },
  submit: { marginTop: 10, marginBottom: 40, marginHorizontal: pageMargin2 },
});
