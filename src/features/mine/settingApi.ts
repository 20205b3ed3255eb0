import { appHttp } from '@/app/http/clients';
import type { Flag } from '@/app/records/common';

export interface RecommendSetting {
  recommendContentAuth?: Flag;
}

const RECOMMEND_SETTING = '/new/users/recommend/content/setting';

export const getRecommendSettingAPI = () => appHttp.get<RecommendSetting>(RECOMMEND_SETTING);

export const postRecommendSettingAPI = (data: RecommendSetting) => appHttp.post(RECOMMEND_SETTING, { data });

/** Turns a fan into a tattooist, or a tattooist into a fan. */
export const updateIdentityAPI = () => appHttp.post('/new/users/sector/change');

/** Asks for the account to be deleted. */
export const postLogoutApply = (remark: string) =>
  appHttp.post('/new/users/applyLogout/apply', { data: { remark } });

export const postAppFeedback = (remark: string, pictureUrls: string[]) =>
  appHttp.post('/new/users/userMakeComplaints/submit', {
    data: { remark, images: JSON.stringify(pictureUrls) },
  });
