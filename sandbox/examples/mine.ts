import type { mineRoutes } from '@/features/mine/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const priceSheet = { content: '硬币大小 500 元起，手掌大小 1500 元起。\n大图按小时计费，定金可抵尾款。' };

export const mineExamples: Examples<typeof mineRoutes> = {
  AboutUs: { user: 'fan' },
  AddRates: { user: 'tattooist', params: { tattooQuotation: JSON.stringify(priceSheet) } },
  AppFeedback: { user: 'fan' },
  CommonQuestion: { user: 'fan' },
  CuteHand: { user: 'tattooist' },
  FeatureSetting: { user: 'fan' },
  GenderSetting: { user: 'fan' },
  LikedTab: { user: 'fan' },
  LogoutApply: { user: 'fan' },
  MineNotes: { user: 'fan' },
  MineQuestions: { user: 'fan' },
  MyCollection: { user: 'fan' },
  PersonalSet: { user: 'fan' },
  PrivacySetting: { user: 'fan' },
  RatesDetail: { user: 'fan', params: { userId: ids.users.tattooist } },
  RecommendLike: { user: 'fan' },
  RNMine: { user: 'tattooist' },
  RNTouristMine: { user: 'tourist' },
  TouristFeatureSetting: { user: 'tourist' },
  TouristPersonalSet: { user: 'tourist' },
  TreasureBox: { user: 'tattooist' },
  UserSettingRN: { user: 'tattooist' },
  VisitList: { user: 'fan' },
};
