import type { mineRoutes } from '@/features/mine/routes';
import { ids } from '../seed/ids';
import type { Examples } from './example';

const priceSheet = { content: '硬币大小 500 元起，手掌大小 1500 元起。\n大图按小时计费，定金可抵尾款。' };

export const mineExamples: Examples<typeof mineRoutes> = {
  AboutUs: { title: '关于我们', user: 'fan' },
  AddRates: {
    title: '添加收费标准',
    user: 'tattooist',
    params: { tattooQuotation: JSON.stringify(priceSheet) },
  },
  AppFeedback: { title: '意见反馈', user: 'fan', hostOnly: true },
  CommonQuestion: { title: '常见问题', user: 'fan', hostOnly: true },
  CuteHand: { title: '新手指南', user: 'tattooist' },
  FeatureSetting: { title: '功能设置', user: 'fan' },
  GenderSetting: { title: '性别设置', user: 'fan', hostOnly: true },
  LikedTab: { title: '我赞过的', user: 'fan' },
  LogoutApply: { title: '注销账号', user: 'fan' },
  MineNotes: { title: '我的笔记', user: 'fan', hostOnly: true },
  MineQuestions: { title: '我的咨询', user: 'fan', hostOnly: true },
  MyCollection: { title: '我的收藏', user: 'fan' },
  MyFeedsWrapper: { title: '我发布的', user: 'tattooist' },
  PersonalSet: { title: '设置', user: 'fan' },
  PrivacySetting: { title: '隐私设置', user: 'fan' },
  RatesDetail: { title: '收费标准', user: 'fan', params: { userId: ids.users.tattooist } },
  RecommendLike: { title: '推荐喜好', user: 'fan' },
  RNMine: { title: '我的', user: 'tattooist' },
  RNTouristMine: { title: '我的（游客）', user: 'tourist' },
  TouristFeatureSetting: { title: '功能设置（游客）', user: 'tourist' },
  TouristPersonalSet: { title: '设置（游客）', user: 'tourist' },
  TreasureBox: { title: '百宝箱', user: 'tattooist', hostOnly: true },
  UserSettingRN: { title: '编辑资料', user: 'tattooist' },
  VisitList: { title: '浏览记录', user: 'fan' },
};
