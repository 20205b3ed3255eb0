import type { rankingRoutes } from '@/features/ranking/routes';
import { art } from '../seed/pictures';
import type { Examples } from './example';

const PRIZED = ['koi', 'peony', 'moth', 'mandala', 'wave'] as const;

export const rankingExamples: Examples<typeof rankingRoutes> = {
  CraftExplain: { title: '手艺认证说明', user: 'tattooist' },
  CraftRanking: { title: '手艺排行', user: 'fan' },
  // No persona is a female tattooist: sign in as 13800010018 to reach it from the list.
  GirlTattooApply: { title: '申请加入女纹身师', user: 'tattooist' },
  GirlTattooArtist: { title: '女纹身师', user: 'fan' },
  LiteraryStar: { title: '纹艺之星', user: 'fan' },
  Magnate: { title: 'Quorlin秀', user: 'fan' },
  RankExplainNew: { title: '排行说明', user: 'tattooist' },
  StoreRank: { title: '店铺排行', user: 'fan' },
  StyleRanking: { title: '风格排行', user: 'fan', params: { title: '水墨' } },
  StyleSelect: { title: '风格选择', user: 'tattooist' },
  TattooArtistsRank: { title: '纹身师排行', user: 'fan' },
  TattooCity: {
    title: '城市推荐',
    user: 'fan',
    hostOnly: true,
    params: (origin) => ({
      image: `${origin}/cdn/cover-2`,
      cityName: '杭州',
      cityPinyin: 'Hangzhou',
      city: 330100,
    }),
  },
  TattooRankListTabs: { title: '排行榜', user: 'fan' },
  WinningEntries: {
    title: '获奖作品',
    user: 'fan',
    hostOnly: true,
    params: (origin) => ({ list: PRIZED.map((motif, index) => `${origin}/cdn/${art(motif, index + 1)}`) }),
  },
};
