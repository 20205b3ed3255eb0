import type { userRoutes } from '@/features/user/routes';
import { ids } from '../seed/ids';
import { art } from '../seed/pictures';
import type { Examples } from './example';

const { master, tattooist } = ids.users;

const waveWork = (origin: string) => ({
  _id: ids.products.byTattooist,
  title: '逆流',
  images: [1000, 1001, 1002].map((variant) => `${origin}/cdn/${art('wave', variant)}`),
});

export const userExamples: Examples<typeof userRoutes> = {
  AddProductSucceed: {
    user: 'tattooist',
    params: (origin) => ({ product: { ...waveWork(origin), productNum: 14 } }),
  },
  AttentionCompanyList: { user: 'fan' },
  AttentionRemindSet: { user: 'fan' },
  AttentionTab: { user: 'tattooist' },
  BlackList: { user: 'fan' },
  CircleAttentionRemindSet: { user: 'fan' },
  FollowerList: { user: 'fan', params: { userId: master } },
  FollowingList: { user: 'fan', params: { userId: master } },
  FollowingUserList: { user: 'fan' },
  PersonalIntroductionDetail: {
    user: 'fan',
    params: {
      content:
        '墨斋刺青驻店。画了十年国画，现在把皮肤当宣纸。\n\n只接原创，一人一图。预约前请先告诉我想纹的部位、大小，还有它对你的意义，我们聊清楚了再动笔。\n\n每周二店休，一年内免费补色一次。',
    },
  },
  ProductDetail: { user: 'fan', params: { _id: ids.products.byTattooist } },
  ProductionList: { user: 'staff' },
  ProductionType: { user: 'fan', params: { userId: tattooist } },
  ProductionTypeList: { user: 'fan', params: { title: '手臂', tag: '手臂', userId: tattooist } },
  ProductTags: {
    user: 'tattooist',
    params: {
      tagsStr: '手臂#新传统#锦鲤',
      titleWithTagsStr: 'partTags:手臂##styleTags:新传统##elementTags:锦鲤',
    },
  },
  PublishGallery: { user: 'fan' },
  PublishProduct: { user: 'tattooist' },
  TattooersWrapper: { user: 'fan' },
  User: { user: 'fan', params: { userId: tattooist } },
};
