import { appHttp } from '@/app/http/clients';
import type { AdBanner } from '@/app/records/adBanner';
import type { Company } from '@/app/records/company';
import type { Feed } from '@/app/records/feed';
import type { AppSetting } from '@/app/store/appState';

/** 1 asks for that block. */
export interface HomePageQuery {
  dailyRecommendation?: number;
  companyRecommendation?: number;
  questions?: number;
  freeManuscript?: number;
}

/** The fields read here. The host's views get the record whole and read more of it. */
export interface HomePageData {
  hotFeeds?: Feed[];
  notices?: AdBanner[];
  fanShowFeeds?: Feed[];
  /** The ad strip. */
  reBanner?: AdBanner[];
  /** Only the host's view reads its content. */
  specialTattoo?: object;
  /** Shops nearby. */
  companyRecommendation?: Company[];
  /** How many people asked for a consultation. */
  questionsList?: { count?: number };
  /** `limit`: on how many loads of the page one picture may show. */
  homeDialogBanner?: AdBanner & { limit?: number };
  /** The floating ad. */
  homeAbnormityBanner?: AdBanner;
  /** The viewer's kind as the server sees it. */
  sector?: number;
  /** 1 while the store-coupon activity runs. */
  companyActivity?: number;
}

export const getHomepageAPI = (params?: HomePageQuery | null) =>
  appHttp.get<HomePageData>('new/homepage', { params });

/** @public */
export const getHomeAPI = () => appHttp.get('/new/app/homepage');

/** @public */
export const getSystemSettingAPI = () => appHttp.get<AppSetting>('/new/app/qrln/system/setting');
