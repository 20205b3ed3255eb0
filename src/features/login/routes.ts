import type { ThirdRegistration } from '@/app/api/registration';
import type { CountryCode, OutsideAccount } from '@/app/api/session';
import type { ThirdAuthData } from '@/app/host/UMSocial';
import type { CallbackHandle } from '@/app/navigation/callbackHandle';
import type { RouteTable } from '@/app/navigation/routeTable';
import type { UserInfo } from '@/app/records/user';
import { AppealCheckScreen } from './appeal/AppealCheckScreen';
import { AppealEnterScreen } from './appeal/AppealEnterScreen';
import { AppealPhoneScreen } from './appeal/AppealPhoneScreen';
import { AppealUserInfoInputScreen } from './appeal/AppealUserInfoInputScreen';
import { AppealCaptchaInputScreen, AppealNewPhoneInputScreen } from './appeal/newNumberScreens';
import type { Country } from './countryCodes';
import { CoverScreen } from './cover/CoverScreen';
import { GuideCounsellingScreen } from './guide/closing/GuideCounsellingScreen';
import { GuidePhotoScreen } from './guide/closing/GuidePhotoScreen';
import { GuideDetailScreen } from './guide/GuideDetailScreen';
import { GuideScreen } from './guide/GuideScreen';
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
import type { RegistrationParams } from './profile/submitRegister';
import { RecommendAttentionListScreen } from './recommend/RecommendAttentionListScreen';
import type { Appeal, FlowDepth, PhoneNumber, ProvenPhone } from './types';
import { AddInfoScreen } from './wizard/AddInfoScreen';
import { AdditionalInfoScreen } from './wizard/AdditionalInfoScreen';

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

interface EditParams {
  /** One of `Step`. */
  step?: number;
  edit?: boolean;
  /** The profile as it stands. */
  user?: UserInfo;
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

    Guide: RegistrationParams | undefined;
    /** Without parameters it resumes from `guideStore`. */
    GuideDetail: RegistrationParams | undefined;
    GuidePhoto: undefined;
    GuideCounselling: undefined;
    AdditionalInfo: (EditParams & RegistrationParams) | undefined;
    /** JSON text of the pages to show, such as `["gender","nickname",5]`. */
    AddInfo: { steps: string };
    RecommendAttentionList: undefined;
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
    /** The user's own profile has been saved. */
    userInfoChange: void;
  }
}

declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** The host has found the device's position. */
    LocationReady: void;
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
  Guide: () => GuideScreen,
  GuideDetail: () => GuideDetailScreen,
  GuidePhoto: () => GuidePhotoScreen,
  GuideCounselling: () => GuideCounsellingScreen,
  AdditionalInfo: () => AdditionalInfoScreen,
  AddInfo: () => AddInfoScreen,
  RecommendAttentionList: () => RecommendAttentionListScreen,
} satisfies RouteTable;
