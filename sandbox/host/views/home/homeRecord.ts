import { useMemo } from 'react';
import type { AdBanner } from '@/app/records/adBanner';
import type { Feed } from '@/app/records/feed';
import type { SpecialTattoo } from '@/app/records/specialTattoo';
import type { HomePageData } from '@/features/home/homeApi';
import { useHost } from '../../HostContext';
import { openBanner } from '../../modules/pages';

/** The home record, with the fields that only the host's views read. */
export interface HomeRecord extends HomePageData {
  banners?: AdBanner[];
  dailyRecommendation?: Feed[];
  specialTattoo?: { list?: SpecialTattoo[] };
}

export const useHomeRecord = (data: string) => useMemo((): HomeRecord => JSON.parse(data), [data]);

/** The host opens its own pages directly, so none of this shows among the layer's calls. A second tap finds its views covered. */
export function useHostPages() {
  const { core } = useHost();
  return {
    show: (name: string, params?: object) => core.openings.isWaiting || core.show(name, params),
    openBanner: (banner: AdBanner) => core.openings.isWaiting || openBanner(core, banner),
  };
}

/** The views are handed whatever a server sent. */
export const listOf = <Item>(items: Item[] | undefined) => (Array.isArray(items) ? items : []);
