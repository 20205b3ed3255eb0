export interface JSActivityModule {
  /** Kind "1" opens a named page and "2" a web address. Other kinds come unread from the server's banners. */
  go(kind: string | number, address: string, extra: object | string): void;
}

export interface NativeDialogModule {
  showNameApprove(): void;
  showSignWeixinAndPhoneDialog(): void;
  showAdNameApprove(): void;
  showLoginPromptDialog(): void;
}

export interface NativeSameCityDialogModule {
  /** Asks the user to allow the location. */
  showOpenLocation(): void;
  /** Invites the user to post in this city. */
  showReleaseDynamic(cityName: string): void;
}

/** Notices to the host's own screens. An older host lacks the optional methods. */
export interface ReVoravaduzModule {
  /** Hands back the users chosen for a mention. */
  reVoravaduz(usersJson: string): void;
  reactNotice(name: string, payloadJson: string): void;
  onClickAdDialog(bannerJson: string): void;
  onClickAd(bannersJson: string): void;
  saveHomeAdPic(adJson: string): void;
  showHomeAd(adJson: string): Promise<string>;
  getAppListStr(): Promise<string>;
  /** "YES" or "NO" on iOS, a flag on Android. */
  isShowNoticePermission(): Promise<string | boolean>;
  showNoticePermission(): void;
  setMineDynamicInVersion(): void;
  /** Android only. */
  verifyPhoneSuccess(): void;
  selectTabController(index: number): void;
  call(phone: string): void;
  choicePerson(label: string): void;
  agreementUse(): void;
  homeWszx(): void;
  nearByTattoo(): void;
  toWXConsult(): void;
  exitApp(): void;
  attentionUser?(): void;
  showWeixinAndPhoneDialogView?(): void;
  shopPayPush?(): void;
  hasDeletePhoto?(): void;
  leaveTop?(): void;
  circleOnRefreshSuccess?(): void;
}

export interface FindModule {
  find(extra: string | undefined): void;
}
