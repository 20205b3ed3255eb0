/*
 * Passes requests for advertisements on to the host, looking its module up anew at each call.
 */
import { hostModule } from './hostModule';

const host = () => hostModule('AdNavigator');

/** Tells the host which feature asks for a rewarded video. */
export const REWARD_PLACE = { freeManuscript: 200, dismissAdCard: 300 } as const;

export const AdNavigator = {
  // Kind 1 and kind 2 each open their own splash; any other kind, such as 0, does nothing.
  toAdSplash(kind: number) {
    if (kind === 1) host().toTTAd();
    if (kind === 2) host().toGDTAd();
  },
  toTTAd: () => host().toTTAd(),
  toGDTAd: () => host().toGDTAd(),
  toTTBannerAd: () => host().toTTBannerAd(),
  toTTBannerAdWithSize: (width: number, height: number) => host().toTTBannerAdWithSize(width, height),
  // The conversions hold even where a value arrives in another type than declared: an `adType` of
  // "2" reaches the host as 2.
  loadRewardVideoAd: (id: string, adType: number, place: number) =>
    host().loadRewardVideoAd(String(id), Number(adType), place),
  playRewardVideoAd: (id: string, adType: number, place: number) =>
    host().playRewardVideoAd(String(id), Number(adType), place),
  setWithoutThirdAd: () => host().setWithoutThirdAd(),
};
