import { advertiseStatisticsAPI } from '@/app/api/statistics';
import { JSActivity } from '@/app/host/JSActivity';
import type { AdBanner } from '@/app/records/adBanner';

export const AdPlace = { floating: 2, notice: 5 } as const;

/** Reports the tap to the server, and has the host open the ad's page as a page of this `kind`. */
export function openAd(place: number, ad: AdBanner, kind: AdBanner['type']) {
  void advertiseStatisticsAPI(place, JSON.stringify(ad));
  JSActivity.go(kind ?? '', ad.url ?? '');
}
