/*
 * Gives the screens access to a broad set of host actions, from tabs and advertisements to
 * permissions and phone calls. Objects cross over as JSON text, which the methods here produce
 * unless a parameter is itself named as JSON. Calls through `host` expect the module to be there;
 * those through `hostIfAny` are skipped where the module or the method is missing.
 */
import { isAndroid } from '@/platform/os';
import { hostModule, optionalHostModule } from './hostModule';

const host = () => hostModule('ReVoravaduz');
const hostIfAny = () => optionalHostModule('ReVoravaduz');

/** The community's place among the main tabs, for `selectTabController`. */
export const COMMUNITY_TAB = 1;

export const ReVoravaduz = {
  reVoravaduz: (users: object[]) => host().reVoravaduz(JSON.stringify(users)),
  // A payload of undefined has no JSON form, so the host then gets undefined and not a text.
  reactNotice: (name: string, payload: unknown) => host().reactNotice(name, JSON.stringify(payload)),
  onClickAdDialog: (banner: object) => host().onClickAdDialog(JSON.stringify(banner)),
  saveHomeAdPic: (ad: object) => host().saveHomeAdPic(JSON.stringify(ad)),

  async showHomeAd(ad: object) {
    try {
      // The `await` has to stay: without it a rejected promise would leave the function before
      // `catch` could turn it into '0'.
      return await host().showHomeAd(JSON.stringify(ad));
    } catch {
      return '0';
    }
  },

  /** The empty text when the call cannot even start; a later failure reaches the caller. */
  getAPPListStr() {
    // Here `await` is left out on purpose of the result: the promise goes to the caller as it is,
    // and only an immediate throw ends in the empty text.
    try {
      return host().getAppListStr();
    } catch {
      return Promise.resolve('');
    }
  },

  isShowNoticePermission: async () => host().isShowNoticePermission(),

  verifyPhoneSuccess() {
    if (isAndroid) host().verifyPhoneSuccess();
  },

  // Both the module and the method are optional from here down to `circleOnRefreshSuccess`, and a
  // skipped call answers undefined.
  attentionUser: () => hostIfAny()?.attentionUser?.(),
  showWeixinAndPhoneDialogView: () => hostIfAny()?.showWeixinAndPhoneDialogView?.(),
  shopPayPush: () => hostIfAny()?.shopPayPush?.(),
  hasDeletePhoto: () => hostIfAny()?.hasDeletePhoto?.(),
  leaveTop: () => hostIfAny()?.leaveTop?.(),
  circleOnRefreshSuccess: () => hostIfAny()?.circleOnRefreshSuccess?.(),

  selectTabController: (index: number) => host().selectTabController(index),
  /** A server may send the phone as a number, at which Android would end the app. */
  call: (phone: string) => host().call(String(phone)),
  choicePerson: (label: string) => host().choicePerson(label),
  // Takes text that is already JSON, while `onClickAdDialog` takes the object; serialising it once
  // more would give the host a quoted string.
  onClickAd: (bannersJson: string) => host().onClickAd(bannersJson),
  showNoticePermission: () => host().showNoticePermission(),
  setMineDynamicInVersion: () => host().setMineDynamicInVersion(),
  agreementUse: () => host().agreementUse(),
  homeWszx: () => host().homeWszx(),
  nearByTattoo: () => host().nearByTattoo(),
  toWXConsult: () => host().toWXConsult(),
  exitApp: () => host().exitApp(),
};
