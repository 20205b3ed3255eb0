export interface UMOneKeyLoginModule {
  /** Mode 0 signs in, 1 binds a phone. Answers a type alone, or a type, "###" and a token. */
  oneKeyLogin(mode: number): Promise<string>;
}

export type SettingsPage = 'logoutApply' | 'blackList' | 'aboutUs';

/** Signing out, and what the settings screens ask of the host. */
export interface LogoutModule {
  logout(): void;
  push(page: SettingsPage, extra?: unknown): void;
  upgrade(): void;
  clickScan(): void;
  /** The user declined the agreement. */
  notAgree(): void;
  /** The size of the cache, as text to show. */
  getCashSize(): Promise<string>;
  clearCache(): Promise<void>;
}

export interface UserAgreementModule {
  showDialogs(): void;
  agreeUserAgreement(): void;
  cancelUserAgreement(): void;
  checkNoticePermission(): void;
  showBottomViewMask(): void;
}
