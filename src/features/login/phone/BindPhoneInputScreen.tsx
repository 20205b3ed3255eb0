import { Keyboard } from 'react-native';
import type { CountryCode } from '@/app/api/session';
import { Logout } from '@/app/host/Logout';
import {
  isLocalFailure,
  isReplyLost,
  localFailure,
  type ApiFailure,
  type ApiResponse,
} from '@/app/http/response';
import { patchOwnRecord, watchUser } from '@/app/ownRecord';
import { sameId } from '@/app/records/common';
import type { LoginInfo } from '@/app/records/user';
import { getOwnerInfo, store } from '@/app/store/store';
import { toastError, toastFailure } from '@/app/toast';
import { EventBus } from '@/components/uiKit';
import { refresh } from '../actions';
import { bindPhoneAPI, getCaptchaAPI, getUserAccountInfo, getUserAccountInfoByToken } from '../api';
import { announceCaptcha } from '../captcha/announceCaptcha';
import { AccountPage } from '../components/AccountPage';
import { AccountScreen, rootStyles } from '../components/AccountScreen';
import { BarSpacer } from '../components/BarSpacer';
import { SubmitButton } from '../components/buttons';
import { Heading } from '../components/texts';
import { DEFAULT_COUNTRY_CODE } from '../countryCodes';
import { enterApp } from '../enterApp';
import { CaptchaInput } from '../fields/CaptchaInput';
import { FormFields } from '../fields/FormFields';
import { PhoneInput } from '../fields/PhoneInput';
import { pressGuard } from '../pressGuard';
import { AccountQuery, BindUse, CaptchaType, CaptchaUse, type PhoneBinding } from '../types';
import { PhoneRegisteredDialog } from './registeredDialogs';

/** Any other `type` shows the form too, but without a bar. */
const Road = { oneKey: 0, typed: 1 } as const;

const INCOMPLETE = '请输入手机号验证码！';
const TRY_AGAIN = '操作失败，请重试！';

/**
 * Answers were lost: the number may have been bound, and the session may be that of the number's account by now. The user
 * may leave the screen and open it anew before that is known.
 */
let isUnsure = false;

/** Whether the app goes on as the user whom this answer names. Somebody may have signed out, or in, meanwhile. */
const isShown = (res: ApiResponse<LoginInfo>) =>
  res.isOk && sameId(res.data.data?.userInfo?.userId, getOwnerInfo().userId);

interface State {
  type: number;
  /** The binding of a number that has an account already, while the dialog asks about it. */
  taken?: PhoneBinding;
}

/** Binds a number to the signed-in account: the one behind a one-key token, or one that the user types and proves. */
export class BindPhoneInputScreen extends AccountScreen<'BindPhoneInput', State> {
  private readonly fields = new FormFields();

  override getInitState(): State {
    const { type = Road.typed, token } = this.navigationParams;
    return { type: Number(type) === Road.oneKey && !token ? Road.typed : Number(type) };
  }

  override onMount() {
    if (this.state.type === Road.oneKey) void this.startOneKey(this.navigationParams.token ?? '');
  }

  override onUnmount() {
    if (isUnsure) void this.followSession();
  }

  override rootStyle() {
    const { type, taken } = this.state;
    return [rootStyles.white, type === Road.oneKey && { opacity: taken ? 0.8 : 0.1 }];
  }

  override renderHeader() {
    return this.state.type === Road.typed ? super.renderHeader() : <BarSpacer />;
  }

  override renderBody() {
    if (this.state.type === Road.oneKey) return null;
    const { phoneField, captchaField } = this.fields;
    return (
      <AccountPage>
        <Heading title="绑定手机号" hint="为保证账户安全，需进行手机号绑定" />
        <PhoneInput ref={phoneField} />
        <CaptchaInput
          ref={captchaField}
          getPhoneDataSource={() => phoneField.current}
          getCaptcha={this.getCaptcha}
        />
        <SubmitButton text="提 交" onPress={() => pressGuard.onPress(this.submit)} />
      </AccountPage>
    );
  }

