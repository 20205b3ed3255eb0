/*
 * Forwards account and settings actions to the host. Without the module the actions are skipped
 * silently, whereas the two cache calls have to give an answer and so ask for it outright.
 */
import { hostModule, optionalHostModule } from './hostModule';
import type { SettingsPage } from './modules/account';

const hostIfAny = () => optionalHostModule('Logout');

export const Logout = {
  logout: () => hostIfAny()?.logout(),
  push: (page: SettingsPage, extra?: unknown) => hostIfAny()?.push(page, extra),
  upgrade: () => hostIfAny()?.upgrade(),
  clickScan: () => hostIfAny()?.clickScan(),
  notAgree: () => hostIfAny()?.notAgree(),
  // Async, so that a failed module lookup rejects instead of throwing at the caller.
  getCashSize: async () => hostModule('Logout').getCashSize(),
  clearCache: async () => hostModule('Logout').clearCache(),
};
