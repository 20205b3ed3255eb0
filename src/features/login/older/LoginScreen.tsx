/*
 * Shows password login and registration side by side as tabs. The registration tab gathers a
 * number, captcha and password, has the captcha checked and passes the result on to the guide. If
 * the server says that the number already has an account, a dialog offers to log in instead, which
 * switches tabs and carries the number over. Dialog visibility sits in the screen's state next to
 * the tab index, while the typed values stay in the fields and are read through refs.
 */
import { createRef } from 'react';
import { checkRegisterCaptchaAPI, getRegisterCaptchaAPI, type CaptchaRequest } from '@/app/api/captcha';
import { toastFailure } from '@/app/toast';
import { windowWidth } from '@/components/metrics';
import type { TabsState } from '@/components/screens/TabsFrame';
import { Dialog, TabsScreen } from '@/components/uiKit';
import { ProtocolTips } from '../agreement/ProtocolTips';
import { announceCaptcha } from '../captcha/announceCaptcha';
import { AccountPage } from '../components/AccountPage';
import { attempt } from '../fields/checks';
import { FormFields } from '../fields/FormFields';
import { CaptchaForm, FORM_WIDTH, YuyingDialog } from './CaptchaForm';
import { LoginTab, tabStyles } from './LoginTab';

interface State extends TabsState {
  showExistDialog: boolean;
  showYuyingDialog: boolean;
}

/**
 * Positions in the routes array below, not the route keys, which are "1" and "2".
 */
const Tab = { login: 0, register: 1 } as const;
/**
 * The response code for a number that has an account.
 */
const ALREADY_REGISTERED = 406;
const TABS_MARGIN = 50;
const INDICATOR_WIDTH = 20;
/** On iOS the login tab is built only when it first shows. */
const FILL_DELAY_MS = 30;

/** Login by password and registration, as two tabs. */
export class LoginScreen extends TabsScreen<'Login', State> {
  private readonly loginTab = createRef<LoginTab>();
  private readonly registration = new FormFields();

  override getInitState(): State {
    // The parameter may be a string or absent: "1" opens the registration, while undefined parses
    // to NaN and falls back to the login tab.
    return {
      index: Number.parseInt(String(this.navigationParams.tabIndex), 10) || Tab.login,
      routes: [
        { key: '1', title: '登录' },
        { key: '2', title: '注册' },
      ],
      showExistDialog: false,
      showYuyingDialog: false,
    };
  }

  override hasBack() {
    return false;
  }

  override getTabWidth() {
    return windowWidth / 2 - TABS_MARGIN;
  }

  override _getIndicatorStyle() {
    // Centres the indicator under the first tab. On a window 360 wide a tab takes 130, so the
    // margin is 50 + (130 - 20) / 2 = 105.
    const marginLeft = TABS_MARGIN + (this.getTabWidth() - INDICATOR_WIDTH) / 2;
    return { ...super._getIndicatorStyle(), width: INDICATOR_WIDTH, marginLeft };
  }

  /**
   * The names must match the route keys from getInitState.
   */
  override _getSceneMap() {
    return {
      '1': () => <LoginTab ref={this.loginTab} shown={this.state.index === Tab.login} />,
      '2': () => this.renderRegisterTab(),
    };
  }

  override renderFloatViews() {
    // The dialog for a registered number takes precedence, so the voice dialog stays hidden while
    // it is open.
    const { showExistDialog, showYuyingDialog } = this.state;
    return (
      <>
        <Dialog
          visible={showExistDialog}
          content="该手机号已注册，直接登录？"
          onCancel={() => this.setState({ showExistDialog: false })}
          onConfirm={this._loginInstead}
        />
        <YuyingDialog
          visible={showYuyingDialog && !showExistDialog}
          onClose={() => this.setState({ showYuyingDialog: false })}
          onRequest={() => this._getCaptcha({ ...this.registration.readNumber(), yuyin: true })}
        />
      </>
    );
  }

  private renderRegisterTab() {
    return (
      <AccountPage width={FORM_WIDTH} style={tabStyles.form} bottom={<ProtocolTips />}>
        <CaptchaForm
          fields={this.registration}
          wording={{ submit: '提交' }}
          shown={this.state.index === Tab.register}
          getCaptcha={this._getCaptcha}
          onSubmit={() => attempt(this._register)}
          onNoCaptcha={() => this.setState({ showYuyingDialog: true })}
        />
      </AccountPage>
    );
  }

  /**
   * Serves the typed and the voice request alike. The boolean it resolves to tells the captcha
   * field whether a captcha was sent.
   */
  private readonly _getCaptcha = async (request: CaptchaRequest) =>
    announceCaptcha(await getRegisterCaptchaAPI(request), ({ data }) => {
      if (data.code === ALREADY_REGISTERED) this.setState({ showExistDialog: true });
    });

  /**
   * The number is read once, so the one that was checked is also the one that gets registered. The
   * password is read after the check has passed.
   */
  private readonly _register = this.nav.sendAndLeave(async () => {
    const number = this.registration.readNumber();
    const res = await checkRegisterCaptchaAPI({ ...number, captcha: this.registration.readCaptcha() });
    if (!res.isOk) return toastFailure(res, '验证码错误！');
    const info = { ...number, token: res.data.data?.token, password: this.registration.readPassword() };
    this.nav.push('Guide', { isThird: false, info });
  });

  /**
   * The number is read before the tabs switch. Filling it in has to wait for the login tab to
   * exist; if its ref is still empty after the delay, the tabs have switched but no number is
   * carried over.
   */
  private readonly _loginInstead = () => {
    const { countryCode, phone } = this.registration.readNumber();
    this.setState({ showExistDialog: false, index: Tab.login });
    this.after(FILL_DELAY_MS, () => this.loginTab.current?.registerToLogin(countryCode, phone));
  };
}
