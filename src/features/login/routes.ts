/*
 * Ties the login feature to the app's navigation and events. The type declarations say which
 * parameters each route takes and what each event carries, and `loginRoutes` maps the route names
 * to their screens. A new screen needs an entry in both places under the same name. The
 * declarations exist for the compiler alone, while the table is what remains at run time.
 */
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
import type { ThirdRegistration } from './registrationApi';
import type { Appeal, FlowDepth, PhoneNumber, ProvenPhone } from './types';
import { AddInfoScreen } from './wizard/AddInfoScreen';
import { AdditionalInfoScreen } from './wizard/AdditionalInfoScreen';

/**
 * Shared by the routes that ask an outside account for a number. It is optional, so those screens
 * must also cope without it.
 */
interface WithThirdInfo {
  /** The sign-in with an outside account that is waiting for a number. */
  thirdInfo?: OutsideAccount & ThirdAuthData;
}

/**
 * Shared by `ChangePhone` and `ForgetPassword`, which may also be opened with no parameters at
 * all.
 */
interface CredentialParams {
  /** The number shown at first. */
  phone?: string;
  /**
   * A handle and not a plain function. It receives the number first and its calling code second,
   * the code as a number.
   */
  onSuccess?: CallbackHandle<[phone: string, countryCode: number]>;
  isFromLogin?: boolean;
}

/**
 * Each field is optional, so `AdditionalInfo` can join them with the registration parameters and
 * serve both uses.
 */
interface EditParams {
  /** One of `Step`. */
  step?: number;
  edit?: boolean;
  /** The profile as it stands. */
  user?: UserInfo;
}

// `BindPhoneInput` is declared beside the gate that opens it.
declare module '@/app/navigation/routeParams' {
  // Merged by the compiler with the declarations of `RouteParams` elsewhere. A route declared
  // twice with different types is an error, so each belongs in one place.
  interface RouteParams {
    /**
     * `undefined` marks a route that takes no parameters.
     */
    AccountUnusual: undefined;
    /** JSON text of the pages to show, such as `["gender","nickname",5]`. */
    AddInfo: { steps: string };
    AdditionalInfo: (EditParams & RegistrationParams) | undefined;
    /**
     * Carries two numbers: the plain fields, and the older one under names that begin with `old`,
     * so that neither overwrites the other.
     */
    AppealCaptchaInput: PhoneNumber & Pick<Appeal, 'oldCountryCode' | 'oldPhoneNum'>;
    AppealCheck: undefined;
    AppealEnter: PhoneNumber;
    AppealNewPhoneInput: PhoneNumber;
    AppealPhone: PhoneNumber;
    /**
     * The appeal so far, without the name and the identity card, together with the captcha that
     * was entered.
     */
    AppealUserInfoInput: Omit<Appeal, 'name' | 'idCard'> & { captcha: string };
    BindPhone: WithThirdInfo;
    ChangePhone: CredentialParams | undefined;
    /** Any `notShowBackBtn` but "0" hides the back button. */
    Cover: { notShowBackBtn?: string } | undefined;
    FindPassword: PhoneNumber & FlowDepth;
    ForgetPassword: CredentialParams | undefined;
    ForgetPasswordCaptchaInput: PhoneNumber & FlowDepth;
    /**
     * `Guide` and `GuideDetail` take the same parameters, so a registration can be handed from one
     * to the other unchanged.
     */
    Guide: RegistrationParams | undefined;
    GuideCounselling: undefined;
    /** Without parameters it resumes from `guideStore`. */
    GuideDetail: RegistrationParams | undefined;
    GuidePhoto: undefined;
    /** `tabIndex` 1 opens the register tab. */
    Login: { tabIndex?: number | string } | undefined;
    LoginCaptchaInput: PhoneNumber;
    LoginPasswordInput: PhoneNumber;
    LoginPhoneInput: undefined;
    NewPhoneCaptchaInput: PhoneNumber & FlowDepth;
    /**
     * Takes a `ProvenPhone` where the captcha routes around it take a bare `PhoneNumber`.
     */
    NewPhoneInput: ProvenPhone & FlowDepth;
    OldPhoneCaptchaInput: PhoneNumber & FlowDepth;
    PhoneCountryCodeList: { countryCode?: CountryCode } | undefined;
    RecommendAttentionList: undefined;
    RegisterCaptchaInput: PhoneNumber & WithThirdInfo;
    /**
     * Unlike in `RegistrationParams`, `info` is required here, so the screen cannot be opened
     * without a registration.
     */
    SelectSector: { isThird?: boolean; info: ThirdRegistration };
    SetPassword: ProvenPhone & FlowDepth;
    ThirdCaptchaInput: PhoneNumber & WithThirdInfo;
    ThirdPhoneInput: WithThirdInfo;
    UpdatePasswordCaptchaInput: PhoneNumber & FlowDepth;
  }
}

