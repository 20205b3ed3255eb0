/*
 * Passes the steps of the user agreement and the notice permission on to the host, whose module is
 * looked up only when a method is called.
 */
import { hostModule } from './hostModule';

// The host spells the module's name this way.
const host = () => hostModule('NativeUserAgreemen');

export const NativeUserAgreemen = {
  showDialogs: () => host().showDialogs(),
  agreeUserAgreement: () => host().agreeUserAgreement(),
  cancelUserAgreement: () => host().cancelUserAgreement(),
  checkNoticePermission: () => host().checkNoticePermission(),
  showBottomViewMask: () => host().showBottomViewMask(),
};
