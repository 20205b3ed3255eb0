/*
 * Finds the host's native modules by their Android names and gives each its own type. On iOS the
 * name is first turned into its iOS form, and what the native lookup finds passes through
 * `announceOpenings`, so that calls which cover the screen are noticed. `optionalHostModule`
 * leaves an absent module to the caller, while `hostModule` builds on it and throws.
 */
import { getNativeModule } from '@/platform/native';
import { isIOS } from '@/platform/os';
import type { LogoutModule, UMOneKeyLoginModule, UserAgreementModule } from './modules/account';
import type { AdNavigatorModule } from './modules/ads';
import type { UMAnalyticsModule } from './modules/analytics';
import type { EventBusModule, NavigatorModule, StateModule, ToastModule } from './modules/core';
import type { ModelUtilsModule, NativeUtilsModule } from './modules/device';
import type { SalesModule, SelectCityModule } from './modules/location';
import type {
  ImageDownloadModule,
  ImagePreviewModule,
  SelectImagesModule,
  UpdateVideoModule,
  VideoPlayerModule,
} from './modules/media';
import type { HXUtilsModule } from './modules/messaging';
import type {
  FindModule,
  JSActivityModule,
  NativeDialogModule,
  NativeSameCityDialogModule,
  ReVoravaduzModule,
} from './modules/pages';
import type { PayModule } from './modules/pay';
import type { UMSocialModule } from './modules/social';
import { announceOpenings } from './openings';

/** Every native module that the host supplies, under its Android name. */
export interface HostModules {
  navigator: NavigatorModule;
  state: StateModule;
  EventBusModule: EventBusModule;
  Toast: ToastModule;
  AdNavigator: AdNavigatorModule;
  AdVideoPlayerDetail: VideoPlayerModule;
  AdVideoPlayerView: VideoPlayerModule;
  Find: FindModule;
  HXUtils: HXUtilsModule;
  ImageDownloadModule: ImageDownloadModule;
  ImagePreview: ImagePreviewModule;
  JSActivity: JSActivityModule;
  Logout: LogoutModule;
  ModelUtils: ModelUtilsModule;
  NativeDialog: NativeDialogModule;
  NativeSameCityDialog: NativeSameCityDialogModule;
  NativeUserAgreemen: UserAgreementModule;
  NativeUtils: NativeUtilsModule;
  Pay: PayModule;
  ReVoravaduz: ReVoravaduzModule;
  sales: SalesModule;
  SelectCity: SelectCityModule;
  SelectImages: SelectImagesModule;
  UMAnalytics: UMAnalyticsModule;
  UMOneKeyLogin: UMOneKeyLoginModule;
  UMSocial: UMSocialModule;
  UpdateVideo: UpdateVideoModule;
}

export type HostModuleName = keyof HostModules;

/**
 * The names that the suffix rule of `iosModuleName` would get wrong: `sales` would become
 * "salesModule", and `AdVideoPlayerView` must stay without a suffix.
 */
const IRREGULAR_IOS_NAMES: Partial<Record<HostModuleName, string>> = {
  navigator: 'NavigatorModule',
  state: 'StateModule',
  EventBusModule: 'ReactEventBusModule',
  AdVideoPlayerDetail: 'AdVideoPlayerDetail',
  AdVideoPlayerView: 'AdVideoPlayerView',
  NativeSameCityDialog: 'NativeSameCityDialog',
  NativeUserAgreemen: 'NativeUserAgreemen',
  sales: 'SalesModule',
};

/**
 * The table wins over the rule. `Pay` becomes "PayModule", `ImageDownloadModule` already ends in
 * "Module" and stays, and `EventBusModule` becomes "ReactEventBusModule" by the table.
 */
export function iosModuleName(name: HostModuleName): string {
  return IRREGULAR_IOS_NAMES[name] ?? (name.endsWith('Module') ? name : `${name}Module`);
}

export function optionalHostModule<Name extends HostModuleName>(name: Name): HostModules[Name] | undefined {
  const found = getNativeModule(isIOS ? iosModuleName(name) : name) as HostModules[Name] | undefined;
  // Takes the Android name on both platforms, as the tables in `openings.ts` are keyed by it. A
  // module listed there comes back in a new wrapper at each lookup, so don't compare modules by
  // identity.
  return found && announceOpenings(name, found);
}

/**
 * For modules the caller can't do without. The error gives the Android name, on iOS too.
 */
export function hostModule<Name extends HostModuleName>(name: Name): HostModules[Name] {
  const found = optionalHostModule(name);
  if (!found) throw new Error(`The host has no module ${name}.`);
  return found;
}