/**
 * Adds to the events of the whole app. Others, such as `relationChanged`, are declared elsewhere
 * and merged with these.
 */
declare module '@/app/eventBus' {
  interface Events {
    /** Each starts the sign-in of that `ThirdType`. */
    loginByType: number;
    /**
     * Carries the same kind of number as `loginByType` but is a separate event: a listener to one
     * does not hear the other.
     */
    coverLoginByType: number;
    countryCodeSelected: Country;
    /**
     * `void` events carry nothing, so a listener learns only that it happened.
     */
    bindPhoneSuccess: void;
    /**
     * `Required` makes both the number and its calling code compulsory, so listeners need not
     * check for a missing part.
     */
    changePhoneNum: Required<PhoneNumber>;
    /**
     * The spelling is part of the key: those who fire it and those who listen must write it the
     * same way.
     */
    ConformPhone: void;
  }
}

/**
 * Events from the host have an interface of their own, apart from the app's events above.
 */
declare module '@/app/host/hostEvents' {
  interface HostEvents {
    /** The host has found the device's position. */
    LocationReady: void;
  }
}

/**
 * Each entry is a function, so its class is read only when the route is looked up. The table can
 * therefore be built even while an import cycle has left some screen undefined. `satisfies` checks
 * the entries against `RouteTable` but keeps the exact route names in the type.
 */
export const loginRoutes = {
  AccountUnusual: () => AccountUnusualScreen,
  AddInfo: () => AddInfoScreen,
  AdditionalInfo: () => AdditionalInfoScreen,
  AppealCaptchaInput: () => AppealCaptchaInputScreen,
  AppealCheck: () => AppealCheckScreen,
  AppealEnter: () => AppealEnterScreen,
  AppealNewPhoneInput: () => AppealNewPhoneInputScreen,
  AppealPhone: () => AppealPhoneScreen,
  AppealUserInfoInput: () => AppealUserInfoInputScreen,
  BindPhone: () => BindPhoneScreen,
  // Listed here like the rest, though its parameters are declared elsewhere.
  BindPhoneInput: () => BindPhoneInputScreen,
  ChangePhone: () => ChangePhoneScreen,
  Cover: () => CoverScreen,
  FindPassword: () => FindPasswordScreen,
  ForgetPassword: () => ForgetPasswordScreen,
  // The captcha screens come from three modules called `captchaScreens`, in `password`, `phone`
  // and `phoneChange`, so check the folder when moving one.
  ForgetPasswordCaptchaInput: () => ForgetPasswordCaptchaInputScreen,
  Guide: () => GuideScreen,
  GuideCounselling: () => GuideCounsellingScreen,
  GuideDetail: () => GuideDetailScreen,
  GuidePhoto: () => GuidePhotoScreen,
  Login: () => LoginScreen,
  LoginCaptchaInput: () => LoginCaptchaInputScreen,
  LoginPasswordInput: () => LoginPasswordInputScreen,
  LoginPhoneInput: () => LoginPhoneInputScreen,
  NewPhoneCaptchaInput: () => NewPhoneCaptchaInputScreen,
  NewPhoneInput: () => NewPhoneInputScreen,
  OldPhoneCaptchaInput: () => OldPhoneCaptchaInputScreen,
  PhoneCountryCodeList: () => PhoneCountryCodeListScreen,
  // Opened without parameters: the screen loads its list itself.
  RecommendAttentionList: () => RecommendAttentionListScreen,
  RegisterCaptchaInput: () => RegisterCaptchaInputScreen,
  SelectSector: () => SelectSectorScreen,
  SetPassword: () => SetPasswordScreen,
  ThirdCaptchaInput: () => ThirdCaptchaInputScreen,
  ThirdPhoneInput: () => ThirdPhoneInputScreen,
  UpdatePasswordCaptchaInput: () => UpdatePasswordCaptchaInputScreen,
} satisfies RouteTable;
