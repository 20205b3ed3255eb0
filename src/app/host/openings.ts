import { Watched } from '../Watched';
import type { HostModuleName, HostModules } from './hostModule';

type Methods = { [Name in HostModuleName]?: readonly (keyof HostModules[Name])[] };

/** What puts a page, a dialog or another app over the screen. */
const SHOWING: Methods = {
  AdNavigator: ['playRewardVideoAd'],
  ImagePreview: ['preview', 'showBigVideo', 'showDeBug'],
  JSActivity: ['go'],
  Logout: ['push', 'clickScan'],
  ModelUtils: ['startAppSettingDetail'],
  NativeDialog: [
    'showAdNameApprove',
    'showLoginPromptDialog',
    'showNameApprove',
    'showSignWeixinAndPhoneDialog',
  ],
  navigator: ['push', 'jsonPush'],
  ReVoravaduz: [
    'call',
    'nearByTattoo',
    'onClickAd',
    'onClickAdDialog',
    'showHomeAd',
    'showNoticePermission',
    'showWeixinAndPhoneDialogView',
  ],
};

/** The same, answering what the user did there. */
const ASKING: Methods = {
  NativeUtils: ['callWithPhoneNumber', 'openWeixin'],
  Pay: ['toPayClient'],
  SelectCity: ['select', 'selectProvinceAndCity', 'selectProvinceAndCityAndArea'],
  SelectImages: ['onClickCamera', 'select', 'selectAndCrop', 'selectNew', 'selectVideo'],
  UMOneKeyLogin: ['oneKeyLogin'],
  UMSocial: [
    'share',
    'shareMinWeiXin',
    'sharePYQ',
    'shareWeb',
    'shareWeiXin',
    'shareWXHYAndPYQ',
    'appleAuth',
    'qqAuth',
    'weiboAuth',
    'weixinAuth',
  ],
};

/** What puts another screen in the place of this one. */
const REPLACING: Methods = {
  navigator: ['finishAddProductSucceed', 'finishEditProduct', 'reset', 'stroll'],
};

/** Each kind, with what answers a call of it that is dropped. One that leaves the screen is never dropped. */
const KINDS: [Methods, (() => unknown)?][] = [
  [SHOWING, () => undefined],
  [ASKING, () => Promise.reject(Object.assign(new Error('The screen is closing.'), { code: 'cancel' }))],
  [REPLACING],
];

/** Set with each call that has the host cover the screen, which it does up to half a second later. */
export const isBeingCovered = new Watched(false);

let mayOpen = true;

/** Runs a tap's handler, and drops what it asks the host to open before it returns. */
export function withoutOpening(handler: () => unknown) {
  mayOpen = false;
  try {
    return handler();
  } finally {
    mayOpen = true;
  }
}

/** The host's module, whose opening calls set `isBeingCovered`. */
export function announceOpenings<Module extends object>(name: HostModuleName, module: Module): Module {
  const announced = KINDS.flatMap(([methods, onDropped]) =>
    (methods[name] ?? []).flatMap((method) => {
      const ask: unknown = Reflect.get(module, method);
      if (typeof ask !== 'function') return [];
      const value = (...args: unknown[]): unknown => {
        if (!mayOpen && onDropped) return onDropped();
        isBeingCovered.set(true);
        return ask.apply(module, args);
      };
      return [[method, { value }]];
    }),
  );
  return announced.length > 0 ? Object.create(module, Object.fromEntries(announced)) : module;
}
