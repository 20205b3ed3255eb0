import type { onboardingRoutes } from '@/features/login/onboardingRoutes';
import { CAPTCHA } from '../seed/personas';
import type { Examples } from './example';

const newcomer = { isThird: false, info: { countryCode: 86, phoneNum: '13900005678', captcha: CAPTCHA } };

export const onboardingExamples: Examples<typeof onboardingRoutes> = {
  Guide: { user: 'tourist', params: newcomer },
  GuideDetail: { user: 'tourist', params: newcomer },
  GuidePhoto: { user: 'fan' },
  GuideCounselling: { user: 'fan' },
  AdditionalInfo: {
    user: 'tattooist',
    params: { step: 9, edit: true, user: { sector: 30, tattooStyle: '水墨#新传统' } },
  },
  AddInfo: {
    user: 'fan',
    params: { steps: JSON.stringify(['gender', 'nickname', 'province', 5, 6, 'avatar']) },
  },
  RecommendAttentionList: { user: 'fan' },
};
