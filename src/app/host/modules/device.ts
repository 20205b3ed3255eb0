export interface ModelUtilsModule {
  /** Answers `encryptedData` and `key` as JSON text. An iOS host may lack it. */
  encrypt?(text: string): Promise<string>;
  /** These three are Android only. */
  decrypt(text: string): Promise<string>;
  /** "YES" or "NO". */
  isAllScreenDevice(): Promise<string>;
  startAppSettingDetail(): void;
}

export interface NativeUtilsModule {
  /** Despite its name it only reads: the whole state as JSON text. */
  updateState(): Promise<string>;
  getLocationAuth(): void;
  openWeixin(): Promise<void>;
  callWithPhoneNumber(phone: string): Promise<void>;
  imageSize(uri: string): Promise<{ width: number; height: number }>;
  /** "1" when the classroom has news. */
  tattooClassUpdate(): Promise<string>;
  /** The WeChat id of the appeal service. */
  getAppealKefuWX(): Promise<string>;
  getDeviceId(): Promise<string>;
  /** These two are Android only. */
  updateStatusBar(color: string): void;
  transparencyBar(): void;
  /** These three are iOS only. */
  requestIDFA(): void;
  setInitPush(): void;
  juvenilesTip(): void;
}
