import { hostModule } from './hostModule';
import type { NativeDialogModule } from './modules/pages';

function show(dialog: keyof NativeDialogModule) {
  // A dialog that the host cannot show is not worth failing the screen for.
  const ask = async () => hostModule('NativeDialog')[dialog]();
  ask().catch(() => undefined);
}

export const NativeDialog = {
  showNameApprove: () => show('showNameApprove'),
  showSignWeixinAndPhoneDialog: () => show('showSignWeixinAndPhoneDialog'),
  showAdNameApprove: () => show('showAdNameApprove'),
  showLoginPromptDialog: () => show('showLoginPromptDialog'),
};
