import type { ThirdRegistration } from '@/app/api/registration';
import type { CountryCode, OutsideAccount } from '@/app/api/session';
import type { ThirdAuthData } from '@/app/host/UMSocial';
import type { CallbackHandle } from '@/app/navigation/callbackHandle';
import type { RouteTable } from '@/app/navigation/routeTable';
import { AppealCheckScreen } from './appeal/AppealCheckScreen';
import { AppealEnterScreen } from './appeal/AppealEnterScreen';
import { AppealPhoneScreen } from './appeal/AppealPhoneScreen';
import { AppealUserInfoInputScreen } from './appeal/AppealUserInfoInputScreen';
import { AppealCaptchaInputScreen, AppealNewPhoneInputScreen } from './appeal/newNumberScreens';
import type { Country } from './countryCodes';
import { CoverScreen } from './cover/CoverScreen';
import { AccountUnusualScreen } from './older/AccountUnusualScreen';
import { BindPhoneScreen } from './older/BindPhoneScreen';
import { ChangePhoneScreen, ForgetPasswordScreen } from './older/credentialScreens';
import { LoginScreen } from './older/LoginScreen';
import { SelectSectorScreen } from './older/SelectSectorScreen';
import {
  ForgetPasswordCaptchaInputScreen,
  UpdatePasswordCaptchaInputScreen,
} from './password/captchaScreens';
import { FindPasswordScreen } from './password/FindPasswordScreen';
import { SetPasswordScreen } from './password/SetPasswordScreen';
import { BindPhoneInputScreen } from './phone/BindPhoneInputScreen';
import {
  LoginCaptchaInputScreen,
  RegisterCaptchaInputScreen,
  ThirdCaptchaInputScreen,
} from './phone/captchaScreens';
import { LoginPasswordInputScreen } from './phone/LoginPasswordInputScreen';
import { LoginPhoneInputScreen } from './phone/LoginPhoneInputScreen';
import { PhoneCountryCodeListScreen } from './phone/PhoneCountryCodeListScreen';
import { ThirdPhoneInputScreen } from './phone/ThirdPhoneInputScreen';
import { NewPhoneCaptchaInputScreen, OldPhoneCaptchaInputScreen } from './phoneChange/captchaScreens';
import { NewPhoneInputScreen } from './phoneChange/NewPhoneInputScreen';
import type { Appeal, FlowDepth, PhoneNumber, ProvenPhone } from './types';

interface WithThirdInfo {
  /** The sign-in with an outside account that is waiting for a number. */
  thirdInfo?: OutsideAccount & ThirdAuthData;
}

interface CredentialParams {
  /** The number shown at first. */
  phone?: string;
  onSuccess?: CallbackHandle<[phone: string, countryCode: number]>;
  isFromLogin?: boolean;
}

// `BindPhoneInput` is declared beside the gate that opens it.
declare module '@/app/navigation/routeParams' {
  interface RouteParams {
    /** Any `notShowBackBtn` but "0" hides the back button. */
    Cover: { notShowBackBtn?: string } | undefined;
    PhoneCountryCodeList: { countryCode?: CountryCode } | undefined;
    LoginPhoneInput: undefined;
    LoginPasswordInput: PhoneNumber;
    LoginCaptchaInput: PhoneNumber;
    RegisterCaptchaInput: PhoneNumber & WithThirdInfo;
    ThirdPhoneInput: WithThirdInfo;
    ThirdCaptchaInput: PhoneNumber & WithThirdInfo;

    FindPassword: PhoneNumber & FlowDepth;
    ForgetPasswordCaptchaInput: PhoneNumber & FlowDepth;
    UpdatePasswordCaptchaInput: PhoneNumber & FlowDepth;
    SetPassword: ProvenPhone & FlowDepth;

    OldPhoneCaptchaInput: PhoneNumber & FlowDepth;
    NewPhoneInput: ProvenPhone & FlowDepth;
    NewPhoneCaptchaInput: PhoneNumber & FlowDepth;

    AppealEnter: PhoneNumber;
    AppealPhone: PhoneNumber;
    AppealNewPhoneInput: PhoneNumber;
    AppealCaptchaInput: PhoneNumber & Pick<Appeal, 'oldCountryCode' | 'oldPhoneNum'>;
    AppealUserInfoInput: Omit<Appeal, 'name' | 'idCard'> & { captcha: string };
    AppealCheck: undefined;

    /** `tabIndex` 1 opens the register tab. */
    Login: { tabIndex?: number | string } | undefined;
    ForgetPassword: CredentialParams | undefined;
    ChangePhone: CredentialParams | undefined;
    BindPhone: WithThirdInfo;
    AccountUnusual: undefined;
    SelectSector: { isThird?: boolean; info: ThirdRegistration };
  }
}

declare module '@/app/eventBus' {
  interface Events {
    /** Each starts the sign-in of that `ThirdType`. */
    loginByType: number;
    coverLoginByType: number;
    countryCodeSelected: Country;
    bindPhoneSuccess: void;
    changePhoneNum: Required<PhoneNumber>;
    ConformPhone: void;
  }
}

export const loginRoutes = {
  Cover: () => CoverScreen,
  PhoneCountryCodeList: () => PhoneCountryCodeListScreen,
  LoginPhoneInput: () => LoginPhoneInputScreen,
  LoginPasswordInput: () => LoginPasswordInputScreen,
  LoginCaptchaInput: () => LoginCaptchaInputScreen,
  RegisterCaptchaInput: () => RegisterCaptchaInputScreen,
  ThirdPhoneInput: () => ThirdPhoneInputScreen,
  ThirdCaptchaInput: () => ThirdCaptchaInputScreen,
  BindPhoneInput: () => BindPhoneInputScreen,
  FindPassword: () => FindPasswordScreen,
  ForgetPasswordCaptchaInput: () => ForgetPasswordCaptchaInputScreen,
  UpdatePasswordCaptchaInput: () => UpdatePasswordCaptchaInputScreen,
  SetPassword: () => SetPasswordScreen,
  OldPhoneCaptchaInput: () => OldPhoneCaptchaInputScreen,
  NewPhoneInput: () => NewPhoneInputScreen,
  NewPhoneCaptchaInput: () => NewPhoneCaptchaInputScreen,
  AppealEnter: () => AppealEnterScreen,
  AppealPhone: () => AppealPhoneScreen,
  AppealNewPhoneInput: () => AppealNewPhoneInputScreen,
  AppealCaptchaInput: () => AppealCaptchaInputScreen,
  AppealUserInfoInput: () => AppealUserInfoInputScreen,
  AppealCheck: () => AppealCheckScreen,
  Login: () => LoginScreen,
  ForgetPassword: () => ForgetPasswordScreen,
  ChangePhone: () => ChangePhoneScreen,
  BindPhone: () => BindPhoneScreen,
  AccountUnusual: () => AccountUnusualScreen,
  SelectSector: () => SelectSectorScreen,
} satisfies RouteTable;
