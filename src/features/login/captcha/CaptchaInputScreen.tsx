import { createRef, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { isLocalFailure, type ApiFailure } from '@/app/http/response';
import type { RouteName } from '@/app/navigation/routeParams';
import { oneAtATime } from '@/app/oneAtATime';
import { toastMessage } from '@/app/toast';
import { colors } from '@/components/styles';
import { Text } from '@/components/uiKit';
import { checkCaptchaAPI, getCaptchaAPI } from '../api';
import { AccountPage } from '../components/AccountPage';
import { KeFuScreen } from '../components/KeFuScreen';
import { TextLink } from '../components/TextLink';
import { Note, Heading } from '../components/texts';
import { attempt, CAPTCHA_INPUT, CAPTCHA_LENGTH } from '../fields/checks';
import { disposePhoneNum, replaceNonNumeric } from '@/app/phoneText';
import { pressGuard } from '../pressGuard';
import { CaptchaType, RESEND_SECONDS, type PhoneNumber } from '../types';
import { DigitsField } from './DigitsField';
import { Problem, ProblemsDialog } from './ProblemsDialog';
import { ResendCaptchaButton } from './resendButtons';
import { VoiceCaptchaDialog } from './VoiceCaptchaDialog';

const WRONG_CAPTCHA = '验证码不匹配 请重新输入';

interface State {
  captcha: string;
  /** The countdown's length while one runs, else 0. The button does the counting. */
  waitTime: number;
  showVoiceCaptchaDialog: boolean;
}

/** How one captcha screen differs from the others. */
export interface CaptchaPage {
  /** One of `CaptchaUse`. */
  use: number;
  /** The links under the input: "遇到问题？", or the voice captcha and the customer service themselves. */
  help: 'problems' | 'links';
  showsWholeNumber?: boolean;
  /** No captcha is sent until the user asks for one. */
  waitsForPress?: boolean;
}

/** Sends a captcha to the number in its parameters, and hands the six typed digits to `submit`. */
export abstract class CaptchaInputScreen<Route extends RouteName> extends KeFuScreen<Route, State> {
  protected abstract readonly page: CaptchaPage;
  private readonly problemsDialog = createRef<ProblemsDialog>();
  private acceptances = 0;

  abstract submit(captcha: string): Promise<unknown>;

  override getInitState(): State {
    return { captcha: '', waitTime: 0, showVoiceCaptchaDialog: false };
  }

  override async setUp() {
    if (!this.page.waitsForPress) await this.getCaptcha();
  }

  async getCaptcha() {
    if (this.state.waitTime === 0) await this.requestCaptcha(CaptchaType.sms);
  }

  _onChangeText(text: string) {
    const captcha = replaceNonNumeric(text);
    this.setState({ captcha });
    if (captcha.length === CAPTCHA_LENGTH) pressGuard.onPress(() => attempt(() => this._submit(captcha)));
  }

  override renderBody(): ReactNode {
    return (
      <AccountPage>
        <Heading title="输入验证码" />
        <DigitsField {...this.inputProps} />
        <Note style={styles.sentTo}>{`已发送验证码至${this.shownNumber}`}</Note>
        <ResendCaptchaButton {...this.countdownProps} />
        {this.renderBottomView()}
      </AccountPage>
    );
  }

  renderBottomView(): ReactNode {
    if (this.page.help === 'problems')
      return <TextLink text="遇到问题？" onPress={this.showProblemsDialog} />;
    return (
      <>
        <TextLink text="收不到短信？" onPress={this._voiceCaptcha}>
          <Text style={styles.voice}>试试语音验证码</Text>
        </TextLink>
        {this.renderKeFuView(styles.keFu)}
      </>
    );
  }

  override renderFloatViews(): ReactNode {
    return (
      <>
        {this.renderToastView()}
        <VoiceCaptchaDialog
          visible={this.state.showVoiceCaptchaDialog}
          onConfirm={this._getVoiceCaptcha}
          onCancel={() => this.setState({ showVoiceCaptchaDialog: false })}
        />
        {this.renderKeFuDialog()}
        <ProblemsDialog ref={this.problemsDialog} onPress={this.onPressProblem} />
      </>
    );
  }

  protected readonly _submit = (captcha: string) => this.submitOne(captcha, this.acceptances);

  /** The number that the captcha goes to. */
  protected get phone(): Required<PhoneNumber> {
    const { countryCode = '', phoneNum = '' } = this.navigationParams as Partial<PhoneNumber>;
    return { countryCode, phoneNum };
  }

  protected get shownNumber() {
    const { phoneNum } = this.phone;
    return this.page.showsWholeNumber ? phoneNum : disposePhoneNum(phoneNum);
  }

  protected get inputProps() {
    return {
      ...CAPTCHA_INPUT,
      autoFocus: !this.page.waitsForPress,
      value: this.state.captcha,
      onChangeText: (text: string) => this._onChangeText(text),
    } as const;
  }

  protected get countdownProps() {
    return {
      waitTime: this.state.waitTime,
      getCaptcha: () => this.getCaptcha(),
      timeOver: () => this.setState({ waitTime: 0 }),
    };
  }

  /** Whether the server takes the captcha for this number and use. A refusal is shown. */
  protected async isAccepted(captcha: string) {
    const res = await checkCaptchaAPI({ ...this.phone, type: this.page.use, captcha });
    if (!res.isOk) {
      this.showRefusal(res);
      return false;
    }
    this.acceptances += 1;
    Keyboard.dismiss();
    return true;
  }

  /** Takes the proven number on to the next screen of the flow. */
  protected async goOnIfAccepted(captcha: string, next: 'SetPassword' | 'NewPhoneInput') {
    if (await this.isAccepted(captcha)) this.nav.push(next, { ...this.phone, captcha, backTime: this.depth });
  }

  protected showRefusal(res: ApiFailure, text = WRONG_CAPTCHA) {
    // A request that never left the device says nothing about the captcha.
    if (isLocalFailure(res)) toastMessage(res);
    else this._showToastView(text);
  }

  /** A captcha corrected meanwhile is sent next, unless the one before it has led on. */
  private readonly submitOne = oneAtATime(
    async (captcha: string, acceptances: number) => {
      if (!this.nav.isGone && acceptances === this.acceptances) await this.submit(captcha);
    },
    undefined,
    (captcha) => captcha,
  );

  private readonly requestCaptcha = oneAtATime(
    async (captchaType: number) => {
      const res = await getCaptchaAPI({ ...this.phone, captchaType, type: this.page.use });
      if (res.isOk) this.setState({ waitTime: RESEND_SECONDS });
      else toastMessage(res);
    },
    (captchaType) => captchaType,
  );

  private readonly _voiceCaptcha = () => {
    if (this.state.waitTime > 0) return this._showToastView('您操作太频繁，请稍后再试');
    // An iPhone's would cover the buttons.
    Keyboard.dismiss();
    this.setState({ showVoiceCaptchaDialog: true });
  };

  private readonly _getVoiceCaptcha = async () => {
    await this.requestCaptcha(CaptchaType.voice);
    this.setState({ showVoiceCaptchaDialog: false });
  };

  private readonly showProblemsDialog = () => this.problemsDialog.current?.toggle();

  private readonly onPressProblem = (type: number) =>
    type === Problem.noCaptcha ? this._voiceCaptcha() : this.showKeFuDialog();
}

const styles = StyleSheet.create({
  sentTo: { marginTop: 18, marginBottom: 8 },
  voice: { fontSize: 13, color: colors.accent },
  keFu: { marginTop: 0 },
});
