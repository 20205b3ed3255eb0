/*
 * Opens host screens for the layer, directly or after a confirm dialog. Banner taps end in one
 * routing method that picks the screen by kind, and prompts share one helper that shows a screen
 * only after consent. The remaining calls change the tab, show contact details, or are ignored.
 */
import type {
  JSActivityModule,
  NativeDialogModule,
  NativeSameCityDialogModule,
  ReVoravaduzModule,
} from '@/app/host/modules/pages';
import type { AdBanner } from '@/app/records/adBanner';
import type { HostCore } from '../HostCore';
import { confirm, inform } from '../sheets/prompts';
import { always, ignore } from './answers';
import { dial } from './device';

export function createJSActivity(core: HostCore): JSActivityModule {
  return {
    go(kind, address, extra) {
      // Compared as text, so 1 and "1" lead to the same place. Kind 1 treats the address as a
      // screen name, kind 2 as a page for the web view, and other kinds go to the banner page with
      // everything they brought.
      if (String(kind) === '1') core.show(address, extra);
      else if (String(kind) === '2') core.show('WebView', { uri: address });
      else core.show('BannerPage', { kind, address, extra });
    },
  };
}

/**
 * The defaults catch a missing banner: its empty type matches neither 1 nor 2, so it lands on the
 * banner page with an empty address.
 */
export function openBanner(core: HostCore, { type = '', url = '' }: AdBanner = {}) {
  createJSActivity(core).go(type, url, {});
}

function showOfficialContact(core: HostCore) {
  inform(core, '联系官方', '微信：quorlin_kefu\n电话：400-000-0000');
}

async function offer(core: HostCore, screen: string, title: string, message: string, yes: string) {
  // Refusing simply ends the call. Callers drop the promise with void, so the layer never learns
  // which way the user decided.
  if (await confirm(core, { title, message, no: '取消', yes })) core.show(screen);
}

export function createNativeDialog(core: HostCore): NativeDialogModule {
  return {
    showNameApprove: () => void offer(core, 'NameApprove', '实名认证', '完成实名认证后才能继续', '去认证'),
    showAdNameApprove: () =>
      void offer(core, 'NameApprove', '实名认证', '完成实名认证即可去除广告', '去认证'),
    showLoginPromptDialog: () => void offer(core, 'TouristLogin', '尚未登录', '登录后才能继续', '去登录'),
    showSignWeixinAndPhoneDialog: () => showOfficialContact(core),
  };
}

export function createSameCityDialog(core: HostCore): NativeSameCityDialogModule {
  return {
    showOpenLocation: () =>
      void offer(core, 'SystemSettings', '开启定位', '开启定位后才能看到同城的动态', '去开启'),
    showReleaseDynamic: (cityName) =>
      void offer(core, 'PublishFeed', `欢迎来到${cityName}`, '发一条动态，让同城的朋友认识你', '去发布'),
  };
}

export function createReVoravaduz(core: HostCore): ReVoravaduzModule {
  // The banner that asks for the notice permission is not wanted: the sandbox sends no notices.
  const wantsNoticeBanner = core.os === 'ios' ? 'NO' : false;

  return {
    // Sets the tab inside navigate, like the other changes to the screens, and not on the stack
    // directly.
    selectTabController: (index) => core.navigate((screens) => screens.mainTab.set(index)),
    call: (phone) => dial(core, phone),
    nearByTattoo: () => core.show('NearbyTattooists'),
    // Expects a JSON list and opens its first entry; an empty list yields undefined, which the
    // defaults of openBanner absorb. The dialog variant below takes a single banner object
    // instead.
    onClickAd: (bannersJson) => openBanner(core, JSON.parse(bannersJson)[0]),
    onClickAdDialog: (bannerJson) => openBanner(core, JSON.parse(bannerJson)),
    showNoticePermission: () => core.show('SystemSettings'),
    showWeixinAndPhoneDialogView: () => showOfficialContact(core),
    exitApp: () => core.navigate((screens) => screens.clear()),
    isShowNoticePermission: always(wantsNoticeBanner),
    showHomeAd: always('0'),
    getAppListStr: always(''),
    agreementUse: ignore,
    attentionUser: ignore,
    choicePerson: ignore,
    circleOnRefreshSuccess: ignore,
    hasDeletePhoto: ignore,
    homeWszx: ignore,
    leaveTop: ignore,
    reactNotice: ignore,
    reVoravaduz: ignore,
    saveHomeAdPic: ignore,
    setMineDynamicInVersion: ignore,
    shopPayPush: ignore,
    toWXConsult: ignore,
    verifyPhoneSuccess: ignore,
  };
}
