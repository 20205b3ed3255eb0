import { advertiseStatisticsAPI } from '../api/statistics';
import { JSActivity } from '../host/JSActivity';
import type { AdBanner } from '../records/adBanner';

export const AdPlace = { floating: 2, mine: 4, notice: 5 } as const;

/** Has the host open the ad's page as a page of this `kind`. */
export const openAdPage = (ad: AdBanner, kind: AdBanner['type']) => JSActivity.go(kind ?? '', ad.url ?? '');

/** The same, after reporting the tap to the server. `place` is one of `AdPlace`. */
export function openAd(place: number, ad: AdBanner, kind: AdBanner['type']) {
  void advertiseStatisticsAPI(place, JSON.stringify(ad));
  openAdPage(ad, kind);
}