  override renderFloatViews() {
    const { taken } = this.state;
    if (!taken) return null;
    return (
      <PhoneRegisteredDialog
        visible
        phone={taken.phone}
        btnText="继续绑定"
        bindPhone={() => this.bind(taken)}
        changePhone={this._showForm}
        onCancel={this.nav.close}
      />
    );
  }

  private readonly _showForm = () => this.setState({ type: Road.typed, taken: undefined });

  private async startOneKey(token: string) {
    const res = await getUserAccountInfoByToken(token);
    if (!res.isOk) return this._showForm();
    const { register, phone = '' } = res.data.data ?? {};
    await this.decide(register, { phone, token, countryCode: String(DEFAULT_COUNTRY_CODE) });
  }

  private readonly getCaptcha = async (countryCode: CountryCode, phoneNum: string) => {
    const res = await getCaptchaAPI({
      captchaType: CaptchaType.sms,
      type: CaptchaUse.bindPhone,
      countryCode,
      phoneNum,
    });
    return announceCaptcha(res, (failure) => isLocalFailure(failure) && toastFailure(failure));
  };

  private readonly submit = this.nav.sendAndLeave(async () => {
    const { phone, countryCode } = this.fields.readNumber();
    const token = this.captchaIfWhole();
    if (!phone || !token) return toastError(INCOMPLETE);

    const res = await getUserAccountInfo({ type: AccountQuery.byNumber, countryCode, phoneNum: phone });
    if (!res.isOk) return toastError(TRY_AGAIN);
    await this.decide(res.data.data?.register, { phone, token, countryCode: String(countryCode) });
  });

  private captchaIfWhole() {
    try {
      return this.fields.readCaptcha();
    } catch {
      return '';
    }
  }

  private async decide(register: number | undefined, proof: Omit<PhoneBinding, 'use'>) {
    if (isUnsure) {
      if (!(await this.followSession())) return;
      // The account that has the number may be this one.
      if (proof.phone && sameId(getOwnerInfo().phonenum, proof.phone)) return this.finish();
    }
    if (register !== 1) return this.bind({ ...proof, use: BindUse.freeNumber });
    Keyboard.dismiss();
    this.setState({ taken: { ...proof, use: BindUse.takenNumber } });
  }

  private readonly bind = this.nav.sendAndLeave(async (binding: PhoneBinding) => {
    if (isUnsure && !(await this.followSession())) return;
    const isSameUser = watchUser();
    const res = binding.phone ? await bindPhoneAPI(binding) : localFailure(INCOMPLETE);
    if (!isSameUser()) return;
    const isTaken = binding.use === BindUse.takenNumber;
    const isLost = isReplyLost(res);
    const renewed = res.isOk || isLost ? await store.asyncDispatch(refresh()) : res;
    if (!isSameUser() && !isShown(renewed)) return;
    const isBound = renewed.isOk && (!isSameUser() || sameId(getOwnerInfo().phonenum, binding.phone));
    // A slow server may bind it after the look-up.
    isUnsure = isLost && !isBound;
    if (!res.isOk && !isBound) return this.refuse(res);
    if (!renewed.isOk) {
      // Everything the user did as the one account would be the other's.
      if (isTaken) {
        toastError('绑定成功，请重新登录');
        return Logout.logout();
      }
      // The screen that asked for the binding must find the number in the user's record.
      await patchOwnRecord({ phonenum: binding.phone, noBindPhone: false });
    }

    this.finish(isTaken);
  });

  private finish(isTaken = false) {
    EventBus.fire('bindPhoneSuccess');
    if (isTaken) enterApp(this.nav, 'MainTattooer');
    else this.close();
  }

  private refuse(res: ApiFailure, fallback?: string) {
    toastFailure(res, fallback);
    // The one-key road draws nothing that would lead out of it.
    if (this.state.type === Road.oneKey) this._showForm();
  }

  /** Answers whether the session is still this user's. If not, the app goes on as the other one. */
  private async followSession() {
    const isSameUser = watchUser();
    const res = await store.asyncDispatch(refresh());
    isUnsure = !res.isOk;
    if (!res.isOk && !this.nav.isGone) this.refuse(res, TRY_AGAIN);
    if (!isSameUser() && isShown(res)) enterApp(this.nav, 'MainTattooer');
    return res.isOk && isSameUser();
  }
}
