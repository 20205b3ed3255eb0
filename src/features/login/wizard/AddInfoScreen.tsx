import { StyleSheet } from 'react-native';
import { mayReadStorage, needPermissionsAndroid } from '@/app/deviceInfo';
import { renewOwnRecord } from '@/app/ownRecord';
import { toastError } from '@/app/toast';
import { NamePicture } from '@/assets/guide/NamePicture';
import { DialogButtons } from '@/components/dialogs/DialogButtons';
import { DialogFrame } from '@/components/dialogs/DialogFrame';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { BarSpacer } from '../components/BarSpacer';
import { WideButton } from '../components/buttons';
import { isAnswered } from './rules';
import { isAmong, readHostSteps, Step } from './steps';
import { allFields, basicFields, EMPTY_FORM } from './wizardForm';
import { WizardScreen, type WizardState } from './WizardScreen';

type State = { currentIndex: number; showTip: boolean };

const NO_PAGE = -1;

/** Asks a signed-in user for the values that the host finds missing. */
export class AddInfoScreen extends WizardScreen<'AddInfo', State> {
  private readonly steps = readHostSteps(this.navigationParams.steps);

  protected override getBaseState(): WizardState {
    return { ...EMPTY_FORM, step: readHostSteps(this.navigationParams.steps)[0] ?? NO_PAGE };
  }

  override getInitState(): State {
    return { currentIndex: 0, showTip: true };
  }

  override renderHeader() {
    return <BarSpacer />;
  }

  override renderBody() {
    const { step } = this.state;
    const finishes = step === Step.avatar || (this.isEnd && !isAmong(step, Step.circles, Step.faith));
    return this.renderSheet(
      step !== NO_PAGE && (
        <WideButton
          text={finishes ? '完成' : '下一步'}
          active={isAnswered(step, this.state)}
          onPress={this.goNest}
        />
      ),
      step === Step.haveTattoo ? '是否有纹身' : undefined,
    );
  }

  override renderFloatViews() {
    return (
      <>
        <DialogFrame visible={this.state.showTip} style={styles.notice} onBackKey={this._closeTip}>
          <NamePicture kind="card" size={170} style={styles.picture} />
          <Text style={styles.problem}>您的注册资料不完整</Text>
          <Text style={styles.request}>请尽快完善</Text>
          <DialogButtons
            single
            height={48}
            confirmText="我知道了"
            confirmStyle={styles.understood}
            onConfirm={this._closeTip}
          />
        </DialogFrame>
        {super.renderFloatViews()}
      </>
    );
  }

  protected override async pickAvatar() {
    if (isAndroid && needPermissionsAndroid() && !(await mayReadStorage())) return;
    await super.pickAvatar();
  }

  private get isEnd() {
    return this.state.currentIndex === this.steps.length - 1;
  }

  private readonly _closeTip = () => {
    this.setState({ showTip: false });
    // Without a page there would be no way out.
    if (this.steps.length === 0) this.closeAll();
  };

  private readonly goNest = this.nav.sendAndLeave(async () => {
    const { step, currentIndex } = this.state;
    if (!isAnswered(step, this.state)) {
      if (step === Step.wxNum) toastError('请填写微信号');
      return;
    }
    if (!this.verifyInfo()) return;
    const next = this.steps[currentIndex + 1];
    if (next === undefined) await this._save();
    else this.setState({ currentIndex: currentIndex + 1, step: next });
  });

  private async _save() {
    const { faith, topicIds } = allFields(this.state);
    const saved = await this.save({
      ...basicFields(this.state),
      ...(this.steps.includes(Step.faith) && { faith }),
      ...(this.steps.includes(Step.circles) && { topicIds }),
    });
    if (!saved) return;
    this.closeAll();
    void renewOwnRecord();
  }
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', borderRadius: 16 },
  picture: { marginTop: 24 },
  problem: { marginTop: 16, fontSize: 17, fontWeight: '600', color: colors.ink },
  request: { marginTop: 8, marginBottom: 22, fontSize: 14, color: colors.muted },
  understood: { fontSize: 16, fontWeight: '600', color: colors.accent },
});
