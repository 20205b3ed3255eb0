import { appHttp } from '../http/clients';
import type { Listed } from '../http/paging';
import type { AdBanner } from '../records/adBanner';
import type { Id } from '../records/common';
import type { AssistantTask, UserInfo, UserProfile } from '../records/user';
import { pickFields } from './pickFields';

/** A tattooist's price sheet. */
export interface TattooQuotation {
  content?: string;
  image_urls?: string[];
}

export interface OwnInfo {
  userInfo?: UserInfo;
  storeInfo?: { tattooQuotation?: TattooQuotation };
}

export interface MineBanners {
  mineBanner?: AdBanner[];
  mineBannerSec?: AdBanner[];
}

export interface MineInfo extends MineBanners {
  userInfo?: UserInfo;
  couponNum?: number;
  /** 0 when orders and income share one page. */
  orderManagementMode?: number;
}

export interface ProfileChanges extends Omit<UserProfile, 'topBanner' | 'employmentYear'> {
  employmentYear?: number | string | null;
  /** JSON text of the chosen circles' ids. */
  topicIds?: string;
  tattooLevel?: number | string;
  /** JSON text of the chosen goals' ids. */
  useTarget?: string;
}

const PROFILE_FIELDS = [
  'nickname',
  'avatar',
  'gender',
  'faith',
  'wxNum',
  'haveTattoo',
  'employmentYear',
  'tattooStyle',
  'tattooElement',
  'servicePrice',
  'province',
  'city',
  'area',
  'topicIds',
  'tattooLevel',
  'useTarget',
] as const;

const OWN_PARTS = { healthExamination: 1, pictureSet: 1 };

/** The signed-in user's own record. */
export const getUserInfo = () => appHttp.get<OwnInfo>('/new/user/info', { params: OWN_PARTS });

export const getUserInfoInMine = () =>
  appHttp.get<MineInfo>('/new/user/info', { params: { ...OWN_PARTS, smartAssistant: 1 } });

export const getTouristMine = () => appHttp.get<MineBanners>('/new/app/visitor/mine/info');

export const getSmartAssistantInfo = () =>
  appHttp.get<Listed<AssistantTask>>('/new/users/smartAssistant/info');

/** Changes the fields given and leaves the others. */
export const saveUserInfo = (changes: ProfileChanges) =>
  appHttp.post('/new/users/info', { data: pickFields(changes, PROFILE_FIELDS) });

/** Sets the background picture of the user's profile. */
export const topBannerAPI = (topBanner: string) =>
  appHttp.post('/new/users/store/topBanner', { data: { topBanner } });

export const getRatesDetailAPI = (userId?: Id) =>
  appHttp.get<TattooQuotation>('/new/users/tattoo/tattooQuotation', { params: { userId } });

export const addRatesAPI = (data: TattooQuotation) =>
  appHttp.post('/new/users/tattoo/tattooQuotation', { data });
