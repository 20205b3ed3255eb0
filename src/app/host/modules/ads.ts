export interface AdNavigatorModule {
  toTTAd(): void;
  toGDTAd(): void;
  toTTBannerAd(): void;
  toTTBannerAdWithSize(width: number, height: number): void;
  loadRewardVideoAd(id: string, adType: number, place: number): void;
  /** A video watched to the end is reported by an event that depends on `place`. */
  playRewardVideoAd(id: string, adType: number, place: number): void;
  /** An ad-free period has begun. */
  setWithoutThirdAd(): void;
}
