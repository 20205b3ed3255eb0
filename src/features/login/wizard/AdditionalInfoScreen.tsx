import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, View } from 'react-native';
import { takeBackKey } from '@/app/backKey';
import { EventBus } from '@/app/eventBus';
import { patchOwnRecord, renewOwnRecord, watchUser } from '@/app/ownRecord';
import type { LoginInfo } from '@/app/records/user';
import { toastError } from '@/app/toast';
import { colors, layers } from '@/components/styles';
import { CommonWithoutBottomLineNavBar, Dialog, IconButton, NavBar, TextButton } from '@/components/uiKit';
import { isAndroid } from '@/platform/os';
import { captchaRegister, captchaThirdRegister } from '../actions';
import { WideButton } from '../components/buttons';
import { enterApp, ownHome } from '../enterApp';
import { UNCHOSEN } from '../profile/answers';
import { loginUpdate, withSavedProfile } from '../profile/saveProfile';
import { submitRegister } from '../profile/submitRegister';
import { loadElements, storeElements } from './catalogues';
import { isAnswered } from './rules';
import { headingOf, isAmong, isTradeStep, neighbourStep, Step } from './steps';
import { TradeCard } from './TradeCard';
import { allFields, formFor } from './wizardForm';
import { WizardScreen, type WizardState } from './WizardScreen';

type State = { showExit?: boolean };

/** The status bar lies over the screen here. */
const ANDROID_SPACER = 20;

const savesFromHeader = (step: number) =>
  isAmong(step, Step.nickname, Step.city, Step.wxNum, Step.faith, Step.avatar);

/** Registers a new user page by page or, with `edit`, changes the one value of `step`. */
export class AdditionalInfoScreen extends WizardScreen<'AdditionalInfo', State> {
  /** The login record of the registration. */
  private saveData: LoginInfo = {};

  protected override getBaseState(): WizardState {
    const step = Number(this.navigationParams.step ?? Step.sector);
    return { step, ...formFor(step, this.navigationParams.user ?? {}) };
  }

  override onMount() {
    if (!this.isEdit) this.lifetime.add(takeBackKey(this.nav, this.goLast));
    const own = this.state.step === Step.elements ? this.navigationParams.user?.tattooElement : undefined;
    void loadElements(own).then(this.change);
  }

  override onUnmount() {
    storeElements(this.state.elementList);
  }

  override renderHeader() {
    const { step } = this.state;
    if (isTradeStep(step)) return null;
    return (
      <View style={isAndroid && styles.belowStatusBar}>
        <CommonWithoutBottomLineNavBar
          theme="black"
          style={styles.bar}
          back={!this.isEdit && step !== Step.gender}
          onClickLeft={this.goLast}
          renderRightView={this.renderHeaderButton}
        />
      </View>
    );
  }

  override renderBody() {
    const { step } = this.state;
    if (isTradeStep(step)) {
      return (
        <TradeCard title={headingOf(step).title} onSave={this.isEdit ? this.goNest : undefined}>
          {this.renderPage()}
        </TradeCard>
      );
    }
    if (this.isEdit && savesFromHeader(step)) return this.renderSheet(null);
    const isLast =
      step === Step.avatar || (this.isEdit && isAmong(step, Step.sector, Step.haveTattoo, Step.circles));
    return this.renderSheet(
      <WideButton
        text={isLast ? '完成' : '下一步'}
        active={isAnswered(step, this.state)}
        onPress={this._confirm}
      />,
    );
  }

  override renderFloatViews() {
    return (
      <>
        {this.isEdit && (
          <IconButton
            icon={ChevronLeft}
            label="返回"
            color={colors.white}
            style={[styles.close, isAndroid && styles.belowStatusBar]}
            onPress={this.nav.close}
          />
        )}
        <Dialog
          visible={this.state.showExit}
          content="注册还未完成哦，确定退出？"
          onCancel={this._stay}
          onConfirm={this._exit}
        />
        {super.renderFloatViews()}
      </>
    );
  }

  private get isEdit() {
    return Boolean(this.navigationParams.edit);
  }

  private readonly renderHeaderButton = () => {
    const { step } = this.state;
    if (this.isEdit) {
      const look = [styles.headerButton, isAnswered(step, this.state) ? styles.active : styles.inactive];
      return savesFromHeader(step) && <TextButton text="保存" style={look} onPress={this._confirm} />;
    }
    const canSkip = isAmong(step, Step.circles, Step.faith, Step.avatar);
    return (
      canSkip && <TextButton text="跳过" style={styles.headerButton} onPress={() => this.goNest(true)} />
    );
  };

  private readonly _confirm = () => {
    const { step } = this.state;
    if (isAnswered(step, this.state)) void this.goNest();
    else if (step === Step.nickname) toastError('请填写昵称');
    else if (step === Step.wxNum) toastError('请填写微信号');
  };

  private readonly goNest = this.nav.sendAndLeave(async (skip: boolean = false) => {
    const { step } = this.state;
    if (!skip && !this.verifyInfo(this.isEdit)) return;
    if (this.isEdit) return this.saveEdit();
    if (step === Step.avatar) return this.saveRegistration();
    const sector = step === Step.sector ? await this.register() : this.state.sector;
    if (sector === undefined) return;
    // The other identity may have been tapped while the account was being created.
    this.change({ sector, step: neighbourStep(step, sector, 1) ?? step });
  });

  private readonly goLast = () => {
    const { step, sector } = this.state;
    if (step === Step.sector) this.setState({ showExit: true });
    // The account exists by then.
    else if (step !== Step.gender) this.change({ step: neighbourStep(step, sector, -1) ?? step });
  };

  private readonly _stay = () => this.setState({ showExit: false });

  private readonly _exit = () => {
    this._stay();
    this.closeAll();
  };

  /** Answers the account's identity, or nothing after a failure. */
  private async register() {
    const { isThird } = this.navigationParams;
    const action = isThird ? captchaThirdRegister : captchaRegister;
    const account = await submitRegister(this.nav, action, this.navigationParams, this.state.sector);
    if (!account) return undefined;
    this.saveData = account.login;
    if (isThird) this.change({ nickname: account.login.userInfo?.nickname ?? '', gender: UNCHOSEN });
    return account.sector;
  }

  private async saveEdit() {
    const isSameUser = watchUser();
    const saved = await this.save(allFields(this.state));
    if (!saved) return;
    const userInfo = withSavedProfile({}, saved);
    EventBus.fire('ownInfoEdited', { userInfo });
    if (isSameUser()) void patchOwnRecord(userInfo);
    this.close();
    void renewOwnRecord();
  }

  private async saveRegistration() {
    const update = loginUpdate(this.saveData);
    const saved = await this.save(allFields(this.state));
    if (saved && (await update(saved))) enterApp(this.nav, ownHome());
  }
}

const styles = StyleSheet.create({
  belowStatusBar: { marginTop: ANDROID_SPACER },
  bar: { backgroundColor: 'transparent' },
  headerButton: {
    width: 56,
    height: 30,
    paddingHorizontal: 0,
    marginRight: 15,
    borderRadius: 15,
    fontSize: 14,
    color: colors.white,
  },
  active: { backgroundColor: colors.accent },
  inactive: { color: colors.muted, backgroundColor: colors.slate },
  close: {
    position: 'absolute',
    top: NavBar.statusBarH + 8,
    left: 15,
    zIndex: layers.floatingBar,
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.slate,
  },
});
